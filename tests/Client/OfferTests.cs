/*
 * Checks the client's offers without any server: the VIP panel, the promotion popups, the one-time
 * offer's chests and the items that bring coins back. Each test fills the game's data or hands a
 * manager a reply built here, advances the clock of its ClientRun and reads what the panel or
 * manager then shows. The helpers at the end turn rows into serialized replies whose times are
 * counted from Now, the moment at which the client's clock starts.
 */
using System.Net;
using Google.Protobuf;
using Kavora.Client;
using Kavora.Host;

namespace Kavora.Tests.Client;

[Collection("client")]
public sealed class OfferTests : IDisposable
{
    private const long Now = 1_772_452_800;

    private readonly ClientRun _run = new(now: DateTimeOffset.FromUnixTimeSeconds(Now));

    public void Dispose() => _run.Dispose();

    /// <summary>Progress follows the player's own level, the page and the marker also an event's.</summary>
    [Theory]
    [InlineData(1, 0, 1500, "75%", true, 0, 2)]
    [InlineData(1, 0, 2500, "125%", true, 0, 2)]
    [InlineData(4, 0, 1000, "50%", true, 3, 5)]
    [InlineData(3, 6, 1000, "50%", false, 2, 7)]
    [InlineData(7, 0, 1000, "", false, 3, 7)]
    public void The_vip_panel_shows_level_and_progress(uint level, uint eventLevel, ulong points, string percent, bool isUpper, int place, int next)
    {
        // An event's level takes the place of a lower own level. On the upper page the place is
        // the level less 1, so 4 gives 3; on the lower one it is the level less 4, so event level
        // 6 gives 2 and 7 gives 3. The next level ends at 7.
        PlayerData.Instance.vipInfo = new Ts.VipInfo { Lv = level, Points = points, EventLv = eventLevel, EventRemainSec = eventLevel > 0 ? 90_061u : 0 };
        GameData.Instance.pb_vipLevelList = new Ss.VipLevelList();
        GameData.Instance.pb_vipLevelList.List.Add(
            Enumerable.Range(1, 7).Select(row => new Ss.VipLevel { VipLv = (uint)row, VipUpPoint = 2000, BuyCoinMulti = 13 }));
        var panel = new VipPanelMgr(_run.NewNode("vip"));
        panel.ShowVipGroup();
        _run.Seconds(.5f);

        // Percent is points over the 2000 that each row asks for: 1500 gives 75%, and 2500 gives
        // 125%, as it is not capped. The last level has nothing to reach and shows a wording
        // instead.
        Assert.Equal(percent, panel.txtVipLevelPercent.Enabled ? panel.txtVipLevelPercent.Text : "");
        Assert.Equal(level == 7, panel.Node.FindAll<Label>(false).Any(static label => label.Text == Wording.Of("vip_last")));
        // Badges are counted from level 1, hence the 1 added to the index. If none is active the
        // sum is 0, which matches no case.
        Assert.Equal(next, 1 + Array.FindIndex(panel.m_LevelNextVipImage, static badge => badge.Node.Active));
        Assert.Equal(eventLevel == 0, panel.m_LevelNextVipImage[0].Node.Parent!.Visible);
        Assert.Equal((!isUpper, isUpper), (panel.btnTop.Interactable, panel.btnBot.Interactable));
        Assert.Equal((1f, panel.listVipLv_YPos[place] - 1), (panel.cvGroupPlayerCirrentVipLv.Alpha, panel.rtPlayerCurrentVipLv.Y));
        // 90,061 seconds are 25 hours, 1 minute and 1 second; the hours run on past 24 instead of
        // turning into days.
        Assert.Equal((eventLevel > 0, eventLevel > 0 ? "25:01:01" : "00:00:00"),
            (panel.goVipUpGrade.Active, panel.goVipUpGrade.Active ? panel.txtVipUpGradeCD.Text : "00:00:00"));
        // The multiplier is kept in tenths, so 13 reads as 1.3.
        Assert.Equal("x1.3", panel.listVipLv_1[0].Text);

        // Between two sheets the values would stand below the wrong level.
        panel.scrollRect!.OnWheel(-1);
        _run.Seconds(1);
        Assert.Equal((panel.fScrollMaxPosX, panel.fPosBarX_Max), (panel.rtContent.X, panel.rtCurrentPosBar.X));
        panel.Btn_Top();
        _run.Seconds(1);
        Assert.Equal(0, panel.rtContent.X);
        Assert.Empty(_run.Errors);
    }

