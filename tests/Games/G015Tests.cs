/*
 * Plays forced rounds of slot machine 15, with its free games and its match game of coins to be
 * turned. The theory gives draw strings and two altered servers to CutRound, which compares the
 * coins at the end. The other tests enter the machine, force a round and read the client's own
 * objects: the pieces of the match board, the jackpot board, the collect bar and the data of the
 * game manager. Places of coins are counted from 1 in the server's records and from 0 in the
 * client's list of pieces, so the tests convert between them.
 */
using Kavora.Client;
using Kavora.Games.G015;
using Kavora.Host;
using Kavora.Tests.Cluster;

namespace Kavora.Tests.Games;

[Collection("client")]
public sealed class G015Tests
{
    private const int Machine = 15;

    /// <summary>
    /// Every spin reply names a CollectWin of "0" here, so the coins of the round must come out
    /// right without it.
    /// </summary>
    private static OtherServer Barest => OtherServer.Barest()
        .Keeps<Gs.Progress>("current")
        .Keeps<Gs.WinSPGame>("hit_game hit_win_table")
        .Omits<Gs.ReConnectInfo>("curr_reel_screen_table curr_reel_screen_score_table win_tables all_win_table")
        .Changes<Gs.APISpinResponse>(reply => reply.CollectWin = "0");

    /// <summary>This server's list of picks always has twelve places, and it names neither the average bet nor what a match has won.</summary>
    private static OtherServer Careless => OtherServer.Careless<Gs.G015ExtraInfo>(besides: "jp_each_prize", except: "fg_common_info")
        .Changes<Gs.G015ExtraInfo>(record =>
        {
            // A missing record becomes an empty one, so the client cannot tell from its presence
            // that free games are going on.
            record.FgCommonInfo ??= new();
            record.AvgBet = record.JpWin = "";
            // Zeros fill the list up to twelve: after 3 picks nine are added, after 12 none. A
            // longer list would make the count negative, which Repeat refuses with an exception.
            record.JpGames.Pos.Add(Enumerable.Repeat(0, 12 - record.JpGames.Pos.Count));
            // Filled by its own length, so that both lists end at twelve and a place and its
            // symbol keep the same index.
            record.JpGames.Symbol.Add(Enumerable.Repeat("", 12 - record.JpGames.Symbol.Count));
        });

    /// <summary>Each row is one paid spin with everything that follows it.</summary>
    [Theory]
    [InlineData("free=1 games=1 free=1 games=1", Server.Others)]
    [InlineData("free=1 games=1 jackpot=1 prize=1")]
    [InlineData("free=1 games=1 meter=9 jackpot=0 jackpot=1 prize=3", Server.Others)]
    public Task A_round_ends_with_the_same_coins_wherever_the_player_was_cut_off(string draws, Server against = Server.Ours) =>
        CutRound.EndsWithTheSameCoins(Machine, draws, against, Barest, Careless);

    [Fact]
    public async Task The_coins_left_show_what_the_server_names_for_them_and_the_prize_reaches_the_bar()
    {
        await using var servers = new TestServers();
        // Places 3, 5, 8 with symbols A, B, C become 8, 5, 3 with C, B, UNKNOWN. Known pairs stay
        // together in the new order, and the coin that came first loses its symbol. A reply
        // without remaining coins keeps null.
        var backwards = new OtherServer().Changes<Gs.G015ExtraInfo>(record => record.RemainingJpGames = record.RemainingJpGames is { } rest
            ? new() { Pos = { rest.Pos.Reverse() }, Symbol = { rest.Symbol.Skip(1).Reverse(), "UNKNOWN" } }
            : null);
        using var run = CutRound.Enter(servers, Machine, backwards);
        servers.Force("jackpot=1");
        run.Spin();
        run.PlayToEnd();
        var data = G015_GameManager.Instance.gameData;
        var coins = ((G015_SlotMainGame)run.Game).matchGame.Board.Pieces;
        var left = data.extraInfo.RemainingJpGames;
        // The server's place 1 is piece 0. A coin that has not been turned reads as UNKNOWN, so
        // the one whose symbol was withheld must still lie face down while the others show what
        // was named for them.
        Assert.Equal(left.Symbol, left.Pos.Select(coin => coins[coin - 1].IsTurned ? MatchPiece.NameOf(coins[coin - 1].m_iObjResult) : "UNKNOWN"));
        // The prize must be at least 1, which shows that there was one, and no more than the bar
        // shows.
        Assert.InRange(data.m_decJpWinNum, 1, run.Bar.GetBotBarCurrentMoney());
        var board = G015_SlotMainGame.Instance.jPButton;
        // A place of 0 stands for no pick and is not counted; each real pick must have raised one
        // of the four counters.
        Assert.Equal(data.extraInfo.JpGames.Pos.Count(coin => coin > 0), board.MiniCount + board.MinorCount + board.MajorCount + board.GrandCount);
    }

