/*
 * Plays the free-coin features of the client against the servers that come with a NetRun, and
 * compares what the player is shown with what he is owed. The constructor registers the screens,
 * signs in and waits for the lobby bar, so a test starts in a loaded lobby. From there it opens a
 * screen, forces draws or faults or dispatches results by hand, and lets the client run for frames
 * or seconds. PressTwice, OpenWheels and Collect work the games, while Server and Client give the
 * balances to compare.
 */
using Kavora.Client;
using Kavora.Host;

namespace Kavora.Tests.Client;

/// <summary>The lobby with its real servers.</summary>
[Collection("client")]
public sealed class FreeCoinTests : IDisposable
{
    private readonly NetRun _run = new(openWheels: true);

    public FreeCoinTests()
    {
        // The screens have to be registered before LobbyScene is loaded further down.
        new LobbyScreens().Register(World);
        new FeatureScreens().Register(World);
        new MissionScreens().Register(World);
        _run.SignIn();
        World.Scenes.Load("LobbyScene");
        // BarTopLobby.Instance is null until the lobby stands, and Client reads the shown balance
        // through it.
        _run.Client.FramesUntil(() => BarTopLobby.Instance is not null);
        _run.Client.Seconds(1);
    }

    private World World => _run.Client.World;

    private UIControlSystem Screens => _run.Manager.GetUIControlSystem()!;

    /// <summary>
    /// Read from the server's own books and not from the client, so that coins which only one of
    /// the two has counted come to light.
    /// </summary>
    private decimal Server => _run.Servers.Balance(PlayerData.Instance.UserId);

    /// <summary>
    /// Kept is the balance in the client's player data. Shown is the end number of the counter in
    /// the lobby bar, so a comparison does not depend on the digits of the moment. It needs a
    /// standing lobby bar.
    /// </summary>
    private static (decimal Kept, decimal Shown) Client => (PlayerData.Instance.MoneyNum, BarTopLobby.Instance!.m_unaUserCoinNum.m_decEndNum);

    public void Dispose() => _run.Dispose();

    /// <summary>
    /// Two flights of 500 and 70 coins overlap. With 1,000 coins before them, each case has to end
    /// at 1,570: when they land, when a new balance comes in mid-flight and when the scene is
    /// replaced under them.
    /// </summary>
    [Theory]
    [InlineData("land")]
    [InlineData("new balance")]
    [InlineData("leave")]
    [InlineData("leave at once")]
    public void Each_flight_is_paid_once_whatever_happens_on_the_way(string happening)
    {
        var flight = _run.Manager.GetCoinCollectSystem()!;
        decimal before = PlayerData.Instance.MoneyNum;
        int told = 0;
        flight.ShowCoin(default, 500, () => told++);
        // While coins fly, the balance display is lifted to one below this order, here 3009, and
        // afterwards its order is null again.
        flight.SetSorting(3010);
        flight.ShowCoin(default, 70, () => told++, iCoinNum: 1);
        _run.Client.Seconds(happening == "leave at once" ? 0 : .5f);
        var display = BarTopLobby.Instance!.playerCoinNumText;
        if (happening == "new balance")
        {
            Assert.Equal((true, 3009), (display.IsCoinFly, display.Node.Order));
            var player = GameData.Instance.pb_player!.Clone();
            // This balance already holds both sums. If the flights were added to it once more,
            // 1,000 would end at 2,140 instead of 1,570.
            player.Coins = FormattableString.Invariant($"{before + 570}");
            NetworkManager.DispatchData(Ts.EnumRequestCmd.CommandSendPlayerInfo, player);
        }
        else if (happening.StartsWith("leave", StringComparison.Ordinal))
        {
            // Loading the scene again cuts the flights short. Their callbacks are then not run, so
            // told stays 0, but the coins still count.
            World.Scenes.Load("LobbyScene");
        }

        _run.Client.Seconds(5);
        Assert.Equal(before + 570, PlayerData.Instance.MoneyNum);
        Assert.Equal(before + 570, Client.Shown);
        Assert.Equal(happening.StartsWith("leave", StringComparison.Ordinal) ? 0 : 2, told);
        // Fetched anew, because a reload has put another bar in the place of the one read before.
        display = BarTopLobby.Instance!.playerCoinNumText;
        Assert.Equal((false, null), (display.IsCoinFly, display.Node.Order));
    }

