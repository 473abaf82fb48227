/*
 * Forces the draws of machine 39 so that the outcome of each round is known beforehand, then
 * compares wins and saved cards with it. Rounds that are cut off after every step are handed to
 * ForcedRound.
 */
namespace Kavora.Tests.Cluster;

public class G039Tests
{
    private const int Machine = 39;
    private const string Blank = "7,8,9,10,11/12,13,14,15,16/12,13,14,15,16/7,8,9,10,11/7,8,9,10,11";

    /// <summary>Forced draws for one paid spin, and what the player must have met before the next one.</summary>
    [Theory]
    [InlineData("bingo=2 wheel=7 free=1", "collect GameWheel", "GameFree", "BigwinApocalyptic")]
    [InlineData("free=1 stop-of-meter=18 games=1 bingo=0 bingo=2", "GameSuperfree", "collect GameWheel")]
    public Task A_round_pays_the_same_to_a_player_who_is_cut_off_after_every_step(string draws, params string[] met) =>
        ForcedRound.PaysTheSameToAPlayerWhoIsCutOffAfterEveryStep(Machine, draws, met);

    [Fact]
    public async Task Each_bet_keeps_its_card_and_a_further_jackpot_of_a_kind_pays_its_base()
    {
        await using var servers = new TestServers();
        using var player = await TestPlayer.SignIn(servers.Now);
        await player.Enter(Machine);
        async Task<Gs.APISpinResponse> Spin(int bet, string column, string coins)
        {
            // Only the first column changes: the slice keeps Blank from its first slash on, which
            // is the other four columns.
            servers.Force($"gifts=0 screen={column}{Blank[Blank.IndexOf('/')..]} {coins}");
            return await player.Spin(Machine, bet: bet);
        }

        await Spin(1, "2,2,2,7,7", "coin=6 coin=6 coin=1");
        Assert.Equal("0", (await Spin(2, "7,7,7,2,2", "coin=2 coin=2")).TotalWin);
        // Places 0 to 2 of the first spin and 2 to 4 of this one complete the column for bet 1.
        // The spin at bet 2 lies between them and must not add to it.
        var reply = await Spin(1, "7,7,2,2,2", "coin=1 coin=1 coin=1");

        var info = reply.G039ExtraInfo;
        decimal win = TestPlayer.Coins(info.JpRandEachPrize[0]) + TestPlayer.Coins(info.JpBaseEachPrize[0]) + (4 * TestPlayer.Coins(reply.CurrentBetCoins));
        Assert.Equal(win, TestPlayer.Coins(reply.TotalWin));
        var cards = reply.ProgressScreenList.List[0].ProgressScreenBingo.SaveBingoCardMap;
        // The completed column has left the card of bet 1, while bet 2 still holds its two cells.
        Assert.Equal([0, 2], new[] { 1, 2 }.Select(bet => cards[bet].TotalCellMap.Values.Count(cell => cell.SymbolID == 2)));
    }
}
