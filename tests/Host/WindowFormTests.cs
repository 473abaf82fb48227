/*
 * Checks how a form of 1280 by 720, or 720 by 1280 upright, is laid out in windows of other
 * shapes. A test gives the screen a size with Look, runs frames so that the layout follows, and
 * compares Beyond or the rectangles that On reads back in form units. Beyond is the strip that
 * shows on each of two opposite sides, so a window is wider or higher than the form by twice that
 * number. The layout tests go through several sizes on the same nodes, which also shows that a
 * shift from one size does not linger in the next.
 */
using System.Numerics;
using Kavora.Host;

namespace Kavora.Tests.Host;

public class WindowFormTests
{
    private readonly World _world = TestWorld.New();
    private readonly Node _canvas;

    /// <summary>
    /// xUnit makes a new instance for each test and each row of data, so every case starts with its
    /// own world and an empty canvas.
    /// </summary>
    public WindowFormTests() => _canvas = _world.NewCanvas("canvas").Attach();

    /// <summary>
    /// The form is scaled to fit and the rest is split between two sides. At 1280x800 the scale is
    /// 1 and (800 - 720) / 2 = 40 shows above. Upright at 540x1200 the scale is 540 / 720 = .75,
    /// the height is 1200 / .75 = 1600 units, and (1600 - 1280) / 2 = 160. The square window shows
    /// the limit: 640 / .5 = 1280 units would give 280 above, but only 120 is granted.
    /// </summary>
    [Theory]
    [InlineData(1366, 768, 0, 0)]
    [InlineData(1280, 800, 0, 40)]
    [InlineData(640, 640, 0, 120)]
    [InlineData(1680, 720, 200, 0)]
    [InlineData(540, 1200, 0, 160, true)]
    [InlineData(600, 800, 120, 0, true)]
    public void A_window_shows_more_than_the_form_up_to_a_limit(float width, float height, float besides, float above, bool upright = false)
    {
        _world.Screen.Look(width, height);
        _world.Screen.Turn(upright ? Orientation.Portrait : Orientation.LandscapeLeft);
        _world.Run(3);
        Assert.Equal(new Vector2(besides, above), _world.Screen.Beyond);
    }

    [Fact]
    public void Grounds_fill_a_window_that_changes_and_bars_keep_to_its_edges()
    {
        var screen = new Node(_canvas, "screen").Fill();
        var ground = new Image(new Node(screen, "ground").Fill(), _world.Art.White) { Hit = true };
        // Like the ground it fills the screen, but it stands a whole form height away from its
        // place, as a screen does while it slides. It has to grow with the window without losing
        // that distance.
        var sliding = new Image(new Node(screen, "sliding").Fill(), _world.Art.White);
        sliding.Node.Y = -720;
        // It has the size of the whole form but is placed with At and not with Fill, so it must
        // stay 1280 by 720 in each window.
        var panel = new Image(new Node(screen, "panel").At(0, 0, 1280, 720), _world.Art.White);
        var bar = new Node(screen, "bar") { Window = WindowFit.Top }.At(0, 0, 1280, 50);
        var foot = new Node(screen, "foot") { Window = WindowFit.Foot }.At(0, 670, 1280, 50);
        var land = new Node(screen, "land") { Window = WindowFit.Covers }.At(0, 0, 1280, 720);
        // The last 0 repeats the first size after larger ones, so whatever was stretched or moved
        // has to come back exactly.
        foreach (float beyond in (float[])[0, 40, 120, 0])
        {
            _world.Screen.Look(1280, 720 + 2 * beyond);
            _world.Run(1);
            Assert.Equal(new Rect(0, -beyond, 1280, 720 + 2 * beyond), On(ground.Node));
            // Y counts upwards on the node and downwards on the screen: Y = -720 puts the top at
            // 720, and the stretching lifts it by the strip. With a strip of 40 the rectangle
            // begins at 680 and is 800 high.
            Assert.Equal(new Rect(0, 720 - beyond, 1280, 720 + 2 * beyond), On(sliding.Node));
            Assert.Equal(new Rect(0, 0, 1280, 720), On(panel.Node));
            Assert.Equal(-beyond, On(bar).Y, .01f);
            // The foot goes down by as much as the bar goes up: with a strip of 40 it moves from
            // 670 to 710, and its 50 units end at 760, the lower edge of the window.
            Assert.Equal(670 + beyond, On(foot).Y, .01f);
            Assert.Equal(-beyond, On(land).Y, .01f);
            // The point lies in the middle of the strip above the form, such as y = -20 for 40,
            // where the ground alone was made to take hits. Without a strip the point falls on the
            // top edge itself, and there the ground is not expected.
            Assert.Equal(beyond > 0, ground.Is(_world.Order.At(640, -beyond / 2)));
        }
    }

