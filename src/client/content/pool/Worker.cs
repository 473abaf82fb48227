namespace Kavora.Client.Pool;

/// <summary>Holds one task at a time and takes the next one when it reports.</summary>
public sealed class Worker(TaskPool pool, ITask? task)
{
    private readonly TaskPool _pool = pool;
    private ITask? _task = task;
    private bool _autoNext = true;

    public void Run()
    {
        _task ??= _pool.GetTask();
        if (_task is not { } task)
        {
            _pool.OnWorkerExit(this);
            return;
        }

        task.OnTaskCompleted += poolCancel => OnTaskCompleted(task, poolCancel);
        try
        {
            task.Run();
        }
        catch
        {
            // A task that cannot start must not keep its place for good.
            if (ReferenceEquals(_task, task))
            {
                OnTaskCompleted(task, false);
            }

            throw;
        }
    }

    public void OnTaskCompleted(ITask task, bool poolCancel)
    {
        // A cancelled task reports a second time when its steps end; the worker has moved on by then.
        if (!ReferenceEquals(_task, task))
        {
            return;
        }

        _task = null;
        if (poolCancel)
        {
            return;
        }

        if (_autoNext)
        {
            Run();
        }
        else
        {
            _pool.OnWorkerExit(this);
        }
    }

    public void Abort(bool poolCancel)
    {
        App.World.Log.Info($"[Addressable] Worker Abort poolCancel:{poolCancel}");
        _task?.Cancel(poolCancel);
        _task = null;
        if (!poolCancel)
        {
            _pool.OnWorkerExit(this);
        }
    }

    public void AutoNext(bool enable) => _autoNext = enable;
}
