/*
 * Checks rounds of machine 9 that are cut off after every step, and the number of wilds on the
 * strips of its free games. The strip test plays the same pick with 0, 1 and 2 forced wilds, on
 * new servers each time.
 */
namespace Kavora.Tests.Cluster;

public class G009Tests
{
    private const int Machine = 9;
    private const int Wild = 2;

    [Theory]
    [InlineData("respin=1 lions=1 land=15 pick=0", "collect GameVoltaris", "GameWheel", "collect GameFree")]
    [InlineData("lions=1 pick=1", "GameWheel", "collect GameVoltaris")]
    public Task A_round_pays_the_same_to_a_player_who_is_cut_off_after_every_step(string draws, params string[] met) =>
        ForcedRound.PaysTheSameToAPlayerWhoIsCutOffAfterEveryStep(Machine, draws, met);

    [Fact]
    public async Task The_strips_of_the_free_games_hold_the_wilds_that_are_announced()
    {
        var plain = new HashSet<long>();
        foreach (int wilds in new[] { 0, 1, 2 })
        {
            await using var servers = new TestServers();
            using var player = await TestPlayer.SignIn(servers.Now);
            await player.Enter(Machine);
            servers.Force(FormattableString.Invariant($"screen=0,7,8/0,7,8/0,7,8/3,4,5/3,4,5 pick=0 wilds={wilds}"));
            await player.Spin(Machine);
            var pick = await player.Spin(Machine);
            // Taking the announced wilds from those counted on all strips leaves the plain number:
            // 12 counted and 2 announced leave 10.
            plain.Add(pick.NextReelTapeTable.Tapes.Sum(tape => tape.Symbols.Count(symbol => symbol.Id == Wild)) - pick.LanterroExtraInfo.FgExtraInfo.ExtraWild);
        }

        // A set keeps equal numbers once, so a single entry means that the three runs agreed.
        Assert.Single(plain);
    }
}
