/*
 * Tests the tasks that a component runs as iterators: when they advance, how they end, and what an
 * error or a stop does to others. The owner is an empty component on an attached node, and the
 * steps write into a log that is compared after a number of frames. The last test covers answers
 * from real asynchronous work, which must arrive on a fixed frame.
 */
using Kavora.Host;

namespace Kavora.Tests.Host;

public class TaskTests
{
    private readonly World _world = TestWorld.New();
    private readonly List<string> _log = [];
    private readonly Plain _owner;

    public TaskTests()
    {
        _owner = new Plain(new Node(_world.Scenes.Current, "owner"));
        _world.Run(1);
    }

    [Fact]
    public void It_runs_at_once_up_to_its_first_wait_and_never_ends_a_wait_in_its_own_frame()
    {
        _owner.Run(Steps());
        Assert.Equal(["start"], _log);
        _world.Run(1);
        // Inner begins and ends within this frame, yet Steps goes on only in the next one.
        Assert.Equal(["start", "inner"], _log);
        _world.Run(1);
        Assert.Equal(["start", "inner", "after inner"], _log);
        // Half a second is 30 frames, counted from the frame that reached the wait.
        _world.Run(30);
        Assert.Equal(["start", "inner", "after inner", "half a second"], _log);

        IEnumerator<Wait> Steps()
        {
            _log.Add("start");
            yield return Wait.Frame;
            yield return Wait.For(Inner());
            _log.Add("after inner");
            yield return .5f;
            _log.Add("half a second");
        }

        IEnumerator<Wait> Inner()
        {
            _log.Add("inner");
            yield break;
        }
    }

    [Theory]
    [InlineData("stop")]
    [InlineData("switch off")]
    [InlineData("destroy")]
    public void However_it_ends_its_finally_blocks_run_and_the_task_it_waits_for_ends_too(string how)
    {
        StepTask? inner = null;
        // Outer runs at once to its first wait, so inner is already set when Run returns.
        var outer = _owner.Run(Outer());
        _world.Run(3);
        switch (how)
        {
            case "stop":
                outer.Stop();
                break;
            case "switch off":
                _owner.Node.Active = false;
                break;
            default:
                _owner.Node.DestroyNow();
                break;
        }

        _world.Run(2);
        Assert.True(outer.Done);
        Assert.True(inner!.Done);
        // The log is sorted because only the presence of both entries matters, not which block ran
        // first.
        Assert.Equal(["inner finally", "outer finally"], _log.Order());

        IEnumerator<Wait> Outer()
        {
            try
            {
                inner = _owner.Run(Until("inner finally"));
                yield return inner;
            }
            finally
            {
                _log.Add("outer finally");
            }
        }

        IEnumerator<Wait> Until(string last)
        {
            try
            {
                // This wait never comes true, so the block below is reached only when the task is
                // ended from outside.
                yield return Wait.Until(() => false);
            }
            finally
            {
                _log.Add(last);
                // The error is thrown after the entry is logged, and outer's own block must run in
                // spite of it.
                Assert.Fail("an error here must not keep the others from ending");
            }
        }
    }

    [Fact]
    public void A_task_may_stop_itself_and_an_error_ends_that_task_alone()
    {
        StepTask? self = null;
        // The task waits a frame before it uses self, which is assigned only once Run has
        // returned.
        self = _owner.Run(StopsItself());
        _owner.Run(Fails());
        var other = _owner.Run(Lives());
        _world.Run(3);
        Assert.True(self.Done);
        Assert.False(other.Done);
        Assert.Equal(["self finally"], _log);
        // The one error comes from Fails; stopping oneself is not counted as one.
        Assert.Equal(1, _world.Log.ErrorCount);

        IEnumerator<Wait> StopsItself()
        {
            try
            {
                yield return Wait.Frame;
                // Stop does not cut the method off in mid-step: it runs on to the next yield and
                // ends there, so the finally block runs but the line after that yield does not.
                self!.Stop();
                yield return Wait.Frame;
                _log.Add("never");
            }
            finally
            {
                _log.Add("self finally");
            }
        }

        IEnumerator<Wait> Fails()
        {
            yield return Wait.Frame;
            throw new InvalidOperationException("on purpose");
        }

        IEnumerator<Wait> Lives()
        {
            while (true)
            {
                yield return Wait.EndOfFrame;
            }
        }
    }

    [Fact]
    public void Answers_from_outside_arrive_on_the_same_frame_each_time()
    {
        int asked = _world.FrameCount;
        int answered = 0;
        _world.Outside.Ask(async () =>
        {
            await Task.Delay(30);
            return 1;
        }, _ => answered = _world.FrameCount);
        _world.Run(5);
        // The work takes about 30 real milliseconds, longer than a frame, yet the answer belongs
        // to the very next frame. An answer that never came would leave 0.
        Assert.Equal(asked + 1, answered);
    }

    private sealed class Plain(Node node) : Component(node);
}
