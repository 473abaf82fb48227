/*
 * Checks the towers, the full boards and the guaranteed win of the respin on machine 6. Each test
 * gets its player from Enter, which queues the draws, and then spins until the reply it needs has
 * come. Wins are compared as multiples of the bet that the reply itself reports.
 */
namespace Kavora.Tests.Cluster;

public class G006Tests
{
    private const int Machine = 6;

    [Fact]
    public async Task Towers_are_nudged_into_view_and_carry_the_free_games()
    {
        await using var servers = new TestServers();
        using var player = await Enter(servers, "free=1 games=0 games=1 games=3");
        var spin = await player.Spin(Machine);

        var turns = spin.G006ExtraInfo.ReelActionList.List.Select(action => (action.ReelActionTurn.ReelNo, action.ReelActionTurn.TurnGrid));
        // The first argument is the superset, so both turns must be there while further ones are
        // allowed: reel 1 by -1 and reel 3 by 1.
        Assert.Subset(turns.ToHashSet(), new HashSet<(int, int)> { (1, -1), (3, 1) });
        var feet = spin.LastSpGameRec[(int)Gs.EnumGameType.GameBase].WinSpGames[0].HitWinTable.Points;
        // Each winning point leads to the symbol three places further down its reel, whose number
        // of games follows the first colon of its extra text: "5}" is trimmed to 5.
        decimal games = feet.Sum(foot => TestPlayer.Coins(spin.CurrReelScreenTable.Screens[foot.X].Symbols[foot.Y + 3].ExtraInfo.Split(':')[1].TrimEnd('}')));
        Assert.Equal(spin.G006ExtraInfo.FgCommonInfo.MaxRound, games);
    }

    /// <summary>A new player has the feature bet, so totems begin one level up; what cannot rise any further becomes a bomb.</summary>
    [Theory]
    [InlineData("land=24", 6, 0.125)]
    [InlineData("land=21 balls=3 special=2 special=2 special=2", 6, 0.3)]
    [InlineData("land=19 balls=5 special=3 special=3 special=3 special=3 special=3", 10, 0.125)]
    public async Task A_full_board_pays_every_way(string draws, int rows, double odds)
    {
        await using var servers = new TestServers();
        using var player = await Enter(servers, "respin=1 " + draws);
        // The first spin wins the respin and the second plays it, so the board is read from the
        // second reply.
        await player.Spin(Machine);
        var spin = await player.Spin(Machine);

        Assert.Equal(Gs.EnumCollectGameType.CollectG006Respin, spin.CollectGame);
        // Every way across five reels pays, which makes rows to the fifth power: 6 rows give 7776
        // ways, and at 0.125 a win of 972 bets.
        Assert.Equal(TestPlayer.Coins(spin.CurrentBetCoins) * (decimal)odds * (decimal)Math.Pow(rows, 5), TestPlayer.Coins(spin.CollectWin));
    }

    [Fact]
    public async Task A_respin_in_which_nothing_would_land_still_wins()
    {
        await using var servers = new TestServers();
        // Twenty draws of zero are queued, and the loop below spins until the respin is over,
        // however many of them it uses.
        using var player = await Enter(servers, "respin=1" + string.Concat(Enumerable.Repeat(" land=0", 20)));
        var spin = await player.Spin(Machine);
        while (spin.NextGame == Gs.EnumGameType.GameRespin)
        {
            spin = await player.Spin(Machine);
        }

        Assert.True(TestPlayer.Coins(spin.CollectWin) >= 2 * TestPlayer.Coins(spin.CurrentBetCoins));
    }

    /// <summary>
    /// Queues the draws only after the player has entered the machine, so that signing in and
    /// entering cannot use any of them up.
    /// </summary>
    private static async Task<TestPlayer> Enter(TestServers servers, string draws)
    {
        var player = await TestPlayer.SignIn(servers.Now);
        await player.Enter(Machine);
        servers.Force(draws);
        return player;
    }
}
