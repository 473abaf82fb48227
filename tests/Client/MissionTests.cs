/*
 * Drives the mission screens through a simulated client and compares what their labels, buttons
 * and objects show with the mission data put in. Small tests build one widget on a ClientRun and
 * call its DataInit; larger ones start an AppRun or a NetRun, sign in or reach the lobby, and step
 * frames until a screen appears. Data reaches the widgets through singletons such as
 * GameData.Instance and PlayerData.Instance, or through notifications, so it has to be set before
 * the widget reads it. The shared "client" collection keeps these classes from running in parallel
 * over that static state.
 */
using System.Net;
using Google.Protobuf;
using Kavora.Client;
using Kavora.Cluster;
using Kavora.Host;
using static Kavora.Client.DailyMissionEventKey;
using Status = Pb.TsProtocol.EnumMissionStatus;

namespace Kavora.Tests.Client;

[Collection("client")]
public class MissionTests
{
    /// <summary>
    /// Progress is JSON with the amount done and the goal in its second and third places. 3 of 10
    /// fills .3, 12 of 10 stops at 1, and a goal of 0 gives 0 instead of a division. An empty text
    /// and "null" count as no progress. With "count" in the first place the amounts are shown
    /// instead of a percentage, while 1500 / 2000 still fills .75.
    /// </summary>
    [Theory]
    [InlineData("[\"\",3,10]", .3f, "30%")]
    [InlineData("[\"\",12,10]", 1, "100%")]
    [InlineData("[\"\",5,0]", 0, "0%")]
    [InlineData("", 0, "0%")]
    [InlineData("null", 0, "0%")]
    [InlineData("[\"count\",1500,2000]", .75f, "1,500/2,000")]
    public void A_row_shows_how_far_its_mission_is(string progress, float part, string text)
    {
        using var run = new ClientRun();
        // The argument "30" is put into the text of description 6001, which gives "Spin 30 times".
        // The rewards begin with a null entry that the row has to get past.
        var row = Row(run, 0, new Ts.MissionData { Status = Status.MissionActive, Description = 6001, DescArgs = { "30" }, Progress = progress, Rewards = "[null,{\"value\":7}]" });
        Assert.Equal((part, text), (row.m_Progress.Fill, row.m_MissionBarText.Text));
        Assert.Equal("Spin 30 times", row.m_MissionText.Text);
        Assert.True(row.m_MissionBarObject.Active && !row.m_CollectObject.Active && !row.m_LockObject.Active && !row.m_CompletedObject.Active);
    }

    [Fact]
    public void Missions_that_do_not_fit_stand_on_the_next_page()
    {
        using var run = new ClientRun();
        LanguageManager.ResetLanguageInEditor();
        GameData.Instance.MissionDataList = new Ts.MissionDataList();
        var panel = new MissionUIManager(run.NewNode("panel"));
        // Seven missions need two pages: the second begins with mission 4, so a page holds four,
        // and the three that are left end the scrolling to the right.
        panel.SetMissionData([.. Enumerable.Repeat(new Ts.MissionData { Status = Status.MissionLock }, 7)], null);
        run.Seconds(1);
        // The place of row 0 is read before the page turns, because row 4 has to stand exactly
        // there afterwards.
        var first = Row(0).WorldPosition;
        Assert.True(panel.m_ScrollBarRightButton.Node.Active && !panel.m_ScrollBarLeftButton.Node.Active);
        panel.m_ScrollBarRightButton.Invoke();
        run.Frames(2);
        Assert.Equal(first, Row(4).WorldPosition);
        Assert.True(!panel.m_ScrollBarRightButton.Node.Active && panel.m_ScrollBarLeftButton.Node.Active);

        Node Row(int mission) => panel.GetDailyMissionMissionMedal(mission)!.Node;
    }

