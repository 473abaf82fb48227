/*
 * Checks machine 7 by playing its client against test servers. The round tests hand a string of
 * forced draws to CutRound.EndsWithTheSameCoins, some with OtherServer variants that drop or alter
 * reply fields. The remaining tests drive a run themselves: they start TestServers, call
 * CutRound.Enter, force draws before Spin where a spin is needed, step frames to the wanted state
 * and then read the client's manager objects. Those managers are partly reached through static
 * instances, so a machine has to be entered before they are read.
 */
using Kavora.Client;
using Kavora.Games.G007;
using Kavora.Host;
using Kavora.Tests.Cluster;

namespace Kavora.Tests.Games;

/// <summary>
/// xUnit runs the classes of one collection one after another. The tests rely on that, because
/// static holders such as G007_GameManager.Instance and PopupManager are shared by the whole
/// process.
/// </summary>
[Collection("client")]
public sealed class G007Tests
{
    private const int Machine = 7;

    /// <summary>
    /// Builds a new server at each read, so no test inherits state from another. The last change
    /// shortens the wheel's amounts by one entry and needs a list with at least one, since
    /// RemoveAt(-1) throws.
    /// </summary>
    private static OtherServer Barest => OtherServer.Barest(mayRefuse: true)
        .Omits<Gs.G007ExtraInfo>("reel_action_list voltaris_add_coins voltaris_all_coins")
        .Keeps<Gs.G007Map>("map_step")
        .Omits<Gs.APICollectResponse>("g007_extra_info")
        .Omits<Gs.CommonFreeGameInfo>("curr_game")
        .Changes<Gs.G007MapWheelInfo>(wheel => wheel.BonusCoins.RemoveAt(wheel.BonusCoins.Count - 1));

    /// <summary>
    /// fg_common_info is exempt from the careless treatment, and the change then fills it in only
    /// where it is null. Counts that the server did send therefore stay as they are.
    /// </summary>
    private static OtherServer Careless => OtherServer
        .Careless<Gs.G007ExtraInfo>(besides: "sfg_wild_odds jp_base_each_prize jp_rand_each_prize", except: "fg_common_info")
        .Changes<Gs.G007ExtraInfo>(info => info.FgCommonInfo ??= new());

    /// <summary>Each row is one paid spin with everything that follows it.</summary>
    [Theory]
    [InlineData("respin=0")]
    [InlineData("free=1 free=1 burst=0", Server.Others)]
    [InlineData("free=1 respin=0 respin=1 land=0 land=0 land=0", Server.Others)]
    [InlineData("respin=1 land=2 land=0 land=0 land=0 coin=2 coin=2 coin=1")]
    [InlineData("respin=1 land=10", Server.Others)]
    [InlineData("meter=1 step=0 wheel=9")]
    [InlineData("meter=1 step=1 odds=1")]
    [InlineData("meter=1 step=19", Server.Others)]
    [InlineData("meter=1 step=12 free=1", Server.Others)]
    [InlineData("meter=1 step=3 free=1 respin=1 land=0 land=0 land=0", Server.Others)]
    [InlineData("free=1 meter=0 meter=0 meter=0 meter=0 meter=0 meter=0 meter=1 step=1")]
    [InlineData("free=1 meter=0 meter=1 step=1", Server.Others)]
    [InlineData("free=1 meter=0 meter=0 meter=0 meter=0 meter=0 meter=0 meter=1 step=0 wheel=3")]
    [InlineData("free=1 free=0 free=0 free=0 free=0 free=0 free=1 meter=0 meter=0 meter=0 meter=0 meter=0 meter=0 meter=1 step=1")]
    [InlineData("screen=4,4,4/4,4,4/4,4,4/4,4,4/4,4,4")]
    public Task A_round_ends_with_the_same_coins_wherever_the_player_was_cut_off(string draws, Server against = Server.Ours) =>
        CutRound.EndsWithTheSameCoins(Machine, draws, against, Barest, Careless);

    /// <summary>The reply to the collect brings no record, and they were won in the last free game, once with more of those.</summary>
    [Theory]
    [InlineData("free=1 meter=0 meter=0 meter=0 meter=0 meter=0 meter=0 meter=1 step=1")]
    [InlineData("free=1 free=0 free=0 free=0 free=0 free=0 free=1 meter=0 meter=0 meter=0 meter=0 meter=0 meter=0 meter=1 step=1")]
    public Task Behind_super_free_games_the_free_games_go_on_or_are_collected(string draws) =>
        CutRound.EndsWithTheSameCoins(Machine, draws, new OtherServer { MayRefuse = true }.Omits<Gs.APICollectResponse>("g007_extra_info"));

