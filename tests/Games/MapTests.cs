/*
 * Checks the step maps of the machines: where the walker stands, what the step counter and the
 * treasures show, and that rounds go on when the server tells little or something odd. A test
 * brings about its case by forcing draws with Force before the spin that takes them, or by an
 * OtherServer that changes replies on their way to the client. It then waits for a state of the
 * StepMap and compares what is shown.
 */
using System.Numerics;
using Kavora.Client;
using Kavora.Host;
using Kavora.Tests.Cluster;

namespace Kavora.Tests.Games;

[Collection("client")]
public sealed class MapTests
{
    public static TheoryData<int> Machines => [1, 5, 7, 10, 14, 16, 17, 18, 21, 23, 27, 42];

    /// <summary>A server may have nothing to tell of a player who has never spun there.</summary>
    [Theory]
    [MemberData(nameof(Machines))]
    public async Task Meter_and_map_open_without_a_record(int machine)
    {
        // The records are found by the ending of their C# property names, so a new one is cleared
        // without a change here.
        var fields = Gs.ReConnectInfo.Descriptor.Fields.InDeclarationOrder();
        var records = fields.Where(field => field.PropertyName.EndsWith("ExtraInfo", StringComparison.Ordinal));
        var server = new OtherServer().Changes<Gs.ReConnectInfo>(round => records.ToList().ForEach(record => record.Accessor.Clear(round)));
        await using var servers = new TestServers();
        using var run = CutRound.Enter(servers, machine, server);
        run.Spin();
        run.PlayToEnd();
        // Shows that a reply was really changed; otherwise the test would pass without having
        // tried its case.
        Assert.True(server.HasDiffered);
    }

    [Fact]
    public async Task A_building_opens_and_the_walker_stays_in_sight_while_the_screen_turns()
    {
        await using var servers = new TestServers();
        using var run = CutRound.Enter(servers, 10);
        servers.Force("step=12 meter=1");
        run.Spin();
        var map = run.World.Root.FindAll<StepMap>(false)[0];
        run.WaitUntil(() => map.bMapShowing && !map.emMapScrollView.Enabled);
        Assert.True(IsWalkerSeen());
        run.World.Screen.Turn(Orientation.Portrait);
        // The turn takes effect on a later frame, so the walker is looked for only once the screen
        // stands upright.
        run.WaitUntil(() => run.World.Screen.Upright);
        Assert.True(IsWalkerSeen());
        run.WaitUntil(() => run.World.Root.FindAll<Label>(false).Exists(label => label.Text == "SUPER FREE GAMES"));
        run.World.Screen.Turn(Orientation.LandscapeLeft);
        run.WaitUntil(() => !map.bMapShowing);
        Assert.True(IsWalkerSeen());
        run.PlayToEnd();

        bool IsWalkerSeen()
        {
            // The walker's position is brought into the coordinates of the scroll view. Only this
            // point has to lie in the box, not the whole figure.
            var place = map.rtMapScrollView.ToLocal(map.rtMoveObj.WorldPosition);
            return map.rtMapScrollView.Box.Contains(place.X, place.Y);
        }
    }

    /// <summary>A server may leave the last step standing until the next one.</summary>
    [Fact]
    public async Task A_map_at_its_last_step_shows_all_points_passed()
    {
        await using var servers = new TestServers();
        // The changed step arrives with the entry, so no spin is needed, and the counter must read
        // 25 and not begin again at 0.
        using var run = CutRound.Enter(servers, 17, new OtherServer().Changes<Gs.G017Map>(map => map.MapStep = 25));
        var map = run.World.Root.FindAll<StepMap>(false)[0];
        Assert.Equal("25 / 25", map.txtMapStep.Text);
    }

    /// <summary>The server still tells the last step, and that the next one counts from the start.</summary>
    [Fact]
    public async Task The_way_begins_anew_when_the_games_of_its_last_house_are_over()
    {
        await using var servers = new TestServers();
        using var run = CutRound.Enter(servers, 23);
        // Steps count from 0, so 19 is the last of 20, and the counter must be back at 0 after the
        // round.
        servers.Force("meter=1 step=19 games=1");
        run.Spin();
        run.PlayToEnd();
        Assert.Equal("0 / 20", run.World.Root.FindAll<StepMap>(false)[0].txtMapStep.Text);
    }

    [Fact]
    public async Task A_building_of_the_cats_opens_before_one_hops_onto_it()
    {
        await using var servers = new TestServers();
        using var run = CutRound.Enter(servers, 16);
        servers.Force("step=1 meter=1");
        run.Spin();
        var map = run.World.Root.FindAll<StepMap>(false)[0];
        // When building 1 has finished opening, the cat must still stand at point 1; only once the
        // map has closed may it be at point 2.
        run.WaitUntil(() => map.vecMapPointBase[1].bShowAnimationFinish);
        Assert.True(StandsOn(1));
        run.WaitUntil(() => !map.bMapShowing);
        Assert.True(StandsOn(2));
        run.PlayToEnd();

        bool StandsOn(int point) => Vector2.Distance(map.vecMoveObjStandbyPoint[point], map.rtMoveObj.Position) < 1;
    }

    /// <summary>The list may hold what an earlier step has paid there.</summary>
    [Theory]
    [InlineData(22, "step=0 meter=192")]
    [InlineData(27, "step=0 meter=1")]
    public async Task A_treasure_that_opens_shows_what_it_pays_whatever_the_list_says(int machine, string draws)
    {
        // Every treasure in the list is made to say 7, so a map that copies the list shows 7
        // instead of the current bet.
        var server = new OtherServer().Changes<Gs.CommonProgressScreenMap>(map =>
            map.EndData.CellPayMap.Values.ToList().ForEach(treasure => treasure.Coin = "7"));
        await using var servers = new TestServers();
        using var run = CutRound.Enter(servers, machine, server);
        servers.Force(draws);
        run.Spin();
        var map = run.World.Root.FindAll<StepMap>(false)[0];
        var treasure = map.vecMapPointBase[0];
        run.WaitUntil(() => map.bMapShowing && treasure.bShowAnimationFinish);
        Assert.Contains(treasure.Node.FindAll<Label>(), label => label.Text == GameTool.ShortCoins(run.Bar.GetCurrentBet()));
        run.PlayToEnd();
        Assert.True(server.HasDiffered);
    }
}