    [Fact]
    public void An_answer_is_taken_by_the_row_that_it_belongs_to_and_a_press_asks_once()
    {
        using var run = new ClientRun();
        var asked = new List<int>();
        int taken = 0;
        NotificationCenter.AddListener(ON_DAILY_MISSION_MANUAL_COLLECT, position => asked.Add((int)position!));
        NotificationCenter.AddListener(ON_MISSION_ITEM_FETCH_COLLECT_RESPONSE, () => taken++);
        // All three rows hear the same notification, so the position in the answer, here 2, is
        // what tells them whose answer it is.
        var rows = Enumerable.Range(0, 3).Select(position => Row(run, position, new Ts.MissionData { Status = Status.MissionCollect })).ToList();
        run.Frames(2);
        rows[2].m_CollectButton.Invoke();
        // No answer has come yet, so this second press must not send another request.
        rows[2].m_CollectButton.Invoke();
        Assert.Equal([2], asked);

        var list = new Ts.MissionDataList { List = { new Ts.MissionData() } };
        var answer = new DailyMissionRewardInfo(2, "500", "80", new Ts.MissionCollectResponse { RewardCoin = "500", MissionList = list });
        NotificationCenter.Notify(ON_DAILY_MISSION_COLLECTED, answer);
        // The same answer once more must be ignored: the row has taken its own already, and the
        // count stays at 1.
        NotificationCenter.Notify(ON_DAILY_MISSION_COLLECTED, answer);
        Assert.Equal((1, 500m, list), (taken, MissionUIManager.CollectedMoney, GameData.Instance.MissionDataList));
    }

    /// <summary>
    /// The first text has 19 characters and stays on one line. The second has 31, and of its spaces
    /// the one at index 16 lies nearest to the middle, so the break replaces that one. The third
    /// has no space and comes back unchanged.
    /// </summary>
    [Theory]
    [InlineData("Win on 10 spins now", "Win on 10 spins now")]
    [InlineData("Get two big wins on any machine", "Get two big wins\non any machine")]
    [InlineData("旋轉三十次旋轉三十次旋轉三十次旋轉三十次", "旋轉三十次旋轉三十次旋轉三十次旋轉三十次")]
    public void A_long_hint_breaks_in_its_middle(string text, string shown) => Assert.Equal(shown, DailyMissionNextMissionHint.SplitTextIntoTwoLine(text));

    [Fact]
    public void The_icon_shows_the_first_mission_that_runs_or_waits()
    {
        using var run = new ClientRun();
        // The completed mission comes first in the list and has to be passed over. The second has
        // done 3 of 10, so the icon tells the 7 that are left.
        var missions = new Ts.MissionDataList
        {
            List =
            {
                new Ts.MissionData { Status = Status.MissionComplete },
                new Ts.MissionData { Status = Status.MissionActive, Progress = "[\"count\",3,10]", DescType = 3, Countdown = "[\"\",3,10]" },
            },
        };
        GameData.Instance.MissionDataList = missions;
        var icon = new MissionUIMiniIconManager(new Node(run.NewNode("place"), "icon"));
        run.Frames(2);
        Assert.Equal((true, "7", -48f), (icon.m_MissionObject.Active, icon.m_TextSpinLeft.Text, icon.m_BarObj.LocalPosition.Y));

        // The mission is changed inside the list that the icon already reads from, so DataInit has
        // to be called again before the change can show.
        missions.List[1].Status = Status.MissionCollect;
        icon.DataInit();
        run.Seconds(.5f);
        Assert.True(icon.m_CompleteObject.Active && icon.m_CompleteShowObj.Active && !icon.m_MissionObject.Active);

        // Now neither mission runs or waits to be collected, which is the case for the third view.
        missions.List[1].Status = Status.MissionComplete;
        icon.DataInit();
        Assert.True(icon.m_AllCompleteObj.Active && !icon.m_CompleteObject.Active);
    }

    [Fact]
    public void The_reward_of_a_mission_is_told_as_it_is_paid()
    {
        using var run = new ClientRun();
        var popup = new DailyMissionAutoCollectPopup(run.NewNode("popup"));
        // The reward arrives as text and is shown shortened, 1600000 as 1.6M. The missing third
        // value and the empty response must not disturb that.
        popup.OnReceiveCollectResult(new DailyMissionRewardInfo(0, "1600000", null, new Ts.MissionCollectResponse()));
        Assert.Equal("1.6M", popup.popupCoinRewardController.universalText!.text);
    }

