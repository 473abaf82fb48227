namespace Kavora.Tests.Games;

[Collection("client")]
public sealed class G014Tests
{
    private const int Machine = 14;

    /// <summary>Each row is one paid spin with everything that follows it.</summary>
    [Theory]
    [InlineData("respin=1 coin=1 land=1 land=0 land=0 land=0")]
    [InlineData("free=1 free=1 games=1 games=2 large=2 large=2 land=9 land=9")]
    [InlineData("respin=1 meter=1 free=1 land=9 classic=0 classic=9 games=1 large=11")]
    [InlineData("respin=1 meter=1 step=19 free=1 land=9 land=9 games=1 large=11")]
    public Task A_round_ends_with_the_same_coins_wherever_the_player_was_cut_off(string draws) => CutRound.EndsWithTheSameCoins(Machine, draws);

    /// <summary>The trains of a respin that is over are still named by the free games that follow it.</summary>
    [Fact]
    public Task A_record_that_was_left_standing_changes_nothing() => CutRound.EndsWithTheSameCoins(
        Machine,
        "free=1 games=2 large=2 large=11 land=9",
        server: new OtherServer().Changes<Gs.G014ExtraInfo>((record, last) => record.VoltarisAllCoins ??= last?.VoltarisAllCoins));
}
