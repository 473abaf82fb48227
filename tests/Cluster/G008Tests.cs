/*
 * Checks machine 8, both in whole rounds that are cut off after every step and in one respin that
 * is won within a free game. The second test queues all draws at once and then needs three spins
 * in order: the paid one, the free game that wins the respin, and the respin itself.
 */
namespace Kavora.Tests.Cluster;

public class G008Tests
{
    private const int Machine = 8;

    /// <summary>Forced draws for one paid spin, and what the player must have met before the next one.</summary>
    [Theory]
    [InlineData("respin=1 land=0 land=2 land=0 land=0 land=0 coin=4", "collect GameVoltaris")]
    [InlineData("free=1", "collect GameFree")]
    [InlineData("respin=1 land=15", "collect GameVoltaris", "BigwinApocalyptic")]
    [InlineData("free=1 free=0 free=1 respin=0 respin=1 land=6", "collect GameVoltaris")]
    [InlineData("free=1 respin=0 respin=0 respin=0 respin=0 respin=0 respin=0 respin=0 respin=0 respin=1 land=0 land=0 land=0", "collect GameVoltaris")]
    public Task A_round_pays_the_same_to_a_player_who_is_cut_off_after_every_step(string draws, params string[] met)
    {
        // Draws of one name are taken in order, so "free=1 free=0 free=1" gives the later values
        // to later questions of the same round.
        return ForcedRound.PaysTheSameToAPlayerWhoIsCutOffAfterEveryStep(Machine, draws, met);
    }

    /// <summary>Only the fifteen cells of the base game win the greatest jackpot.</summary>
    [Fact]
    public async Task A_respin_in_a_free_game_pays_the_outer_reels_and_the_large_coin()
    {
        await using var servers = new TestServers();
        using var player = await TestPlayer.SignIn(servers.Now);
        await player.Enter(Machine);
        servers.Force("free=1 free=0 screen=7,8,9/7,8,9/7,8,9/7,8,9/7,8,9 screen=3,1,4/5,6,7 respin=0 respin=1 coin=0 coin=1 value=1 value=7 land=6 coin=0 coin=0 coin=0 coin=0 coin=0");
        await player.Spin(Machine);
        var trigger = await player.Spin(Machine);
        // The free game answers with three screens; 0 and 2 are the outer reels, and the one
        // between them holds the large coin.
        Assert.Equal((3, Gs.EnumGameType.GameVoltaris), (trigger.CurrReelScreenTable.Screens.Count, trigger.NextGame));
        var spin = await player.Spin(Machine);
        var sides = spin.CurrReelScreenTable.Screens[0].Symbols.Concat(spin.CurrReelScreenTable.Screens[2].Symbols).ToArray();
        Assert.All(sides, coin => Assert.Equal(1, coin.Id));
        decimal bet = TestPlayer.Coins(spin.CurrentBetCoins);
        // Each outer coin adds the amount in the second quoted text of its extra info, and the
        // large coin adds 100 bets: at a bet of 10000 that is 1000000.
        Assert.Equal(sides.Sum(coin => TestPlayer.Coins(coin.ExtraInfo.Split('"')[3])) + (100 * bet), TestPlayer.Coins(spin.CollectWin));
        Assert.False(spin.G008ExtraInfo.IsJpGrand);
    }
}