    /// <summary>Other servers need not keep an album, a week of missions or each timed bonus.</summary>
    [Fact]
    public void What_the_server_does_not_offer_is_not_shown_until_it_does()
    {
        var data = GameData.Instance;
        // Taken out before the map is emptied, so that the same bonus can be handed back below.
        var bonus = data.GetFreeCoinData(Ts.EnumFreeCoinID.FreeCoin3Hour)!;
        data.ResetFreeCoinMap();
        data.MissionDataList!.WeeklyMission = null;
        _run.Manager.GetStampSystem().OnLogout();
        World.Scenes.Load("LobbyScene");
        _run.Client.Seconds(1);
        Assert.Equal((null, null, null), (World.Root.Find<RichButton>(false), World.Root.Find<CollectMenuButton>(false), World.Root.Find<StampMiniManager>(false)));

        data.SetFreeCoinData(Ts.EnumFreeCoinID.FreeCoin3Hour, bonus);
        // No frame runs between the new data and this check, so the button has to follow the data
        // at once and without a reload.
        Assert.NotNull(World.Root.Find<RichButton>(false));
        Screens.CallUI(UIControl.DAILY_MISSION);
        _run.Client.FramesUntil(() => World.Root.Find<MissionUIManager>(false) is not null);
        // WeeklyMission is still null here. The mission window has to open all the same and leave
        // the weekly item out.
        Assert.Null(World.Root.Find<WeeklyMissionUIItem>(false));
    }

    /// <summary>The client asks anew for what depends on the time; such a server may refuse to tell of free coins.</summary>
    [Fact]
    public void A_clock_that_is_put_back_signs_nobody_out_of_a_server_without_free_coins()
    {
        GameData.Instance.ResetFreeCoinMap();
        // The refusal is set before the login to the lobby, so that the requests which follow from
        // it already meet the fault.
        _run.Servers.Faults.On(Kavora.Cluster.Faults.Refused, "/lobby/PLAYER_FREE_COIN_MAP");
        _run.Network.OnLoginToLobby();
        _run.Network.ServerTimestamp += 5;
        _run.Client.Seconds(10);
        Assert.Null(_run.Oops);
    }

    /// <summary>The fifth bonus raises the multiplier and is paid with it.</summary>
    [Fact]
    public void A_bonus_names_the_sum_that_flies_even_when_it_has_just_been_doubled()
    {
        var button = World.Root.Find<CollectMenuButton>()!;
        for (int bonus = 1; bonus <= 5; bonus++)
        {
            _run.Client.FramesUntil(() => button.m_CollectBarObj.Active);
            // Read before the click, since the text of the button changes to the paid sum, which
            // differs in the fifth round.
            decimal told = button.m_FreeCoinText.m_decEndNum;
            decimal before = PlayerData.Instance.MoneyNum;
            button.OnBtnClick();
            // The button has to shut on the click itself and not on the answer, or the same bonus
            // could be asked for twice.
            Assert.False(button.m_CollectBarObj.Active);
            _run.Client.FramesUntil(() => PlayerData.Instance.MoneyNum != before);
            decimal paid = PlayerData.Instance.MoneyNum - before;
            // The tuples hold two checks: told times its factor equals paid, and paid equals the
            // sum in the button's text. With 500 on the button, rounds one to four pay 500 and
            // round five pays 1,000, which the button must then name too.
            Assert.Equal((told * (bonus < 5 ? 1 : 2), paid), (paid, button.m_FreeCoinText.m_decEndNum));
            _run.Client.Seconds(5);
            // Twenty minutes bring the next bonus. The server time that the client keeps is set
            // along with the clock of the world, so that the two do not drift apart.
            World.Skip(TimeSpan.FromMinutes(20));
            _run.Network.ServerTimestamp = World.Now.ToUnixTimeSeconds();
        }
    }

