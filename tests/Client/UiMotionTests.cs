/*
 * Checks things that take time: clips, tweens, sounds and picture sequences, mostly by counting
 * frames, where 60 make about a second. A test starts something, advances the run, often raises
 * and pops a pause level through the static GamePauseSystem, and then looks at the time, the place
 * or the callbacks told. NewFigure and Make supply the players under test. Each SetActType here is
 * paired with a PopActType, since the pause level is not held by the run object.
 */
using System.Numerics;
using Kavora.Client;
using Kavora.Host;
using static Kavora.Client.GamePauseSystem;

namespace Kavora.Tests.Client;

[Collection("client")]
public sealed class UiMotionTests : IDisposable
{
    /// <summary>
    /// One second long, so tasks that play it are expected to end after about 60 frames; Idle takes
    /// half of that.
    /// </summary>
    private static readonly Clip Jump = new("jump", 1, false, new Track("", Moves.Y, (0, 0), (1, 60)));
    private static readonly Clip Idle = new("idle", .5f, false, new Track("", Moves.Y, (0, 0), (.5f, 30)));

    private readonly ClientRun _run = new();

    public UiMotionTests()
    {
        _ = new CoroutineRunner(_run.NewNode());
        _run.Frames();
    }

    public void Dispose() => _run.Dispose();

    [Theory]
    [InlineData("animator", 60)]
    [InlineData("scene figure", 60)]
    [InlineData("canvas figure", 60)]
    [InlineData("canvas figure and ending", 60)]
    [InlineData("tween", 60)]
    [InlineData("sound", 60)]
    public void A_task_is_complete_once_after_its_length_in_unpaused_time(string kind, int length)
    {
        int completed = 0;
        var task = Make(kind);
        task.AddListenerOnComplete(() => completed++);
        task.Start();
        _run.Frames(length / 2);
        // The pause of 100 frames is longer than the 30 that remain. A task that ignored it would
        // finish meanwhile, and the count after the pop would be near 0 instead of 28 to 33.
        SetActType("screen", ActType.HighLevel, true);
        _run.Frames(100);
        PopActType();
        Assert.InRange(_run.FramesUntil(() => completed > 0), length / 2 - 2, length / 2 + 3);

        // Later pauses find nothing of it, also when its object is gone.
        _run.World.Scenes.Current.DestroyChildren();
        // With the objects destroyed, another pause and pop must neither raise an error nor
        // complete the task a second time.
        _run.Frames(2);
        SetActType("screen", ActType.HighLevel, true);
        PopActType();
        _run.Seconds(2);
        Assert.Equal(1, completed);
        Assert.Empty(_run.Errors);
    }

    [Fact]
    public void A_looping_figure_goes_on_after_every_screen_that_held_it()
    {
        var figure = NewFigure();
        var task = new SkeletonGraphicTaskCs(figure, Idle, ActType.LowLevel);
        task.SetLoop(true);
        task.Start();
        _run.Seconds(2);
        // Three rounds, because a loop that resumes once could still be lost at a later pause.
        for (int screen = 0; screen < 3; screen++)
        {
            SetActType("screen", ActType.HighLevel, true);
            Assert.True(Stands());
            PopActType();
            Assert.False(Stands());
        }

        // Compares the clip time across 5 frames, about .08 seconds. That is far less than the .5
        // of Idle, so a running loop cannot come round to the same time and look as if it stood.
        bool Stands()
        {
            float before = figure.Current!.Time;
            _run.Frames(5);
            return figure.Current!.Time == before;
        }
    }

    [Fact]
    public void A_figure_hides_after_its_clip_and_only_the_last_wish_counts()
    {
        var figure = NewFigure();
        var ctrl = new SkeletonGraphicCtrl(figure.Node) { easingTimer = new EasingTimer(figure.Node) };
        var told = new List<string>();
        ctrl.AddListenerPlayCompleted(() => told.Add("played"));
        ctrl.Play("idle", true);
        _run.Frames(10);
        ctrl.PlayAndHideWhenEnd("jump", .2f, () => told.Add("first"));
        _run.Frames(5);
        // Replaces the wish made 5 frames earlier, whose .2 seconds had not run out, so "first" is
        // never told. With -1 the figure stays for the whole clip: still there after 55 frames,
        // hidden after 65.
        ctrl.PlayAndHideWhenEnd("jump", -1, () => told.Add("second"));
        _run.Frames(55);
        Assert.True(ctrl.GetEnabled());
        _run.Frames(10);
        Assert.False(ctrl.GetEnabled() || figure.Node.Visible);
        Assert.Equal(["played", "second"], told);
    }

