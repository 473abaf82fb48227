namespace Kavora.Tests.Games;

[Collection("client")]
public sealed class G031Tests
{
    private const int Machine = 31;

    /// <summary>Each row is one paid spin with everything that follows it.</summary>
    [Theory]
    [InlineData("screen=1,2,5,6/1,5,2,7/5,8,9,2/10,11,12,13/10,11,12,14")]
    [InlineData("screen=1,2,5,6/1,7,8,9/1,8,9,10/2,11,12,13/10,11,12,14 land=3 cell=0 cell=0 cell=7 land=0 land=0 land=0")]
    public Task A_round_ends_with_the_same_coins_wherever_the_player_was_cut_off(string draws) => CutRound.EndsWithTheSameCoins(Machine, draws);
}
