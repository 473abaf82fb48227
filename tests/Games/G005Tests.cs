namespace Kavora.Tests.Games;

[Collection("client")]
public sealed class G005Tests
{
    private const int Machine = 5;

    /// <summary>Each row is one paid spin with everything that follows it.</summary>
    [Theory]
    [InlineData("respin=0")]
    [InlineData("free=1 free=1")]
    [InlineData("respin=1 land=2 land=0 land=0 land=0 coin=2 coin=2 coin=1")]
    [InlineData("respin=1 land=10")]
    [InlineData("meter=1 step=0 classic=0 classic=9")]
    [InlineData("meter=1 step=1 odds=2")]
    [InlineData("meter=1 step=19")]
    [InlineData("meter=1 step=12 free=1 respin=1 land=0 land=0 land=0")]
    [InlineData("free=1 respin=0 respin=1 land=0 land=0 land=0")]
    [InlineData("free=1 meter=0 meter=1 step=1")]
    [InlineData("free=1 meter=0 meter=0 meter=0 meter=0 meter=0 meter=0 meter=0 meter=0 meter=1 step=0 classic=3")]
    [InlineData("screen=3,3,3/3,3,3/3,3,3/3,3,3/3,3,3")]
    public Task A_round_ends_with_the_same_coins_wherever_the_player_was_cut_off(string draws) => CutRound.EndsWithTheSameCoins(Machine, draws);
}
