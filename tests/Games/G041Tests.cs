namespace Kavora.Tests.Games;

[Collection("client")]
public sealed class G041Tests
{
    private const int Machine = 41;

    /// <summary>Each row is one paid spin with everything that follows it.</summary>
    [Theory]
    [InlineData("blue=3 screen=5,14/14/14/14/7")]
    [InlineData("wheel=2 slice=2 games=2")]
    [InlineData("wilds=30 slice=1 games=1")]
    [InlineData("wheel=4 wilds=2 lights=9 slice=3 games=2")]
    public Task A_round_ends_with_the_same_coins_wherever_the_player_was_cut_off(string draws) => CutRound.EndsWithTheSameCoins(Machine, draws);
}
