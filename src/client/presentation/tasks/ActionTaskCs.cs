namespace Kavora.Client;

/// <summary>A call as a task: complete at once. It tells no listeners; who waits asks <see cref="IsComplete"/>.</summary>
public class ActionTaskCs(Action? action) : BaseListenableCs, ITimedTaskCs
{
    private readonly Action? _action = action;
    private bool _isComplete;

    public new bool IsComplete() => _isComplete;

    public void Start()
    {
        _isComplete = false;
        _action?.Invoke();
        _isComplete = true;
    }

    /// <summary>Nothing is left to abort: the call has run inside <see cref="Start"/>.</summary>
    public void Abort()
    {
    }

    public float GetTime() => 0;
}
