/*
 * Tests the easing curves and the components that run on them: move, scale, rotate, colour and
 * timer. The expectations count frames at 60 to the second, so .5 seconds are 30 frames and an end
 * is checked on the very frame it is due. Callbacks add to a local counter, which shows whether an
 * end came too early, twice or from a run that should be gone. Each test case has its own
 * ClientRun.
 */
using System.Numerics;
using Kavora.Client;
using Kavora.Host;
using static Kavora.Client.GamePauseSystem;

namespace Kavora.Tests.Client;

[Collection("client")]
public sealed class UiEasingTests : IDisposable
{
    private readonly ClientRun _run = new();

    public void Dispose() => _run.Dispose();

    [Fact]
    public void Every_curve_runs_from_its_start_to_its_end()
    {
        foreach (var type in Enum.GetValues<EaseType>())
        {
            var curve = EaseCurves.Get(type);
            // The start gets more room than the end because an exponential curve does not begin at
            // exactly 0: 2^-10 of the span of 20 is .0195.
            Assert.Equal(10, curve(10, 30, 0), .02);
            Assert.Equal(30, curve(10, 30, 1), .001);
        }
    }

    /// <summary>
    /// The values can be worked out by hand, such as 1 - .5^3 = .875 for EaseOutCubic and 8 * .25^4
    /// = .03125 for EaseInOutQuart. Back curves go below 0 and the elastic one passes 1, so a
    /// result must not be clamped.
    /// </summary>
    [Theory]
    [InlineData(EaseType.EaseInQuad, .25, .0625)]
    [InlineData(EaseType.EaseOutCubic, .5, .875)]
    [InlineData(EaseType.EaseInOutQuart, .25, .03125)]
    [InlineData(EaseType.EaseInOutSine, .25, .146447)]
    [InlineData(EaseType.EaseInExpo, .5, .03125)]
    [InlineData(EaseType.EaseOutCirc, .5, .866025)]
    [InlineData(EaseType.EaseOutBounce, .5, .765625)]
    [InlineData(EaseType.EaseInBack, .5, -.087698)]
    [InlineData(EaseType.EaseInOutBack, .25, -.099682)]
    [InlineData(EaseType.EaseOutElastic, .1, 1.25)]
    public void Curves_have_their_known_values(EaseType type, float t, float value) => Assert.Equal(value, EaseCurves.Get(type)(0, 1, t), .0001);

    [Fact]
    public void Segments_play_one_after_the_other_and_the_callback_may_arm_again()
    {
        var node = _run.NewNode();
        var move = new EasingMove(node) { vecObjEasing = [new EasingVector3(), new EasingVector3()] };
        int ends = 0;
        // The first of the two flags starts the run. It is false here and true for the second
        // segment, so nothing moves before both are filled in.
        move.SetInformation(0, .5f, Vector3.Zero, new Vector3(10, 20, 0), false, false);
        move.SetInformationWithCallback(1, .25f, new Vector3(10, 20, 0), new Vector3(0, 0, 0), true, false, () =>
        {
            ends++;
            if (ends < 3)
            {
                move.Init(true);
            }
        });

        _run.Frames(30);
        Assert.Equal(new Vector2(10, 20), node.LocalPosition);
        // The second segment lasts 15 frames, so after 14 the callback must still be silent.
        _run.Frames(14);
        Assert.Equal(0, ends);
        _run.Frames(1);
        Assert.Equal(1, ends);
        // The callback has armed the move again from within, and that must survive the end of the
        // run that called it.
        Assert.False(move.bIsFinish);
        // Two more rounds of 45 frames. The third end does not arm again, so the move finishes and
        // switches itself off.
        _run.Frames(90);
        Assert.Equal(3, ends);
        Assert.True(move.bIsFinish);
        Assert.False(move.Enabled);
    }

