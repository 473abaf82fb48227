/*
 * Tests figures, animators and particles through the controllers that scenes and scripts use. The
 * constructor builds a node "symbol" inside a node "mask", with one red part below it, and the
 * three clips move the symbol by amounts that tell them apart. Tests let time pass with _run or
 * AssertShift and read the symbol's Shift, or they read the drawn corners through Drawn. Pause
 * states are set through the static GamePauseSystem, and script tests must call HotfixManager.Init
 * before they take JsEnv.
 */
using System.Numerics;
using Kavora.Client;
using Kavora.Host;
using static Kavora.Client.GamePauseSystem;

namespace Kavora.Tests.Client;

/// <summary>Figures, animators and particles as symbols and scripts use them.</summary>
[Collection("client")]
public sealed class UiFigureTests : IDisposable
{
    /// <summary>
    /// Jump and Duck drive Y and Step drives X, so a Shift shows which clips are at work: (5, 30)
    /// is Step and Jump, both halfway, and -5 in Y can only be Duck.
    /// </summary>
    private static readonly Clip Jump = new("jump", 1, false, new Track("", Moves.Y, (0, 0), (1, 60, Ease.Linear))) { Events = [new(.5f, "top")] };
    private static readonly Clip Step = new("step", 1, false, new Track("", Moves.X, (0, 0), (1, 10, Ease.Linear)));
    private static readonly Clip Duck = new("duck", .25f, false, new Track("", Moves.Y, (0, -5)));
    private static readonly ClipSet Motions = new("symbol", Jump, Step, Duck);
    private static readonly Color Red = new(1, 0, 0);

    private readonly ClientRun _run = new();
    private readonly Node _symbol;
    private readonly Image _part;

    public UiFigureTests()
    {
        _ = new CoroutineRunner(_run.NewNode());
        _symbol = _run.World.NewCanvas("canvas").Attach().Box("mask", 0, 0, 100, 100).Box("symbol", 0, 0, 100, 100);
        _part = new Image(_symbol.Box("part", 0, 0, 100, 100), _run.World.Art.White) { Color = Red };
        _run.Frames();
    }

    public void Dispose() => _run.Dispose();

    [Fact]
    public void Each_track_has_its_own_clip_and_queue_and_the_higher_one_wins()
    {
        _ = new Figure(_symbol, Motions);
        var (low, high) = (new SkeletonAnimationCtrl(_symbol), new SkeletonGraphicCtrl(_symbol) { currentTrack = 1 });
        high.Play("step", false);
        // The queued clip takes over after .75 seconds, that is between the first two checks
        // below.
        high.AddNextAnimation("duck", true, .75f);
        low.Play("jump", false);
        AssertShift(5, 30, after: .5f);
        // At .9 seconds Duck on track 1 hides the Y of Jump on the track below, and the X of Step
        // is gone.
        AssertShift(0, -5, after: .4f);
        high.Stop();
        // With the upper track stopped the lower one shows again. It was never halted, so at 1.1
        // seconds it has come to its end at 60.
        AssertShift(0, 60, after: .2f);
    }

    [Fact]
    public void A_state_on_an_upper_layer_leaves_the_first_one_playing()
    {
        var ctrl = new AnimatorCtrl(_symbol) { animator = new Animator(_symbol, Motions), easingTimer = new EasingTimer(_symbol) };
        _run.Frames();
        // At double speed .25 seconds count as .5, which brings Jump to 30. Step begins at .5 of
        // its length and therefore arrives at its end, 10.
        ctrl.SetAnimatorSpeed(2);
        ctrl.ShowAndPlay("jump");
        ctrl.Play("step", 1, .5f);
        AssertShift(10, 30, after: .25f);
        Assert.True(ctrl.IsPlaying("jump") && !ctrl.IsPlayingFinish("jump"));
        // By the time of the callback Jump has had .75 seconds at double speed, more than its
        // length of 1.
        ctrl.HideAfterSec(.5f, () => Assert.True(ctrl.IsPlayingFinish("jump")));
        _run.Seconds(.6f);
        Assert.False(_symbol.Active);
        Assert.Empty(_run.Errors);
    }

