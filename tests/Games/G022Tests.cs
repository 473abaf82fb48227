/*
 * Checks on machine 22 that wins of free games, violet balls and respins reach the bar once and at
 * the right moment. Each test enters through CutRound, forces its draws, sets in Prefers which
 * feature to choose if the round offers one, and then plays to a numbered reply or a state of the
 * client. There it compares the bar with the sums in gameData and freeGame. Barest and Careless
 * change the server's replies, so that the client has to manage with less or with misleading data.
 */
using Kavora.Client;
using Kavora.Games.G022;
using Kavora.Tests.Cluster;
using static Pb.GsProtocol.EnumGameType;

namespace Kavora.Tests.Games;

[Collection("client")]
public sealed class G022Tests
{
    private const int Machine = 22;

    /// <summary>Only to a player who comes back this server tells what the client otherwise counts by itself.</summary>
    private static OtherServer Barest => OtherServer.Barest()
        .Keeps<Gs.CommonFreeGameInfo>("curr_round max_round extra_round")
        .Keeps<Gs.G022TopUpInfo>("topup_remain_round")
        .Keeps<Gs.G022MatchInfo>("card_screen max_round")
        .Omits<Gs.CommonCardScreen>("card_list")
        .Omits<Gs.G022ExtraInfo>("map_game_avgbet")
        .Omits<Gs.APICollectResponse>("g022_extra_info")
        .Changes<Gs.APISpinResponse>(reply =>
        {
            // The record is changed in place and must be present in each spin reply. The choice
            // reply alone keeps its TopupInfo, and base game replies alone keep their progress
            // screens.
            var record = reply.G022ExtraInfo;
            reply.ProgressScreenList = reply.CurrGame == Gs.EnumGameType.GameBase ? reply.ProgressScreenList : null;
            record.TopupInfo = reply.CurrGame == Gs.EnumGameType.GameChoose ? record.TopupInfo : null;
            if (reply.CurrGame == Gs.EnumGameType.GameTopup)
            {
                // Without these values the client has to find the worth of the balls elsewhere.
                // ToList copies the list but not the symbols, so the blanks land in the reply.
                reply.CurrReelScreenScoreTable.Screens.SelectMany(reel => reel.Symbols).ToList().ForEach(ball => ball.ExtraInfo = "");
            }
        });

    private static OtherServer Careless => OtherServer.Careless<Gs.G022ExtraInfo>(except: "fast_game_list");

    /// <summary>Each row is one paid spin with everything that follows it.</summary>
    [Theory]
    [InlineData("free=1 games=1 free=1 games=1 grand=0 grand=1", "choose-free", Server.Others)]
    [InlineData("free=1 games=1 land=3 ball=1 ball=0 ball=4 land=1 ball=1", "choose-respin", Server.Others)]
    [InlineData("free=1 games=1 land=15 ball=0 ball=0 ball=0 ball=0 ball=0 ball=0 ball=0 ball=0 ball=0", "choose-respin")]
    [InlineData("jackpot=1 prize=2", null, Server.Others)]
    [InlineData("meter=192", null, Server.Others)]
    [InlineData("meter=192 step=19 games=1 grand=1", null, Server.Others)]
    public Task A_round_ends_with_the_same_coins_wherever_the_player_was_cut_off(string draws, string? choice, Server against = Server.Ours) =>
        CutRound.EndsWithTheSameCoins(Machine, draws, against, Barest, Careless, choice);

    /// <summary>
    /// The grand is gathered in the middle of free games that also earn violet balls, so the bar is
    /// checked for the one sum and against the other.
    /// </summary>
    [Fact]
    public async Task The_grand_of_a_free_game_reaches_the_bar_once_and_is_no_big_win_after_its_board()
    {
        await using var servers = new TestServers();
        using var run = CutRound.Enter(servers, Machine);
        servers.Force("free=1 games=2 grand=1");
        run.Prefers = "choose-free";
        run.Spin();
        var hub = G022_GameManager.Instance;
        run.PlayToReply(3, 1);
        // Taken as the reply arrives, before the gathering is played, so that the check after it
        // has the sum to compare with.
        decimal grand = hub.gameData.decCollectGameWin;
        run.WaitUntil(() => hub.IsFGBallcollected);
        // The amount that decides on a big win must not contain the grand: with a grand of 1000, a
        // value of 1000 or more fails.
        Assert.True(hub.gameData.decBigWinTypeWin < grand);
        run.WaitUntil(() => hub.mainGame.slotStateBase.m_slotState == SlotStateBase.SlotGameState.WaitFreePlaying);
        // The total already holds the violet balls, the bar not yet. With a total of 1500 and 200
        // in C2_TotalWins it must show 1300; a grand that is missing or added twice breaks this.
        Assert.Equal(hub.gameData.decTotalWinNum - hub.freeGame.C2_TotalWins, run.Bar.GetBotBarCurrentMoney());
    }

