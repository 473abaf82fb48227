namespace Kavora.Tests.Games;

[Collection("client")]
public sealed class G021Tests
{
    private const int Machine = 21;

    /// <summary>Each row is one paid spin with everything that follows it.</summary>
    [Theory]
    [InlineData("respin=1 coin=2 land=12 land=0 land=0 land=0")]
    [InlineData("free=1 games=1 large=0 large=1 coin=0 games=2")]
    [InlineData("respin=1 meter=1 free=1 land=34 games=1 large=3 large=3")]
    [InlineData("meter=1 step=19 free=1 games=1 games=1 large=2 large=2 large=4 large=4")]
    public Task A_round_ends_with_the_same_coins_wherever_the_player_was_cut_off(string draws) => CutRound.EndsWithTheSameCoins(Machine, draws);
}