    /// <summary>
    /// Stops as soon as the respin has begun and compares the two lists place by place, so the
    /// order of the bars matters as well as their amounts. The bar side is read from the displayed
    /// text, not from a number behind it.
    /// </summary>
    [Fact]
    public async Task In_a_respin_each_jackpot_bar_stands_on_what_it_pays()
    {
        // Locals are disposed in reverse order: the run goes first and the servers after it, so
        // the client never outlives what it talks to.
        await using var servers = new TestServers();
        using var run = CutRound.Enter(servers, Machine);
        servers.Force("respin=1");
        run.Spin();
        var hub = G007_GameManager.Instance;
        run.PlayUntil(() => hub.bInVoltarisGame);
        Assert.Equal(hub.gameData.vecVoltarisRandJp.Select(TestPlayer.Coins), hub.gameJpManager!.list_JpNumAni.Select(bar => TestPlayer.Coins(bar.m_txtNum.Text)));
    }

    /// <summary>
    /// The wheel record becomes null but the average bet becomes an empty string, so the client has
    /// to cope with both a missing message and an unparsable amount.
    /// </summary>
    [Fact]
    public Task A_map_wheel_without_its_amounts_is_collected_all_the_same() => CutRound.EndsWithTheSameCoins(
        Machine,
        "meter=1 step=0 wheel=9",
        server: new OtherServer().Changes<Gs.G007ExtraInfo>(record => (record.MapWheelInfo, record.MapInfo.MapAvgBetCoins) = (null, "")));

    /// <summary>
    /// Renames the pending collect on entry according to the game that comes next: GameWheel gets
    /// CollectG007WheelMini, and a next game without an arm keeps its own value. When ReconnectInfo
    /// is null the assignment is skipped together with its right side, so the last arm cannot meet
    /// a null.
    /// </summary>
    [Theory]
    [InlineData("respin=1 land=2 land=0 land=0 land=0")]
    [InlineData("meter=1 step=0 wheel=9")]
    public Task A_feature_goes_on_though_its_collect_is_named_already(string draws) => CutRound.EndsWithTheSameCoins(
        Machine,
        draws,
        server: new OtherServer().Changes<Gs.APIEntryResponse>(entry => entry.ReconnectInfo?.CollectGame = entry.NextGame switch
        {
            Gs.EnumGameType.GameVoltaris => Gs.EnumCollectGameType.CollectG007Voltaris,
            Gs.EnumGameType.GameWheel => Gs.EnumCollectGameType.CollectG007WheelMini,
            _ => entry.ReconnectInfo.CollectGame,
        }));

    /// <summary>Counts wait in a queue until coins have flown or a feature is over.</summary>
    [Theory]
    [InlineData("screen=1,1,13/4,5,6/7,8,9/10,11,12/4,5,1")]
    [InlineData("respin=1 land=0 land=0 land=0")]
    [InlineData("meter=1 step=3 screen=1,1,13/4,5,6/7,8,9/10,11,12/4,5,1")]
    [InlineData("meter=1 step=3 respin=1 land=0 land=0 land=0")]
    public async Task The_meter_ends_where_the_server_counts(string draws)
    {
        await using var servers = new TestServers();
        using var run = CutRound.Enter(servers, Machine);
        servers.Force(draws);
        run.Spin();
        run.PlayToEnd();
        // PlayToEnd finishes the round, but queued counts may still be on their way to the meter.
        // These 180 frames let the queue drain before it is checked.
        for (int frame = 0; frame < 180; frame++)
        {
            run.Frame();
        }

        var hub = (G007_GameManager)run.Game.slotGameManager;
        var meter = hub.coinMeterBar;
        // Rules out a hollow pass in which server and meter both stand at zero.
        Assert.True(hub.gameData.Progress.Current > 0);
        Assert.Equal((hub.gameData.Progress.Current, 0), (meter.iCollectNum_Current, meter.GetQueueCount()));
        // The bar's X runs from 0 to 100 as a percentage: 30 of 120 would put it at 25. Starting
        // with 100f keeps the division in floating point.
        Assert.Equal(100f * hub.gameData.Progress.Current / hub.gameData.Progress.Max, meter.tfMoveObj.Position.X, .01f);
    }