    [Fact]
    public void A_new_run_takes_the_place_of_the_last_one()
    {
        var node = _run.NewNode();
        var scale = new EasingScale(node);
        int ends = 0;
        // This run loops and would add 100 at an end; the final count of 1 shows that the new run
        // drops its callback too.
        scale.From(0).To(1, .5f).Loops().OnComplete(() => ends += 100);
        // The rotation shares the node but is a component of its own, so replacing the scale run
        // must leave it to reach 90.
        new EasingRotate(node).From(0).To(90, .5f);
        _run.Frames(15);
        Assert.Equal(.5f, node.Scale.X, .0001f);
        scale.From(new Vector2(1, 2)).Stay(.25f).To(Vector2.One, .25f).OnComplete(() => ends++);
        // Stay holds the start value for .25 seconds, which is exactly these 15 frames.
        _run.Frames(15);
        Assert.Equal(new Vector2(1, 2), node.Scale);
        _run.Frames(60);
        Assert.Equal((Vector2.One, 90, 1), (node.Scale, node.Angle, ends));
    }

    [Fact]
    public void A_timer_loops_stands_while_paused_and_stops()
    {
        var timer = new EasingTimer(_run.NewNode());
        int ends = 0;
        timer.SetInformationWithCallback(.1f, true, true, () => ends++);
        // A loop of .1 seconds is 6 frames, so 12 frames give two ends, and after the pause 6 more
        // give the third.
        _run.Frames(12);
        Assert.Equal(2, ends);
        SetActType("screen", ActType.MidLevel, true);
        _run.Frames(60);
        Assert.Equal(2, ends);
        PopActType();
        _run.Frames(6);
        Assert.Equal(3, ends);
        timer.Stop();
        _run.Frames(60);
        Assert.Equal(3, ends);
        // Stopping is not finishing, so the flag stays false.
        Assert.False(timer.bIsFinish);
    }

    [Fact]
    public void Arming_without_a_start_leaves_it_finished_also_before_it_woke()
    {
        var scale = new EasingScale(_run.NewNode());
        scale.SetInformation(0, 1, Vector3.One, Vector3.Zero, false, false);
        // There is only one segment by default, so index 1 is out of range.
        Assert.Throws<ArgumentOutOfRangeException>(() => scale.SetInformation(1, 1, Vector3.One, Vector3.Zero, true, false));
        _run.Frames(5);
        Assert.True(scale.bIsFinish);
        Assert.Equal(1, scale.Node.Scale.X);
        // The values stored before the component woke are still there, so Init alone plays them.
        scale.Init(true);
        _run.Frames(60);
        Assert.Equal(0, scale.Node.Scale.X);
    }

    [Fact]
    public void A_panel_zooms_in_over_its_backdrop_and_out_again()
    {
        var panel = new EasingScale(_run.NewNode());
        var backdropNode = _run.NewNode();
        var backdrop = new Image(backdropNode, _run.World.Art.White) { Color = Color.Black };
        var fade = new EasingColorAlpha(backdropNode) { bAutoWhite = false, colorTemp = Color.Black };
        int ends = 0;
        GameTool.SetPanelZoomIn(panel, fade, () => ends++);
        // The panel is at 0 before any frame runs, so it cannot flash up at full size.
        Assert.Equal(0, panel.Node.Scale.X);
        // The zoom overshoots to 1.1 in 12 frames and settles at 1 in 6 more.
        _run.Frames(12);
        Assert.Equal(1.1f, panel.Node.Scale.X, .0001f);
        _run.Frames(6);
        Assert.Equal(1, panel.Node.Scale.X);
        Assert.Equal(Color.Black with { A = .75f }, backdrop.Color);
        Assert.Equal(1, ends);
        GameTool.SetPanelZoomOut(panel, fade, () => ends++);
        _run.Frames(18);
        Assert.Equal(0, panel.Node.Scale.X);
        Assert.Equal(0, backdrop.Color.A);
        Assert.Equal(2, ends);
        Assert.Empty(_run.Errors);
    }
}
