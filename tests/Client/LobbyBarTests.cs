/*
 * Drives the game's top bar in a test client and checks how it presents experience, coins,
 * level-ups, missions, new machines and the system menu. The constructor places one bar, gives it
 * starting values, and collects in _shown the levels announced by either level-up notification.
 * The tests then hand the bar server updates built by Update, let frames or seconds pass on _run,
 * and read the bar's nodes or shared singletons such as PlayerData. xUnit builds a new instance
 * for each test, so the bar and _shown start fresh, and Dispose ends the run.
 */
using Kavora.Client;
using Kavora.Host;
using Kavora.Play;

namespace Kavora.Tests.Client;

[Collection("client")]
public sealed class LobbyBarTests : IDisposable
{
    private readonly ClientRun _run = new();
    private readonly BarTopGame _bar;
    private readonly List<long> _shown = [];

    public LobbyBarTests()
    {
        var canvas = _run.World.NewCanvas("canvas", _run.World.Scenes.Current);
        _bar = GameTopBar.Place(canvas, new SlotTheme(_run.World, "g001"), "TEST");
        canvas.Attach();
        _bar.SetUserExpImmediately(50, 100, 4);
        _bar.SetUserMoney(1000);
        _run.Frames(2);
        // The listeners come after the starting values and two frames, so nothing from the setup
        // lands in _shown. The cast unboxes, so a level sent as an int instead of a long would
        // throw.
        NotificationCenter.AddListener(SlotEventKey.SlotLevelUp, level => _shown.Add((long)level!));
        NotificationCenter.AddListener(SlotEventKey.SlotLevelUpBig, level => _shown.Add((long)level!));
    }

    public void Dispose() => _run.Dispose();

    [Fact]
    public void Each_reported_level_up_is_shown_once_and_paid_once()
    {
        bool reelsStand = false;
        // The bar asks this before it shows a level-up. While it answers false, both updates have
        // to wait, which is why _shown is still empty after more than three seconds.
        _bar.m_funcCanShowLevelUp = () => reelsStand;
        _bar.SetUserExp(Update(5, "10", Gs.EnumLevelUpType.LvupNormal, 200));
        _run.Seconds(.3f);
        _bar.SetUserExp(Update(6, "25", Gs.EnumLevelUpType.LvupBig, 300));
        _run.Seconds(3);
        Assert.Empty(_shown);
        // With level-ups waiting, the bar stands full, although the latest update reports only 25
        // of 100. That quarter is expected once both have been shown.
        Assert.Equal(1, Part());

        reelsStand = true;
        _run.FramesUntil(() => _bar.m_LevelUp!.Enabled && _bar.m_LevelUp.btnCollect.Interactable);
        Assert.False(GamePauseSystem.CheckActTypeCanRun(GamePauseSystem.ActType.LowLevel));
        // Nothing presses btnCollect here, so the big level-up has to move on without the player.
        // Acts of LowLevel stay blocked until both levels are announced.
        _run.FramesUntil(() => _shown.Count == 2);
        Assert.True(GamePauseSystem.CheckActTypeCanRun(GamePauseSystem.ActType.LowLevel));
        _run.Seconds(2);
        Assert.Equal([5, 6], _shown);
        Assert.Equal(.25f, Part(), .01f);
        // 1000 at the start plus 200 and 300 makes 1500. A reward paid twice, or on only one of
        // the two sides, would break the pair.
        Assert.Equal((1500, 1500), (_bar.m_unaUserCoinNum.m_decEndNum, PlayerData.Instance.MoneyNum));
    }

    [Fact]
    public void A_booster_multiplies_only_the_coins()
    {
        // The factor comes from Const01, not from the X2 in the type: 1,500,000 times 3 shows as
        // 4.5M, while the 20 VIP points stay as they are.
        var row = new Ss.Event { ID = 1, Start = 0, End = long.MaxValue, Type = "Level_Reward_X2", Const01 = 3 };
        EventManager.GetInstance().OnRecvEventSchedule(new Ts.EventList { EventList_ = new Ss.EventList { List = { row } } });
        Assert.True(_bar.m_LvEvt.Active);
        Assert.Contains(new BannerStrip(_run.NewNode()).Node.FindAll<Label>(), line => line.Text == "LEVEL BONUS X3");
        var update = Update(5, "10", Gs.EnumLevelUpType.LvupNormal, 1_500_000);
        update.CurrLvReward.LvUpVipPoints = 20;
        _bar.SetUserExp(update);
        _run.FramesUntil(() => _bar.m_BarTopLevelUp.m_bShowing);
        var banner = _bar.m_BarTopLevelUp;
        Assert.Equal(("4.5M", "20", "X3"), (banner.m_txtLvUpReward_Num.Text, banner.m_txtVipPoints_Num.Text, banner.m_BurstMulTxt.Text));
    }

    [Theory]
    [InlineData(Gs.EnumLevelUpType.LvupNone)]
    [InlineData(Gs.EnumLevelUpType.LvupNormal)]
    [InlineData(Gs.EnumLevelUpType.LvupBig)]
    public void Missions_open_with_their_level_however_a_server_shows_that(Gs.EnumLevelUpType type)
    {
        // Missions open at level 10 here. The player goes from 9 straight to 11, so the icon must
        // unlock when the level is passed, not only when it is hit exactly.
        GameData.Instance.GetFixedMapDataManager().SetMap(new Ss.FixedMap { Map = { [21202] = new Ss.Fixed { Value = "10" } } });
        PlayerData.Instance.LvNum = 9;
        var icon = new MissionUIMiniIconManager(new Node(_run.NewNode("place"), "icon"));
        _run.Frames(2);
        Assert.True(icon.IsOn && icon.m_Lock.Active);
        GameData.Instance.MissionDataList = new Ts.MissionDataList { List = { new Ts.MissionData { Status = Ts.EnumMissionStatus.MissionActive } } };
        _bar.SetUserExp(Update(11, "10", type, 200));
        _run.FramesUntil(() => icon.m_MissionObject.Active);
        Assert.False(icon.m_Lock.Active);
    }