    [Fact]
    public async Task Violet_balls_reach_the_bar_when_the_total_of_their_games_is_collected()
    {
        await using var servers = new TestServers();
        using var run = CutRound.Enter(servers, Machine);
        servers.Force("free=1 games=1 free=1 games=1 grand=0 grand=0");
        run.Prefers = "choose-free";
        run.Spin();
        var hub = G022_GameManager.Instance;
        run.PlayToReply(4, 1);
        run.WaitUntil(() => run.State == SlotStateBase.SlotGameState.WaitFreeCollectClicked);
        // Read while the client waits for the collect click and kept as the target for the bar
        // after reply 5.
        decimal total = hub.gameData.decTotalWinNum;
        // With no violet win the difference below would be the total itself, and the test would
        // not tell early from late.
        Assert.True(hub.freeGame.C2_TotalWins > 0);
        Assert.Equal(total - hub.freeGame.C2_TotalWins, run.Bar.GetBotBarCurrentMoney());
        run.PlayToReply(5, 1);
        run.WaitUntil(() => run.Bar.GetBotBarCurrentMoney() == total);
        // The bar has to reach the total while the client is still in this state, not after it has
        // moved on.
        Assert.Equal(SlotStateBase.SlotGameState.WaitFreeCollectClicked, run.State);
    }

    [Fact]
    public async Task Free_games_add_their_wins_to_the_bar_though_the_total_holds_the_violet_balls_only_in_the_end()
    {
        // Takes the violet coins out of the total of a free game that leads to another free game:
        // 500 with 120 of them is sent as "380". The last free game has another NextGame and keeps
        // its full total. The invariant format keeps the decimal point independent of the
        // machine's culture.
        var server = new OtherServer().Changes<Gs.APISpinResponse>(static reply => reply.TotalWin = reply is { CurrGame: GameFree, NextGame: GameFree }
            ? FormattableString.Invariant($"{TestPlayer.Coins(reply.TotalWin) - TestPlayer.Coins(reply.G022ExtraInfo.TopupInfo.TotalCoins)}")
            : reply.TotalWin);
        await using var servers = new TestServers();
        using var run = CutRound.Enter(servers, Machine, server);
        servers.Force("free=1 games=6 free=1 games=1");
        run.Prefers = "choose-free";
        run.Spin();
        run.PlayToEnd();
    }

    /// <summary>The client plays the gathering out by itself, so it must come to the server's sum.</summary>
    [Fact]
    public async Task The_balls_on_the_screen_add_up_to_what_the_respin_pays()
    {
        await using var servers = new TestServers();
        // Barest blanks the values in the score table of the respin replies, so the balls must be
        // worth the right sum without them.
        using var run = CutRound.Enter(servers, Machine, Barest);
        servers.Force("free=1 games=1 land=4 ball=1 ball=2 ball=1 ball=4 land=2 ball=0 ball=1 land=0");
        run.Prefers = "choose-respin";
        run.Spin();
        var data = G022_GameManager.Instance.gameData;
        run.PlayToReply(5, 1);
        // Adds what is still to be collected to what is already won, before the gathering is
        // played out.
        decimal total = data.decTotalWinNum + data.decCollectGameWin;
        // CollectNone marks the end of the gathering; until then the bar may still be short of the
        // sum.
        run.WaitUntil(() => data.collectGameType == Gs.EnumCollectGameType.CollectNone);
        // A sum of zero would let the comparison below pass without a single ball having counted.
        Assert.True(total > 0);
        Assert.Equal(total, run.Bar.GetBotBarCurrentMoney());
    }
}
