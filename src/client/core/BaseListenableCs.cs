/*
 * Subclasses drive a task through the protected methods, while others subscribe to its start and
 * completion and poll IsComplete. Only SetIncomplete clears the flag, so a task that runs again
 * has to be reset first. No call checks the state: completing twice notifies the listeners twice.
 */
namespace Kavora.Client;

/// <summary>Listeners and completion of a task object. Who listens stays until removed and hears the next run too.</summary>
public abstract class BaseListenableCs
{
    private Action? _onStartHandle;
    private Action? _onCompleteHandle;
    private bool _isComplete;

    public void AddListenerOnStart(Action action) => _onStartHandle += action;

    public void RemoveListenerOnStart(Action action) => _onStartHandle -= action;

    public void RemoveAllListenerOnStart() => _onStartHandle = null;

    public void AddListenerOnComplete(Action action) => _onCompleteHandle += action;

    public void RemoveListenerOnComplete(Action action) => _onCompleteHandle -= action;

    public void RemoveAllListenerOnComplete() => _onCompleteHandle = null;

    public bool IsComplete() => _isComplete;

    protected void InvokeOnStart() => _onStartHandle?.Invoke();

    protected void InvokeOnComplete()
    {
        var listeners = _onCompleteHandle;
        // Set before the listeners run, so that one asking IsComplete already reads true.
        _isComplete = true;
        listeners?.Invoke();
    }

    protected void SetIncomplete() => _isComplete = false;
}
