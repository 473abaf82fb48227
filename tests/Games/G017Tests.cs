namespace Kavora.Tests.Games;

[Collection("client")]
public sealed class G017Tests
{
    /// <summary>Each row is one paid spin with everything that follows it.</summary>
    [Theory]
    [InlineData("meter=1 tower=1 spins=2 climb=1 climb=4")]
    [InlineData("meter=1 step=24 pick=6 pick=3 pick=4 free=2 games=1")]
    [InlineData("tower=1 climb=0 free=1 games=1 free=1 games=1 meter=0 meter=1")]
    [InlineData("free=1 games=1 tower=0 tower=1 spins=1 climb=1 meter=0 meter=1 step=0 step=4 pick=0 pick=5")]
    public Task A_round_ends_with_the_same_coins_wherever_the_player_was_cut_off(string draws) => CutRound.EndsWithTheSameCoins(17, draws);
}
