using Kavora.Games.G012;

namespace Kavora.Tests.Games;

[Collection("client")]
public sealed class G012Tests
{
    private const int Machine = 12;

    /// <summary>Each row is one paid spin with everything that follows it.</summary>
    [Theory]
    [InlineData("respin=1 land=2 land=0 land=0 land=0")]
    [InlineData("respin=1 land=10")]
    [InlineData("choice=1 land=4 land=11", "choose-respin-button")]
    [InlineData("choice=1 choice=0 macaw=0 macaw=0 macaw=0 macaw=0 macaw=1 macaw=1 respin=0 respin=1 land=10", "choose-free-button")]
    [InlineData("choice=1 choice=0 choice=0 choice=0 choice=0 choice=0 choice=0 choice=0 choice=0 choice=0 choice=0 respin=0 respin=0 respin=0 respin=0 respin=0 respin=0 respin=0 respin=0 respin=0 respin=0 respin=1 land=10", "choose-free-button")]
    public Task A_round_ends_with_the_same_coins_wherever_the_player_was_cut_off(string draws, string? prefers = null) =>
        CutRound.EndsWithTheSameCoins(Machine, draws, prefers);

    [Theory]
    [InlineData(999999, "999,999")]
    [InlineData(9999999, "10,000K")]
    [InlineData(1234567890, "1,235M")]
    public void Amounts_on_prizes_are_short(decimal coins, string text) => Assert.Equal(text, G012_SlotMainGame.CheckCoinNumShow(coins));
}
