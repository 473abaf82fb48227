/*
 * Checks machine 10 in rounds that are cut off after every step, and in one respin whose board is
 * filled with red moons. That respin takes two spins: the first names the worth of the special
 * coin, the second fills the board and pays.
 */
namespace Kavora.Tests.Cluster;

public class G010Tests
{
    private const int Machine = 10;

    /// <summary>Forced draws for one paid spin, and what the player must have met before the next one.</summary>
    [Theory]
    [InlineData("respin=1 select=1 meter=1 free=1", "GameSelect", "collect GameWheel", "collect GameFree")]
    [InlineData("meter=1 step=19", "collect GameSuperfree")]
    public Task A_round_pays_the_same_to_a_player_who_is_cut_off_after_every_step(string draws, params string[] met)
    {
        return ForcedRound.PaysTheSameToAPlayerWhoIsCutOffAfterEveryStep(Machine, draws, met);
    }

    [Fact]
    public async Task A_red_moon_is_worth_the_first_coins_and_a_full_board_pays_double()
    {
        await using var servers = new TestServers();
        using var player = await TestPlayer.SignIn(servers.Now);
        await player.Enter(Machine);
        // Eighteen moon draws are queued, as many as the two land draws of nine together.
        servers.Force("screen=1,1,1/1,1,1/4,5,6/4,5,6/4,5,6 land=9 land=9" + string.Concat(Enumerable.Repeat(" moon=1", 18)));

        var trigger = (await player.Spin(Machine)).G010ExtraInfo;
        var last = await player.Spin(Machine);

        int boards = last.G010ExtraInfo.ScreenChildList is null ? 1 : 2;
        // Each board is worth 20 special coins, the doubling included, so one board pays 20 of
        // them and two pay 40.
        Assert.Equal(boards * 2 * 10 * TestPlayer.Coins(trigger.SpecialCoin), TestPlayer.Coins(last.CollectWin));
    }
}