    [Fact]
    public void Events_come_in_their_order_and_no_longer_once_they_are_taken_back()
    {
        var (figure, events, heard) = (new Figure(_symbol, Motions), new SpineEventHandler(), new List<string>());
        Action<FigureEntry> Note(string what) => entry => heard.Add($"{what} {entry.Name}");
        // Note makes a new delegate on every call, so the one to be removed later has to be kept.
        var start = Note("start");
        events.AddStartEvent(figure, start);
        events.AddSpineEvent(figure, (_, name) => heard.Add(name));
        events.AddCompleteEvent(figure, Note("complete"));
        // Dispose, end and interrupt are added in the reverse of the order expected below, which
        // shows that the figure sets the order and not the registration.
        events.AddDisposeEvent(figure, Note("dispose"));
        events.AddEndEvent(figure, Note("end"));
        events.AddInterruptEvent(figure, Note("interrupt"));
        figure.Play("jump", true);
        // The looping Jump passes its event at .5 and 1.5 and completes a round at 1, hence "top"
        // twice around one "complete".
        _run.Seconds(1.6f);
        events.RemoveStartEvent(figure, start);
        // Duck interrupts Jump, but its own start is not heard since that handler is gone.
        figure.Play("duck");
        Assert.Equal(["start jump", "top", "complete jump", "top", "interrupt jump", "end jump", "dispose jump"], heard);
    }

    [Theory]
    [InlineData("animator")]
    [InlineData("scene")]
    [InlineData("canvas")]
    public void A_script_poses_a_hidden_symbol_and_plays_it_through_a_pause(string kind)
    {
        var (controller, pose, task) = MakeHidden(kind);
        _run.Frames();
        Assert.False(_part.IsOn && _symbol.Visible);
        HotfixManager.Init();
        using var scripts = HotfixManager.JsEnv!;
        scripts.Eval<Action<Component>>($"c => {{ c.Show(); c.{pose}; }}")(controller);
        // Half a second later the symbol is still at 30, half of Jump: a pose stands and does not
        // play on.
        AssertShift(0, 30, after: .5f);
        Assert.True(_part.IsOn && _symbol.Visible);

        // The script starts the task and hands it back. What is kept here is its IsComplete
        // method, to be asked again on later frames.
        var isComplete = scripts.Eval<Func<Component, ITaskCs>>($"c => {{ const task = c.{task}(0); task.Start(); return task; }}")(controller).IsComplete;
        _run.Seconds(.5f);
        SetActType("screen", ActType.HighLevel, true);
        _run.Seconds(2);
        PopActType();
        // Half of the one-second clip was played before the pause, so about 30 frames remain. Had
        // it run on during the two paused seconds, it would already be complete.
        Assert.InRange(_run.FramesUntil(isComplete), 28, 34);
        Assert.Empty(_run.Errors);
    }

    [Theory]
    [InlineData("figure.Play('jump').Clip.Seconds + figure.Current.Time", "1")]
    [InlineData("particles.IsPaused", "false")]
    [InlineData("source.Volume", "1")]
    [InlineData("typeof new NumberRollingTask(null, new NumberRollingPhase(0, 9, 1)).SetLoop().AddRollingPhase", "function")]
    public void Scripts_read_what_they_are_handed(string script, string result)
    {
        HotfixManager.Init();
        using var scripts = HotfixManager.JsEnv!;
        // The parentheses keep the sum a sum: 1 + 0 has to be added before it is joined to the
        // text, otherwise the first row would read "10".
        var read = scripts.Eval<Func<Figure, Particles, SoundSource, string>>($"(figure, particles, source) => '' + ({script})");
        Assert.Equal(result, read(new Figure(_symbol, Motions), NewParticles(), new SoundSource(_symbol)));
    }

    [Fact]
    public void A_reset_brings_back_what_was_on_and_only_that()
    {
        // Off in both ways, node and image, so the reset can be caught switching on something that
        // was off before.
        var spare = new Image(new Node(_symbol, "spare") { Active = false }, _run.World.Art.White) { Enabled = false };
        var (particles, manager) = (NewParticles(), new RenderManager(_symbol));
        // This records the state to return to, so it must follow the building of the parts and
        // come before anything is switched.
        manager.FindAllReference();
        _run.Frames();
        manager.EnableAllRenderer();
        (spare.Node.Active, _part.Node.Active) = (true, false);
        manager.DisableAllRenderer();
        Assert.False(particles.IsEmitting);
        manager.ResetAllRenderToDefault();
        Assert.Equal((true, false, false, true), (_part.Node.Active && _part.Enabled, spare.Enabled, spare.Node.Active, particles.IsEmitting));
    }