    [Fact]
    public void What_comes_with_a_balance_by_itself_says_what_it_is_once_the_player_is_in_the_lobby()
    {
        using var run = new AppRun();
        run.Start();
        run.ReachLobby();
        LeaveReward();
        // Taking 500 from the client's own balance makes the balance that the lobby fetches next
        // look 500 higher, and that difference is the sum in the message.
        PlayerData.Instance.MoneyNum -= 500;
        GameManager.Instance!.SetState(SCENE_STATE.LOBBY_LOADING);
        run.Client.FramesUntil(() => Says("Your uncollected rewards:\n500 coins"));

        LeaveReward();
        // This time the balance was not lowered beforehand, so there is no difference to tell and
        // the message names no sum.
        GameManager.Instance.Reconnect();
        run.Client.FramesUntil(() => Says("Your uncollected rewards\nwere added to your coins"));

        // With the 14400 seconds added back, the settle time lies two seconds ahead of the
        // server's clock. The three seconds that run next carry the client past it before the
        // lobby is loaded again.
        NetworkManager.DispatchData(
            Ts.EnumRequestCmd.CommandSendPlayerCashBack,
            new Ts.PlayerCashBack { Reward = "500", SettleTime = NetworkManager.Ins!.ServerTimestamp + 2 - 14400 });
        run.Client.Seconds(3);
        PlayerData.Instance.MoneyNum -= 500;
        GameManager.Instance.SetState(SCENE_STATE.LOBBY_LOADING);
        run.Client.FramesUntil(() => Says("Your cash back:\n500 coins"));

        // Paid in an earlier run, and settled now.
        var package = Purchases.Coins[0];
        var order = new Ts.PlayerOrderShopItem { ShopType = Ts.EnumIAPShopType.IapShopBuyCoin, PackageID = package.ID, PackageName = package.PackageName };
        // The order has to exist on the server before the purchase is handed in, because the
        // payload joins the user's id with the serial number from the reply. The callback runs
        // while the frames below are stepped.
        NetworkManager.Ins.SendInterface(HttpInterfaceInfo.ORDER_SHOP_ITEM, order, reply => IAPManager.Instance.ProcessPurchase(new StorePurchase
        {
            TransactionId = "1",
            Product = package.PackageName,
            Payload = $"{PlayerData.Instance.UserId} {reply.Read(Ts.OrderShopItemResponse.Parser).ShopItemSN}",
        }));
        run.Client.FramesUntil(() => Says("Your purchase\nhas arrived"));

        // Puts in a list with one mission to collect. Each of the two reward messages needs a new
        // one.
        void LeaveReward() => GameData.Instance.MissionDataList = new() { List = { new Ts.MissionData { MissionID = 1, Status = Status.MissionCollect } } };

        bool Says(string text) => run.Client.World.Root.FindAll<Label>(false).Any(label => label.Text == text);
    }

    /// <summary>Such an answer would only be asked for again, until the reward is there.</summary>
    [Fact]
    public void The_lobby_asks_for_no_news_that_a_reward_on_its_way_would_overtake()
    {
        using var run = new AppRun();
        run.Start();
        run.ReachLobby();
        // The fault keeps the collect request from succeeding, so its reward is still on its way
        // when the cash back below ends.
        run.Servers.Now.Faults.On(Faults.Down, "/lobby/MISSION_COLLECT");
        NetworkManager.Ins!.SendInterfaceSelfHandleErrorResponse(HttpInterfaceInfo.MISSION_COLLECT, new Ts.MissionCollectRequest());
        var ended = new Ts.PlayerItemCashBack { Body = { [1] = new Ts.PlayerItemCashBackInfo { IsEnable = true, BackExpireTime = 1 } } };
        CashBackItemManager.Instance().SetPlayerItemStatusAndNotify(new Ts.PlayerItemStatus { Body = { ["CashBack"] = new() { CashBack = ended } } });
        // RETURN marks the moment to count: a further MISSION request sent before it would raise
        // the number above two.
        run.Client.FramesUntil(() => run.Asked.Contains("RETURN"));
        Assert.Equal(2, run.Asked.Count(static name => name == "MISSION"));
    }

