/*
 * Checks the lock-up game and the super free games of machine 27. In the first, forced screens
 * drop an egg on the same cell again and again, and the sum at the end is split into its parts. In
 * the second, two spins with different bets lead to games that are measured by an average bet. The
 * last test hands a round with both games to ForcedRound.
 */
namespace Kavora.Tests.Cluster;

public class G027Tests
{
    private const int Machine = 27;

    [Fact]
    public async Task Eggs_raise_their_frames_to_gold_and_pay_there_and_all_of_it_is_collected_at_the_end()
    {
        const string FourEggs = "screen=1,1,1/1,6,7/8,9,10/11,12,13/14,15,5";
        const string OneEgg = "screen=1,6,7/8,9,10/11,12,13/14,15,5/6,7,8";
        await using var servers = new TestServers();
        using var player = await TestPlayer.SignIn(servers.Now);
        await player.Enter(Machine);
        // The four screens serve four spins, the paid one and three games. The first cell has an
        // egg in each of them, while the other three eggs come only once.
        servers.Force($"games=3 {FourEggs} {OneEgg} {OneEgg} {OneEgg} jackpot=4 value=0 value=0 value=0 value=0");
        Gs.APISpinResponse spin = null!;

        for (int i = 0; i < 4; i++)
        {
            spin = await player.Spin(Machine);
        }

        var game = spin.G027ExtraInfo.LockUpGameInfo;
        decimal bet = TestPlayer.Coins(spin.CurrentBetCoins);
        Assert.Single(game.LockUpBonusScreen.SymbolExtraInfoList);
        Assert.Equal("GRAND", game.LockUpFinalScreen[3].SymbolExtraInfoList.Single().JpType);
        // The four value draws give .5 of a bet once and .3 three times, 1.4 bets together, and
        // the jackpot is added from index 3 of the reply.
        Assert.Equal((.5m * bet) + (3 * .3m * bet) + TestPlayer.Coins(spin.G027ExtraInfo.JpRandEachPrize[3]), TestPlayer.Coins(spin.CollectWin));
    }

    [Fact]
    public async Task Super_free_games_are_graded_by_the_average_bet_that_they_pay_at_least_once()
    {
        const string Blank = "screen=6,7,8/9,10,11/12,13,14/6,7,8/9,10,11";
        // The grade is the number of these limits reached: odds of 30 pass 10 and 25 and give 2,
        // odds below 10 give 0.
        int[] bigWins = [10, 25, 50, 100];
        await using var servers = new TestServers();
        using var player = await TestPlayer.SignIn(servers.Now);
        await player.Enter(Machine);
        servers.Force($"{Blank} {Blank} step=0 step=27 meter=0 meter=1");
        await player.Spin(Machine);
        // The other bet makes the average differ from the bet of this spin, which the comparison
        // after the loop needs.
        string bet = (await player.Spin(Machine, bet: 4)).CurrentBetCoins;
        Gs.APISpinResponse spin;
        decimal won = 0m;

        do
        {
            spin = await player.Spin(Machine);
            won += TestPlayer.Coins(spin.CurrentWin);
            decimal odds = TestPlayer.Coins(spin.CurrentWin) / TestPlayer.Coins(spin.G027ExtraInfo.MapGameAvgbet);
            Assert.Equal(bigWins.Count(least => odds >= least), (int)spin.BigWinType);
        }
        while (spin.NextGame == Gs.EnumGameType.GameSuperfree);

        Assert.NotEqual(bet, spin.CurrentBetCoins);
        Assert.Equal(spin.CurrentBetCoins, spin.G027ExtraInfo.MapGameAvgbet);
        // The limit holds for the whole series, so a single game may win nothing.
        Assert.True(won >= TestPlayer.Coins(spin.G027ExtraInfo.MapGameAvgbet));
    }

    [Fact]
    public Task A_house_in_the_middle_of_a_lock_up_game_is_played_before_that_goes_on() => ForcedRound.PaysTheSameToAPlayerWhoIsCutOffAfterEveryStep(
        Machine, "step=27 free=1 meter=0 meter=1", ["collect GameSuperfree", "collect GameLockup"]);
}