    /// <summary>The list of free coins may have asked for them.</summary>
    [Fact]
    public void Coins_on_their_way_are_not_offered_again()
    {
        var button = World.Root.Find<CollectMenuButton>()!;
        Assert.True(button.m_CollectBarObj.Active);
        // The late answer keeps the request open while the lobby is left and entered again.
        _run.Servers.Faults.On(Kavora.Cluster.Faults.Late, "/lobby/GET_FREE_COIN", seconds: 60);
        // The request goes out through CollectMenuInfo and not through the button, which has to
        // shut nevertheless.
        CollectMenuInfo.Instance.SendCollectRequest();
        Assert.False(button.m_CollectBarObj.Active);
        World.Scenes.Load("LobbyScene");
        _run.Client.FramesUntil(() => World.Root.Find<CollectMenuButton>(false) is { } next && next.m_TimeBarObj.Active);
        Assert.False(World.Root.Find<CollectMenuButton>()!.m_CollectBarObj.Active);

        // The way home may know the next time before the answer does.
        GameData.Instance.SetFreeCoinData(Ts.EnumFreeCoinID.FreeCoinTemp, new Ts.PlayerFreeCoin { RemainCDSec = 800, GetFreeCoins = "500" });
        // 800 seconds are 13 minutes and 20 seconds. After a second of running the text still
        // begins with 00:13, and the seconds are left open because loading takes time as well.
        World.Scenes.Load("LobbyScene");
        _run.Client.Seconds(1);
        Assert.StartsWith("00:13:", World.Root.Find<CollectMenuButton>()!.m_UICountDown.vText!.Text, StringComparison.Ordinal);
    }

    /// <summary>
    /// Spins the three wheels from small to big on forced slices, then checks the angles, the
    /// server's balance and both numbers of the client against one another.
    /// </summary>
    [Fact]
    public void Keys_lead_through_the_wheels_and_their_sum_is_the_servers()
    {
        foreach (string slice in (string[])["5", "3", "11"])
        {
            // Forced before the game is opened, in the order in which the wheels are spun: 5 for
            // the small one, 3 for the medium one and 11 for the big one.
            _run.Servers.Draws.Force("roulette", slice);
        }

        decimal before = Server;
        Screens.CallUI(UIControl.TRINOMEN);
        _run.Client.FramesUntil(() => World.Root.Find<TrinomenFreeCoin>() is not null);
        var game = World.Root.Find<TrinomenFreeCoin>()!;
        var panel = game.m_ThreeRoulettePanel;
        foreach (var wheel in (TrinomenRoulette[])[panel.mSmallRoulette, panel.mMediumRoulette, panel.mBigRoulette])
        {
            _run.Client.FramesUntil(() => wheel.m_BtnSpin.m_BtnSpin.Interactable);
            PressTwice(wheel.m_BtnSpin.m_BtnSpin);
            // A result with another ID arrives during the spin. It must not be taken for the
            // wheels' own: its 7 coins are unknown to the server and would show as a difference at
            // the end.
            AnswerAnother();
        }

        Collect();
        // A slice takes 30 degrees, so 5, 3 and 11 come to rest at 150, 90 and 330.
        Assert.Equal([150, 90, 330], new[] { panel.mSmallRoulette, panel.mMediumRoulette, panel.mBigRoulette }.Select(wheel => MathF.Round(wheel.m_SliceGroup.Angle)));
        // The forced slices are worth 2, 8 and 100. Their sum of 110 times 200,000 makes
        // 22,000,000.
        Assert.Equal(before + (2 + 8 + 100) * 200_000, Server);
        Assert.Equal((Server, Server), Client);

        // Two offers follow the payment. Closing the first brings up the second, and closing that
        // one ends the game.
        _run.Client.FramesUntil(() => game.m_PayPremiumWindow.Node.Active);
        game.Btn_Close();
        _run.Client.FramesUntil(() => game.m_PayBoostWindow.Node.Active);
        game.Btn_YouDontWantMiss_Close();
        _run.Client.FramesUntil(() => !Screens.IsCallUI(UIControl.TRINOMEN));
        // The game must not leave a higher pause level behind when it is gone.
        Assert.Equal(GamePauseSystem.ActType.LowLevel, GamePauseSystem.GetCurrentPauseInfo().PauseLevel);
        Assert.Empty(_run.Client.Errors);
    }

