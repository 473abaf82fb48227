using System.Diagnostics.CodeAnalysis;

namespace Kavora.Client;

/// <summary>Timers by the moment at which they are due; equal ones in the order in which they were set.</summary>
internal sealed class ScriptTimers<T>
{
    private readonly PriorityQueue<Timer, (double At, long Order)> _queue = new();
    private readonly Dictionary<int, Timer> _live = [];
    private int _lastId;
    private long _lastOrder;

    /// <summary>Milliseconds.</summary>
    public double Now { get; set; }

    public int Add(T callback, double ms, bool repeats)
    {
        // Also turns what is no number into the shortest wait.
        ms = ms >= 1 ? ms : 1;
        var timer = new Timer(++_lastId, callback, ms, repeats);
        _live[timer.Id] = timer;
        _queue.Enqueue(timer, (Now + ms, _lastOrder++));
        return timer.Id;
    }

    public void Remove(int id) => _live.Remove(id);

    public bool TakeDue([MaybeNullWhen(false)] out T callback)
    {
        while (_queue.TryPeek(out var timer, out var due) && due.At <= Now)
        {
            _queue.Dequeue();
            if (!_live.ContainsKey(timer.Id))
            {
                continue;
            }

            if (timer.Repeats)
            {
                // A late timer does not catch up within the same moment.
                _queue.Enqueue(timer, (Math.Max(due.At + timer.Every, Now + 1e-3), _lastOrder++));
            }
            else
            {
                _live.Remove(timer.Id);
            }

            callback = timer.Callback;
            return true;
        }

        callback = default;
        return false;
    }

    private sealed record Timer(int Id, T Callback, double Every, bool Repeats);
}
