namespace Kavora.Tests.Games;

[Collection("client")]
public sealed class G030Tests
{
    private const int Machine = 30;
    private const string Plain = "screen=4,4,5/4,6,7/4,8,9/5,6,7/8,9,10";

    /// <summary>Each row is one paid spin with everything that follows it.</summary>
    [Theory]
    [InlineData(Plain + " pots=3 games=1 pots=30 pots=12 pots=0 pots=0")]
    [InlineData(Plain + " pots=4 lights=3 games=1 pots=4 pots=0")]
    [InlineData(Plain + " pots=3 lights=7 games=1 pots=12")]
    [InlineData(Plain + " classic=1 prize=10 prize=10 prize=10 prize=7 prize=0 prize=9")]
    public Task A_round_ends_with_the_same_coins_wherever_the_player_was_cut_off(string draws) => CutRound.EndsWithTheSameCoins(Machine, draws);
}
