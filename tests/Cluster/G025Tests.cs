/*
 * Lets SlotVisitor play a forced round of machine 25 to its end, then enters again to check what
 * the super free games left of the meters and the lamps.
 */
namespace Kavora.Tests.Cluster;

public class G025Tests
{
    private const int Machine = 25;

    [Fact]
    public async Task Super_free_games_leave_the_meters_of_the_bet_alone_and_put_the_lamps_out()
    {
        await using var servers = new TestServers();
        using var player = await TestPlayer.SignIn(servers.Now);
        var visitor = new SlotVisitor(Machine);
        await visitor.Enter(player);
        servers.Force("screen=1,4,7/1,3,7/1,7,7/8,8,8/9,9,9 lights=9 slice=1");
        await visitor.PlayRound();

        var record = (await player.Enter(Machine)).ReconnectInfo;
        // The larger set comes first: both names must be among what was seen, and others may be
        // there too.
        Assert.Subset(visitor.Seen, new HashSet<string> { "GameSuper", "GameSuperfree" });
        Assert.Equal([3, 2, 0, 0, 0], record.G025ExtraInfo.BetLevelMap[(ulong)visitor.BetLevel].BlazeBuff.Reels.Select(reel => reel.Count));
        Assert.Equal(0, record.ProgressScreenList.List[0].ProgressScreenLight.EndNowNum);
    }
}
