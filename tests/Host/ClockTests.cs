/*
 * Checks that a clock which stands holds back frames, tweens, delays and tasks of the nodes under
 * it, and of no others. The machine node carries the test's clock, and a Mover below it follows
 * that clock unless its node has one of its own. A Mover starts all its motions in its
 * constructor, so its counters show how much time has reached it.
 */
using System.Numerics;
using Kavora.Host;

namespace Kavora.Tests.Host;

public class ClockTests
{
    private readonly World _world = TestWorld.New();
    private readonly Clock _clock = new();
    private readonly Node _machine;

    public ClockTests() => _machine = new Node(_world.Scenes.Current, "machine") { Clock = _clock };

    [Fact]
    public void What_stands_goes_on_where_it_was_and_what_has_a_clock_of_its_own_never_stood()
    {
        var held = new Mover(new Node(_machine, "held"));
        var free = new Mover(new Node(_machine, "free") { Clock = _world.Clock });
        _world.Run(10);
        _clock.Stands = true;
        _world.Run(100);
        // The 100 frames after the stop reach only the free one: it has 110 frames and steps,
        // while its tween ended at 60.
        Assert.Equal((10, 10, 10), (held.Frames, held.Node.X, held.Steps));
        Assert.Equal((110, 60, 110), (free.Frames, free.Node.X, free.Steps));
        Assert.False(held.IsOver);
        Assert.True(free.IsOver);

        _clock.Stands = false;
        // Ten frames were used before the stop, so 49 more make 59, one short of the second that
        // the delay lasts.
        _world.Run(49);
        Assert.False(held.IsOver);
        _world.Run(1);
        Assert.True(held.IsOver);
        Assert.Equal((60, 60, 60), (held.Frames, held.Node.X, held.Steps));
    }

    [Fact]
    public void What_is_destroyed_or_moved_away_is_held_no_longer()
    {
        var gone = new Mover(new Node(_machine, "gone"));
        var moved = new Mover(new Node(_machine, "moved"));
        _world.Run(10);
        _clock.Stands = true;
        gone.Node.Destroy();
        // Its new parent is outside the machine, so time flows again though the clock still
        // stands: 10 frames before and 50 after complete the second.
        moved.Node.MoveTo(_world.Scenes.Current);
        _world.Run(50);
        Assert.True(moved.IsOver);
        Assert.Equal(0, _world.Tweens.Count);
        Assert.DoesNotContain(_world.Tasks.Running, task => task.Owner.Destroyed);
    }

    /// <summary>Counts its frames, and moves one pixel in each of its first sixty.</summary>
    private sealed class Mover : Component
    {
        public Mover(Node node)
            : base(node)
        {
            // Linear easing is what makes X equal to the frame count up to 60.
            World.Tweens.MoveLocal(Node, new Vector2(60, 0), 1).Eased(Ease.Linear);
            Delay(1, () => IsOver = true);
            Run(EachFrame());
        }

        public int Frames { get; private set; }

        public int Steps { get; private set; }

        public bool IsOver { get; private set; }

        protected override void OnFrame() => Frames++;

        private IEnumerator<Wait> EachFrame()
        {
            while (true)
            {
                // Waiting before counting makes Steps the number of frames that resumed the task,
                // not one more.
                yield return Wait.Frame;
                Steps++;
            }
        }
    }
}
