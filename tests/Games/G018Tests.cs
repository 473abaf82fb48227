namespace Kavora.Tests.Games;

[Collection("client")]
public sealed class G018Tests
{
    private const int Machine = 18;

    /// <summary>Each row is one paid spin with everything that follows it.</summary>
    [Theory]
    [InlineData("change=1 kinds=14")]
    [InlineData("free=1 free=1 wheel=1 wheel=3 wheel=6 wheel=6 wheel=6 games=1 games=1")]
    [InlineData("meter=1 wheel=7")]
    [InlineData("meter=1 step=19 free=1 wheel=0 games=1 wheel=4 games=1")]
    public Task A_round_ends_with_the_same_coins_wherever_the_player_was_cut_off(string draws) => CutRound.EndsWithTheSameCoins(Machine, draws);
}
