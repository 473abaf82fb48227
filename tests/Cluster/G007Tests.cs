/*
 * Covers the respin, the map, the wheel and the free games of machine 7. The theory hands whole
 * rounds to the shared check for players who are cut off, while the facts force single draws and
 * follow one feature through its replies. Draws are queued before the spin that takes them, and
 * several tests force again between spins because a forced draw serves only for what comes next.
 * Amounts arrive as text and are turned into numbers by Coins before they are compared.
 */
namespace Kavora.Tests.Cluster;

public class G007Tests
{
    private const int Machine = 7;
    /// <summary>
    /// Five reels of three symbols. The first three reels have no symbol in common, so no symbol
    /// runs from the first reel to the third.
    /// </summary>
    private const string Blank = "4,5,6/7,8,9/10,11,12/4,5,6/7,8,9";

    /// <summary>Forced draws for one paid spin, and what the player must have met before the next one.</summary>
    [Theory]
    [InlineData("free=1 free=1 burst=0", "collect GameFree")]
    [InlineData("respin=1 land=0 land=2 land=0 land=0 land=0", "collect GameVoltaris")]
    [InlineData("respin=1 land=9 coin=4", "collect GameVoltaris", "BigwinApocalyptic")]
    [InlineData("meter=1 step=0 wheel=9", "collect GameWheel", "BigwinMassive")]
    [InlineData("meter=1 step=1 odds=1", "collect GameSuperfree")]
    [InlineData("meter=1 step=19", "collect GameSuperfree")]
    [InlineData("meter=1 step=12 free=1", "collect GameSuperfree", "collect GameFree")]
    [InlineData("meter=1 step=3 free=1 respin=1", "collect GameVoltaris", "collect GameWheel", "collect GameFree")]
    public Task A_round_pays_the_same_to_a_player_who_is_cut_off_after_every_step(string draws, params string[] met)
    {
        // A single spin may owe several features. With "meter=1 step=3 free=1 respin=1" the player
        // must meet the collects of GameVoltaris, GameWheel and GameFree before the next paid
        // spin.
        return ForcedRound.PaysTheSameToAPlayerWhoIsCutOffAfterEveryStep(Machine, draws, met);
    }

    [Fact]
    public async Task The_respin_wins_its_coins_a_grown_jackpot_once_and_then_its_base()
    {
        await using var servers = new TestServers();
        using var player = await TestPlayer.SignIn(servers.Now);
        await player.Enter(Machine);
        servers.Force("coin=3 coin=3 coin=0 coin=0 coin=0 coin=1 coin=0 coin=0 coin=0 coin=0 value=0 value=1 value=2 value=2 respin=1 land=0 land=0 land=0");
        var trigger = await player.Spin(Machine);
        Assert.Equal(0, trigger.G007ExtraInfo.VoltarisRemainRound);
        var left = new List<int>();
        Gs.APISpinResponse spin;
        // The loop adds the counter after every respin and ends when the next game is another one.
        // With three draws of land=0 the counter runs 2, 1, 0; a coin that landed would break that
        // row.
        do
        {
            spin = await player.Spin(Machine);
            left.Add(spin.G007ExtraInfo.VoltarisRemainRound);
        }
        while (spin.NextGame == Gs.EnumGameType.GameVoltaris);

        Assert.Equal([2, 1, 0], left);
        var prizes = spin.G007ExtraInfo;
        // Symbols 1 and 14 carry their coins as the second quoted text of the extra info, which is
        // element 3 when the text is split at the quotes.
        decimal coins = spin.CurrReelScreenTable.Screens.SelectMany(screen => screen.Symbols)
            .Where(symbol => symbol.Id is 1 or 14)
            .Sum(symbol => Coins(symbol.ExtraInfo.Split('"')[3]));
        // The jackpot at index 1 is added once with its grown part and once with its base, on top
        // of all coins on the board.
        Assert.Equal(coins + Coins(prizes.JpRandEachPrize[1]) + Coins(prizes.JpBaseEachPrize[1]), Coins(spin.CollectWin));
        Assert.Equal(spin.CollectWin, spin.CurrentWin);
        // The last spin already announces the full win, and collecting must report the same amount
        // and add nothing.
        Assert.Equal(spin.CollectWin, (await player.Collect(Machine)).CollectWin);
    }

    [Fact]
    public async Task The_map_is_walked_point_by_point_and_starts_again()
    {
        await using var servers = new TestServers();
        using var player = await TestPlayer.SignIn(servers.Now);
        var visitor = new SlotVisitor(Machine);
        await visitor.Enter(player);
        // The step is forced only once. The three rounds then lead from 18 to 19, back to 0 and on
        // to 1, so the later steps come from the saved map.
        servers.Now.Draws.Force("step", "18");
        foreach (int step in new[] { 19, 0, 1 })
        {
            // The meter is forced again for each round, since every round must fill it to move the
            // map by one point.
            servers.Now.Draws.Force("meter");
            await visitor.PlayRound();
            Assert.Equal(step, (await player.Enter(Machine)).ReconnectInfo.G007ExtraInfo.MapInfo.MapStep);
        }
    }

    [Fact]
    public async Task The_wheel_pays_by_the_average_bet_and_not_by_the_last()
    {
        await using var servers = new TestServers();
        using var player = await TestPlayer.SignIn(servers.Now);
        await player.Enter(Machine);
        servers.Now.Draws.Force("screen", Blank);
        decimal low = Coins((await player.Spin(Machine)).CurrentBetCoins);
        servers.Now.Draws.Force("screen", Blank);
        // The meter fills with the second spin, so exactly two bets, one low and one high, lie
        // behind the average.
        servers.Now.Draws.Force("meter");
        decimal high = Coins((await player.Spin(Machine, bet: 2)).CurrentBetCoins);
        servers.Now.Draws.Force("wheel", "1");
        // If both bets were equal, the average could not be told from the last bet and the next
        // check would prove nothing.
        Assert.True(high > low);
        // The wheel pays five times the average: bets of 10000 and 20000 would give 75000, where
        // the last bet alone would give 100000.
        Assert.Equal(5 * (low + high) / 2, Coins((await player.Spin(Machine, bet: 2)).CollectWin));
    }

    [Fact]
    public async Task Free_games_that_have_won_nothing_win_the_bet_with_their_last_spin()
    {
        await using var servers = new TestServers();
        using var player = await TestPlayer.SignIn(servers.Now);
        await player.Enter(Machine);
        servers.Now.Draws.Force("free");
        decimal bet = Coins((await player.Spin(Machine)).CurrentBetCoins);
        Gs.APISpinResponse spin;
        // A screen is forced before each free spin, and the end is read from every reply instead
        // of being counted beforehand.
        do
        {
            servers.Now.Draws.Force("screen", Blank);
            spin = await player.Spin(Machine);
        }
        while (spin.G007ExtraInfo.FgCommonInfo.CurrRound < spin.G007ExtraInfo.FgCommonInfo.MaxRound);

        Assert.True(Coins(spin.CurrentWin) >= bet);
    }

    private static decimal Coins(string text) => TestPlayer.Coins(text);
}