    [Fact]
    public void A_gift_that_is_pressed_twice_in_a_machine_opens_in_the_lobby_alone()
    {
        using var run = new NetRun();
        new MissionScreens().Register(run.Client.World);
        run.SignIn();
        var screens = GameManager.Instance!.GetUIControlSystem()!;
        screens.CallUI(UIControl.DAILY_MISSION);
        // The panel is not there as soon as CallUI returns, so frames have to run until the
        // manager can hand it out.
        run.Client.FramesUntil(() => screens.GetCurrentUIManager<DailyMissionManager>(UIControl.DAILY_MISSION)?.GetDailyMissionMng() is not null);
        var panel = screens.GetCurrentUIManager<DailyMissionManager>(UIControl.DAILY_MISSION)!.GetDailyMissionMng()!;

        // The first press has left a machine, and the lobby is not there yet.
        GameManager.Instance.IsMissionSlot = true;
        panel.OnWheelGame();
        Assert.False(panel.m_WeeklyMissionWheelSceneObject.Active);

        GameManager.Instance.IsMissionSlot = false;
        // The same call that did nothing while IsMissionSlot was set has to open the wheel now, so
        // the first press must leave nothing behind that blocks the second.
        panel.OnWheelGame();
        Assert.True(panel.m_WeeklyMissionWheelSceneObject.Active);

        // Who starts it while the panel fades would win a prize that nobody sees.
        var asked = run.Servers.Faults.On(Faults.Down, "/lobby/WEEKLY_MISSION_COLLECT");
        panel.OnCloseButtonPress();
        Assert.DoesNotContain(panel.Node.FindAll<Button>(false), static button => button.IsInReach);
        // Calling the game directly goes round the buttons, which are out of reach by now, so the
        // game itself has to refuse as well.
        run.Client.World.Root.Find<WeeklyMissionWheelGameManager>()!.SendWeeklyMissionCollectRequest();
        run.Client.Frames(30);
        Assert.True(asked.IsUnspent);
    }

    [Fact]
    public void A_mission_waits_for_the_rounds_win_and_is_let_go_when_the_server_refuses_it_four_times()
    {
        using var run = new NetRun();
        new MissionScreens().Register(run.Client.World);
        run.SignIn();
        // Only the client's copy says that the mission can be collected. The server does not agree
        // and answers each try with BadRequest, which the listener below counts.
        GameData.Instance.MissionDataList!.List[0].Status = Status.MissionCollect;
        _ = new DailyMissionAutoCollectSystem(run.Client.NewNode("flow"));
        run.Client.Frames(5);
        int replies = 0;
        run.Network.AddEventListener(Ts.EnumRequestCmd.CommandMissionCollect, reply => replies += reply.HttpStatusCode == HttpStatusCode.BadRequest ? 1 : 0);
        var canvas = run.Client.World.NewCanvas("canvas", run.Client.World.Scenes.Current);
        var bar = GameTopBar.Place(canvas, new SlotTheme(run.Client.World, "g001"), "TEST");
        canvas.Attach();
        bar.SetUserMoney(PlayerData.Instance.MoneyNum);
        // The balance expected once the win of 700 has been counted up. A refused mission must add
        // nothing to it.
        decimal before = PlayerData.Instance.MoneyNum + 700;
        NotificationCenter.Notify(SlotEventKey.SlotOnMoneyCollected);
        bar.AddUserMoneyAnimation(700, 1);
        run.Client.FramesUntil(() => DailyMissionAutoCollectPopup.Instance is not null);
        // When the popup appears, the bar must already show the full sum; a lower number would
        // mean that the popup cut into the counting.
        Assert.Equal(before, bar.m_unaUserCoinNum.m_decNowNum);
        NotificationCenter.Notify(SlotEventKey.SlotOnMoneyCollected);
        run.Client.FramesUntil(() => DailyMissionAutoCollectPopup.Instance is null);
        // Time for a fifth try or a second popup to show itself, if there were one.
        run.Client.Seconds(5);
        Assert.Equal((4, before), (replies, PlayerData.Instance.MoneyNum));
        Assert.Null(DailyMissionAutoCollectPopup.Instance);
        // The popup's hold on the game has to go with it, or play would stay paused after the
        // refusal.
        Assert.Equal(GamePauseSystem.ActType.LowLevel, GamePauseSystem.GetCurrentPauseInfo().PauseLevel);
    }

