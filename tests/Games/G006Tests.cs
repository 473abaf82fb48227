namespace Kavora.Tests.Games;

[Collection("client")]
public sealed class G006Tests
{
    private const int Machine = 6;

    /// <summary>Each row is one paid spin with everything that follows it.</summary>
    [Theory]
    [InlineData("respin=1 missing=0 land=4 balls=3 special=0 special=2 special=3 land=0 land=0 land=0")]
    [InlineData("respin=1 land=21 balls=3 special=1 special=3 special=1")]
    [InlineData("free=1 free=1 games=0 games=0 games=0 games=0 games=0 games=0 respin=0 respin=0 respin=1 land=24")]
    [InlineData("free=1 games=0 games=0 games=0 respin=0 respin=0 respin=0 respin=0 respin=0 respin=0 respin=1 land=23 balls=1 special=1")]
    public Task A_round_ends_with_the_same_coins_wherever_the_player_was_cut_off(string draws) => CutRound.EndsWithTheSameCoins(Machine, draws);
}
