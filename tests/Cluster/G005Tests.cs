/*
 * Runs rounds of machine 5 through the shared forced-round check, which compares what a player who
 * is cut off after every step is paid.
 */
namespace Kavora.Tests.Cluster;

public class G005Tests
{
    private const int Machine = 5;

    /// <summary>Forced draws for one paid spin, and what the player must have met before the next one.</summary>
    [Theory]
    [InlineData("meter=1 step=0 classic=0 classic=0 classic=9", "collect GameClassic")]
    [InlineData("meter=1 step=1 odds=2", "collect GameSuperfree")]
    [InlineData("free=1 respin=0 respin=1 land=0 land=0 land=0", "collect GameVoltaris", "collect GameFree")]
    [InlineData("free=1 free=0 free=0 free=0 free=0 free=0 free=0 free=1 respin=0 respin=0 respin=0 respin=0 respin=0 respin=0 respin=0 respin=1", "collect GameVoltaris", "collect GameFree")]
    [InlineData("respin=1 meter=1 step=6 free=1", "collect GameVoltaris", "collect GameSuperfree", "collect GameFree")]
    public Task A_round_pays_the_same_to_a_player_who_is_cut_off_after_every_step(string draws, params string[] met)
    {
        // The strings after the draws arrive together in met. One spin can win several features:
        // "respin=1 meter=1 step=6 free=1" must meet the collects of GameVoltaris, GameSuperfree
        // and GameFree.
        return ForcedRound.PaysTheSameToAPlayerWhoIsCutOffAfterEveryStep(Machine, draws, met);
    }
}