    [Theory]
    [InlineData("scene fader")]
    [InlineData("canvas fader")]
    [InlineData("figure colour")]
    [InlineData("figure alpha")]
    [InlineData("new particles")]
    [InlineData("living particles")]
    public void A_fade_arrives_leaves_the_parts_their_colours_and_ends_with_its_object(string kind)
    {
        var figure = new Figure(_symbol, Motions);
        // The part is hidden in the particle rows, so that the first corner drawn belongs to a
        // particle.
        _part.Enabled = !kind.EndsWith("particles", StringComparison.Ordinal);
        var particles = _part.Enabled ? null : NewParticles();
        // A function and not a tween, because a fade is needed twice: once to .5 and once more
        // just before the symbol is destroyed.
        Func<float, Tween> fade = kind switch
        {
            "scene fader" => to => new SkeletonAnimationFader(_symbol) { skeletonGraphicList = [figure] }.DOFade(to, .5f),
            "canvas fader" => to => Found(new SkeletonGraphicFader(_symbol), fader => fader.FindAllSkeletonGraphic()).DOFade(to, .5f),
            "figure colour" => to => figure.DOColor(Color.White.Fade(to), .5f),
            "figure alpha" => to => figure.DOFade(to, .5f),
            "new particles" => to => particles!.DOFade(to, 0),
            _ => to => Found(new ParticleSystemController(_symbol), all => all.FindAllReference()).DOFade(to, .5f),
        };
        // Two frames let a particle be born before the fade begins; in the other particle row the
        // fade comes first.
        _run.Frames(kind == "living particles" ? 2 : 0);
        fade(.5f);
        _run.Seconds(.6f);
        // Clearing and playing again makes fresh particles, which must take over the faded alpha.
        if (kind == "new particles")
        {
            particles!.Stop(clear: true);
            particles.Play();
        }

        // The red must come through with only its alpha halved.
        Assert.Equal(Red.Premultiplied(.5f), Drawn()[0].Color);
        var last = fade(0);
        // The tween's target disappears while it may still be running, and it has to end quietly
        // instead of writing to a destroyed node.
        _symbol.Destroy();
        _run.Frames(2);
        Assert.False(last.IsPlaying);
        Assert.Empty(_run.Errors);
    }

    [Fact]
    public void A_figure_tints_and_blends_its_parts_and_a_soft_mask_fades_them_toward_its_edge()
    {
        var ctrl = new SkeletonGraphicCtrl(_symbol) { skeletonGraphic = new Figure(_symbol, Motions), Color = new Color(.5f, 1, 1) };
        ctrl.Material = Material.Glow with { Tint = new Color(.5f, 1, 1) };
        // Red is tinted twice, by the controller's colour and by the material, so .5 * .5 leaves
        // .25; green and blue are 0 in the part itself.
        uint colour = new Color(.25f, 0, 0).Premultiplied();
        Assert.Equal((colour, Blend.Add), (Drawn()[0].Color, _run.World.Picture.Commands[0].State.Blend));

        _ = new SoftMask(_symbol.Parent!) { Softness = new Vector2(.2f, 0) };
        (float, uint)[] edges = [(0, 0), (20, colour), (80, colour), (100, 0)];
        Assert.Equal(edges, Drawn().Select(corner => (MathF.Round(corner.X), corner.Color)).Distinct().Order().ToArray());
    }

