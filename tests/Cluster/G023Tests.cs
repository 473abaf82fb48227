/*
 * Checks on machine 23 that the changes reported to a client lead from the first screen to the one
 * that pays, and that the last house of the map multiplies and starts the map again. The first
 * test acts as the client: it applies the reported cells to the initial table and compares the
 * result with the final one. The second plays two forced spins, collects, and reads the map by
 * entering again.
 */
namespace Kavora.Tests.Cluster;

public class G023Tests
{
    private const int Machine = 23;

    /// <summary>The client lands on the first screen and makes the changes that it is told.</summary>
    [Theory]
    [InlineData("trick=1 reels=2")]
    [InlineData("trick=2")]
    [InlineData("trick=3 fireballs=5")]
    public async Task What_the_imp_is_said_to_change_makes_the_screen_that_pays(string draws)
    {
        await using var servers = new TestServers();
        using var player = await TestPlayer.SignIn(servers.Now);
        await player.Enter(Machine);
        servers.Force(draws);

        var spin = await player.Spin(Machine);
        var screen = spin.CurrReelScreenInitTable;
        // Without this a trick that changed nothing would pass the test unnoticed.
        Assert.NotEqual(spin.CurrReelScreenTable, screen);
        // An action carries its cells in one of two members, so the second is read where the first
        // is null.
        var changed = spin.G023ExtraInfo.ReelActionList.List
            .SelectMany(action => action.ReelActionChange?.ActSymbolList ?? action.ReelActionReelChange.ActSymbolList)
            .Select(cell => (Point: cell.SymbolLoc, cell.Symbol));
        // The buffs come after the actions, so on a shared cell the buff's symbol stands. A reply
        // without buffs counts as an empty list.
        foreach (var (point, symbol) in changed.Concat((spin.CurrBuffRunList?.List ?? []).Select(buff => (buff.Cell.Point, buff.Cell.Symbol))))
        {
            // Two entries stand before the first row, so Y = 0 is index 2. The initial table of
            // the reply is changed in place.
            screen.Screens[point.X].Symbols[2 + point.Y] = symbol;
        }

        Assert.Equal(spin.CurrReelScreenTable, screen);
    }

    [Fact]
    public async Task The_last_house_multiplies_and_leads_back_to_the_start()
    {
        await using var servers = new TestServers();
        using var player = await TestPlayer.SignIn(servers.Now);
        await player.Enter(Machine);
        servers.Force("screen=9,9,9/10,10,10/9,9,9/10,10,10/9,9,9 trick=0 jackpot=0 meter=1 step=19 games=1");
        servers.Force("screen=11,9,9/11,10,10/9,9,9/10,10,10/9,9,9 trick=0 odds=3");
        await player.Spin(Machine);

        var spin = await player.Spin(Machine);
        await player.Collect(Machine);
        var map = (await player.Enter(Machine)).ReconnectInfo.ProgressScreenList.List[0].ProgressScreenMap;

        Assert.Equal((100, "450000", 0), (spin.G023ExtraInfo.SfgWildOdds, spin.TotalWin, map.RunData.NowCellIdx));
    }
}
