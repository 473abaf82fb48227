/*
 * Checks whole rounds of machine 32 through ForcedRound, and the growth of the wilds over five
 * free spins that all show the same forced screen. As the screen stays the same, a change in the
 * win can come only from the multipliers.
 */
using System.Globalization;

namespace Kavora.Tests.Cluster;

public class G032Tests
{
    private const int Machine = 32;
    private const string TwoWilds = "screen=9,10,11/5,13,14/5,15,16/12,12,12/12,12,12";

    [Theory]
    [InlineData("respin=5 free=1", "collect GameTitanex")]
    [InlineData("screen=1,9,10/1,9,10/1,11,12", "collect GameFree")]
    public Task A_round_pays_the_same_to_a_player_who_is_cut_off_after_every_step(string draws, params string[] met) =>
        ForcedRound.PaysTheSameToAPlayerWhoIsCutOffAfterEveryStep(Machine, draws, met);

    [Fact]
    public async Task Wilds_rise_with_every_free_spin_that_shows_them_and_multiply_each_other()
    {
        await using var servers = new TestServers();
        using var player = await TestPlayer.SignIn(servers.Now);
        await player.Enter(Machine);
        servers.Force(string.Join(' ', ["screen=1,9,10/1,9,10/1,11,12", .. Enumerable.Repeat(TwoWilds, 5)]));
        await player.Spin(Machine);
        var wins = new List<decimal>();
        for (int spin = 0; spin < 5; spin++)
        {
            wins.Add(decimal.Parse((await player.Spin(Machine)).CurrentWin, CultureInfo.InvariantCulture));
        }

        // The ratios are squares, since two wilds multiply each other: 1, 2, 3, 5 and again 5,
        // where the growth stops. The first win must not be zero, as it is the divisor.
        Assert.Equal([1, 4, 9, 25, 25], wins.Select(win => win / wins[0]));
    }
}
