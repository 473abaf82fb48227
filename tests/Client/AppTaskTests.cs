/*
 * Checks the client's timing tools: tween and action tasks, waits that respect the pause level,
 * the coroutine runner and the fiber scheduler. Most tests write what happens into _heard, through
 * Listen or Fiber, and compare the order at the end. Time passes only through _run or through
 * direct calls of UpdateAllCoroutines, so frames can be counted; sixty of them make a second.
 * Pauses are set with SetActType and must be taken back with PopActType before lower levels go on.
 */
using System.Collections;
using Kavora.Client;
using Kavora.Host;
using static Kavora.Client.GamePauseSystem;

namespace Kavora.Tests.Client;

[Collection("client")]
public sealed class AppTaskTests : IDisposable
{
    private readonly ClientRun _run = new();
    private readonly List<string> _heard = [];

    public void Dispose() => _run.Dispose();

    [Fact]
    public void A_tween_task_tells_its_start_and_end_and_stands_while_its_level_is_paused()
    {
        var node = _run.NewNode();
        var tween = _run.World.Tweens.Scale(node, 2, 1);
        tween.Pause();
        var task = new TweenTaskCs(tween, ActType.LowLevel);
        Listen(task);
        task.SetDelay(.5f);
        // The task has its delay but no start, so a whole second must leave the node at its scale
        // of 1.
        _run.Seconds(1);
        Assert.Equal(1, node.Scale.X);

        task.Start();
        // Half of this second goes to the delay and half to the tween. The pause then holds the
        // node still, and the half second left over takes about 30 frames.
        _run.Seconds(1);
        SetActType("screen", ActType.HighLevel, true);
        float standing = node.Scale.X;
        _run.Seconds(5);
        Assert.Equal(standing, node.Scale.X);
        PopActType();
        int frames = _run.FramesUntil(task.IsComplete);

        Assert.InRange(frames, 29, 31);
        Assert.Equal(2, node.Scale.X);
        Assert.Equal(["start", "complete True"], _heard);
        // The length of the tween alone, without the half second of delay.
        Assert.Equal(1, task.GetTime());
    }

    [Fact]
    public void An_inner_task_is_made_at_the_start_and_told_on()
    {
        bool isThere = false;
        // The function is called at each start, not when the task is made, so its answer may
        // change between starts. With null there is nothing to run, and the task is complete at
        // once without telling a start.
        var task = new TimedTaskReturnTaskCs(() => isThere ? new TweenTaskCs(Paused(1), ActType.LowLevel) : null);
        Listen(task);
        task.Start();
        Assert.Equal(["complete True"], _heard);

        isThere = true;
        _heard.Clear();
        task.Start();
        Assert.False(task.IsComplete());
        _run.FramesUntil(task.IsComplete);
        Assert.Equal(["start", "complete True"], _heard);

        task.Start();
        // An aborted task tells no completion. The listeners were added once and have heard all
        // three runs, so a new start does not drop them.
        task.Abort();
        _run.Seconds(2);
        Assert.False(task.IsComplete());
        Assert.Equal(["start", "complete True", "start"], _heard);
    }

    [Fact]
    public void A_call_is_complete_at_once_for_those_who_ask()
    {
        int calls = 0;
        ITimedTaskCs task = new ActionTaskCs(() => calls++);
        // Would bring the count to 101 if it were called. A call finishes inside Start without
        // telling listeners, so its owner has to ask IsComplete.
        task.AddListenerOnComplete(() => calls += 100);
        task.Start();
        Assert.True(task.IsComplete());
        Assert.Equal(1, calls);
    }

    [Fact]
    public void A_wait_counts_only_the_frames_in_which_its_level_may_run()
    {
        bool over = false;
        CoroutineRunner.Run(new WaitSeconds(ActType.LowLevel).WaitWithStaticSeconds(1), () => over = true);
        _run.Frames(20);
        SetActType("screen", ActType.HighLevel, true);
        _run.Frames(600);
        PopActType();
        // Of the 60 frames in the second, 20 ran before the pause; the 600 paused ones do not
        // count, so about 40 are left.
        Assert.InRange(_run.FramesUntil(() => over), 39, 41);
    }