    [Fact]
    public void Buttons_of_a_bar_go_with_the_sides_of_a_longer_window()
    {
        // Aside is the share of the side strip by which a button moves: -1 goes fully with the
        // left side, 1 fully with the right, .5 half the way, and 0 stays with the form.
        var buttons = ((float[])[-1, 0, .5f, 1]).Select(aside => new Node(_canvas, "button") { Aside = aside }.At(600, 0, 80, 50)).ToArray();
        foreach (float beyond in (float[])[100, 0, 200])
        {
            _world.Screen.Look(1280 + 2 * beyond, 720);
            _world.Run(1);
            // Each place is 600 + aside * beyond. For a strip of 100 that gives 500, 600, 650 and
            // 700. Rounding lets the whole list be compared without a tolerance.
            Assert.Equal([600 - beyond, 600, 600 + beyond / 2, 600 + beyond], buttons.Select(button => MathF.Round(On(button).X)));
            // Writing back the position just read must change nothing. If reading included the
            // shift and writing did not take it off again, the button would move by the strip a
            // second time.
            buttons[0].WorldPosition = buttons[0].WorldPosition;
            Assert.Equal(600 - beyond, On(buttons[0]).X, .01f);
        }
    }

    [Fact]
    public void Window_and_form_turn_in_one_frame()
    {
        var window = new TurningWindow();
        var world = TestWorld.New(window: window);
        var screen = world.Screen;
        screen.Look(window.Size.X, window.Size.Y);
        // The check runs inside the event, so a listener must already find the new window size and
        // no strip. A form turned before its window, or after it, would show up here even if later
        // frames put it right.
        screen.Changed += () => Assert.Equal((window.Size, Vector2.Zero), (screen.Size, screen.Beyond));
        foreach (var orientation in (Orientation[])[Orientation.Portrait, Orientation.LandscapeLeft])
        {
            screen.Turn(orientation);
            // The size is compared before any frame has run, so Turn itself has to take over the
            // size that the window returns.
            Assert.Equal(window.Size, screen.Size);
            world.Run(3);
            Assert.Equal((orientation == Orientation.Portrait, window.Size), (screen.Upright, screen.Size));
        }
    }

    /// <summary>
    /// Gives the node's rectangle as it is shown, with y counted downwards from the top of the
    /// form; a negative y therefore lies in the strip above.
    /// </summary>
    private Rect On(Node node) => _world.Order.OnScreen(node);

    private sealed class TurningWindow : IScreen
    {
        public Vector2 Size { get; private set; } = new(1280, 720);

        /// <summary>
        /// Stores the new size and returns the same value, so Size and the answer to the screen
        /// cannot differ.
        /// </summary>
        public Vector2 Turn(bool upright) => Size = upright ? new Vector2(720, 1280) : new Vector2(1280, 720);

        public bool OpenAddress(Uri address) => false;

        public void StartTyping(Rect place)
        {
        }

        public void StopTyping()
        {
        }
    }
}
