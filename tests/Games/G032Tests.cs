namespace Kavora.Tests.Games;

[Collection("client")]
public sealed class G032Tests
{
    private const int Machine = 32;

    /// <summary>Each row is one paid spin with everything that follows it.</summary>
    [Theory]
    [InlineData("screen=9,1,10/9,1,5/9,1,12 rounds=2 screen=9,10,11/5,13,14/5,15,16 screen=9,10,11/5,13,14/9,15,16")]
    [InlineData("screen=2,9,10/2,9,11/3,9,12/13,14,15/13,14,15 coin=1 rounds=1 land=2 chest=1 chest=0 land=0")]
    public Task A_round_ends_with_the_same_coins_wherever_the_player_was_cut_off(string draws) => CutRound.EndsWithTheSameCoins(Machine, draws);
}
