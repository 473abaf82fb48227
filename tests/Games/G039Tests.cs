namespace Kavora.Tests.Games;

[Collection("client")]
public sealed class G039Tests
{
    private const int Machine = 39;

    /// <summary>Each row is one paid spin with everything that follows it.</summary>
    [Theory]
    [InlineData("gifts=2 bingo=2 coin=6 coin=6 coin=6 wheel=1 free=1 games=1")]
    [InlineData("screen=2,9,2,9,9/9,2,2,9,9/9,9,9,9,9/9,9,2,2,9/9,9,2,9,2 wheel=0 wheel=3")]
    [InlineData("free=1 stop-of-meter=2 games=1 free=1 games=1 bingo=0 bingo=0 bingo=0")]
    [InlineData("free=1 stop-of-meter=18 games=1 bingo=4 bingo=2")]
    public Task A_round_ends_with_the_same_coins_wherever_the_player_was_cut_off(string draws) => CutRound.EndsWithTheSameCoins(Machine, draws);
}