    [Theory]
    [InlineData(61, "00:00:59")]
    [InlineData(121, null)]
    public void The_vip_event_runs_out_also_while_its_panel_is_closed(int later, string? left)
    {
        PlayerData.Instance.vipInfo = new Ts.VipInfo { Lv = 1, EventLv = 2, EventRemainSec = 120 };
        // The quarter second keeps the reading off the border between two seconds: 120 less 61.25
        // leaves 58.75, shown as 59. The panel is made only afterwards, so the time has to run
        // without it.
        _run.Seconds(later + .25f);
        var panel = new VipPanelMgr(_run.NewNode("vip"));
        panel.ShowVipGroup();
        Assert.Equal(left, panel.goVipUpGrade.Active ? panel.txtVipUpGradeCD.Text : null);
    }

    /// <summary>Lists of several types become one row, shown one by one by their numbers; what has expired meanwhile is left out.</summary>
    [Fact]
    public void Promotions_show_one_at_a_time_in_order()
    {
        PopupLayers.Install();
        foreach (string key in (string[])["a", "b", "c", "late"])
        {
            _run.World.Scenes.Register(key, node => new AdPopupWindow(node) { antZoom = PanelKit.Zoom(node.Fill()) });
        }

        var manager = new GlobalPopupManager(new Node(_run.World.Scenes.Lasting, "promotions"));
        // By number the order is a, b, late, unknown, c. Late ends after two seconds, while a is
        // still showing, and unknown has no registered scene, so neither may appear or hold up c.
        manager.ReceiveAdvertisementList(List(2, (30, "c", 600), (25, "late", 2), (26, "unknown", 600)));
        manager.ReceiveAdvertisementList(List(5, (20, "b", 600)));
        manager.ReceiveAdvertisementList(List(3, (10, "a", 600)));
        var shown = new List<string>();
        while (manager.adCurrentShow is { } current)
        {
            _run.Seconds(3);
            shown.Add(current.PrefabID);
            var open = _run.World.Root.FindAll<AdPopupWindow>(false);
            // Exactly one window may be open, and it must be the one that the manager takes for
            // the current.
            Assert.Same(current.adPopupWindow, Assert.Single(open));
            open[0].Btn_Close();
            _run.Seconds(1);
        }

        Assert.Equal(["a", "b", "c"], shown);
        // Once the row is empty, the promotions must no longer hold back other popups.
        Assert.False(PopupManager.GetInstance().NeedPending());

        // While something else shows, a new list is dropped.
        PopupManager.GetInstance().OnShowUI("other");
        manager.ReceiveAdvertisementList(List(3, (40, "a", 600)));
        Assert.Empty(manager.listAdWaitShow!);
    }

    [Fact]
    public void The_first_quest_is_announced_at_its_level_and_its_end_closes_once()
    {
        PopupLayers.Install();
        _run.World.Scenes.Register("quest", node => new AdPopupWindow(node) { antZoom = PanelKit.Zoom(node.Fill()) });
        var manager = new GlobalPopupManager(new Node(_run.World.Scenes.Lasting, "promotions"));
        var row = new Ts.Advertisement { AdName = "myfirstKavQuest", PrefabID = "quest", PlayerType = 2, PlayerTypeID = 12 };
        (row.StartTime, row.EndTime) = (Time(0), Time(600));
        foreach (int level in (int[])[11, 12])
        {
            // The level is told before the list arrives, since the row is meant for level 12
            // alone. At 11 no window opens, at 12 one does, which is the level less 11.
            manager.UpdateAdEventTypeTS(9, true, level);
            manager.ReceiveAdvertisementList(Reply(new Ts.AdvertisementList { AdEventType = 9, List = { row } }));
            _run.Seconds(2);
            Assert.Equal(level - 11, _run.World.Root.FindAll<AdPopupWindow>(false).Count);
        }

        var end = new MyFirstKavQuestEndPopupZoomController(_run.NewNode("end")) { isAutoCose = true };
        int closed = 0;
        end.AddListenerOnClose(() => closed++);
        _run.Seconds(2.7f);
        // Closing by hand meets a popup that also closes by itself. Whichever comes first, the
        // listener hears of one closing, and the further second below would reveal a late one.
        end.Close();
        _run.Seconds(.4f);
        Assert.Equal((1, false), (closed, end.Exists()));
        _run.Seconds(1);
        Assert.Equal(1, closed);
        Assert.Empty(_run.Errors);
    }