    [Fact]
    public void Frame_calls_wait_for_the_scripts_and_a_failing_one_stops_nobody()
    {
        var runner = new CoroutineRunner(_run.NewNode());
        _run.Frames();
        int calls = 0;
        void Fail() => throw new InvalidOperationException("always");
        void Once()
        {
            // Takes itself off the list while the list is being called, which must not disturb
            // that round.
            calls++;
            CoroutineRunner.Instance!.RemoveUpdate(Once);
        }

        // Added first, so that Once is reached only if the failure before it is caught.
        CoroutineRunner.Instance!.AddUpdate(Fail);
        CoroutineRunner.Instance.AddUpdate(Once);
        _run.Frames(3);
        Assert.Equal(0, calls);

        // Until the scripts are ready no frame call is made. The three frames after this give
        // three errors from Fail and a single call of Once.
        HotfixManager.IsInit = true;
        _run.Frames(3);
        Assert.Equal(1, calls);
        Assert.Equal(3, _run.Errors.Count());

        runner.Node.DestroyNow();
        Assert.True(CoroutineRunner.IsDestroyed);
        // Instance can still be used after the runner is destroyed, but starting a coroutine on it
        // gives null instead of an error.
        Assert.Null(CoroutineRunner.Instance.StartCoroutine(Steps(1)));
    }

    [Fact]
    public void All_of_a_list_run_side_by_side_and_one_that_fails_holds_nobody_up()
    {
        bool over = false;
        int from = _run.World.FrameCount;
        CoroutineRunner.Run(CoroutineRunner.WhenAll([Steps(2), Failing(), Steps(50), Steps(10)]), () => over = true);
        _run.FramesUntil(() => over);
        // The longest list takes 50 frames; one after another they would need more than 60. The
        // list that throws counts as ended.
        Assert.InRange(_run.World.FrameCount - from, 50, 53);

        static IEnumerator<Wait> Failing()
        {
            yield return Wait.Frame;
            throw new InvalidOperationException("on purpose");
        }
    }

    [Fact]
    public void A_scheduler_follows_what_its_fibers_yield()
    {
        var scheduler = new CoroutineScheduler(_run.NewNode());
        var other = scheduler.StartCoroutine(Fiber("other", null, null));
        // The four waits are one of each kind: null for the next update, a whole number for
        // updates, a fraction for seconds and another coroutine for its end.
        scheduler.StartCoroutine(Fiber("main", null, 3, .5f, other));
        for (int frame = 1; frame <= 60; frame++)
        {
            _heard.Add(frame.ToString(System.Globalization.CultureInfo.InvariantCulture));
            scheduler.UpdateAllCoroutines(frame, frame / 10f);
        }

        string steps = string.Join(' ', _heard);
        // Nothing runs before the first update, and the fiber started last goes first. In update 2
        // main yields 3 and goes on in update 5, at time .5; half a second later is update 10.
        // There it waits for other, which ended in update 3, so it goes on in update 11.
        Assert.StartsWith("1 main0 other0 2 main1 other1 3 other2 4 5 main2 6 7 8 9 10 main3 11 main4 12", steps);
        Assert.False(scheduler.HasCoroutines());

        scheduler.StartCoroutine(Fiber("wrong", "text"));
        // The wrong value is noticed when the fiber runs, not when it is started, so the error
        // comes out of the update.
        var error = Assert.Throws<ArgumentException>(() => scheduler.UpdateAllCoroutines(61, 7));
        Assert.Equal("CoroutineScheduler: Unexpected coroutine yield type: String", error.Message);
    }

    private static IEnumerator<Wait> Steps(int frames)
    {
        for (int i = 0; i < frames; i++)
        {
            yield return Wait.Frame;
        }
    }

    /// <summary>
    /// Notes its name and step before each wait and once more at the end, so four waits give five
    /// notes, 0 to 4.
    /// </summary>
    private IEnumerator Fiber(string name, params object?[] waits)
    {
        for (int i = 0; i < waits.Length; i++)
        {
            _heard.Add(name + i);
            yield return waits[i];
        }

        _heard.Add(name + waits.Length);
    }

    private Tween Paused(float seconds)
    {
        var tween = _run.World.Tweens.Scale(_run.NewNode(), 2, seconds);
        // Stopped at once, so that only the task that gets the tween can set it going.
        tween.Pause();
        return tween;
    }

    private void Listen(ITaskCs task)
    {
        task.AddListenerOnStart(() => _heard.Add("start"));
        // Asks the task at the moment of the call: "complete True" shows that it already counts as
        // complete when its listeners are told.
        task.AddListenerOnComplete(() => _heard.Add("complete " + task.IsComplete()));
    }
}
