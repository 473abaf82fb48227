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
        run.WaitUntil(() => lamp.Tilt != 0);
        run.WaitUntil(() => lamp.Tilt == 0);
        run.AssertNoErrors();
    }

    [Fact]
    public async Task A_reel_in_suspense_darkens_the_town_until_it_has_landed()
    {
        await using var servers = new TestServers();
        using var run = CutRound.Enter(servers, 1);
        var dusk = run.Game.slotGameManager.Stage.Scenery.Node.Child("dusk")!;
        CutRound.Force(servers, "screen=0,9,8/0,6,7/0,5,4/9,8,7/6,5,4");
        run.Spin();
        run.WaitUntil(() => dusk.Fade == .5f);
        run.PlayToEnd();
        Assert.Equal(0, dusk.Fade);
    }
}