    /// <summary>Of a slice only the number of its prizes counts. A result whose wheels cannot be played is paid without them.</summary>
    [Theory]
    [InlineData("nothing")]
    [InlineData("a tag")]
    [InlineData("no wheels")]
    public void The_wheels_pay_whatever_another_server_has_put_on_them(string slices)
    {
        var cell = new Ts.WheelCell();
        // An empty list adds nothing, so the cells then have no prizes at all. With a tag, a cell
        // has one prize that carries no coins.
        cell.Prizes.Add(slices == "a tag" ? [new Ts.Prizer { Tag = new() { Content = "gold" } }] : []);
        // The same cell object fills all twelve places, and the round below holds this single
        // wheel although the panel has three.
        var wheel = new Ts.Wheel { Cells = { Enumerable.Repeat(cell, 12) }, HitCellIndex = 4 };
        // The flag together with the stored result makes this a game that is already won, with 700
        // coins as its total.
        _run.Manager.IsTrinomenGame = true;
        _run.Manager.m_WeeklyMissionTrinomenData = new Ts.GetFreeCoinResult
        {
            ID = 6,
            TotalCoins = "700",
            TrnWheel = slices == "no wheels" ? null : new() { WheelRound = { new Ts.RoundWheel { Wheels = { wheel } } } },
        };
        decimal before = PlayerData.Instance.MoneyNum;
        var small = OpenWheels().m_ThreeRoulettePanel.mSmallRoulette;
        var words = Words();
        PressTwice(small.m_BtnSpin.m_BtnSpin);
        // Compared right after the press: starting the spin must not rewrite the labels on the
        // slices.
        Assert.Equal(words, Words());
        // Without wheels no panel comes up to collect from, and the screen has to pay and close by
        // itself.
        if (slices != "no wheels")
        {
            Collect();
        }

        _run.Client.FramesUntil(() => !Screens.IsCallUI(UIControl.TRINOMEN));
        _run.Client.Seconds(2);
        // Server is left out, because it knows nothing of a result made up here. The 700 have to
        // arrive once, although the button was pressed twice.
        Assert.Equal((before + 700, before + 700), Client);

        List<string> Words() => [.. small.m_SliceGroup.FindAll<Label>().Select(label => label.Text)];
    }

    /// <summary>
    /// The flag says that wheels were won, but no result is stored with it. The press therefore has
    /// to send a request and wait for what comes back.
    /// </summary>
    [Fact]
    public void Won_wheels_fetch_the_result_that_did_not_come_with_them()
    {
        var asked = _run.Servers.Faults.On(Kavora.Cluster.Faults.Late, "/lobby/GET_FREE_COIN", seconds: 60);
        _run.Manager.IsTrinomenGame = true;
        var small = OpenWheels().m_ThreeRoulettePanel.mSmallRoulette;
        PressTwice(small.m_BtnSpin.m_BtnSpin);
        // The fault is spent once a request has met it, which shows that the press did ask. Its
        // answer is held back, so the result dispatched below comes first.
        _run.Client.FramesUntil(() => !asked.IsUnspent);
        var wheel = new Ts.Wheel { Cells = { Enumerable.Repeat(new Ts.WheelCell(), 12) } };
        var result = new Ts.GetFreeCoinResult { ID = 6, TrnWheel = new() { WheelRound = { new Ts.RoundWheel { Wheels = { wheel } } } } };
        NetworkManager.DispatchData(Ts.EnumRequestCmd.CommandSendGetFreeCoinResult, result);
        _run.Client.Seconds(1);
        // An angle other than 0 shows that the wheel turns on the dispatched result. The flag has
        // to be down by then, so that the won game is not played again.
        Assert.NotEqual(0, small.m_SliceGroup.Angle);
        Assert.False(_run.Manager.IsTrinomenGame);
    }

