/*
 * Checks the places that features put around the reels, on disk and in a running client. One
 * theory goes through every game folder with houses and compares the names in their lists with the
 * nodes and pictures that exist. The facts move a client into a feature, by calling the stage
 * directly or by a forced spin, and look at what comes along, what survives a turn of the screen
 * and whether the gate appears again.
 */
using System.Globalization;
using Kavora.Client;
using Kavora.Host;
using Kavora.Tests.Cluster;

namespace Kavora.Tests.Games;

[Collection("client")]
public sealed class HouseTests
{
    /// <summary>
    /// Machines come from the folders, so a game that gains a "houses" folder is tested without a
    /// change here. The first character of the name is cut off and the rest parsed: G007 gives 7.
    /// </summary>
    public static TheoryData<int> Machines =>
        [.. Directory.GetDirectories(Path.Combine(SourceTree.Root, "art", "games"))
            .Where(game => Directory.Exists(Path.Combine(game, "houses")))
            .Select(game => int.Parse(Path.GetFileName(game)[1..], CultureInfo.InvariantCulture))];

    /// <summary>An object that has been renamed would stand before the place, or stay away from it, without a word.</summary>
    [Theory]
    [MemberData(nameof(Machines))]
    public async Task What_a_place_hides_is_on_the_screen(int machine)
    {
        await using var servers = new TestServers();
        using var run = CutRound.Enter(servers, machine);
        var stage = run.Game.slotGameManager.Stage;
        var beside = stage.BesideReels.Select(node => node.Name).ToHashSet();
        foreach (string place in Directory.GetDirectories(Path.Combine(SourceTree.Root, "art", "games", stage.Theme.Game, "houses")))
        {
            string group = $"{stage.Theme.Game}-{Path.GetFileName(place)}";
            var list = new HouseList(run.World.Art.Facts(group).List!);
            // Names to hide and names to take are both looked up among the nodes beside the reels,
            // whereas the keys of Dress below are pictures and are looked up in the art.
            Assert.All(list.Hides.Concat(list.Takes), name => Assert.True(beside.Contains(name), $"{group} names {name}, which stands nowhere beside the reels"));
            Assert.All(list.Dress.Keys, name => Assert.True(run.World.Art.Has(name), $"{group} dresses {name}, which is no picture"));
        }
    }

    /// <summary>The bowl of the coins is there in free games, whichever way the screen stands, and back at its own place afterwards.</summary>
    [Fact]
    public async Task What_a_feature_plays_with_comes_along()
    {
        await using var servers = new TestServers();
        using var run = CutRound.Enter(servers, 24);
        var stage = run.Game.slotGameManager.Stage;
        var bowl = stage.Screen.Child("collect-pot")!;
        var list = stage.HouseOf(SlotStage.FreeGames).List;
        // Read before GoTo, which moves the bowl; the last assertion needs the place it had at
        // home.
        var home = bowl.Position;
        stage.GoTo(SlotStage.FreeGames);
        Assert.True(bowl.Visible);
        AssertStands(upright: false);
        run.World.Screen.Turn(Orientation.Portrait);
        // A turn is not complete when Turn returns. Without the wait the bowl would be measured
        // against the list of the wrong orientation.
        run.WaitUntil(() => run.World.Screen.Upright);
        AssertStands(upright: true);
        run.World.Screen.Turn(Orientation.LandscapeLeft);
        run.WaitUntil(() => !run.World.Screen.Upright);
        stage.GoHome();
        Assert.Equal(home, bowl.Position);

        void AssertStands(bool upright)
        {
            // The place in the list is compared with where the bowl appears on the screen, not
            // with its Position, which is relative to its parent.
            var (place, seen) = (list.Taken(bowl, upright), run.World.Order.OnScreen(bowl));
            Assert.Equal(place.X, seen.X, .01f);
            Assert.Equal(place.Y, seen.Y, .01f);
        }
    }

    [Fact]
    public async Task A_place_stands_on_when_the_screen_turns()
    {
        await using var servers = new TestServers();
        using var run = CutRound.Enter(servers, 7);
        servers.Force("free=1");
        run.Spin();
        var house = run.Game.slotGameManager.Stage.HouseOf(SlotStage.FreeGames);
        while (!house.Sign().IsShown)
        {
            run.Frame();
        }

        // The turn has to come while the sign is up, hence the loop above. The upright sign must
        // then replace the other, and since the screen stays upright, it is the one that must be
        // gone at the end.
        run.World.Screen.Turn(Orientation.Portrait);
        run.WaitUntil(() => run.World.Screen.Upright);
        Assert.True(house.Sign("sign-up").IsShown);
        Assert.False(house.Sign().IsShown);
        run.PlayToEnd();
        Assert.False(house.Sign("sign-up").IsShown);
    }

    [Fact]
    public async Task The_gate_is_there_each_time()
    {
        await using var servers = new TestServers();
        using var run = CutRound.Enter(servers, 5);
        var stage = run.Game.slotGameManager.Stage;
        // Both visits use the same client, so a gate that is used up or left hidden by the first
        // is found out by the second.
        for (int visit = 0; visit < 2; visit++)
        {
            servers.Force("free=1");
            run.Spin();
            run.PlayUntil(() => stage.IsOnTheWay);
            // First throws if no active image has this name, which fails the test as well. The
            // visibility is asked three levels up.
            Assert.True(stage.Screen.FindAll<Image>(alsoInactive: false).First(static image => image.Node.Name == "left-ground").Node.Parent!.Parent!.Parent!.Visible);
            run.PlayToEnd();
        }
    }
}
