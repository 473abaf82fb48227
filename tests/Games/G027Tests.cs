namespace Kavora.Tests.Games;

[Collection("client")]
public sealed class G027Tests
{
    private const int Machine = 27;

    /// <summary>Each row is one paid spin with everything that follows it.</summary>
    [Theory]
    [InlineData("free=1 free=1 free=1 free=1 games=1 games=1 games=1 games=0 jackpot=2")]
    [InlineData("free=1 games=2 meter=1 meter=1")]
    [InlineData("step=0 step=27 free=1 games=2 games=1 meter=0 meter=1")]
    [InlineData("step=1 free=1 games=1 games=1 meter=0 meter=1")]
    public Task A_round_ends_with_the_same_coins_wherever_the_player_was_cut_off(string draws) => CutRound.EndsWithTheSameCoins(Machine, draws);
}