    /// <summary>The answer tells a balance of 1,000; with 300 before, the prize is in it already.</summary>
    [Theory]
    [InlineData("coin_pack", "49.99", 4, 1000)]
    [InlineData("coin_pack", "99.99", 9, 300)]
    [InlineData("coin_pack", "1.23", 0, 1000)]
    [InlineData("trinomen_premium", "4.99", 2, 1000)]
    [InlineData("jpball_premium", "4.99", 7, 1000)]
    public void The_reel_stops_exactly_on_the_prize(string type, string worth, int slot, int before)
    {
        using var run = new NetRun();
        // DataInit reads the weekly mission from here, so it must be in place, ready to be
        // collected, before the reel is set up.
        GameData.Instance.MissionDataList = new Ts.MissionDataList { WeeklyMission = new Ts.WeeklyMission { StateFinal = Status.MissionCollect } };
        var reel = new WeeklyMissionWheelGameManager(run.Client.NewNode("reel"));
        run.Client.Frames();
        reel.DataInit();
        PlayerData.Instance.MoneyNum = before;
        reel.OnWeeklyMissionCollectResponse(Answer(0, new Ts.Reward { Type = type, Worth = worth, Coin = "700" }));
        run.Client.FramesUntil(() => reel.m_CollectObject.Active);
        var heights = reel.m_SlotTable.Children.Select(item => item.LocalPosition.Y).ToList();
        // The ten items stand 210 apart and form a ring. The prize is at 0, the next five hang
        // below it down to -1050, and the last four come round above it. For slot 4, item 9 is at
        // -1050 and item 0 at 840.
        Assert.Equal([0, -210, -420, -630, -840, -1050, 840, 630, 420, 210], Enumerable.Range(0, 10).Select(i => heights[(slot + i) % 10]));

        // Left without a press, the prize is the player's all the same.
        reel.Settle();
        // Settling twice must not pay twice.
        reel.Settle();
        Assert.Equal((type == "jpball_premium", type == "trinomen_premium"), (run.Manager.IsFreeJackBallGame, run.Manager.IsTrinomenGame));
        // A coin pack ends at 1000 + 700 = 1700, or at 300 + 700 = 1000 where the answered balance
        // holds the prize already. The other types add no coins, so the balance stays at 1000.
        Assert.Equal(type == "coin_pack" ? before + 700 : 1000, PlayerData.Instance.MoneyNum);
        Assert.Equal(Status.MissionComplete, GameData.Instance.weekly_mission!.StateFinal);
    }

    /// <summary>It is paid when the player goes on.</summary>
    [Fact]
    public void A_prize_that_only_its_server_knows_is_not_celebrated()
    {
        using var run = new NetRun();
        GameData.Instance.MissionDataList = new Ts.MissionDataList { WeeklyMission = new Ts.WeeklyMission { StateFinal = Status.MissionCollect } };
        var reel = new WeeklyMissionWheelGameManager(run.Client.NewNode("reel"));
        run.Client.Frames();
        reel.DataInit();
        PlayerData.Instance.MoneyNum = 1000;
        reel.OnWeeklyMissionCollectResponse(Answer(0, new Ts.Reward { Type = "gold", Coin = "700" }));
        run.Client.FramesUntil(() => reel.m_Marquee.Active);
        // Four seconds give the collect view time to open, so that its absence means something.
        run.Client.Seconds(4);
        Assert.False(reel.m_CollectObject.Active);
        reel.Settle();
        Assert.Equal(1700, PlayerData.Instance.MoneyNum);
    }

