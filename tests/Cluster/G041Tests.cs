/*
 * Plays one round of machine 41 from a full panel through the wheel to its last free game, and
 * compares the wilds thrown on the way and the panels left behind with the forced draws.
 */
namespace Kavora.Tests.Cluster;

public class G041Tests
{
    private const int Machine = 41;
    private const int PurpleWisp = 7;

    [Fact]
    public async Task A_wisp_that_fills_its_panel_opens_the_wheel_and_the_free_games_throw_every_wild_of_it()
    {
        await using var servers = new TestServers();
        using var player = await TestPlayer.SignIn(servers.Now);
        await player.Enter(Machine);
        servers.Force("wilds=29 screen=14/15/16/17/7,20,21,22 slice=3");
        var spin = await player.Spin(Machine);
        Assert.Equal((Gs.EnumGameType.GameWheel, PurpleWisp), (spin.NextGame, spin.G041ExtraInfo.FgExtraInfo.UseSymbolId));

        await player.Spin(Machine);
        await player.Collect(Machine);
        int thrown = 0;
        // The condition comes after the sum, so the spin that ends the free games is counted as
        // well.
        do
        {
            spin = await player.Spin(Machine);
            thrown += spin.CurrBuffRunList.List.Count - 1;
        }
        while (spin.NextGame == Gs.EnumGameType.GameFree);

        var panels = spin.ProgressScreenList.List[0].ProgressScreenG041;
        Assert.Equal(33, thrown);
        // Only panel 7 opened the wheel and has dropped to 8; its neighbours 6 and 8 stand at the
        // forced 29.
        Assert.Equal([29, 8, 29], Enumerable.Range(6, 3).Select(wisp => panels.SaveCollectSymbolMap.BetLvMap[1].SymbolIdMap[wisp]));
    }
}
