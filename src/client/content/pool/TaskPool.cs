namespace Kavora.Client.Pool;

/// <summary>Runs tasks with a fixed number of workers at the most; the others wait in the order in which they came.</summary>
public sealed class TaskPool(int maxPoolSize)
{
    private readonly int _maxPoolSize = maxPoolSize;
    private readonly LinkedList<ITask> _taskQueue = new();
    private readonly List<Worker> _workers = [];
    private bool _pause;

    public void Execute(ITask task)
    {
        if (_pause || _workers.Count >= _maxPoolSize)
        {
            _taskQueue.AddLast(task);
            return;
        }

        AddWorker(task);
    }

    /// <summary>Takes a waiting task out of the queue; one that a worker holds goes on.</summary>
    public void Remove(ITask task) => _taskQueue.Remove(task);

    public void Pause()
    {
        if (_pause)
        {
            return;
        }

        _pause = true;
        _workers.ForEach(worker => worker.AutoNext(false));
    }

    public void Resume()
    {
        if (!_pause)
        {
            return;
        }

        _pause = false;
        _workers.ForEach(worker => worker.AutoNext(true));
        while (_workers.Count < _maxPoolSize && GetTask() is { } task)
        {
            AddWorker(task);
        }
    }

    public void Cancel()
    {
        App.World.Log.Info("[Addressable] TaskPool Cancel");
        _taskQueue.Clear();
        foreach (var worker in _workers.ToArray())
        {
            worker.Abort(true);
        }

        _workers.Clear();
        _pause = false;
    }

    public ITask? GetTask()
    {
        var first = _taskQueue.First;
        if (first is not null)
        {
            _taskQueue.RemoveFirst();
        }

        return first?.Value;
    }

    public void AddWorker(ITask task)
    {
        var worker = new Worker(this, task);
        _workers.Add(worker);
        worker.Run();
    }

    public void OnWorkerExit(Worker w) => _workers.Remove(w);
}
