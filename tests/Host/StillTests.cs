/*
 * Tests a Still, which keeps showing a scene's last picture after the scene itself is switched
 * off. Holds has to be set while the scene is still active. The vertices of the world's picture
 * then tell what is drawn and where.
 */
using System.Numerics;
using Kavora.Host;

namespace Kavora.Tests.Host;

public class StillTests
{
    [Fact]
    public void What_it_holds_is_seen_where_it_goes_though_the_scene_is_gone()
    {
        var world = TestWorld.New();
        var canvas = world.NewCanvas("canvas");
        canvas.Attach();
        var scene = new Node(canvas, "scene").At(100, 40, 20, 20);
        _ = new Image(scene, world.Art.White);
        var still = new Still(new Node(canvas, "still").Fill());
        world.Run(1);
        Assert.Equal(4, world.Picture.VertexCount);

        still.Holds = true;
        scene.Active = false;
        still.Node.Shift = new Vector2(300, 0);
        world.Run(1);
        // The scene spanned 100 to 120, and the shift of the still adds 300.
        Assert.Equal((400, 420), (world.Picture.Vertices[0].X, world.Picture.Vertices[1].X));

        still.Node.Active = false;
        world.Run(1);
        // Switching the still off drops what it held, so nothing is drawn when it comes back.
        still.Node.Active = true;
        world.Run(1);
        Assert.Equal(0, world.Picture.VertexCount);
    }

    /// <summary>How often a tour shows a picture depends on how busy the machine is.</summary>
    [Fact]
    public void A_repeatable_run_holds_the_last_frame_also_when_nobody_saw_it()
    {
        var world = TestWorld.New();
        var canvas = world.NewCanvas("canvas");
        canvas.Attach();
        var scene = new Node(canvas, "scene").At(100, 40, 20, 20);
        _ = new Image(scene, world.Art.White) { Hit = true };
        var still = new Still(new Node(canvas, "still").Fill());
        world.Run(1);

        // The scene moves to 200 in a frame that is not drawn, so the last picture anyone saw has
        // it at 100. The still must hold it at 200.
        world.Draws = false;
        scene.At(200, 40, 20, 20);
        world.Run(1);
        // The scene is listed into a throwaway list just before the hold, and the outcome must be
        // the same.
        world.Order.ListOver(scene, 210, 50, new DrawList());
        still.Holds = true;
        scene.Active = false;
        world.Draws = true;
        world.Run(1);
        Assert.Equal((4, 200), (world.Picture.VertexCount, MathF.Round(world.Picture.Vertices[0].X)));
    }
}