    /// <summary>
    /// Another bonus is answered right after the press. The game has to let that pass and wait for
    /// the answer to its own request, or the client would part from the server's balance.
    /// </summary>
    [Fact]
    public void The_ball_game_waits_for_its_own_result()
    {
        Screens.CallUI(UIControl.JACKPOT_BALL_LOADING);
        _run.Client.FramesUntil(() => World.Root.Find<VivedadAzuvFreeCoin>() is { btnPlay.CanClick: true });
        PressTwice(World.Root.Find<VivedadAzuvFreeCoin>()!.btnPlay);
        AnswerAnother();
        Collect();
        Assert.Equal((Server, Server), Client);
    }

    /// <summary>The balance of the next sign-in holds its coins.</summary>
    [Fact]
    public void A_won_ball_game_that_was_not_played_is_gone_after_a_sign_out()
    {
        _run.Manager.IsFreeJackBallGame = true;
        _run.Manager.m_WheelGetFreeCoin = new Ts.GetFreeCoinResult { ID = 4, TotalCoins = "25000" };
        // The sign-out has to drop the flag and the stored result together.
        _run.Manager.NotifyLogoutWithoutCallUI();
        _run.SignIn();
        Screens.CallUI(UIControl.JACKPOT_BALL_LOADING);
        // This wait is the check: btnPlay starts the ordinary game, whereas a won one is started
        // with m_PlayingButton.
        _run.Client.FramesUntil(() => World.Root.Find<VivedadAzuvFreeCoin>() is { btnPlay.CanClick: true });
    }

    /// <summary>
    /// The stored result has all the game needs: 1,000 base coins times 25 with no VIP bonus give
    /// the total of 25,000. The server is not compared, as this win is unknown to it.
    /// </summary>
    [Fact]
    public void A_won_ball_game_needs_no_request_and_closes_after_its_coins()
    {
        decimal before = PlayerData.Instance.MoneyNum;
        _run.Manager.IsFreeJackBallGame = true;
        _run.Manager.m_WheelGetFreeCoin = new Ts.GetFreeCoinResult { ID = 4, BaseCoins = "1000", Multiplier = 25, VipBonus = "0", TotalCoins = "25000" };
        Screens.CallUI(UIControl.JACKPOT_BALL_LOADING);
        _run.Client.FramesUntil(() => World.Root.Find<VivedadAzuvFreeCoin>() is { m_PlayingButton.CanClick: true, canvasGroupBallBar.Alpha: 1 });
        var game = World.Root.Find<VivedadAzuvFreeCoin>()!;
        PressTwice(game.m_PlayingButton);
        _run.Client.Seconds(1);
        // Until the ball has fallen the text names the base sum, and the multiplier appears with
        // the result.
        Assert.StartsWith("1,000 ", game.txtCoinsNum.Text, StringComparison.Ordinal);
        Collect();
        Assert.Equal("X25", game.jpBall_Result.txtBallCoefficient.Text);
        _run.Client.FramesUntil(() => !Screens.IsCallUI(UIControl.JACKPOT_BALL_LOADING));
        Assert.Equal((before + 25_000, before + 25_000), Client);
        Assert.False(Screens.IsCallUI(UIControl.JACKPOT_BALL) || _run.Manager.IsFreeJackBallGame);
    }

