namespace Kavora.Tests.Games;

[Collection("client")]
public sealed class G009Tests
{
    private const int Machine = 9;

    /// <summary>Each row is one paid spin with everything that follows it.</summary>
    [Theory]
    [InlineData("lions=1 pick=0 wilds=2 lions=0 lions=1")]
    [InlineData("respin=1 lions=1 coin=2 coin=2 land=15 pick=1 land=1 land=0 land=0 land=0")]
    [InlineData("screen=3,3,3/2,2,2/2,2,7/2,8,2/3,9,9")]
    public Task A_round_ends_with_the_same_coins_wherever_the_player_was_cut_off(string draws) => CutRound.EndsWithTheSameCoins(Machine, draws);
}
