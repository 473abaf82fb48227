/*
 * Gives task classes their start and completion listeners and the completion flag. A subclass
 * calls SetIncomplete and InvokeOnStart when a run begins and InvokeOnComplete when it ends.
 */
namespace Kavora.Client;

/// <summary>Listeners and completion of a task object. Who listens stays until removed and hears the next run too.</summary>
public abstract class BaseListenableCs
{
    private Action? OnStartHandle;
    private Action? OnCompleteHandle;
    private bool _isComplete;

    public virtual void AddListenerOnStart(Action action) => OnStartHandle += action;

    public virtual void RemoveListenerOnStart(Action action) => OnStartHandle -= action;

    public virtual void RemoveAllListenerOnStart() => OnStartHandle = null;

    public virtual void AddListenerOnComplete(Action action) => OnCompleteHandle += action;

    /// <summary>
    /// Takes off one registration: an action added twice is still called once afterwards.
    /// </summary>
    public virtual void RemoveListenerOnComplete(Action action) => OnCompleteHandle -= action;

    public virtual void RemoveAllListenerOnComplete() => OnCompleteHandle = null;

    public virtual bool IsComplete() => _isComplete;

    protected void InvokeOnStart() => OnStartHandle?.Invoke();

    protected void InvokeOnComplete()
    {
        var listeners = OnCompleteHandle;
        // Set before the call, so listeners already see the task as complete, and one that starts
        // it again is not overruled when the call returns.
        _isComplete = true;
        listeners?.Invoke();
    }

    protected void SetIncomplete() => _isComplete = false;
}
