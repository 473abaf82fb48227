/*
 * Hands two forced rounds of machine 35 to ForcedRound, one started by a respin and one by a
 * forced screen, each with the game and the collect that the player must have met.
 */
namespace Kavora.Tests.Cluster;

public class G035Tests
{
    private const int Machine = 35;

    [Theory]
    [InlineData("respin=1 free=1 land=0 land=15 wheel=0", "GameTitanex", "collect GameWheel")]
    [InlineData("screen=11,1,12/13,1,14/15,1,7/8,9,10/8,9,10 games=1 respin=0 respin=1 rounds=1 land=0", "GameFree", "collect GameTitanex")]
    public Task A_round_pays_the_same_to_a_player_who_is_cut_off_after_every_step(string draws, params string[] met) =>
        ForcedRound.PaysTheSameToAPlayerWhoIsCutOffAfterEveryStep(Machine, draws, met);
}