    [Fact]
    public void All_that_a_scene_has_listed_stands_during_a_pause()
    {
        var (animator, particles) = (new Animator(_symbol, Motions, "jump"), NewParticles());
        var (canvas, scene) = (new Figure(_run.NewNode(), Motions, "jump"), new Figure(_run.NewNode(), Motions, "jump"));
        var shine = new StreamerAnimaCtrl(_part.Node) { startPos = Vector2.One, runningSpeed_X = .01f };
        _ = new PauseController(_symbol)
        {
            animatorList = [animator],
            particleSystemList = [particles],
            skeletonGraphicList = [canvas],
            skeletonAnimationList = [scene],
            uiShinyList = [shine],
        };
        // Watches the state "jump" and reports through the static Finished, which is read at the
        // end.
        _ = new TrackableStateMachine(animator, "jump");
        _run.Frames();
        // Paused first, then running, so the times of the first round are still near 0. The limit
        // of .1 leaves room for the one frame played before the pause.
        foreach (bool isPaused in new[] { true, false })
        {
            SetActType("screen", isPaused ? ActType.HighLevel : ActType.LowLevel, false);
            _run.Seconds(.5f);
            // Offset.X starts at 1 and falls, so it is turned round to grow like the times.
            float[] ways = [animator.NormalizedTime, canvas.Current!.Time, scene.Current!.Time, 1 - shine.Offset.X];
            Assert.All(ways, way => Assert.Equal(isPaused, way < .1f));
            Assert.Equal(isPaused, particles.IsPaused);
        }

        Assert.False(TrackableStateMachine.Finished);
        // Leaving the watched state counts as finished at once, though Jump was only about
        // halfway.
        animator.Play("duck");
        Assert.True(TrackableStateMachine.Finished);
    }

    /// <summary>
    /// Lets an object collect its references inside an expression and hands the same object back.
    /// </summary>
    private static T Found<T>(T finder, Action<T> find)
    {
        find(finder);
        return finder;
    }

    /// <summary>
    /// Builds a hidden symbol for one kind of controller and returns it with the script calls that
    /// pose it and make its task. Index 0 is Jump in all three cases, so the caller can expect the
    /// same movement. The animator or figure has to be there before FindAllReference looks for it.
    /// </summary>
    private (Component Controller, string Pose, string Task) MakeHidden(string kind)
    {
        if (kind == "animator")
        {
            _ = new Animator(_symbol, Motions);
            var animator = Found(new AnimatorController(_symbol) { animationClipList = [Jump] }, found => found.FindAllReference());
            animator.Hide();
            return (animator, "SetToPercentageByIndex(0, 0.5)", "GetAnimatorTaskByIndex");
        }

        _ = new Figure(_symbol, Motions);
        new SkeletonAnimationCtrl(_symbol).Hide();
        if (kind == "scene")
        {
            var scene = Found(new SkeletonAnimationController(_symbol) { animationReferenceAssetList = [Jump] }, found => found.FindAllReference());
            return (scene, "SetSpineToAnimationPercentageByIndex(0, 0.5)", "GetAnimationTaskByIndex");
        }

        _ = new SoftMask(_symbol.Parent!);
        // The mask image is disabled, yet FindAllReference must find it, as the check below
        // demands.
        var mask = new Image(_symbol.Parent!, _run.World.Art.White) { Enabled = false };
        var canvas = new SkeletonGraphicController(_symbol) { animationReferenceAssetList = [Jump], isSoftMask = true };
        canvas.FindAllReference();
        Assert.True(canvas.hasMask && mask.Is(canvas.softMaskImage));
        return (canvas, "SetSpineToAnimationPercentageByIndex(0, 0.5, true)", "GetSkeletonGraphicTaskByIndex");
    }

    /// <summary>
    /// One burst of a single particle that lives 9 seconds, longer than any test here plays, so the
    /// count stays at one and the emitter does not run out.
    /// </summary>
    private Particles NewParticles() =>
        new(new Node(_symbol, "sparks"), new ParticleLook { Picture = "kit/sparkle", Burst = 1, PerSecond = 0, Seconds = 9, Life = 9, Color = Red });

    /// <summary>
    /// Switches drawing on and plays one more frame to fill the picture, so time moves on a little
    /// with every call. The corners are copied, so a later frame does not change them.
    /// </summary>
    private Vertex[] Drawn()
    {
        _run.World.Draws = true;
        _run.Frames();
        return _run.World.Picture.Vertices.ToArray();
    }

    /// <summary>
    /// The time is played before the check, so successive calls add up. Jump moves 60 units a
    /// second, or 1 a frame, so the tolerance of 1.1 forgives about one frame.
    /// </summary>
    private void AssertShift(float x, float y, float after)
    {
        _run.Seconds(after);
        Assert.True(Vector2.Distance(new Vector2(x, y), _symbol.Shift) < 1.1f, $"{_symbol.Shift} instead of {x}, {y}");
    }
}
