namespace Kavora.Tests.Games;

[Collection("client")]
public sealed class G001Tests
{
    private const int Machine = 1;

    /// <summary>Each row is one paid spin with everything that follows it.</summary>
    [Theory]
    [InlineData("jackpot=0")]
    [InlineData("jackpot=1")]
    [InlineData("free=1 extra=2 extra=0")]
    [InlineData("free=1 jackpot=2 jackpot=0 jackpot=4")]
    [InlineData("meter=1 wheel=0")]
    [InlineData("meter=1 step=16 jackpot=3 wheel=10")]
    [InlineData("meter=1 step=2 boosters=0")]
    [InlineData("meter=1 step=6 boosters=5")]
    [InlineData("meter=1 step=11 boosters=8")]
    [InlineData("meter=1 step=17 boosters=31 jackpot=1")]
    [InlineData("screen=1,1,1/1,1,1/1,1,1/1,1,1/1,1,1")]
    public Task A_round_ends_with_the_same_coins_wherever_the_player_was_cut_off(string draws) => CutRound.EndsWithTheSameCoins(Machine, draws);
}