    /// <summary>
    /// The prize at index hit goes to the picked gift, and the others take what is left in its
    /// order. With gift 2 picked and hit 1, gift 2 gets $20, and gifts 0 and 1 get $10 and $30.
    /// </summary>
    [Theory]
    [InlineData(2, 1, "$10,$30,$20")]
    [InlineData(0, 0, "$10,$20,$30")]
    [InlineData(0, 2, "$30,$10,$20")]
    public void The_chosen_gift_holds_the_prize_and_the_others_the_rest(int picked, int hit, string shown)
    {
        using var run = new NetRun();
        GameData.Instance.MissionDataList = new Ts.MissionDataList { WeeklyMission = new Ts.WeeklyMission() };
        var game = new WeeklyMissionPickGameManager(run.Client.NewNode("gifts"));
        run.Client.Frames();
        game.DataInit();
        game.m_OnPickClick[picked].Invoke();
        // A press on another gift before the answer must change nothing. With gift 2 picked this
        // is gift 0, which the search for the open gift below would find first.
        game.m_OnPickClick[(picked + 1) % 3].Invoke();
        game.OnWeeklyMissionCollectResponse(Answer(hit, [.. new[] { "10", "20", "30" }.Select(coins => new Ts.Reward { Coin = coins, Worth = "1" })]));
        run.Client.FramesUntil(() => game.CollectButtonObject.Active);
        Assert.Equal(shown, string.Join(',', game.m_WeeklyMissionPickGameItem.Select(item => item.m_CoinjText.Text)));
        Assert.Equal(picked, Array.FindIndex(game.m_WeeklyMissionPickGameItem, item => item.m_OpenObject.Active));
    }

    /// <summary>
    /// The player is at level 12. A reached level shows the badge with either the claim mark or the
    /// tick, and level 13 shows none of the three.
    /// </summary>
    [Theory]
    [InlineData(12, true, false, "badge claim")]
    [InlineData(12, false, true, "badge tick")]
    [InlineData(13, true, false, "")]
    public void A_level_of_the_medal_track_is_claimed_or_explained(int level, bool isPremium, bool isCollected, string shown)
    {
        using var run = new ClientRun();
        LanguageManager.ResetLanguageInEditor();
        GameData.Instance.FetchItemData(new Ss.ItemList { List = { new Ss.Item { ItemID = "gift", IconID = "gift", InboxDescribeID = "mission_reward_points" } } });
        // The package holds three of the item, whose description id leads to the text, so the row
        // says "3 Daily Mission Points".
        GameData.Instance.FetchPackageData(new Ss.PackageList { List = { new Ss.Package { PackageID = "gifts", InsideItemID = "[\"gift\"]", InsideItemQuantity = "[3]" } } });
        var row = new MissionMedalReuseItem(run.NewNode("level"));
        int told = 0;
        row.UpdataByData(12, $"{level}", isPremium, "[\"gifts\"]", "mission_play", isCollected, "[\"gifts\"]", "mission_play", false, () => told++);
        var marks = new[] { ("badge", row.obj_ActiveLevel.Active), ("claim", row.img_RegularClaim.Enabled), ("tick", row.img_RegularTick.Enabled) };
        Assert.Equal(shown, string.Join(' ', marks.Where(mark => mark.Item2).Select(mark => mark.Item1)));
        Assert.Equal(("3 Daily Mission Points", !isPremium), (row.txt_RegularDescription.Text, row.img_PremiumLock.Node.Active));
        // A premium prize that is reached and unlocked has nothing to explain, so the presses
        // below are for the locked and the unreached rows.
        if (level <= 12 && isPremium)
        {
            return;
        }

        run.Frames();
        row.btn_Premium.Invoke();
        run.Seconds(1);
        row.btn_Premium.Invoke();
        // The callback runs on each press, and the explanation is fully visible right after the
        // second. It has to fade by itself within the next 4.6 seconds.
        Assert.Equal((2, 1f), (told, row.esCanvasAlphaPremiumDescription.canvasGroup.Alpha));
        run.Seconds(4.6f);
        Assert.Equal(0, row.esCanvasAlphaPremiumDescription.canvasGroup.Alpha);
    }

