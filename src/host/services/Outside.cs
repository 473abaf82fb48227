using System.Collections.Concurrent;

namespace Kavora.Host;

/// <summary>
/// Everything that does not answer at once: requests, files, workers. Answers arrive on the main thread, on the next frame at the earliest.
/// A repeatable run lets the clock stand until the answer is there, so that it always arrives on the same frame.
/// </summary>
public sealed class Outside
{
    private const int MillisecondsToLook = 5;

    private readonly World _world;
    private readonly List<Question> _open = [];
    private readonly ConcurrentQueue<Action> _posted = new();

    internal Outside(World world, bool repeatable)
    {
        _world = world;
        ClockWaits = repeatable;
    }

    /// <summary>Whether the clock stands until a due answer is there. Only for one that is <see cref="HeldBack"/> it runs on.</summary>
    public bool ClockWaits { get; }

    /// <summary>How many answers the servers hold back on purpose, which takes time on this clock.</summary>
    public Func<int>? HeldBack { get; set; }

    /// <summary>The clock runs on for an answer that is late on purpose. How much real time that takes says nothing.</summary>
    internal bool IsLateOnPurpose => ClockWaits && HeldBack?.Invoke() > 0;

    /// <summary>The next frame brings an answer.</summary>
    public bool HasAnswer => _open.Exists(static question => question.Task.IsCompleted && !question.LetsClockRun);

    /// <summary>Runs work on a worker thread. Set <paramref name="letsClockRun"/> where the answer may take its time on purpose.</summary>
    public void Ask<T>(Func<Task<T>> work, Action<T> answer, Action<Exception>? failed = null, bool letsClockRun = false)
    {
        var task = Task.Run(work);
        _open.Add(new Question(task, _world.FrameCount + 1, letsClockRun, () =>
        {
            if (task.IsCompletedSuccessfully)
            {
                answer(task.Result);
                return;
            }

            var error = task.Exception?.InnerException ?? new TaskCanceledException(task);
            if (failed is null)
            {
                _world.Log.Exception(error);
            }
            else
            {
                failed(error);
            }
        }));
    }

    /// <summary>Calls on the main thread after some frames.</summary>
    public void After(int frames, Action action) =>
        _open.Add(new Question(Task.CompletedTask, _world.FrameCount + frames, true, action));

    public void Post(Action action) => _posted.Enqueue(action);

    /// <summary>Answers that the next frame is to bring. All but those that are held back come at once.</summary>
    private int Awaited => _open.Count(IsAwaited);

    /// <summary>Before the clock moves on, which the servers read, too: each request is answered at the time of its own frame.</summary>
    internal void Await()
    {
        for (int i = 0; ClockWaits && i < _open.Count; i++)
        {
            if (IsAwaited(_open[i]))
            {
                WaitFor(_open[i].Task);
            }
        }
    }

    internal void Deliver()
    {
        if (_open.Count == 0)
        {
            return;
        }

        for (int i = 0; i < _open.Count; i++)
        {
            var question = _open[i];
            if (question.DueFrame > _world.FrameCount || !question.Task.IsCompleted)
            {
                continue;
            }

            _open.RemoveAt(i--);
            Call(question.Answer);
        }
    }

    internal void RunPosted()
    {
        int due = _posted.Count;
        while (due-- > 0 && _posted.TryDequeue(out var action))
        {
            Call(action);
        }
    }

    private bool IsAwaited(Question question) => question.DueFrame <= _world.FrameCount + 1 && !question.LetsClockRun && !question.Task.IsCompleted;

    /// <summary>Holds the thread until a task is done, but not for an answer that takes its time on purpose.</summary>
    private void WaitFor(Task task)
    {
        while (Task.WaitAny([task], MillisecondsToLook) < 0)
        {
            if (IsLateOnPurpose && Awaited <= HeldBack?.Invoke())
            {
                return;
            }
        }
    }

    private void Call(Action action)
    {
        try
        {
            action();
        }
        catch (Exception error)
        {
            _world.Log.Exception(error);
        }
    }

    private sealed record Question(Task Task, int DueFrame, bool LetsClockRun, Action Answer);
}
