/*
 * Holds the started tasks and resumes those whose wait is over. Start runs a task up to its first
 * wait; after that, Frame serves every kind of wait but the one for the frame's end, which
 * EndOfFrame serves. Stopping only marks a task as done, and Frame takes such tasks off the list
 * after its pass.
 */
namespace Kavora.Host;

/// <summary>Moves all stepwise tasks on, once a frame.</summary>
public sealed class Tasks
{
    private readonly World _world;
    private readonly List<StepTask> _running = [];

    internal Tasks(World world) => _world = world;

    public IEnumerable<StepTask> Running => _running.Where(task => !task.Done);

    public StepTask Start(Component owner, IEnumerator<Wait> steps)
    {
        var task = new StepTask(owner, steps, _world.FrameCount);
        if (owner.Destroyed || !owner.Node.IsShown)
        {
            _world.Log.Info($"{task.Title} was started on an object that is not shown; it does not run", owner);
            task.Stop();
            return task;
        }

        _running.Add(task);
        // The first steps run inside this call, so the task may already be done when the caller
        // gets it.
        task.Advance(_world);
        return task;
    }

    internal void StopAll(Component owner)
    {
        for (int i = _running.Count - 1; i >= 0; i--)
        {
            if (i < _running.Count && ReferenceEquals(_running[i].Owner, owner))
            {
                _running[i].Stop();
            }
        }
    }

    internal void Frame()
    {
        Advance(endOfFrame: false);
        _running.RemoveAll(static task => task.Done);
    }

    internal void EndOfFrame() => Advance(endOfFrame: true);

    private void Advance(bool endOfFrame)
    {
        // Tasks that a step starts are added behind this count and are first looked at in a later
        // pass.
        int count = _running.Count;
        for (int i = 0; i < count; i++)
        {
            var task = _running[i];
            // A wait begun in this frame is not yet due, except one for the frame's end, which can
            // be over in the same frame.
            bool isDue = !task.Done && task.Waiting.What == Wait.Kind.EndOfFrame == endOfFrame && (endOfFrame || task.Since < _world.FrameCount);
            // IsOver comes last because asking it counts the wait down: while the owner stands
            // still, no time is taken off.
            if (isDue && !task.Owner.Node.StandsStill && IsOver(task))
            {
                task.Advance(_world);
            }
        }
    }

    private bool IsOver(StepTask task)
    {
        try
        {
            return task.Waiting.What switch
            {
                Wait.Kind.Seconds => task.CountDown(_world.Delta),
                Wait.Kind.RealSeconds => task.CountDown(World.Step),
                Wait.Kind.Until => task.Waiting.Test!(),
                Wait.Kind.Task => task.Waiting.Task!.Done,
                _ => true,
            };
        }
        catch (Exception error)
        {
            // A test that throws ends its task, and false keeps Advance from moving it on.
            task.Stop();
            _world.Fail(error, task.Owner.Node);
            return false;
        }
    }
}