    /// <summary>
    /// Six respin=0 draws come before respin=1, which places the respin at the end of the free
    /// games. The sound entry has to be caught in use before PlayToEnd, as the tune may be over by
    /// then.
    /// </summary>
    [Fact]
    public async Task Free_games_that_end_in_a_respin_have_the_tune_of_their_total()
    {
        await using var servers = new TestServers();
        using var run = CutRound.Enter(servers, Machine);
        servers.Force("free=1 respin=0 respin=0 respin=0 respin=0 respin=0 respin=0 respin=1 land=0 land=0 land=0");
        run.Spin();
        var hub = (G007_GameManager)run.Game.slotGameManager;
        run.PlayUntil(() => hub.soundSystem.Entry(G007_SoundSystem.SE.G007_LSE_FreeGamesResult).bIsUsing);
        run.PlayToEnd();
    }

    [Fact]
    public async Task What_a_great_win_has_told_of_the_respin_is_not_counted_again()
    {
        await using var servers = new TestServers();
        using var run = CutRound.Enter(servers, Machine);
        servers.Force("respin=1 land=10");
        run.Spin();
        // The dark background marks the great win on screen. The bar's amount at that moment is
        // the reference for the rest of the round.
        run.PlayUntil(() => run.Game.slotGameManager.winEffectManager.m_rimgDarkBg.Enabled);
        decimal total = run.Bar.GetBotBarCurrentMoney();
        // Stops at rest or at the first frame where the bar drops. With a total of 500, a frame
        // showing 300 would end the wait before rest and fail the assertion.
        run.PlayUntil(() => run.IsAtRest || run.Bar.GetBotBarCurrentMoney() < total);
        Assert.True(run.IsAtRest);
    }

    [Fact]
    public async Task News_waits_while_a_map_is_open_and_what_the_player_asks_for_does_not()
    {
        await using var servers = new TestServers();
        using var run = CutRound.Enter(servers, Machine);
        // The new GameManager is needed only to register this run's game as the current slot game.
        new GameManager(new Node(run.World.Root)).GetMainGameSystem().currentSlotMainGame = run.Game;
        var news = new BroadcastManager(run.World.NewCanvas("news").Attach());
        run.Frame();
        news.broadcastWindow.Active = true;
        run.Frame();
        // Shows that the news is visible without a map, so its absence further down can be put
        // down to the map.
        Assert.True(news.fixRect.Visible);
        ((G007_GameManager)run.Game.slotGameManager).mapManager.ShowMap(null);
        run.Frame();
        // The open map hides the news while IsScreenFree stays true, so windows the player asks
        // for are not held back.
        Assert.Equal((false, true), (news.fixRect.Visible, PopupManager.GetInstance().IsScreenFree));
    }

    /// <summary>
    /// The extra info holds no worth, and 500 stands for what an earlier use of the coin left
    /// behind. ShowCoin has to replace it with 0 and still show the coin.
    /// </summary>
    [Fact]
    public async Task A_locked_coin_without_a_worth_counts_as_nothing()
    {
        await using var servers = new TestServers();
        using var run = CutRound.Enter(servers, Machine);
        var coin = ((G007_GameManager)run.Game.slotGameManager).voltarisCoinGroup.listCoinAni[0];
        (coin.extraInfo, coin.decCoinNum) = ("{}", 500);
        coin.ShowCoin(G007_SlotMainGame.Coin);
        Assert.Equal((0, "0", true), (coin.decCoinNum, coin.txtCoin.Text, coin.goCoin.Active));
    }

    /// <summary>
    /// Amounts are cut, not rounded, and keep one decimal only below ten units: 9,500 gives 9.5K,
    /// 12,340 gives 12K, and 999,990 gives 999K instead of 1M.
    /// </summary>
    [Fact]
    public async Task A_coins_worth_has_room_on_its_plate()
    {
        await using var servers = new TestServers();
        using var run = CutRound.Enter(servers, Machine);
        var game = (G007_SlotMainGame)run.Game;
        decimal[] coins = [950, 9_500, 12_340, 999_990, 1_250_000, 123_450_000_000];
        Assert.Equal(["950", "9.5K", "12K", "999K", "1.2M", "123B"], coins.Select(worth => game.CheckCoinNumShow(worth, false)));
    }
}
