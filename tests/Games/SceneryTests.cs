/*
 * Enters single machines and watches the nodes of their scenery while the game runs, the screen
 * turns or a reel is in suspense. The nodes are found by name below Stage.Scenery, so renaming one
 * in the scene breaks its test. Changes of form and fades take frames, which is why the tests wait
 * for a state before they compare positions or visibility.
 */
using Kavora.Client;
using Kavora.Host;
using Kavora.Tests.Cluster;

namespace Kavora.Tests.Games;

/// <summary>What stands round the reels follows the game.</summary>
[Collection("client")]
public sealed class SceneryTests
{
    [Fact]
    public async Task A_wind_swings_the_lamps_and_leaves_them_as_they_hung()
    {
        await using var servers = new TestServers();
        using var run = CutRound.Enter(servers, 2);
        var lamp = run.Game.slotGameManager.Stage.Scenery.Node.Child("lamp-2")!;
        // The lamp has to be seen tilted first; otherwise the next wait would be met at once by a
        // lamp that never moved.
        run.WaitUntil(() => lamp.Tilt != 0);
        run.WaitUntil(() => lamp.Tilt == 0);
        run.AssertNoErrors();
    }

    /// <summary>The wide screen shows the trees beside its reels, in a squarer window too, the upright one above them.</summary>
    [Fact]
    public async Task Both_sides_of_the_land_are_seen_in_either_form()
    {
        await using var servers = new TestServers();
        using var run = CutRound.Enter(servers, 16);
        var stage = run.Game.slotGameManager.Stage;
        var trees = new[] { "tree-1", "tree-2" }.Select(name => stage.Scenery.Node.Child(name)!).ToArray();
        var (left, right) = (run.World.Order.OnScreen(trees[0]), run.World.Order.OnScreen(trees[1]));
        // Whole trees must clear the reels here: the right edge of one and the left edge of the
        // other are compared, not their centres.
        Assert.True(left.Right < stage.View.Wide.Reels.X && right.X > stage.View.Wide.Reels.Right);
        run.World.Screen.Turn(Orientation.Portrait);
        run.WaitUntil(() => run.World.Screen.Upright);
        // In the upright form only the centres are checked, so a tree may be cut by the edge of
        // the screen.
        Assert.All(trees, tree => Assert.InRange(run.World.Order.OnScreen(tree).CenterX, 0, 720));
        Assert.All(trees, tree => Assert.InRange(run.World.Order.OnScreen(tree).CenterY, 262, stage.View.Upright.Top));
        run.World.Screen.Turn(Orientation.LandscapeLeft);
        run.WaitUntil(() => !run.World.Screen.Upright);
        // Turning there and back must not let the scenery drift, so the tree has to return to its
        // first place within a hundredth.
        Assert.Equal(right.X, run.World.Order.OnScreen(trees[1]).X, .01f);
        // The window becomes 4:3, but the bounds remain 0 and 1280, because positions are compared
        // in units of the view and not in pixels of the window.
        run.World.Screen.Look(1024, 768);
        Assert.InRange(run.World.Order.OnScreen(trees[0]).CenterX, 0, stage.View.Wide.Reels.X);
        Assert.InRange(run.World.Order.OnScreen(trees[1]).CenterX, stage.View.Wide.Reels.Right, 1280);
    }

    /// <summary>A tall screen has fewer windows than a wide one: those that were lit may have gone.</summary>
    [Fact]
    public async Task A_screen_can_turn_while_windows_are_lit()
    {
        await using var servers = new TestServers();
        using var run = CutRound.Enter(servers, 1);
        var lights = run.Game.slotGameManager.Stage.Scenery.Node.FindAll<WindowLights>().Single();
        run.World.Screen.Look(540, 1200);
        // Each pass lights windows in one form and turns to the other, so twelve passes cross six
        // times in each direction.
        for (int turn = 0; turn < 12; turn++)
        {
            // This must succeed every time, or the turn that follows would be made without newly
            // lit windows and prove nothing.
            Assert.True(lights.LightUp(static _ => true));
            run.World.Screen.Turn(run.World.Screen.Upright ? Orientation.LandscapeLeft : Orientation.Portrait);
            for (int frame = 0; frame < 20; frame++)
            {
                run.Frame();
            }

            // Drawing comes after the turn has had its frames, so that lights chosen in the former
            // form are drawn in the new one.
            run.World.Draw();
        }

        run.AssertNoErrors();
    }

    [Fact]
    public async Task Tents_that_only_the_upright_screen_has_room_for_give_way_to_the_podium()
    {
        await using var servers = new TestServers();
        using var run = CutRound.Enter(servers, 36);
        var near = run.Game.slotGameManager.Stage.Scenery.Node.Child("near")!;
        // The pair is checked in both forms, since tent and shade must swap: exactly one of them
        // is visible at a time.
        Assert.Equal((false, true), (near.Child("tent-3-upright")!.Visible, near.Child("shade-podium")!.Visible));
        run.World.Screen.Turn(Orientation.Portrait);
        run.WaitUntil(() => run.World.Screen.Upright);
        Assert.Equal((true, false), (near.Child("tent-3-upright")!.Visible, near.Child("shade-podium")!.Visible));
    }

    [Fact]
    public async Task A_reel_in_suspense_darkens_the_town_until_it_has_landed()
    {
        await using var servers = new TestServers();
        using var run = CutRound.Enter(servers, 1);
        var dusk = run.Game.slotGameManager.Stage.Scenery.Node.Child("dusk")!;
        // Symbol 0 lies on the first three reels and on neither of the last two, which brings
        // about the suspense.
        servers.Force("screen=0,9,8/0,6,7/0,5,4/9,8,7/6,5,4");
        run.Spin();
        // The comparison is exact, so the fade has to come to rest on one half and not merely pass
        // it between two frames.
        run.WaitUntil(() => dusk.Fade == .5f);
        run.PlayToEnd();
        Assert.Equal(0, dusk.Fade);
    }
}
