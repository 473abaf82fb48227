/*
 * Checks machine 21 with forced draws: whole rounds are handed to ForcedRound, which compares them
 * with a player who is cut off, and one respin is followed spin by spin. That test looks at the
 * reply in which a pumpkin lands in a locked row, then lets the spins run out and adds up the
 * coins that count.
 */
namespace Kavora.Tests.Cluster;

public class G021Tests
{
    private const int Machine = 21;

    /// <summary>Forced draws for one paid spin, and what the player must have met before the next one.</summary>
    [Theory]
    [InlineData("respin=1 meter=1 free=1 wheel=9", "collect GameUltimate", "collect GameWheel", "collect GameFree")]
    [InlineData("meter=1 step=19 large=0 large=1", "collect GameSuperfree")]
    public Task A_round_pays_the_same_to_a_player_who_is_cut_off_after_every_step(string draws, params string[] met)
    {
        return ForcedRound.PaysTheSameToAPlayerWhoIsCutOffAfterEveryStep(Machine, draws, met);
    }

    [Fact]
    public async Task A_pumpkin_in_a_locked_row_neither_brings_the_spins_back_nor_pays()
    {
        await using var servers = new TestServers();
        using var player = await TestPlayer.SignIn(servers.Now);
        await player.Enter(Machine);
        servers.Force("screen=1,1,1,1/1,1,8,9/3,4,5,6/3,4,5,6/3,4,5,6 land=1 cell=0 land=0 land=0");
        await player.Spin(Machine);
        await player.Spin(Machine);

        var landed = await player.Spin(Machine);
        await player.Spin(Machine);
        var last = await player.Spin(Machine);

        // The six are the ones of the forced screen, four in the first column and two in the
        // second; the new pumpkin must not make it seven.
        Assert.Equal((2, 6), (landed.G021ExtraInfo.UltimateRemainRound, landed.SumSymbolCountMap.Values.Sum()));
        // The pumpkin is nevertheless shown, in a child screen that is still locked.
        Assert.True(landed.ScreenChildList.List[3] is { CurrentScreenLock: true, CurrReelScreenTable.Screens: [{ Symbols: [{ Id: > 0 }] }, ..] });
        var lower = last.CurrReelScreenTable.Screens.SelectMany(screen => screen.Symbols).Where(symbol => symbol.Id > 0);
        // Only the main screen is summed. Splitting {"a":"5"} at the quotes gives {, a, :, 5 and
        // }, so index 3 is the first value.
        Assert.Equal(lower.Sum(pumpkin => TestPlayer.Coins(pumpkin.ExtraInfo.Split('"')[3])), TestPlayer.Coins(last.CollectWin));
    }
}
