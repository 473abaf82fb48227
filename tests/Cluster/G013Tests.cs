/*
 * Checks the bubbles of machine 13, which are kept for each bet, and its rounds that are cut off
 * after every step. The bubble test compares the screens from entering with those after one spin.
 */
namespace Kavora.Tests.Cluster;

public class G013Tests
{
    private const int Machine = 13;

    [Fact]
    public async Task Each_bet_has_bubbles_of_its_own_that_rise_and_pay_for_every_symbol_below_them()
    {
        await using var servers = new TestServers();
        using var player = await TestPlayer.SignIn(servers.Now);
        var before = (await player.Enter(Machine)).ReconnectInfo.G013ExtraInfo.BgBubbleScreens;
        servers.Force("bubble=0 bubble=0 catch=1");

        var after = (await player.Spin(Machine, bet: 2)).G013ExtraInfo;

        // Index 0 belongs to bet 1 and must stay as it was, because the spin is played at bet 2,
        // index 1.
        Assert.Equal(before[0], after.BgBubbleScreens[0]);
        Assert.Equal(before[1].Bubbles.Select(bubble => bubble.Y - 1), after.BgBubbleScreens[1].Bubbles.Select(bubble => bubble.Y));
        // A bubble pays its coins for each cell it covers, so 1000 coins on 2 by 3 cells pay 6000.
        Assert.Equal(
            before[1].Bubbles.Select(bubble => TestPlayer.Coins(bubble.Coins) * bubble.Width * bubble.Height),
            after.BlastFeature.WinSpGames.Select(pay => TestPlayer.Coins(pay.HitWinCoins)));
    }

    [Theory]
    [InlineData("meter=9 free=1 games=2", "collect GameSuperfree")]
    [InlineData("pick=1 picks=3 shell=5", "collect GameWrap", "BigwinApocalyptic")]
    public Task A_round_pays_the_same_to_a_player_who_is_cut_off_after_every_step(string draws, params string[] met) =>
        ForcedRound.PaysTheSameToAPlayerWhoIsCutOffAfterEveryStep(Machine, draws, met);
}
