/*
 * Plays machine 1 under forced draws and checks its jackpots, wheel, super free games and map.
 * Complete rounds go through ForcedRound, which compares an undisturbed player with one who signs
 * in again after each step. The other tests read the replies to Spin and Enter directly, because
 * they need tapes, odds or map positions. Draws are queued by name before the spin that takes
 * them.
 */
namespace Kavora.Tests.Cluster;

public class G001Tests
{
    private const int Machine = 1;

    /// <summary>Forced draws for one paid spin, and what the player must have met before the next one.</summary>
    [Theory]
    [InlineData("jackpot=1", "MINI")]
    [InlineData("free=1 extra=2 extra=0", "GameFree", "collect GameFree")]
    [InlineData("free=1 jackpot=2 jackpot=0 jackpot=4", "MINOR", "GRAND", "collect GameFree")]
    [InlineData("meter=1 wheel=0", "collect GameWheel")]
    [InlineData("meter=1 step=16 jackpot=3 wheel=10", "MAJOR", "collect GameWheel")]
    [InlineData("meter=1 step=2 boosters=0", "collect GameSuperfree")]
    [InlineData("meter=1 step=6 boosters=5", "collect GameSuperfree")]
    [InlineData("meter=1 step=11 boosters=8", "collect GameSuperfree")]
    [InlineData("meter=1 step=17 boosters=31 jackpot=1", "MINI", "collect GameSuperfree")]
    [InlineData("screen=1,2,2/1,2,2/1,2,2/3,4,5/6,7,8", "BigwinHuge")]
    [InlineData("screen=2,2,2/2,2,2/2,2,2/4,4,5/6,7,8", "BigwinMassive")]
    [InlineData("screen=1,1,1/1,1,1/1,1,1/1,1,1/1,1,1", "BigwinApocalyptic")]
    public Task A_round_pays_the_same_to_a_player_who_is_cut_off_after_every_step(string draws, params string[] met)
    {
        return ForcedRound.PaysTheSameToAPlayerWhoIsCutOffAfterEveryStep(Machine, draws, met);
    }

    [Fact]
    public async Task The_booster_puts_a_hundred_pigs_on_the_reels()
    {
        // The two runs differ by 16 in the boosters value, 20 against 4, and in nothing else that
        // is forced. The difference in the counts is therefore due to that part.
        Assert.Equal(100, await PigsOnTheReels("20") - await PigsOnTheReels("4"));

        static async Task<int> PigsOnTheReels(string boosters)
        {
            await using var servers = new TestServers();
            using var player = await TestPlayer.SignIn(servers.Now);
            await player.Enter(Machine);
            servers.Now.Draws.Force("meter");
            servers.Now.Draws.Force("step", "17");
            servers.Now.Draws.Force("boosters", boosters);
            // Counts the symbols with Id 0 on the tapes for the next spin, since the feature
            // begins after the one that won it.
            return (await player.Spin(Machine)).NextReelTapeTable.Tapes.Sum(tape => tape.Symbols.Count(symbol => symbol.Id == 0));
        }
    }

    [Theory]
    [InlineData(0)]
    [InlineData(2)]
    public async Task The_wheel_and_the_super_free_games_pay_by_the_average_bet(int step)
    {
        await using var servers = new TestServers();
        using var player = await TestPlayer.SignIn(servers.Now);
        var bets = (await player.Enter(Machine)).PlayerUpdate;
        // One spin with the lowest bet and one with the highest, so the average differs from both.
        // The meter draw is 0 for the first and 1 for the second, and the feature therefore comes
        // after both bets have counted.
        foreach (int bet in new[] { 1, (int)bets.BetLength })
        {
            servers.Now.Draws.Force("screen", "1,2,3/4,5,6/7,8,9/1,2,3/4,5,6");
            servers.Now.Draws.Force("jackpot", "0");
            servers.Now.Draws.Force("meter", bet == 1 ? "0" : "1");
            servers.Now.Draws.Force("step", $"{step}");
            await player.Spin(Machine, bet: bet);
        }

        // Symbol 1 stands once in each of the first three columns and in neither of the last two,
        // which gives the super free game a win to measure. For the wheel, the bonus coins in the
        // reply are read instead.
        servers.Now.Draws.Force("screen", "1,2,3/1,4,5/1,6,7/8,9,10/8,9,10");
        var reply = await player.Spin(Machine);
        var (won, odds) = step == 0 ? (reply.PelloranExtraInfo.MapWheelInfo.BonusCoins[0], 1) : (reply.WinTables[0].BestCoins, (decimal)reply.WinTables[0].BestMultiple);
        // Bets worth 100 and 900 average 500. The wheel must pay that once, and a super free win
        // with odds of 5 must pay 2500.
        Assert.Equal(odds * (bets.MapBetValue[1] + bets.MapBetValue[bets.BetLength]) / 2m, TestPlayer.Coins(won));
    }

    [Fact]
    public async Task The_map_is_walked_point_by_point_and_starts_again()
    {
        await using var servers = new TestServers();
        using var player = await TestPlayer.SignIn(servers.Now);
        var visitor = new SlotVisitor(Machine);
        await visitor.Enter(player);
        // Forced once, for the first round. The later rounds go on from where the map then stands:
        // 16 leads to 17, 17 back to 0, and 0 to 1.
        servers.Now.Draws.Force("step", "16");
        foreach (var (step, boosters) in new[] { (17, 16), (0, 0), (1, 1) })
        {
            servers.Now.Draws.Force("meter");
            servers.Now.Draws.Force("jackpot", "0");
            // The expected step is the one after the round. Reaching 0 means that the round was
            // played from 17, which leads to super free games, so no wheel draw is queued there.
            if (step != 0)
            {
                servers.Now.Draws.Force("wheel", "0");
            }

            await visitor.PlayRound();
            var info = (await player.Enter(Machine)).ReconnectInfo.PelloranExtraInfo;
            // The last value shows that the meter is empty again after each step.
            Assert.Equal((step, boosters, 0), (info.MapInfo.MapStep, info.MapInfo.MapItem, info.ProgressCoins.Current));
        }
    }
}
