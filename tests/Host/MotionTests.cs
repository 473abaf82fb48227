/*
 * Tests the three ways to move a node: tweens, an Animator and a Figure that plays and queues
 * clips. All act on one node with a child called lid, and time passes only through Run, at sixty
 * frames a second.
 */
using System.Numerics;
using Kavora.Host;

namespace Kavora.Tests.Host;

public class MotionTests
{
    private readonly World _world = TestWorld.New();
    private readonly Node _node;

    public MotionTests()
    {
        _node = new Node(_world.Scenes.Current, "figure");
        // The jump clip further down moves this child by its name.
        _ = new Node(_node, "lid");
        _world.Run(1);
    }

    [Fact]
    public void A_tween_reads_its_start_when_it_first_moves()
    {
        int completed = 0;
        var tween = _world.Tweens.Move(_node, new Vector2(100, 0), .5f).After(.5f).Eased(Ease.Linear).OnComplete(() => completed++);
        _world.Run(20);
        _node.X = 50;
        _world.Run(25);
        // The tween waits 30 frames and moves for 30. After 45 it is halfway from 50 to 100, near
        // 75; a start read at creation would give 50.
        Assert.InRange(_node.X, 70, 80);
        _world.Run(20);
        Assert.Equal(100, _node.X);
        Assert.True(tween.IsComplete);
        Assert.Equal(1, completed);

        var killed = _world.Tweens.Move(_node, Vector2.Zero, .1f).OnComplete(() => completed++);
        // A killed tween neither jumps to its end nor calls OnComplete.
        _world.Tweens.Kill(_node);
        _world.Run(20);
        Assert.Equal(100, _node.X);
        Assert.False(killed.IsComplete);
        Assert.Equal(1, completed);
    }

    [Fact]
    public void Unknown_clips_play_one_quiet_second()
    {
        var animator = new Animator(_node, new ClipSet("chest"));
        string ended = "";
        animator.Ended += state => ended = state;
        _world.Run(1);
        animator.Play("open", 0);
        _world.Run(58);
        // A second is 60 frames, so after 58 the clip still plays and after 61 it has ended. The
        // missing name is noted in the set rather than raised as an error.
        Assert.Equal("", ended);
        _world.Run(3);
        Assert.Equal("open", ended);
        Assert.True(animator.NormalizedTime >= 1);
        Assert.Equal(["open"], animator.Clips.Missing);
    }

    [Fact]
    public void A_queued_clip_takes_over_and_ends_the_one_before()
    {
        var clips = new ClipSet("pig",
            new Clip("jump", .5f, false, new Track("lid", Moves.Y, (0, 0), (.25f, 30), (.5f, 0))) { Events = [new ClipEvent(.25f, "top")] },
            new Clip("idle", 1, true, new Track("", Moves.Angle, (0, 0), (1, 10))));
        var figure = new Figure(_node, clips);
        var log = new List<string>();
        figure.Event += (_, name) => log.Add(name);
        figure.Completed += entry => log.Add("complete " + entry.Name);
        figure.Ended += entry => log.Add("end " + entry.Name);
        _world.Run(1);
        figure.Play("jump");
        figure.Queue("idle", loops: true);
        _world.Run(15);
        // Fifteen frames are .25 seconds, where the track peaks at 30.
        Assert.InRange(_node.Child("lid")!.Shift.Y, 25, 30);
        // Now 32 frames have passed and the jump lasted 30, so idle has taken over and the lid,
        // which idle does not move, must be back at rest.
        _world.Run(17);
        Assert.Equal(["top", "complete jump", "end jump"], log);
        Assert.Equal("idle", figure.Current!.Name);
        Assert.Equal(Vector2.Zero, _node.Child("lid")!.Shift);
        // A looping clip has no end of its own; ToRest ends it and undoes its tilt.
        figure.ToRest();
        Assert.Equal("end idle", log[^1]);
        Assert.Equal(0, _node.Tilt);
    }
}
