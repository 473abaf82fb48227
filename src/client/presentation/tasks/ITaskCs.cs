namespace Kavora.Client;

/// <summary>Work that takes time: started, aborted and awaited by code and scripts alike.</summary>
public interface ITaskCs
{
    bool IsComplete();

    void AddListenerOnStart(Action action);

    void RemoveListenerOnStart(Action action);

    void RemoveAllListenerOnStart();

    void AddListenerOnComplete(Action action);

    void RemoveListenerOnComplete(Action action);

    void RemoveAllListenerOnComplete();

    void Start();

    void Abort();
}