    [Fact]
    public async Task The_four_prizes_are_written_as_small_as_the_longest()
    {
        await using var servers = new TestServers();
        // The last prize is far longer than the others, so written by itself it would need a
        // smaller size than they do.
        string[] prizes = ["100", "2,000", "30,000", "400,000,000,000,000"];
        using var run = CutRound.Enter(servers, Machine, new OtherServer().Changes<Gs.G015ExtraInfo>(record =>
        {
            record.JpEachPrize.Clear();
            // The server sends bare digits, while the labels are looked up below with the commas
            // that the client writes.
            record.JpEachPrize.Add(prizes.Select(prize => prize.Replace(",", "", StringComparison.Ordinal)));
        }));
        servers.Force("jackpot=1");
        run.Spin();
        var board = G015_SlotMainGame.Instance.jPButton;
        run.WaitUntil(() => board.Pieces[0].m_btnObj.CanClick);
        var written = board.Node.FindAll<Label>(false).Where(label => prizes.Contains(label.Text)).ToList();
        // Checked before the sizes, because fewer labels found would also have a single size.
        Assert.Equal(prizes.Length, written.Count);
        Assert.Single(written.Select(label => label.Look.Size).Distinct());
    }

    [Fact]
    public async Task Scripts_can_ask_how_far_pyramids_go_on_and_hold_any_bet_against_the_meter()
    {
        await using var servers = new TestServers();
        using var run = CutRound.Enter(servers, Machine);
        servers.Force("screen=0,5,6/5,1,6/7,8,9/7,8,0/7,8,9");
        run.Spin();
        run.PlayToEnd();
        var game = G015_SlotMainGame.Instance;
        Assert.Equal([1, 2, 1, 2], game.FocusFreeNumber);
        Assert.Equal((2, false), (game.PlayFocusFreeCount, game.PlayFocusFree));
        // The two calls depend on their order: the first must light the hint for a bet of 1, so
        // that the second has something to take away when it goes by the bet really set.
        game.CheckCoinHintShow(1, true, false);
        Assert.True(game.g015gm.collectBar.bCoinHintIsShow);
        game.CheckCoinHintShowForCurrentBet();
        Assert.False(game.g015gm.collectBar.bCoinHintIsShow);
    }

    [Fact]
    public async Task A_coin_touched_before_the_last_one_has_turned_stays_to_be_picked()
    {
        await using var servers = new TestServers();
        using var run = CutRound.Enter(servers, Machine);
        servers.Force("jackpot=1");
        run.Spin();
        var coins = ((G015_SlotMainGame)run.Game).matchGame.Board.Pieces;
        run.WaitUntil(() => coins[0].m_btnObj.CanClick);
        // Both coins are touched without a frame between them, so the second touch meets a first
        // coin that is still turning.
        coins[6].m_btnObj.Invoke();
        coins[2].m_btnObj.Invoke();
        run.WaitUntil(() => coins[6].IsTurned);
        // Piece 6 is place 7. The list holds nothing else, so the second touch was not sent as a
        // pick, and the check below shows that its coin was not used up either.
        Assert.Equal([7], G015_GameManager.Instance.gameData.extraInfo.JpGames.Pos);
        Assert.True(coins[2].m_btnObj.CanClick);
        run.PlayToEnd();
    }

    [Fact]
    public async Task The_next_game_alone_tells_that_super_free_games_begin()
    {
        await using var servers = new TestServers();
        // Without curr_game the record of the free games cannot tell their kind, which leaves the
        // next game named by the reply.
        using var run = CutRound.Enter(servers, Machine, new OtherServer().Omits<Gs.CommonFreeGameInfo>("curr_game"));
        servers.Force("free=1 games=1 meter=9");
        run.Spin();
        run.PlayUntil(() => G015_GameManager.Instance.bInFreeGame);
        Assert.True(G015_GameManager.Instance.bInSuperFreeGame);
        run.PlayToEnd();
    }
}