    /// <summary>It gives things instead of coins, and not on each level.</summary>
    [Fact]
    public void The_medal_track_of_another_server_names_what_it_gives()
    {
        using var run = new NetRun();
        new MissionScreens().Register(run.Client.World);
        run.SignIn();
        var screens = run.Manager.GetUIControlSystem()!;
        screens.CallUI(UIControl.DAILY_MISSION);
        run.Client.FramesUntil(() => run.Client.World.Root.FindAll<Button>(false).Any(static button => button is { Node.Name: "medals-button", CanClick: true }));
        // The track is changed in place before its window opens. Level 1 gets a thing instead of
        // coins, level 2 loses its regular entries, and no level keeps a premium one, so rows meet
        // keys that are missing from the maps.
        var track = GameData.Instance.miniGameInfo!.MissionMedalInfo;
        (track.CurrLv, track.LvRegularStrMap[1]) = (2, "lobby_stamps");
        track.LvRegularMap.Remove(2);
        track.LvRegularStrMap.Remove(2);
        track.LvPremiumMap.Clear();
        track.LvPremiumStrMap.Clear();
        run.Press("medals-button");
        run.Client.Seconds(1);
        // Rows are put in order by their data index, because their order in the tree need not be
        // that of the levels.
        var rows = run.Client.World.Root.FindAll<MissionMedalReuseItem>().OrderBy(static row => row.dataIndex).ToList();
        Assert.Equal(("STAMPS", true, false), (rows[0].txt_RegularSymbol.Text, rows[0].obj_RegularGroup.Active, rows[1].obj_RegularGroup.Active));
        Assert.Empty(run.Client.Errors);
    }

    /// <summary>
    /// An unknown key such as "stamp" leaves the text empty and no picture active, for which the
    /// search returns -1.
    /// </summary>
    [Theory]
    [InlineData("coin", "1234567", "1,234,567 Coins", 0)]
    [InlineData("point", "20", "20 Daily Mission Points", 1)]
    [InlineData("stamp", "1", "", -1)]
    public void A_row_of_the_reward_window_names_what_it_knows(string key, string value, string text, int icon)
    {
        using var run = new ClientRun();
        LanguageManager.ResetLanguageInEditor();
        var row = new DailyRewardManager(run.NewNode("reward"));
        row.DataInit(key, value);
        Assert.Equal((text, icon), (row.m_Text.Text, Array.FindIndex(row.m_IconList, picture => picture.Active)));
    }

    /// <summary>
    /// Builds a row and fills it. The language is reset first because DataInit writes translated
    /// texts.
    /// </summary>
    private static DailyMissionUIItem_New Row(ClientRun run, int position, Ts.MissionData mission)
    {
        LanguageManager.ResetLanguageInEditor();
        var row = new DailyMissionUIItem_New(run.NewNode("row"));
        row.DataInit(position, mission);
        return row;
    }

    /// <summary>
    /// Wraps the prizes as a successful server reply, serialized as they would arrive. The hit is
    /// the index of the prize that was won, and the balance told is 1000 in each answer, which the
    /// balance checks rely on.
    /// </summary>
    private static RequestResultInfo Answer(int hit, params Ts.Reward[] prizes) => new(
        null, 0, (int)Ts.EnumRequestCmd.CommandWeeklyMissionCollect, HttpStatusCode.OK,
        new ArrayBuffer(new Ts.WeeklyMissionCollectResponse { Hit = hit, PlayerCoin = "1000", Rewards = { prizes } }.ToByteArray()));
}
