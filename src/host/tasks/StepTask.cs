namespace Kavora.Host;

/// <summary>The handle of a running stepwise task.</summary>
public sealed class StepTask
{
    private const double Tolerance = 1e-6;

    private readonly Stack<(IEnumerator<Wait> Steps, int Since)> _stack = new();
    private double _left;
    private bool _moving;

    internal StepTask(Component owner, IEnumerator<Wait> steps, int frame)
    {
        Owner = owner;
        _stack.Push((steps, frame));
        Title = steps.GetType().Name;
    }

    public bool Done { get; private set; }

    /// <summary>The enumerator's generated name, for logs and for the tour's report on what hangs.</summary>
    public string Title { get; }

    public Component Owner { get; }

    internal Wait Waiting { get; private set; }

    internal int Since { get; private set; }

    /// <summary>Ends the task together with the task that it waits for; finally blocks run.</summary>
    public void Stop()
    {
        if (Done)
        {
            return;
        }

        Done = true;
        Waiting.Task?.Stop();
        if (!_moving)
        {
            Unwind();
        }
    }

    /// <summary>A wait counts down, so that none of it passes while the clock stands. True when nothing is left.</summary>
    internal bool CountDown(float seconds) => (_left -= seconds) <= Tolerance;

    internal void Advance(World world)
    {
        try
        {
            while (!Done && Step(world))
            {
            }
        }
        catch (Exception error)
        {
            _moving = false;
            Done = true;
            Unwind();
            world.Fail(error, Owner.Node);
        }
    }

    /// <summary>One move of the innermost enumerator; true when the next one may follow at once.</summary>
    private bool Step(World world)
    {
        var (steps, since) = _stack.Peek();
        _moving = true;
        bool more = steps.MoveNext();
        _moving = false;
        if (Done)
        {
            // It was stopped from inside its own step.
            Unwind();
            return false;
        }

        if (!more)
        {
            _stack.Pop().Steps.Dispose();
            if (_stack.Count == 0)
            {
                Done = true;
                return false;
            }

            // An inner part that ends in the frame in which it began still takes a frame.
            Rest(world, Wait.Frame);
            return since < world.FrameCount;
        }

        if (steps.Current.Inner is { } inner)
        {
            _stack.Push((inner, world.FrameCount));
            return true;
        }

        Rest(world, steps.Current);
        return false;
    }

    private void Rest(World world, in Wait wait)
    {
        Waiting = wait;
        Since = world.FrameCount;
        _left = wait.Time;
    }

    private void Unwind()
    {
        while (_stack.TryPop(out var part))
        {
            try
            {
                part.Steps.Dispose();
            }
            catch (Exception error)
            {
                Owner.World.Log.Exception(error, Owner);
            }
        }
    }
}
