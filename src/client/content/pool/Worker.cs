namespace Kavora.Client.Pool;

/// <summary>Holds one task at a time and takes the next one when it reports.</summary>
public sealed class Worker(TaskPool pool, ITask? task)
{
    private readonly TaskPool mPool = pool;
    private ITask? mTask = task;
    private bool mAutoNext = true;

    public void Run()
    {
        mTask ??= mPool.GetTask();
        if (mTask is not { } task)
        {
            mPool.OnWorkerExit(this);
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
            if (ReferenceEquals(mTask, task))
            {
                OnTaskCompleted(task, false);
            }

            throw;
        }
    }

    public void OnTaskCompleted(ITask task, bool poolCancel)
    {
        // A cancelled task reports a second time when its steps end; the worker has moved on by then.
        if (!ReferenceEquals(mTask, task))
        {
            return;
        }

        mTask = null;
        if (poolCancel)
        {
            return;
        }

        if (mAutoNext)
        {
            Run();
        }
        else
        {
            mPool.OnWorkerExit(this);
        }
    }

    public void Abort(bool poolCancel)
    {
        App.World.Log.Info($"[Addressable] Worker Abort poolCancel:{poolCancel}");
        mTask?.Cancel(poolCancel);
        mTask = null;
        if (!poolCancel)
        {
            mPool.OnWorkerExit(this);
        }
    }

    public void AutoNext(bool enable) => mAutoNext = enable;
}
