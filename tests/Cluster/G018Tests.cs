/*
 * Checks on machine 18 how a free game counts and pays forced symbols, and that a round with both
 * a map game and free games survives interruptions. The first test forces draws twice, since the
 * screen is meant for the third spin only.
 */
namespace Kavora.Tests.Cluster;

public class G018Tests
{
    private const int Machine = 18;

    [Fact]
    public async Task In_free_games_golden_buffalos_count_and_pay_and_wilds_multiply_their_own_ways()
    {
        await using var servers = new TestServers();
        using var player = await TestPlayer.SignIn(servers.Now);
        await player.Enter(Machine);
        servers.Force("free=1 wheel=6 wheel=0");
        await player.Spin(Machine);
        await player.Spin(Machine);
        servers.Force("screen=2,1,1,1/3,4,1,1/3,1,1,1/1,1,1,1/1,1,1,1 factor=0 factor=2");

        var spin = await player.Spin(Machine);

        Assert.Equal(3, spin.G018ExtraInfo.SymbolCount[2]);
        // The second forced column begins with 3 and is read at index 2, so two entries come
        // before the forced cells.
        Assert.Equal(3, spin.CurrReelScreenInitTable.Screens[1].Symbols[2].Id);
        // The multiplier belongs to one part of the sum: .5 * (2 + 1) * 3 makes 4.5 bets, where
        // doubling all the ways would make 6.
        Assert.Equal(.5m * (2 + 1) * 3 * TestPlayer.Coins(spin.CurrentBetCoins), TestPlayer.Coins(spin.CurrentWin));
    }

    [Fact]
    public Task The_map_comes_before_the_wagon_wheels_of_the_same_spin() => ForcedRound.PaysTheSameToAPlayerWhoIsCutOffAfterEveryStep(
        Machine, "meter=1 step=19 free=1 games=1 games=1", ["collect GameSuperfree", "collect GameFree"]);
}