    /// <summary>A server may count the bet that fills the bar and raise the player with the next one.</summary>
    [Theory]
    [InlineData(99, 500, "NEXT LEVEL UP REWARD", "500 COINS", "XP REQUIRED TO LEVEL UP", "1")]
    [InlineData(100, 500, "NEXT LEVEL UP REWARD", "500 COINS", "XP REQUIRED TO LEVEL UP", "0")]
    [InlineData(100, 0, "LEVEL 300", "THE HIGHEST LEVEL")]
    public void The_level_panel_promises_only_levels_that_there_are(int experience, ulong reward, params string[] lines)
    {
        var player = PlayerData.Instance;
        (player.LvNum, player.currentLvExpNum, player.currentLvMaxExpNum) = (300, experience, 100);
        // The reward of the next level decides which panel appears: 0 means there is no further
        // level. Otherwise the last line is the missing experience, 100 - 99 = 1, or 0 when the
        // bar is already full.
        player.playerLevelNext = new Ts.PlayerLevel { LvUpGetCoins = reward };
        _bar.Btn_UserLevel();
        Assert.Equal(lines, _bar.levelInfoGroup.Node.FindAll<Label>(false).Select(line => line.Text));
    }

    /// <summary>Of each level that was reached or passed, the first machine whose screen exists and that the server has opened.</summary>
    [Fact]
    public void A_leap_of_levels_offers_each_new_machine_once_its_show_is_over()
    {
        BakedContent.Load(_run.World, Path.Combine(SourceTree.Root, "out", "content"), "LobbyScene");
        var manager = new GameManager(_run.NewNode());
        _run.Frames();
        // G008 is left out on purpose of the check: machine 8 is in the list below but has no
        // screen to open.
        foreach (string game in (string[])["G005", "G006", "G007", "G009", "G010"])
        {
            MachineScenes.Register(_run.World, game, node => new Label(node, new TextLook(20)));
        }

        // The bar goes from level 4 to 11. Machine 5 belongs to level 4, which was already
        // reached; at level 5, machine 6 is marked as coming soon and 8 has no screen, so 7 is
        // offered; 9 follows for level 9. Machine 10 needs level 12 and comes only with the second
        // update.
        PlayerData.Instance.slotSetList = new Ss.SlotSetList { List = { Slot(5, 4), Slot(6, 5), Slot(8, 5), Slot(7, 5), Slot(9, 9), Slot(10, 12) } };
        PlayerData.Instance.slotSetList.List[1].Mark = (int)Ss.EnumSlotMarkType.SlotMarkComingSoon;
        _bar.SetUserExp(Update(11, "10", Gs.EnumLevelUpType.LvupNormal, 200));
        Assert.True(manager.bSlotGameBottomBarChangeMaxBet);

        var hint = NewMachineHint.Instance!;
        _run.FramesUntil(() => hint.btnPlayNow.Interactable);
        Assert.Equal(7, hint.iGameID);

        // The big level-up takes longer than the offer, which waits unseen.
        _bar.SetUserExp(Update(12, "10", Gs.EnumLevelUpType.LvupBig, 200));
        _run.Seconds(10);
        Assert.False(hint.Node.Visible);
        // Machine 7 comes round again because the big level-up interrupted its offer. The button
        // going dead marks the end of one offer before the next is awaited.
        foreach (int game in (int[])[7, 9, 10])
        {
            _run.FramesUntil(() => hint.Node.Visible && hint.btnPlayNow.Interactable);
            Assert.Equal(game, hint.iGameID);
            _run.FramesUntil(() => !hint.btnPlayNow.Interactable);
        }

        static Ss.SlotSet Slot(int id, int level) => new() { ID = id, UnlockLV = level };
    }

    [Fact]
    public void A_menu_that_is_pressed_twice_at_once_closes_as_soon_as_it_can()
    {
        _bar.Btn_System();
        _run.Frames(2);
        // The second press comes two frames after the first, too early to close the panel. It must
        // be kept rather than dropped: the panel still stands after .2 seconds and is gone a
        // second later.
        _bar.Btn_System();
        _run.Seconds(.2f);
        Assert.True(_bar.m_goSystemPanel.Active);
        _run.Seconds(1);
        Assert.False(_bar.m_goSystemPanel.Active);
    }

    /// <summary>
    /// The maximum is fixed at 100, so the experience text reads as a percentage of the bar.
    /// </summary>
    private static Gs.PlayerUpdInfo Update(long level, string experience, Gs.EnumLevelUpType type, long coins) => new()
    {
        CurrLv = level,
        CurrLvNowExp = experience,
        CurrLvMaxExp = "100",
        LvUpType = type,
        CurrLvReward = new Gs.PlayerLevelReward { LvUpCoins = coins },
    };

    private float Part() => _bar.experienceBarMaskRectTransform.Scale.X / _bar.experienceBarMaskMaxScale;
}
