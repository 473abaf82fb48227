namespace Kavora.Tests.Games;

[Collection("client")]
public sealed class G016Tests
{
    /// <summary>Each row is one paid spin with everything that follows it.</summary>
    [Theory]
    [InlineData("fast=2 meter=1")]
    [InlineData("fast=1 meter=1 step=19")]
    [InlineData("fast=7 free=1 games=1 fast=5 extra=1 fast=3 extra=0")]
    [InlineData("fast=5 free=1 games=1 meter=1 screen=4,5,6 screen=1,5,6 fast=8 extra=0")]
    [InlineData("free=1 games=1 meter=1 step=1 fast=0 fast=5 extra=0")]
    public Task A_round_ends_with_the_same_coins_wherever_the_player_was_cut_off(string draws) => CutRound.EndsWithTheSameCoins(16, draws);
}
