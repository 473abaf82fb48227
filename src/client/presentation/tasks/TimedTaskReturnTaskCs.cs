/*
 * Wraps a factory as a task: Start makes the inner task, forwards its start and completion to the
 * listeners here, and runs it.
 */
namespace Kavora.Client;

/// <summary>Makes its inner task only when it starts, so that the inner task samples the moment.</summary>
public class TimedTaskReturnTaskCs(Func<ITimedTaskCs?>? taskAction) : BaseListenableCs, ITimedTaskCs
{
    private readonly Func<ITimedTaskCs?>? _taskAction = taskAction;
    private ITimedTaskCs? _task;

    public void Start()
    {
        _task = _taskAction?.Invoke();
        if (_task is null)
        {
            // With nothing to run the task completes at once, without a start call, so waiting
            // code is not left hanging.
            InvokeOnComplete();
            return;
        }

        SetIncomplete();
        // Listening must precede Start, as an inner task may report its start inside that call.
        _task.AddListenerOnStart(OnStart);
        _task.AddListenerOnComplete(OnComplete);
        _task.Start();
    }

    /// <summary>
    /// Drops the outer listeners too, so a later Start needs them added again.
    /// </summary>
    public void Abort()
    {
        if (_task is not null)
        {
            _task.Abort();
            _task.RemoveAllListenerOnStart();
            _task.RemoveAllListenerOnComplete();
        }

        RemoveAllListenerOnStart();
        RemoveAllListenerOnComplete();
    }

    public float GetTime() => _task?.GetTime() ?? 0;

    private void OnStart()
    {
        _task?.RemoveListenerOnStart(OnStart);
        InvokeOnStart();
    }

    private void OnComplete()
    {
        _task?.RemoveListenerOnComplete(OnComplete);
        InvokeOnComplete();
    }
}
