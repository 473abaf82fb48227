namespace Kavora.Tests.Games;

[Collection("client")]
public sealed class G023Tests
{
    /// <summary>Each row is one paid spin with everything that follows it.</summary>
    [Theory]
    [InlineData("trick=1 jackpot=1 meter=1 classic=0 classic=9")]
    [InlineData("trick=2 free=1 games=1 trick=3 free=1 games=1 jackpot=0 jackpot=0 jackpot=2")]
    [InlineData("meter=1 step=19 games=1 free=0 free=1 games=1 trick=0 trick=1 trick=3")]
    [InlineData("meter=1 step=1 free=1 games=1 games=1 trick=0 trick=2")]
    [InlineData("meter=1 free=1 games=1 classic=10")]
    public Task A_round_ends_with_the_same_coins_wherever_the_player_was_cut_off(string draws) => CutRound.EndsWithTheSameCoins(23, draws);
}
