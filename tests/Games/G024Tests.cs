using Kavora.Games.G024;
using Kavora.Tests.Cluster;

namespace Kavora.Tests.Games;

[Collection("client")]
public sealed class G024Tests
{
    private const int Machine = 24;

    /// <summary>Each row is one paid spin with everything that follows it.</summary>
    [Theory]
    [InlineData("free=1 power=0 games=2 jackpot=1", "option-0")]
    [InlineData("free=1 power=1 games=1", "option-2")]
    [InlineData("free=1 meter=9 games=1 jackpot=0 jackpot=1 prize=3", "option-4")]
    public Task A_round_ends_with_the_same_coins_wherever_the_player_was_cut_off(string draws, string option) => CutRound.EndsWithTheSameCoins(Machine, draws, option);

    [Fact]
    public Task The_match_needs_no_prizes_and_no_list_of_cards_in_its_opening_reply() => CutRound.EndsWithTheSameCoins(
        Machine,
        "jackpot=1",
        server: new OtherServer()
            .Changes<Gs.G024ExtraInfo>(record => record.JpEachPrize.Clear())
            .Changes<Gs.APISpinResponse>(reply =>
            {
                if (reply.G024ExtraInfo.MatchInfo?.CardScreen is { CardList.Count: 1 } opening)
                {
                    opening.CardList.Clear();
                }
            }));

    [Fact]
    public async Task Stacks_and_clouds_end_as_the_screen_that_the_server_has_scored()
    {
        await using var servers = new TestServers();
        using var run = CutRound.Enter(servers, Machine);
        CutRound.Force(servers, "free=1 power=0 games=2 jackpot=0 jackpot=0 screen=9,9,9,9 screen=15,4,5,6/2,7,15,8/9,15,2,2/15,10,11,3/2,2,2,2");
        run.Spin();
        run.PlayToReply(3, 1);
        var game = (G024_SlotMainGame)run.Game;
        run.WaitUntil(() => game.bPassShowWin);

        var scored = game.g024gm.gameData.currentScreenScoreTable!.Screens.SelectMany(reel => reel.Symbols).Select(symbol => symbol.Id).ToList();
        Assert.Equal((12, 0), (scored.Count(symbol => symbol == 2), scored.Count(symbol => symbol == 15)));
        Assert.Equal(scored, game.wins.Find(_ => true).Select(cell => game.wins.SymbolAt(cell.Reel, cell.Row)));
    }
}
