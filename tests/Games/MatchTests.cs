/*
 * Plays the card match of several machines to check that the prize drawn is the prize won, and
 * that the winning sound keeps to the server's replies. Each run forces its draws before the spin,
 * then plays on until the board names a winner. One test trims the replies through an OtherServer,
 * while the other leaves them whole and makes them late.
 */
using Kavora.Client;
using Kavora.Tests.Cluster;

namespace Kavora.Tests.Games;

[Collection("client")]
public sealed class MatchTests
{
    private const int Major = 2;

    /// <summary>Tells the cards of the picks alone, and names the match as the next game until its prize is collected.</summary>
    private static OtherServer Sparing => new OtherServer()
        .Changes<Gs.G022MatchInfo>(Shorten)
        .Changes<Gs.G024MatchInfo>(Shorten)
        .Changes<Gs.G038MatchInfo>(Shorten)
        .Changes<Gs.APISpinResponse>(reply => reply.NextGame = reply.CurrGame == Gs.EnumGameType.GameMatch ? reply.CurrGame : reply.NextGame)
        .Changes<Gs.APIEntryResponse>(entry => entry.NextGame = entry.CurrGame == Gs.EnumGameType.GameMatch ? entry.CurrGame : entry.NextGame);

    [Theory]
    [InlineData(22)]
    [InlineData(24)]
    [InlineData(38)]
    public async Task The_cards_of_the_picks_are_enough_for_a_match(int machine)
    {
        string draws = $"jackpot=1 prize={Major}";
        // The block closes this run and its servers before the comparison below, which gets a
        // changer of its own, since each read of Sparing builds a new one.
        await using (var servers = new TestServers())
        {
            using var run = CutRound.Enter(servers, machine, Sparing);
            servers.Force(draws);
            run.Spin();
            var board = ((MatchMainGame)run.Game).matchGame.Board;
            run.PlayUntil(() => board.Won is not null);
            Assert.Equal(Major, board.Won);
        }

        await CutRound.EndsWithTheSameCoins(machine, draws, Sparing);
    }

    /// <summary>The winners shine only when the server has the last pick.</summary>
    [Theory]
    [InlineData(22)]
    [InlineData(38)]
    public async Task A_match_is_heard_to_be_won_with_its_result_however_late_that_comes(int machine)
    {
        await using var servers = new TestServers();
        using var run = CutRound.Enter(servers, machine);
        var game = (MatchMainGame)run.Game;
        servers.Force($"jackpot=1 prize={Major}");
        run.Spin();
        run.PlayUntil(() => game.matchGame.Board.MajorCount > 1);
        run.IsSlow = true;
        run.PlayUntil(() => game.matchGame.Board.Won is not null);
        // Taken once the board has its winner, so a higher count when the sound plays proves that
        // the sound waited for a further reply.
        int replies = run.Replies;
        run.PlayUntil(() => game.cues.Matched.Source.IsPlaying);
        Assert.True(run.Replies > replies);
        run.PlayToEnd();
    }

    private static void Shorten(Gs.IMatchInfo info)
    {
        var (told, hidden) = (info.CardScreen!.CardList, info.CardScreen.KeepCardList);
        // Only hidden cards go, from the end: with MaxRound 9, 5 told and 10 hidden, six are
        // removed. The told cards alone must not exceed MaxRound, or RemoveAt would meet an empty
        // list.
        while (told.Count + hidden.Count > info.MaxRound)
        {
            hidden.RemoveAt(hidden.Count - 1);
        }
    }
}
