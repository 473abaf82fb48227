namespace Kavora.Tests.Games;

[Collection("client")]
public sealed class G010Tests
{
    private const int Machine = 10;

    /// <summary>Each row is one paid spin with everything that follows it.</summary>
    [Theory]
    [InlineData("respin=1 coin=2 coin=2 land=1 land=9 moon=1 select=1 more=0")]
    [InlineData("free=1 free=1 games=1 games=2 respin=0 respin=0 respin=1 land=9 land=9")]
    [InlineData("respin=1 meter=1 free=1 land=9 land=9 games=1")]
    [InlineData("meter=1 step=19 free=1 games=2 games=2 games=1")]
    public Task A_round_ends_with_the_same_coins_wherever_the_player_was_cut_off(string draws) => CutRound.EndsWithTheSameCoins(Machine, draws);
}
