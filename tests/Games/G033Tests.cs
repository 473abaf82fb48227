/*
 * Plays spins of machine 33 and checks the coins of interrupted rounds, the change from wheel to
 * free games, the stop button and the return to a wheel that has not turned. The theory plays at
 * the highest bet against Barest and Careless, which alter the records of letters, flowers and
 * wheel. The facts force a book that leads to the wheel and, where needed, the games won there,
 * then watch the stage that the game manager holds.
 */
using Kavora.Client;
using Kavora.Games.G033;
using Kavora.Tests.Cluster;

namespace Kavora.Tests.Games;

[Collection("client")]
public sealed class G033Tests
{
    private const int Machine = 33;
    private const string Plain = "screen=4,4,5/4,6,7/4,8,9/5,6,7/8,9,10";

    /// <summary>
    /// Besides leaving fields out, this server sends things the client has to cope with: a word key
    /// X77, a first collect step that needs just 1, and a last one that needs 99. The collect steps
    /// are removed outside free games, and a wheel loses its grids where its first sum prize has no
    /// coins.
    /// </summary>
    private static OtherServer Barest => OtherServer.Barest(besides: "symbol_collect_list section_tbl")
        .Omits<Gs.G033ExtraInfo>("map_game_avgbet")
        .Keeps<Gs.CommonFreeGameInfo>("curr_round max_round")
        .Keeps<Gs.G033StepInfo>("prize_list")
        .Omits<Gs.Wheel>("GridList", when: wheel => wheel.SumPrize[0].Coins is null)
        .Omits<Gs.APISpinResponse>("sum_symbol_count_map collect_game")
        .Omits<Gs.ReConnectInfo>("collect_game")
        .Changes<Gs.APISpinResponse>(reply => reply.G033ExtraInfo.WheelCollectCoins = "")
        .Changes<Gs.CommonProgressScreenMapWord>(map => map.RunData.WordCollectNowMap["X77"] = 1)
        .Changes<Gs.SymbolCollectList>(steps =>
        {
            steps.List[0].MinCount = 1;
            steps.List.Add(new Gs.SymbolCollect { MinCount = 99 });
        })
        .Omits<Gs.APISpinResponse>("symbol_collect_list section_tbl", when: reply => reply.CurrGame != Gs.EnumGameType.GameFree);

    private static OtherServer Careless => OtherServer.Careless<Gs.G033ExtraInfo>(except: "fg_common_info")
        .LeavesStanding<Gs.APISpinResponse>("sum_symbol_count_map symbol_collect_list wheel_game_list");

    /// <summary>Each row is one paid spin with everything that follows it.</summary>
    [Theory]
    [InlineData(Plain + " books=1 wheel=6", Server.Others)]
    [InlineData(Plain + " books=1 wheel=1 games=1 flowers=10 flowers=0 flowers=0", Server.Others)]
    [InlineData(Plain + " letters=15 find=2 rung=1 find=0 find=1 find=0", Server.Others)]
    public Task A_round_ends_with_the_same_coins_wherever_the_player_was_cut_off(string draws, Server against) =>
        CutRound.EndsWithTheSameCoins(Machine, draws, against, Barest, Careless, atMaxBet: true);

    [Fact]
    public async Task Free_games_won_on_the_wheel_hide_the_base_reels()
    {
        await using var servers = new TestServers();
        using var run = CutRound.Enter(servers, Machine);
        servers.Force("books=1 wheel=1 games=1");
        run.Spin();
        var hub = G033_GameManager.Instance;
        // Being in free games is not enough: the stage may still be on its way, and the visibility
        // of the base reels is judged only after it has arrived.
        while (!hub.bInFreeGame || hub.Stage.IsOnTheWay)
        {
            run.Frame();
        }

        Assert.False(hub.Stage.View.Node.Visible);
    }

    [Fact]
    public async Task The_first_free_games_can_be_stopped()
    {
        await using var servers = new TestServers();
        using var run = CutRound.Enter(servers, Machine);
        servers.Force("books=1 wheel=1 games=1");
        run.Spin();
        // PlayUntil carries the check: it has to meet a moment within the free games at which the
        // spin button offers Stop.
        run.PlayUntil(() => G033_GameManager.Instance.bInFreeGame && run.Bar.m_SpinBtnType == SpinBtnState.Stop);
    }

    [Fact]
    public async Task A_player_who_comes_back_to_a_wheel_that_has_not_turned_is_there_at_once()
    {
        await using var servers = new TestServers();
        using (var run = CutRound.Enter(servers, Machine))
        {
            servers.Force("books=1");
            run.Spin();
            // One reply is the spin's own. The run is left there, before the wheel has been asked
            // for.
            run.PlayUntil(() => run.Replies == 1);
        }

        using var back = CutRound.Enter(servers, Machine);
        // Read straight after entering, with no frame stepped by the test in between, since the
        // wheel must be there at once. Playing on then shows that the round can still be finished.
        Assert.Equal(SlotStage.Wheel, back.Game.slotGameManager.Stage.Feature);
        back.PlayToEnd();
    }
}
