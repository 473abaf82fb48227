namespace Kavora.Tests.Games;

[Collection("client")]
public sealed class G026Tests
{
    private const int Machine = 26;

    /// <summary>Each row is one paid spin with everything that follows it.</summary>
    [Theory]
    [InlineData("wolf=1 growth=4 nudge=0 pot=4")]
    [InlineData("wheel=1 slice=2")]
    [InlineData("wheel=1 slice=1 games=1 wolf=1 nudge=2 pot=2 more=0 wolf=0")]
    [InlineData("wheel=1 lights=9 slice=4 games=2 wolf=0 wolf=1 growth=1 nudge=4")]
    public Task A_round_ends_with_the_same_coins_wherever_the_player_was_cut_off(string draws) => CutRound.EndsWithTheSameCoins(Machine, draws);
}
