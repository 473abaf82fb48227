/*
 * Brings the meter of machine 15 from a forced 8 to its tenth eye, and checks that the super free
 * games use the average of all ten bets.
 */
namespace Kavora.Tests.Cluster;

public class G015Tests
{
    private const int Machine = 15;

    [Fact]
    public async Task The_tenth_eye_wins_super_free_games_at_the_average_bet()
    {
        await using var servers = new TestServers();
        using var player = await TestPlayer.SignIn(servers.Now);
        await player.Enter(Machine);
        servers.Force("free=1 meter=8 games=1 free=0 free=1 jackpot=0 jackpot=0 jackpot=0");
        var ninth = await player.Spin(Machine);
        Assert.Equal((Gs.EnumGameType.GameFree, 9), (ninth.NextGame, ninth.G015ExtraInfo.Progress.Current));
        servers.Now.Draws.Force("screen", "8,8,8/8,8,9/8,9,9");
        // The free game won with the ninth eye has to be played and collected before another paid
        // spin can follow.
        await player.Spin(Machine);
        await player.Collect(Machine);

        var tenth = await player.Spin(Machine, bet: 2);
        // Nine bets count at the first level and one at the second: 10000 and 20000 would give
        // 11000.
        decimal average = ((9 * TestPlayer.Coins(ninth.CurrentBetCoins)) + TestPlayer.Coins(tenth.CurrentBetCoins)) / 10;
        Assert.Equal((Gs.EnumGameType.GameSuperfree, 0, average), (tenth.NextGame, tenth.G015ExtraInfo.Progress.Current, TestPlayer.Coins(tenth.G015ExtraInfo.AvgBet)));
    }
}
