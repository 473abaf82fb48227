using System.Text;

namespace Kavora.Client;

/// <summary>Keeps every message of the log for testers, to be read in batches.</summary>
public class LogConsole(Node node) : Component(node)
{
    public const int BatchedLogLimit = 1000;

    private readonly Queue<LogEntry> _received = [];
    private readonly List<LogEntry> _taken = [];

    /// <summary>Raised in every frame in which nothing received is left to be taken in.</summary>
    public event Action? OnAllLogProcessCompleted;

    public Task WaitLogProcessCompleteAsync()
    {
        if (_received.Count == 0)
        {
            return Task.CompletedTask;
        }

        var complete = new TaskCompletionSource();
        OnAllLogProcessCompleted += Finish;
        return complete.Task;

        void Finish()
        {
            OnAllLogProcessCompleted -= Finish;
            complete.SetResult();
        }
    }

    /// <summary>At least one; a whole number of full batches is followed by an empty one.</summary>
    public int GetBatchedLogCount() => _taken.Count / BatchedLogLimit + 1;

    public string? GetBatchedLog(int index)
    {
        if (index >= GetBatchedLogCount())
        {
            return null;
        }

        var text = new StringBuilder();
        foreach (var entry in _taken.Skip(index * BatchedLogLimit).Take(BatchedLogLimit))
        {
            text.AppendLine(entry.Text).AppendLine(entry.Trace).AppendLine();
        }

        return text.ToString();
    }

    protected override void OnCreated() => World.Log.Written += _received.Enqueue;

    protected override void OnLate()
    {
        while (_received.TryDequeue(out var entry))
        {
            _taken.Add(entry);
        }

        OnAllLogProcessCompleted?.Invoke();
    }

    protected override void OnDestroyed() => World.Log.Written -= _received.Enqueue;
}