    [Theory]
    [InlineData("3 3 3 3 1", -1, 5, true)]
    [InlineData("3 3 3 3 1", 60, 5, false)]
    [InlineData("3 3 3 3 3 2 2", 60, 6, true)]
    [InlineData("3", 60, 0, false)]
    public void The_offers_current_chest_is_the_first_that_is_not_collected(string statuses, int waits, uint day, bool isReady)
    {
        var info = new Ts.OneTimeOfferResponse { IsEnable = true };
        uint[] given = [.. statuses.Split(' ').Select(uint.Parse)];
        // Goes from day 30 down to day 1, so the manager cannot take a chest's place in the list
        // for its day. Days without a given status get 0.
        info.List.Add(Enumerable.Range(1, 30).Reverse().Select(number => new Ts.OneTimeOffer
        {
            Days = (uint)number,
            Status = given.ElementAtOrDefault(number - 1),
            CountdownTime = Now + waits,
        }));
        var offer = OneTimeOfferManager.GetInstance();
        offer.OnRecvOneTimeOfferInfo(Reply(info));
        // Status 3 is passed over as collected. Status 1 is ready once its countdown has ended, so
        // day 5 is ready at -1 and not at 60, while status 2 is ready in spite of 60 seconds left.
        // With "3" alone the rest have status 0, and the progress is 0.
        Assert.Equal((true, day, isReady), (offer.IsEnable, offer.Progress, offer.IsChestAvailable));

        // Too few chests are no state at all.
        info.List.RemoveAt(0);
        offer.OnRecvOneTimeOfferInfo(Reply(info));
        // The second reply holds 29 chests and is ignored, so the 30 of the first remain.
        Assert.Equal(30, offer.Info!.List.Count);
    }

    [Theory]
    [InlineData("1+ 2- 3+", 3)]
    [InlineData("0- 5-", 0)]
    [InlineData("5-", -1)]
    public void The_last_item_that_is_on_brings_coins_back(string items, int expected)
    {
        var pack = new Ts.PlayerItemCashBack();
        foreach (string item in items.Split(' '))
        {
            uint key = uint.Parse(item[..^1], null);
            pack.Body[key] = new Ts.PlayerItemCashBackInfo { IsEnable = item[^1] == '+', BackRate = key };
        }

        var manager = CashBackItemManager.Instance();
        manager.SetPlayerItemStatusAndNotify(new Ts.PlayerItemStatus { Body = { ["CashBack"] = new Ts.PlayerItemPack { CashBack = pack } } });
        // Key and rate are the same number, so the rate tells which item was chosen. With none
        // switched on, the item under key 0 is taken although it is off; without that one there is
        // no item, and -1 keeps this apart from a rate of 0.
        Assert.Equal(expected, (int?)manager.GetNowCashBackInfo()?.BackRate ?? -1);
    }

    private static RequestResultInfo List(long type, params (long Id, string Key, int Seconds)[] rows)
    {
        var list = new Ts.AdvertisementList { AdEventType = type };
        list.List.Add(rows.Select(row => new Ts.Advertisement { AdID = row.Id, PrefabID = row.Key, StartTime = Time(0), EndTime = Time(row.Seconds) }));
        return Reply(list);
    }

    /// <summary>
    /// T and Z are quoted to stand as plain letters. The Z holds true because a time made from Unix
    /// seconds is in UTC.
    /// </summary>
    private static string Time(int seconds) => DateTimeOffset.FromUnixTimeSeconds(Now + seconds).ToString("yyyy-MM-dd'T'HH:mm:ss'Z'", null);

    /// <summary>
    /// The message travels as bytes, so the manager reads its own copy, and a test may go on
    /// changing the message it built.
    /// </summary>
    private static RequestResultInfo Reply(IMessage message) => new(null, 0, 0, HttpStatusCode.OK, new ArrayBuffer(message.ToByteArray()));
}
