namespace Kavora.Tests.Games;

[Collection("client")]
public sealed class G013Tests
{
    private const int Machine = 13;

    /// <summary>Each row is one paid spin with everything that follows it.</summary>
    [Theory]
    [InlineData("bubble=9 catch=1")]
    [InlineData("free=1 games=1 free=1 games=1")]
    [InlineData("meter=9 free=1 games=2")]
    [InlineData("pick=1 picks=4 shell=2")]
    public Task A_round_ends_with_the_same_coins_wherever_the_player_was_cut_off(string draws) => CutRound.EndsWithTheSameCoins(Machine, draws);
}
