namespace Kavora.Tests.Games;

[Collection("client")]
public sealed class G033Tests
{
    private const int Machine = 33;
    private const string Plain = "screen=4,4,5/4,6,7/4,8,9/5,6,7/8,9,10";

    /// <summary>Each row is one paid spin with everything that follows it.</summary>
    [Theory]
    [InlineData(Plain + " books=1 wheel=6")]
    [InlineData(Plain + " books=1 wheel=1 games=1 flowers=10 flowers=0 flowers=0")]
    [InlineData(Plain + " letters=15 find=2 rung=1 find=0 find=1 find=0")]
    public Task A_round_ends_with_the_same_coins_wherever_the_player_was_cut_off(string draws) => CutRound.EndsWithTheSameCoins(Machine, draws, atMaxBet: true);
}
