namespace Kavora.Tests.Games;

[Collection("client")]
public sealed class G008Tests
{
    private const int Machine = 8;

    /// <summary>Each row is one paid spin with everything that follows it.</summary>
    [Theory]
    [InlineData("respin=1 land=2 land=0 land=0 land=0 coin=2 coin=2 coin=1")]
    [InlineData("respin=1 land=10")]
    [InlineData("free=1 free=1 respin=0 respin=0 respin=1 land=0 land=1 land=0 land=0 land=0")]
    [InlineData("free=1 respin=0 respin=0 respin=0 respin=0 respin=0 respin=0 respin=0 respin=0 respin=1 land=6")]
    [InlineData("screen=4,4,4/4,4,4/4,4,4/4,4,4/4,4,4")]
    public Task A_round_ends_with_the_same_coins_wherever_the_player_was_cut_off(string draws) => CutRound.EndsWithTheSameCoins(Machine, draws);
}
