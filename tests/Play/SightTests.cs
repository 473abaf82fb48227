/*
 * Checks when Sight counts a button as seen by laying one picture over it and varying its place,
 * alpha and blend. The frame run in between brings the new nodes into the world before the button
 * is asked about.
 */
using Kavora.Host;
using Kavora.Play;

namespace Kavora.Tests.Play;

public class SightTests
{
    private readonly World _world = TestWorld.New();

    /// <summary>None of these keeps the press away.</summary>
    [Theory]
    [InlineData(0, 1f, Blend.Alpha, false)]
    [InlineData(0, .5f, Blend.Alpha, true)]
    [InlineData(0, 1f, Blend.Add, true)]
    [InlineData(60, 1f, Blend.Alpha, true)]
    public void A_button_is_seen_unless_something_opaque_lies_over_its_middle(float x, float alpha, Blend blend, bool isSeen)
    {
        var canvas = _world.NewCanvas("canvas").Attach();
        var node = new Node(canvas, "button").At(100, 100, 100, 50);
        var button = new Button(node, new Image(node, _world.Art.White));
        // An opaque picture over the whole button, but on a child of the button's own node: it is
        // part of the button and must not count as hiding it.
        _ = new Image(new Node(node, "face").Fill(), _world.Art.White);
        _ = new Image(new Node(canvas, "over").At(100 + x, 100, 100, 50), _world.Art.White) { Color = Color.White.Fade(alpha), Blend = blend };
        _world.Run(1);
        // Holds in all rows, also where the button is hidden, so being within reach of a press and
        // being seen are two separate answers.
        Assert.True(button.IsInReach);
        Assert.Equal(isSeen, new Sight().Sees(button));
    }
}