    /// <summary>What the player hears in the end of music that plays while screens take the stage.</summary>
    [Theory]
    [InlineData("stage free", true)]
    [InlineData("stage stage free", false)]
    [InlineData("stage stage free free", true)]
    [InlineData("mute stage free", false)]
    [InlineData("stage mute free", false)]
    [InlineData("stage free-now mute wait", false)]
    [InlineData("mute stage unmute free", true)]
    [InlineData("stage born mute free", false)]
    [InlineData("stage born free", true)]
    public void Nobody_who_muted_hears_a_sound(string steps, bool isHeard)
    {
        // Takes the stage and thereby silences the other slot, system, whose sources are checked
        // at the end.
        var stage = new SoundSystemCommon_Slot(_run.NewNode());
        var system = new SoundSystemCommon_Slot(_run.NewNode());
        _run.Frames(2);
        foreach (string step in steps.Split(' '))
        {
            switch (step)
            {
                // Pauses add up: "stage stage free" leaves one in force, and the sources stay
                // muted until a second free.
                case "stage": SoundSystemBase.GlobalFadePause(stage); break;
                // Waits .6 seconds so that the fade back is over before the next step. "free-now"
                // leaves the wait out, so that a mute falls into the middle of the fade and has to
                // win over it.
                case "free": SoundSystemBase.GlobalFadeResume(stage); _run.Seconds(.6f); break;
                case "free-now": SoundSystemBase.GlobalFadeResume(stage); break;
                case "mute": SoundSystemBase.SetGlobalMute(true); break;
                case "unmute": SoundSystemBase.SetGlobalMute(false); break;
                // From here on system is the new slot, made while the stage is held. It must take
                // on that silence and also come back with the free.
                case "born": system = new SoundSystemCommon_Slot(_run.NewNode()); _run.Frames(2); break;
                default: _run.Seconds(1); break;
            }
        }

        Assert.All(system.listAudioSourceCtrl_Sound, entry => Assert.Equal(isHeard, !entry.Source.Mute));
        // The mute choice has to be stored as well as held in the static flag.
        Assert.Equal(SoundSystemBase.bGlobalMute, LocalStorage.GetBool("SOUND_IS_MUTE"));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Each_delayed_play_of_a_sound_is_heard_unless_it_is_stopped_before(bool isStopped)
    {
        var sound = new SoundSystemCommon_Slot(_run.NewNode()).Entry(SoundSystemCommon_Slot.SlotCommonAudioSource.SE_Slot_Alarm);
        sound.PlayWithDelay(.5f);
        sound.PlayWithDelay(1);
        if (isStopped)
        {
            sound.Stop();
        }

        foreach (float wait in new[] { .6f, .5f })
        {
            _run.Seconds(wait);
            // The delays end at .5 and 1, the looks come at .6 and 1.1, so both find a sound .1
            // seconds old. Had the second play been lost, the second look would find .6.
            Assert.Equal(isStopped ? 0 : .1f, sound.Source.Time, .05f);
        }
    }

    /// <summary>Frames shown, one letter each; "!" where the last one was told.</summary>
    [Theory]
    [InlineData(0, 0, true, "bcd!abcd!ab")]
    [InlineData(3, 1, true, "cb!dcb!dcb!")]
    [InlineData(0, 2, false, "bc!")]
    public void Pictures_follow_each_other(int start, int end, bool loops, string expected)
    {
        var art = _run.World.Art;
        string shown = "";
        // Start and end both 0 run through all four pictures, while 3 to 1 runs backwards as d, c,
        // b.
        var flip = new SpriteAnimation_Image(_run.NewNode()) { m_vecSP = [art["a"], art["b"], art["c"], art["d"]], m_fChangTime = .1f, m_bLoop = loops, m_iStartIndex = start, m_iEndIndex = end };
        // Writes the last picture itself, as in "d!". The loop below therefore skips a name that
        // was just written with its mark, or d would appear twice.
        flip.m_actFinishCB = () => shown += flip.m_Image.Picture.Name + "!";
        flip.InitCurrentToStart();
        // The first picture is not recorded, since last is still empty then. The bound of 600
        // frames lets a sequence that stands still fail instead of hanging.
        for (string last = ""; shown.Length < expected.Length && _run.World.FrameCount < 600; last = flip.m_Image.Picture.Name)
        {
            _run.Frames();
            if (flip.m_Image.Picture.Name != last && last.Length > 0 && !shown.EndsWith(flip.m_Image.Picture.Name + "!", StringComparison.Ordinal))
            {
                shown += flip.m_Image.Picture.Name;
            }
        }

        Assert.Equal(expected, shown);
        Assert.Equal(loops, flip.Enabled);
    }

    [Fact]
    public void Frames_of_their_own_size_stay_anchored_at_their_own_pivot()
    {
        var art = _run.World.Art;
        const string Table = "page 0 64 64 0\npic owl 0 0 0 64 64 1 0 0 0 0\npic owl#wing 0 0 0 40 20 1 0 0 0 0\npart owl wing 18 9 8 4";
        art.Load("owl", new StringReader(Table), _ => Stream.Null);
        var flip = new SpriteAnimation_Image(_run.NewNode()) { m_vecSP = [art["owl"], art["owl#wing"]], m_bSetNativeSize = true };
        // The first ChangeSp moves on to the wing and the second wraps round to the owl. Size and
        // pivot must both change each time: .25 and .75 of 40 by 20 put the wing's anchor at 10,
        // 15.
        flip.CheckIndex();
        flip.ChangeSp();
        Assert.Equal((40, 20, .25f, .75f), (flip.Node.Size.X, flip.Node.Size.Y, flip.Node.Pivot.X, flip.Node.Pivot.Y));
        flip.ChangeSp();
        Assert.Equal((64, 64, .5f, .5f), (flip.Node.Size.X, flip.Node.Size.Y, flip.Node.Pivot.X, flip.Node.Pivot.Y));
    }

    /// <summary>Whatever its name says: scripts count on it.</summary>
    [Fact]
    public void The_local_move_of_X_runs_along_Y()
    {
        var node = _run.NewNode();
        node.LocalPosition = new Vector2(30, 0);
        new TweenController(node).GetLocalMoveXTask(10, 50, 1).Start();
        // The start value 10 is applied by Start itself, before a frame has run, and X keeps its
        // 30.
        Assert.Equal(new Vector2(30, 10), node.LocalPosition);
        _run.Frames(65);
        Assert.Equal(new Vector2(30, 50), node.LocalPosition);
    }

    private Figure NewFigure()
    {
        var figure = new Figure(_run.NewNode(), new ClipSet("owl", Jump, Idle));
        _run.Frames(2);
        return figure;
    }

    /// <summary>
    /// Builds a figure, an animator and a sound slot whatever the kind, and lets them run two
    /// frames before one of them gets its task.
    /// </summary>
    private ITaskCs Make(string kind)
    {
        var figure = NewFigure();
        var animator = new Animator(_run.NewNode(), new ClipSet("door", Jump));
        var sound = new SoundSystemCommon_Slot(_run.NewNode());
        _run.Frames(2);
        switch (kind)
        {
            case "animator":
                return new AnimatorTaskCs(animator, Jump, null, ActType.LowLevel);
            case "scene figure":
                return new SkeletonAnimationTaskCs(figure, Jump, ActType.LowLevel);
            case "canvas figure":
                return new SkeletonGraphicTaskCs(figure, Jump, ActType.LowLevel);
            case "canvas figure and ending":
                // Idle follows Jump, yet the task is expected to complete after 60 frames: the
                // length of Jump alone, not the 90 of both.
                return new SkeletonGraphicConsecutiveTaskCs(figure, Jump, Idle, ActType.LowLevel);
            case "tween":
                return new TweenController(figure.Node).GetLocalMoveYTask(10, 20, 1);
            default:
                return sound.GetPlaySoundTask(0);
        }
    }
}
