/*
 * Checks the respin of machine 31, as a whole round through ForcedRound and in its pay. The second
 * test spins until the reply leaves GameVoltaris, then adds the coins of the grids and the
 * expected jackpots and compares the sum with what is to be collected.
 */
namespace Kavora.Tests.Cluster;

public class G031Tests
{
    private const int Machine = 31;
    private const string Trigger = "screen=1,2,5,6/1,7,8,9/1,8,9,10/10,11,12,13/10,11,12,14";

    [Fact]
    public Task A_round_pays_the_same_to_a_player_who_is_cut_off_after_every_step() =>
        ForcedRound.PaysTheSameToAPlayerWhoIsCutOffAfterEveryStep(Machine, "respin=1 land=2 land=29", ["collect GameVoltaris"]);

    /// <summary>
    /// Each land=n is followed by n cell draws. The array holds indexes into the jackpot prizes,
    /// not amounts.
    /// </summary>
    [Theory]
    [InlineData("land=2 cell=0 cell=0", new[] { 0 })]
    [InlineData("land=3 cell=0 cell=8 cell=8", new[] { 3 })]
    public async Task The_respin_pays_the_coins_that_it_shows_and_the_jackpots_of_full_grids(string draws, int[] jackpots)
    {
        await using var servers = new TestServers();
        using var player = await TestPlayer.SignIn(servers.Now);
        await player.Enter(Machine);
        servers.Force($"{Trigger} {draws} land=0 land=0 land=0");
        var reply = await player.Spin(Machine);
        while (reply.NextGame == Gs.EnumGameType.GameVoltaris)
        {
            reply = await player.Spin(Machine);
        }

        // The main grid is put in front because the child list does not contain it; without it its
        // coins would be missing.
        var grids = reply.ScreenChildList.List.Select(child => child.CurrReelScreenTable).Prepend(reply.CurrReelScreenTable).ToArray();
        decimal coins = grids.SelectMany(grid => grid.Screens).SelectMany(column => column.Symbols).Sum(symbol => Kavora.Client.CoinLabels.WorthOf(symbol.ExtraInfo));
        Assert.Equal(coins + jackpots.Sum(jackpot => TestPlayer.Coins(reply.G031ExtraInfo.JpEachPrize[jackpot])), TestPlayer.Coins(reply.CollectWin));
    }
}
