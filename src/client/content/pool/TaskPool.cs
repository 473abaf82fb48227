namespace Kavora.Client.Pool;

/// <summary>Runs tasks with a fixed number of workers at the most; the others wait in the order in which they came.</summary>
public sealed class TaskPool(int maxPoolSize)
{
    private readonly int mMaxPoolSize = maxPoolSize;
    private readonly LinkedList<ITask> mTaskQueue = new();
    private readonly List<Worker> mWorkers = [];
    private bool mPause;

    public void Execute(ITask task)
    {
        if (mPause || mWorkers.Count >= mMaxPoolSize)
        {
            mTaskQueue.AddLast(task);
            return;
        }

        AddWorker(task);
    }

    /// <summary>Takes a waiting task out of the queue; one that a worker holds goes on.</summary>
    public void Remove(ITask task) => mTaskQueue.Remove(task);

    public void Pause()
    {
        if (mPause)
        {
            return;
        }

        mPause = true;
        mWorkers.ForEach(worker => worker.AutoNext(false));
    }

    public void Resume()
    {
        if (!mPause)
        {
            return;
        }

        mPause = false;
        mWorkers.ForEach(worker => worker.AutoNext(true));
        while (mWorkers.Count < mMaxPoolSize && GetTask() is { } task)
        {
            AddWorker(task);
        }
    }

    public void Cancel()
    {
        App.World.Log.Info("[Addressable] TaskPool Cancel");
        mTaskQueue.Clear();
        foreach (var worker in mWorkers.ToArray())
        {
            worker.Abort(true);
        }

        mWorkers.Clear();
        mPause = false;
    }

    public ITask? GetTask()
    {
        var first = mTaskQueue.First;
        if (first is not null)
        {
            mTaskQueue.RemoveFirst();
        }

        return first?.Value;
    }

    public void AddWorker(ITask task)
    {
        var worker = new Worker(this, task);
        mWorkers.Add(worker);
        worker.Run();
    }

    public void OnWorkerExit(Worker w) => mWorkers.Remove(w);
}
