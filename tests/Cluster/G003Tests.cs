/*
 * Plays machine 3 with draws fixed by name, and checks its drum jackpots and the meter that leads
 * to super free games. Each test starts its own servers and signs in its own player, so the meter
 * and the bets behind it begin anew. Draws are forced before the spin that uses them, and the
 * replies are then compared with exact counts and coins.
 */
namespace Kavora.Tests.Cluster;

public class G003Tests
{
    private const int Machine = 3;

    /// <summary>The jackpot of five drums opens with the second bet, that of six with the fourth.</summary>
    [Theory]
    [InlineData(1, 6, 8)]
    [InlineData(2, 6, 10)]
    [InlineData(4, 6, 20)]
    [InlineData(6, 4, 3)]
    public async Task Drums_win_the_greatest_jackpot_that_the_bet_has_opened(int bet, int drums, int odds)
    {
        await using var servers = new TestServers();
        using var player = await TestPlayer.SignIn(servers.Now);
        await player.Enter(Machine);
        servers.Now.Draws.Force("screen", "8,8,8/9,9,9/8,8,8/9,9,9/8,8,8");
        servers.Now.Draws.Force("drums", FormattableString.Invariant($"{drums}"));

        var spin = await player.Spin(Machine, bet: bet);

        // Six drums stay six in the reply even at bet 1, where they pay 8 times the bet instead of
        // 20; only the prize depends on the bet.
        Assert.Equal(drums, spin.DrummalExtraInfo.FastRapid.Count);
        // The win is measured in bets and may lie up to 3 percent above the odds, so 20 accepts 20
        // to 20.6.
        Assert.InRange(TestPlayer.Coins(spin.CollectWin) / TestPlayer.Coins(spin.CurrentBetCoins), odds, odds * 1.03m);
    }

    [Fact]
    public async Task A_new_players_second_free_game_and_each_tenth_after_it_are_played_for_the_average_bet_and_empty_the_meter()
    {
        await using var servers = new TestServers();
        using var player = await TestPlayer.SignIn(servers.Now);
        await player.Enter(Machine);
        Gs.APISpinResponse last = null!;
        Gs.APICollectResponse collected = null!;
        for (int game = 0; game <= 11; game++)
        {
            servers.Force("screen=8,0,8/9,0,9/8,0,8/9,9,9/8,8,8 drums=0 games=1 screen=1,8,8/1,9,9/1,10,10/1,9,9/8,8,8 drums=0");
            // The meter reads 9 and 10 in games 0 and 1, is emptied, and then climbs from 1 in
            // game 2 to 10 in game 11, the only game at bet 6.
            Assert.Equal(game < 2 ? 9 + game : game - 1, (await player.Spin(Machine, bet: game == 11 ? 6 : 1)).DrummalExtraInfo.Progress.Current);
            last = await player.Spin(Machine);
            collected = await player.Collect(Machine);
        }

        // Nine games at bet 1 and one at bet 6 lie behind this average; 342000 is 18 times 19000,
        // so the win follows the average.
        Assert.Equal((Gs.EnumGameType.GameSuperfree, "19000", "342000"), (last.CurrGame, last.DrummalExtraInfo.Sfg.AvgBet, last.CurrentWin));
        Assert.Equal(("19000", Gs.EnumBigWinType.BigwinBig), (last.CurrentBetCoins, last.BigWinType));
        Assert.Equal((0, null), (collected.DrummalExtraInfo.Progress.Current, collected.DrummalExtraInfo.Sfg));
    }
}
