namespace Kavora.Tests.Games;

[Collection("client")]
public sealed class G003Tests
{
    /// <summary>Each row is one paid spin with everything that follows it.</summary>
    [Theory]
    [InlineData("drums=6")]
    [InlineData("retrogem=0,2,0,1,0 classic=8 classic=0 classic=9 drums=3")]
    [InlineData("free=1 games=1 free=1 games=1 super=1")]
    [InlineData("retrogem=0,0,0,0,0 free=1 games=1 retrogem=0,0,0,0,1 drums=0 drums=5")]
    public Task A_round_ends_with_the_same_coins_wherever_the_player_was_cut_off(string draws) => CutRound.EndsWithTheSameCoins(3, draws);
}
