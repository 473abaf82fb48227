/*
 * Checks machine 26 for a spin with grown reels, where pots pay and the wolf moves, and for free
 * games that must win back the bet. The first test reads the initial and the final table of one
 * reply; the second looks only at the last of three spins.
 */
using System.Text.Json.Nodes;

namespace Kavora.Tests.Cluster;

public class G026Tests
{
    private const int Machine = 26;

    [Fact]
    public async Task Grown_reels_pay_what_stands_on_their_pots_and_the_wolf_ends_in_his_place()
    {
        await using var servers = new TestServers();
        using var player = await TestPlayer.SignIn(servers.Now);
        await player.Enter(Machine);
        servers.Force("screen=8,8,8/9,9,9/10,10,10 wolf=1 growth=2 nudge=4 pot=1 pot=3");
        var spin = await player.Spin(Machine);

        var columns = spin.CurrReelScreenTable.Screens;
        Assert.Equal([9, 12, 12, 12, 12], columns.Select(column => column.Symbols.Count));
        // The wolf covers three cells and moves two places, from 5, 6, 7 in the initial table to
        // 3, 4, 5 in the final one.
        Assert.Equal([3, 4, 5], Wolves(columns[0]));
        Assert.Equal([5, 6, 7], Wolves(spin.CurrReelScreenInitTable.Screens[0]));
        // Cells without extra information are left out, since an empty string cannot be parsed as
        // JSON.
        var pots = columns.SelectMany(column => column.Symbols).Where(symbol => symbol.ExtraInfo.Length > 0);
        // The pots must make up the whole win, so the forced columns share no symbol that could
        // pay besides.
        Assert.Equal(TestPlayer.Coins(spin.TotalWin), pots.Sum(pot => TestPlayer.Coins((string)JsonNode.Parse(pot.ExtraInfo)!["BonusCoins"]!)));

        static IEnumerable<int> Wolves(Gs.ReelScreen column) => column.Symbols.Index().Where(cell => cell.Item.Id == 2).Select(cell => cell.Index);
    }

    [Fact]
    public async Task Free_games_win_the_bet_back_though_the_wolf_comes_with_nothing_in_the_last_one()
    {
        await using var servers = new TestServers();
        using var player = await TestPlayer.SignIn(servers.Now);
        await player.Enter(Machine);
        servers.Force($"wheel=1 slice=1 games=1 wolf=1 growth=0 {string.Join(' ', Enumerable.Repeat("pot=0", 16))} value=0");
        await player.Spin(Machine);
        await player.Spin(Machine);
        var last = await player.Spin(Machine);
        // The test sets a lower limit and no exact sum: the win has to reach one bet.
        Assert.True(TestPlayer.Coins(last.CurrentWin) >= TestPlayer.Coins(last.CurrentBetCoins));
    }
}
