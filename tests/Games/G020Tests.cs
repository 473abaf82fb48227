namespace Kavora.Tests.Games;

[Collection("client")]
public sealed class G020Tests
{
    private const int Machine = 20;

    /// <summary>Each row is one paid spin with everything that follows it.</summary>
    [Theory]
    [InlineData("wheel=1 slice=0 slice=1 slice=3 slice=1 slice=1 slice=1 slice=5")]
    [InlineData("free=1 games=1 gifts=2 free=1")]
    [InlineData("free=1 games=2 gifts=0 meter=15 wilds=2 wheel=0 wheel=1 slice=1 slice=1 slice=1 slice=1 slice=2")]
    [InlineData("free=1 games=1 gifts=0 meter=3 wheel=0 wheel=1 slice=1 slice=1 slice=1 slice=1 slice=15")]
    public Task A_round_ends_with_the_same_coins_wherever_the_player_was_cut_off(string draws) => CutRound.EndsWithTheSameCoins(Machine, draws);

    [Fact]
    public Task A_sector_leads_on_wherever_its_tag_stands_among_its_prizes() => CutRound.EndsWithTheSameCoins(
        Machine,
        "wheel=1 slice=0 slice=1 slice=3 slice=1 slice=1 slice=1 slice=5",
        server: new OtherServer().Changes<Gs.Wheel>(wheel =>
        {
            foreach (var sector in wheel.GridList.Where(sector => sector.PrizeList[0].Tag is not null))
            {
                sector.PrizeList.Insert(0, new Gs.Prize { Coins = new Gs.PrizeCoins { Coin = "0" } });
            }
        }));
}
