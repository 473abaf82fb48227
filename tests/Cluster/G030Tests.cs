/*
 * Checks on machine 30 how collected pots enlarge the sets of reels during the free games. A paid
 * spin starts the games with forced lamps and pots, and four games are then compared with the
 * expected number of sets in each. In the second case a single draw of 30 still raises the sets
 * twice, 2, 4, 6, though the later draws are 0.
 */
namespace Kavora.Tests.Cluster;

public class G030Tests
{
    private const int Machine = 30;

    /// <summary>Clients work the growth out by themselves, so the server must agree with them spin by spin.</summary>
    [Theory]
    [InlineData(0, "15 15 0 0", Gs.EnumGameType.GameFree, "1 3 4 4")]
    [InlineData(3, "30 0 0 0", Gs.EnumGameType.GameMega, "2 4 6 6")]
    [InlineData(7, "3 9 0 0", Gs.EnumGameType.GameSuperfree, "4 4 9 9")]
    public async Task Pots_add_two_steps_of_reel_sets_at_most_and_a_game_for_each(int lights, string pots, Gs.EnumGameType kind, string sets)
    {
        await using var servers = new TestServers();
        using var player = await TestPlayer.SignIn(servers.Now);
        await player.Enter(Machine);
        // The replacement turns "3 9 0 0" into four separate pots draws, after the fixed one that
        // precedes them.
        servers.Force(FormattableString.Invariant($"screen=4,4,5/4,6,7/4,8,9/5,6,7/8,9,10 lights={lights} pots=3 pots={pots.Replace(" ", " pots=", StringComparison.Ordinal)}"));
        Assert.Equal(kind, (await player.Spin(Machine)).NextGame);

        List<Gs.APISpinResponse> spins = [await player.Spin(Machine), await player.Spin(Machine), await player.Spin(Machine), await player.Spin(Machine)];
        // The main screen is not in the child list, hence the one that is added.
        Assert.Equal(sets, string.Join(' ', spins.Select(spin => spin.ScreenChildList.List.Count + 1)));
        Assert.Equal(kind == Gs.EnumGameType.GameSuperfree ? 10u : 11u, spins[^1].G030ExtraInfo.FgCommonInfo.MaxRound);
    }
}