    [Fact]
    public void The_multipliers_banner_takes_the_place_of_its_bubble()
    {
        var badge = new MultiplierUIManager(World.NewCanvas("canvas", World.Scenes.Current).Attach());
        _run.Client.Frames(2);
        badge.OnMessageOpenClick();
        Assert.True(badge.m_MessageObj.Active);
        // With 30 of 20 points the fill would be 1.5, but the bar has to stop at 1. MulLv and Mul
        // are both 3, which lights the third multiplier image and the second level-up image.
        NetworkManager.DispatchData(Ts.EnumRequestCmd.CommandSendMultiplier, new Ts.Multiplier { MulLv = 3, Exp = 30, LvUpNeed = 20, Mul = 3 });
        Assert.Equal((false, true, 1), (badge.m_MessageObj.Active, badge.m_LevelUpObj.Active, Array.FindIndex(badge.m_MultiplierLVUpImage, image => image.Node.Active)));
        Assert.Equal((1, 2), (badge.m_Progress.Fill, Array.FindIndex(badge.m_MultiplierImage, image => image.Node.Active)));
        // The banner leaves by itself, within 3.1 seconds.
        _run.Client.Seconds(3.1f);
        Assert.False(badge.m_LevelUpObj.Active);
    }

    [Fact]
    public void Icons_fly_in_one_after_the_other_and_go_at_once_when_switched_off()
    {
        var fly = new MiniGameHitFly(World.NewCanvas("canvas", World.Scenes.Current).Attach());
        _run.Client.Frames(2);
        Assert.Equal(0, Flying());
        fly.StartPlay();
        _run.Client.Seconds(.45f);
        // At .45 seconds five icons are in the air and none has arrived. At .6 seconds some have
        // landed, which is what sets off the effect.
        Assert.Equal((5, false), (Flying(), fly.effect.Active));
        _run.Client.Seconds(.15f);
        Assert.True(Flying() < 5 && fly.effect.Active);
        fly.Node.Active = false;
        // No frame runs in between, so switching the node off has to clear icons and effect
        // itself.
        Assert.Equal((0, false), (Flying(), fly.effect.Active));

        int Flying() => fly.flyObjs.Count(icon => icon.icon.Enabled);
    }

    /// <summary>The bonus of three hours was asked for earlier, and its server is slow.</summary>
    private static void AnswerAnother() =>
        NetworkManager.DispatchData(Ts.EnumRequestCmd.CommandSendGetFreeCoinResult, new Ts.GetFreeCoinResult { ID = 8, TotalCoins = "7" });

    /// <summary>
    /// Plays an impatient player. The second press goes through only if the button still takes
    /// clicks after the first, so a button that locks itself is invoked once.
    /// </summary>
    private static void PressTwice(Button button)
    {
        for (int i = 0; i < 2 && button.CanClick; i++)
        {
            button.Invoke();
        }
    }

    /// <summary>
    /// Waits until the small wheel can be spun. The pattern simply does not match while a part of
    /// the screen is missing.
    /// </summary>
    private TrinomenFreeCoin OpenWheels()
    {
        Screens.CallUI(UIControl.TRINOMEN);
        _run.Client.FramesUntil(() => World.Root.Find<TrinomenFreeCoin>() is { m_ThreeRoulettePanel.mSmallRoulette.m_BtnSpin.m_BtnSpin.CanClick: true });
        return World.Root.Find<TrinomenFreeCoin>()!;
    }

    private void Collect()
    {
        _run.Client.FramesUntil(() => World.Root.Find<CoinCollectPanel>() is { btnCollect.Interactable: true });
        // The panel is held on to, so that the last wait watches this very one disappear.
        var sum = World.Root.Find<CoinCollectPanel>()!;
        PressTwice(sum.btnCollect);
        _run.Client.FramesUntil(() => !sum.Exists());
    }
}
