/*
 * Tests stamps from the server's message to the screen: the queue of dialogs, the album and its
 * history, the single stamp cell, the lucky spin and the bet meter. The constructor signs in to
 * test servers and waits for the lucky spin data, so tests start with a loaded album. Tell passes
 * a message to the client as if the server had sent it unasked. LuckySpin swaps the static send
 * hook for scripted replies, so the outcome of a spin is known; a test that wants other replies
 * sets the hook again after calling it.
 */
using System.Globalization;
using Kavora.Client;
using Kavora.Cluster;
using Kavora.Host;
using Quality = Pb.TsProtocol.StampQuality;

namespace Kavora.Tests.Client;

/// <summary>The stamp album, what is shown about it, and its lucky spin.</summary>
[Collection("client")]
public sealed class StampTests : IDisposable
{
    private readonly NetRun _run = new();

    public StampTests()
    {
        // The screens are registered before signing in, so that they are known when the login or a
        // test opens one.
        new FeatureScreens().Register(_run.Client.World);
        _run.SignIn();
        _run.Network.OnLoginToLobby();
        // The data comes some frames after the login. Starting earlier would let a late reply
        // overwrite what a test puts in its place.
        _run.Client.FramesUntil(Album.HasLuckySpinData);
    }

    private StampSystem Album => _run.Manager.GetStampSystem();

    public void Dispose() => _run.Dispose();

    /// <summary>What came last is shown first, mail at the end; the game stands still as long as anything is shown.</summary>
    [Fact]
    public void Stamps_wait_in_their_order_and_reach_the_album_when_they_are_shown()
    {
        int closings = 0;
        NotificationCenter.AddListener(StampEventKey.STAMP_DIALOG_ALL_CLOSED, () => closings++);
        _run.Manager.ChangeStampsNotifications();
        // While the album may not open, arriving stamps only queue up; the count of owned stamps
        // below is still 0.
        Album.CanOpen = false;
        Tell(Ts.EnumRequestCmd.CommandSendStampPackGain, new Ts.StampMailCollectList { Packs = { new Ts.StampPack { OpenPack = "common", Records = { Record("g005") } } } });
        Tell(Ts.EnumRequestCmd.CommandSendStampGain, new Ts.StampHistory { Records = { Record("g001") } });
        Tell(Ts.EnumRequestCmd.CommandSendStampGain, new Ts.StampHistory { Records = { Record("g007") } });
        Assert.Equal(0, Album.GetCurSeason()!.OwnStamps);

        Album.CanOpen = true;
        Assert.True(Album.CheckPendingStampPack());
        // The first call has opened the queue, so a second one finds nothing to start.
        Assert.False(Album.CheckPendingStampPack());
        // g007 came last and is shown first, then g001. g005 came first of all, but in a mail
        // pack, and so goes to the end.
        foreach (string stamp in (string[])["g007", "g001", "g005"])
        {
            _run.Client.Seconds(4);
            // A stamp enters the album when its turn comes: it is now the newest record, with an
            // amount of 1.
            Assert.Equal((stamp, 1), (Album.GetStampRecordData()[0].StampId, Album.GetStamp(stamp)!.Amount));
            // Only this stamp came in a pack, which has to be opened before the stamp can be
            // taken.
            if (stamp == "g005")
            {
                _run.Press("Button_OpenPack");
                _run.Client.Seconds(5);
            }

            _run.Press("Button_Take");
            // The second press must do nothing. If it also took the next stamp, the next turn of
            // the loop would find the wrong one.
            _run.Press("Button_Take");
        }

        _run.Client.Seconds(1);
        // The closing notice comes once for the whole queue, not once for each dialog.
        Assert.Equal((1, false, 3, 3), (closings, Album.IsStampPopping, Album.GetCurSeason()!.OwnStamps, Album.GetStampRecordData().Count));
        Assert.Equal(GamePauseSystem.ActType.LowLevel, GamePauseSystem.GetCurrentPauseInfo().PauseLevel);
    }

    [Fact]
    public void A_page_of_the_album_names_the_prize_of_its_book()
    {
        var album = (StampManager)_run.Client.World.Scenes.Make("Stamp_Panel", _run.Client.World.NewCanvas("canvas").Attach());
        _run.Client.Seconds(1);
        album.BookListInit();
        // The second book is used, so a page that names the first book's prize whatever was
        // clicked would be noticed.
        var book = Album.GetCurSeason()!.Sets[1];
        album.OnStampPageClick(book.Id);
        // The reward is a number in text form; N0 groups its digits, so 1234567 reads 1,234,567.
        string prize = ServerNumber.Decimal(book.Reward).ToString("N0", CultureInfo.InvariantCulture);
        Assert.Contains(prize, album.m_StampRewardText.Text, StringComparison.Ordinal);
    }

    /// <summary>The album is held: what the server lists later are only new rewards.</summary>
    [Fact]
    public void A_later_list_changes_rewards_only_and_the_history_keeps_the_newest_hundred()
    {
        // The same stamp twice gives an amount of 2, but counts as one owned stamp.
        Tell(Ts.EnumRequestCmd.CommandSendStampGain, new Ts.StampHistory { Records = { Record("g001"), Record("g001", false) } });
        // The season is cloned, because changing the album's own object would make the comparison
        // below meaningless.
        var list = new Ts.StampYear { Year = Album.GetCurSeason()!.Year, Seasons = { Album.GetCurSeason()!.Clone() } };
        list.Seasons[0].OwnStamps = 9;
        list.Seasons[0].Sets[0].Reward = "77";
        list.Seasons[0].Sets[0].Stamps[0].Amount = 5;
        Tell(Ts.EnumRequestCmd.CommandSendStampList, list);
        var set = Album.GetCurSeason()!.Sets[0];
        // Of the three changed values only the reward 77 is taken over; the server's 9 owned
        // stamps and amount of 5 are ignored.
        Assert.Equal((1, "77", 2), (Album.GetCurSeason()!.OwnStamps, set.Reward, set.Stamps[0].Amount));

        // With the two records from above there are 105. The newest 100 stay, newest first, so
        // timestamps run from 102 down to 3.
        Album.AddStampRecords(Enumerable.Range(0, 103).Select(i => new Ts.StampRecord { Timestamp = i }));
        Assert.Equal((100, 102, 3), (Album.GetStampRecordData().Count, Album.GetStampRecordData()[0].Timestamp, Album.GetStampRecordData()[^1].Timestamp));
    }

    /// <summary>
    /// The count shows the doubles, one less than the amount and at most 99: 2 gives + 1, while 100
    /// and 250 both give + 99. A new stamp shows its new mark instead of the count, even with an
    /// amount of 3.
    /// </summary>
    [Theory]
    [InlineData(0, false, Quality.Common, false, false, "", "Stamp_White_Frame")]
    [InlineData(1, false, Quality.Rare, false, false, "", "Stamp_Red_Frame_Get")]
    [InlineData(2, false, Quality.Rare, false, true, "+ 1", "Stamp_Red_Frame_Get")]
    [InlineData(3, true, Quality.Lucky, true, false, "", "Stamp_Gold_Frame_Get")]
    [InlineData(100, false, Quality.Lucky, false, true, "+ 99", "Stamp_Gold_Frame_Get")]
    [InlineData(250, false, Quality.Lucky, false, true, "+ 99", "Stamp_Gold_Frame_Get")]
    public void A_stamp_tells_whether_it_is_owned_new_or_double(int amount, bool isNew, Quality quality, bool showsNew, bool showsCount, string count, string frame)
    {
        var picture = new Picture(frame, _run.Client.World.Art.White.Page, 0, 0, 1, 1, 1, 1);
        // The expected frame is cached under its name, so finding this very picture on the cell
        // proves that the cell asked for that name.
        _run.Client.Content.Cache($"StampBook[{frame}]", picture);
        var cell = new StampItem(_run.Client.NewNode());
        var stamp = Album.GetStamp("g001")!.Clone();
        (stamp.Amount, stamp.New, stamp.Quality) = (amount, isNew, quality);
        cell.DataInit(stamp, 3);
        Assert.Equal((showsNew, showsCount, showsCount), (cell.m_NewIcon!.Active, cell.m_NumIcon!.Active, cell.m_Amount!.Node.Active));
        // When no count is shown the text is compared with itself, because what a hidden label
        // says does not matter.
        Assert.Equal((showsCount ? count : cell.m_Amount.Text, amount > 0, 3), (cell.m_Amount.Text, cell.m_Icon_N.Node.Active, cell.m_ThisStampNumber));
        Assert.Same(picture, cell.m_Background.Picture);
    }

    /// <summary>Wherever the reel stands when the reply comes, the cell that the server chose ends in the middle.</summary>
    [Theory]
    [InlineData(3)]
    [InlineData(10)]
    public void The_reel_stops_on_what_the_server_chose(int cells)
    {
        // Replies come after 1, 41, 81 and more frames, so the reel is in another position each
        // time it learns its result.
        var slot = LuckySpin(cells, hit => 1 + hit * 40);
        for (int hit = 0; hit < cells; hit++)
        {
            // Down and up with no frame between them make a short click, which asks for a single
            // spin.
            slot.OnSpinPonterDownClick();
            slot.OnSpinPonterUpClick();
            // Both buttons are locked while the reel turns; the close button coming back marks the
            // end of the spin.
            Assert.False(slot.m_CloseButton.Interactable || slot.m_SpinButton.Interactable);
            _run.Client.FramesUntil(() => slot.m_CloseButton.Interactable);
            // The views are read from top to bottom and turned into cell numbers. For hit 0 of 3
            // cells they must be 2, 0, 1, with the neighbours taken around the ring.
            Assert.Equal(
                [(hit + cells - 1) % cells, hit, (hit + 1) % cells],
                slot.m_StampSlotItem.OrderByDescending(view => view.Node.LocalPosition.Y).Select(view => Enumerable.Range(0, cells).Single(view.Shows)));
        }

        // All spins are used up, so spinning is closed, while the coins collected so far can be
        // fetched.
        Assert.Equal((false, true), (slot.m_SpinButton.Interactable, slot.m_CheckPrizeButton.Interactable));
    }

    [Fact]
    public void A_cell_of_the_lucky_spin_shows_all_that_it_pays()
    {
        var slot = LuckySpin(2, _ => 1, new Ts.LuckySpinCell { Type = "coin", Value = "12500000" });
        Assert.Equal("12.5M", slot.m_StampSlotItem.Single(static view => view.Shows(0)).m_CoinsText.Text);
    }

    /// <summary>The great cell may hold anything, and the collected sum was told before: another server's answer may say nothing.</summary>
    [Fact]
    public void What_the_lucky_spin_has_won_is_paid_whatever_the_servers_leave_unsaid()
    {
        // The first cell is the one hit, and its value is no number, so anything that parses it as
        // coins would fail here.
        var slot = LuckySpin(2, _ => 1, new Ts.LuckySpinCell { Type = "super", Value = "grand" });
        slot.OnSpinPonterDownClick();
        slot.OnSpinPonterUpClick();
        _run.Client.FramesUntil(() => slot.m_CloseButton.Interactable);
        Assert.True(slot.m_StampSlotItem.Single(static view => view.Shows(0)).m_SuperObj.Active);

        decimal before = PlayerData.Instance.MoneyNum;
        // The hook is replaced only now, since the spin above needed the scripted one. The reply
        // is empty and arrives both ways, by callback and by event.
        NetworkManager.SendInterfaceTs = request =>
        {
            var reply = NetDataTests.Reply((Ts.EnumRequestCmd)request.OldResponseCmdInt, new Ts.LuckySpinCollectAck());
            request.Callback?.Invoke(reply);
            _run.Network.InvokeEventListeners(reply);
        };
        slot.OnCheckPrizeClick();
        slot.OnCheckPrizeCollect();
        _run.Client.Seconds(5);
        // The 5 coins come from the status of the last spin reply, as the collecting reply names
        // no sum.
        Assert.Equal((before + 5, false, (string?)null), (PlayerData.Instance.MoneyNum, slot.m_CheckPrizeButton.Interactable, _run.Oops));
    }

    /// <summary>
    /// Either the reply lacks its status, or its hit is 2 where only cells 0 and 1 exist.
    /// </summary>
    [Theory]
    [InlineData(1, false)]
    [InlineData(2, true)]
    public void A_lucky_spin_that_can_stop_nowhere_holds_nobody(int hit, bool hasStatus)
    {
        var slot = LuckySpin(2, _ => 1);
        var ack = new Ts.LuckySpinAck { Hit = hit, Status = hasStatus ? new Ts.LuckySpinStatus { Spins = 1 } : null };
        // This answer arrives inside the request itself, before the reel has had a single frame to
        // turn.
        NetworkManager.SendInterfaceTs = request => request.Callback?.Invoke(NetDataTests.Reply((Ts.EnumRequestCmd)request.OldResponseCmdInt, ack));
        slot.OnSpinPonterUpClick();
        // It is enough that the player is told of the trouble; without a message the wait would
        // not be fulfilled.
        _run.Client.FramesUntil(() => _run.Oops is not null);
    }

    /// <summary>They follow the player's bets, so the album asks for them each time. A server that refuses leaves him those of before.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void The_lucky_spin_waits_for_its_present_prizes(bool isRefused)
    {
        if (isRefused)
        {
            _run.Servers.Faults.On(Faults.Refused, "/lobby/LUCKY_SPIN_ENTRY");
        }

        var album = (StampManager)_run.Client.World.Scenes.Make("Stamp_Panel", _run.Client.World.NewCanvas("canvas").Attach());
        _run.Client.Frames(1);
        // The prizes are still on their way, so this click opens nothing.
        album.OnSlotGameClick();
        Assert.False(album.m_SlotGameObj.Active);
        // A refusal ends the waiting too. The data from the login is still there then, and the
        // next click opens the panel with it.
        _run.Client.FramesUntil(() => !Album.IsWaitingLuckySpinData);
        album.OnSlotGameClick();
        Assert.True(album.m_SlotGameObj.Active);
    }

    [Fact]
    public void A_held_spin_button_spins_until_the_player_stops_it_or_none_is_left()
    {
        var slot = LuckySpin(4, _ => 1);
        slot.OnSpinPonterDownClick();
        // Holding the button this long turns a press into automatic spins; the stop button then
        // stands in the place of the spin button, and letting go must not end the series.
        _run.Client.Seconds(2.2f);
        slot.OnSpinPonterUpClick();
        Assert.Equal((false, true), (slot.m_SpinButton.Node.Active, slot.m_StopButton.Node.Active));
        // Of four spins two have been answered. After the stop, twelve seconds must not use up
        // another one.
        _run.Client.FramesUntil(() => Left == 2);
        slot.OnStopClick();
        _run.Client.Seconds(12);
        Assert.Equal((2, true), (Left, slot.m_SpinButton.Interactable));

        // This time the button is not released and nobody stops the series; it ends when no spin
        // is left, and the spin button comes back locked.
        slot.OnSpinPonterDownClick();
        _run.Client.Seconds(30);
        Assert.Equal((0, true, false, false), (Left, slot.m_SpinButton.Node.Active, slot.m_SpinButton.Interactable, slot.m_StopButton.Node.Active));
    }

    [Fact]
    public void The_meter_follows_the_bet_and_closes_by_itself()
    {
        var meter = BetStampMeter.Place(_run.Client.NewNode());
        _run.Client.Frames(2);
        Bet(1);
        // At the level the player starts with, a bet shows no meter at all; the same bet does so
        // once the level is 5.
        Assert.Equal(0, meter.meterRectTransform.SizeDelta.X);

        PlayerData.Instance.LvNum = 5;
        Bet(1);
        _run.Client.Seconds(1);
        // The width follows the bet, 32 for 1 and 320 for 10, and the icon grows from .82 to its
        // full size.
        Assert.Equal((32, .82f), (meter.meterRectTransform.SizeDelta.X, meter.stampIconRectTransform.Scale.X));
        Bet(10);
        _run.Client.Seconds(1.5f);
        Assert.Equal((320, 1), (meter.meterRectTransform.SizeDelta.X, meter.stampIconRectTransform.Scale.X));
        Assert.True(meter.Node.Active);
        _run.Client.Seconds(3);
        // By now the meter has closed by itself, and hearing the same bet again must not bring it
        // back.
        Bet(10);
        Assert.False(meter.Node.Active);
    }

    /// <summary>A server may have none to tell of before a level.</summary>
    [Fact]
    public void A_new_level_brings_the_album_and_only_with_it_a_bet_tells_of_stamps()
    {
        // Logging out drops the album, and the empty year stands for a server that has no season
        // to tell of yet.
        Album.OnLogout();
        Tell(Ts.EnumRequestCmd.CommandSendStampList, new Ts.StampYear());
        var meter = BetStampMeter.Place(_run.Client.NewNode());
        _run.Client.Frames(2);
        PlayerData.Instance.LvNum = 5;
        Bet(10);
        _run.Client.FramesUntil(() => Album.GetCurSeason() is not null);
        // The bet of 10 came before there was an album, so the meter has stayed empty although the
        // season has arrived since.
        Assert.Equal(0, meter.meterRectTransform.SizeDelta.X);
        Bet(9);
        _run.Client.Seconds(1);
        Assert.NotEqual(0, meter.meterRectTransform.SizeDelta.X);
    }

    private int Left => Album.GetLuckySpinCount();

    private static void Bet(int level) => NotificationCenter.Notify(SlotEventKey.SlotBetChanged, new SlotBetInfo(1, level, 10, level));

    /// <summary>As many spins as cells; each hits the next cell.</summary>
    private StampMiniGameSlot LuckySpin(int cells, Func<int, int> framesToReply, Ts.LuckySpinCell? first = null)
    {
        // Serves as the next hit and as the number of spins used, and it moves on when a request
        // is sent, not when its reply arrives.
        int next = 0;
        var entry = new Ts.LuckySpinEntryAck { Status = new Ts.LuckySpinStatus { Spins = cells, Coins = "0" } };
        // The cells pay 1000, 2000 and so on, so no two look alike and a view can be matched to
        // one cell.
        entry.Cells.Add(Enumerable.Range(0, cells).Select(i => new Ts.LuckySpinCell { Type = "coin", Value = $"{i + 1}000" }));
        entry.Cells[0] = first ?? entry.Cells[0];
        Album.LuckySpinEntryData = entry;
        NetworkManager.SendInterfaceTs = request =>
        {
            int hit = next++;
            // Built at once, with next already raised: the first of four spins reports hit 0 and 3
            // spins left. More requests than cells would give a hit outside the ring.
            var reply = new Ts.LuckySpinAck { Hit = hit, Status = new Ts.LuckySpinStatus { Spins = cells - next, Coins = "5" } };
            _run.Client.World.Outside.After(framesToReply(hit), () => request.Callback!(NetDataTests.Reply(0, reply)));
        };
        var node = _run.Client.NewNode();
        var slot = new StampMiniGameSlot(node, new SoundSysStamp(new Node(node, "sounds")), () => { });
        // Reads the entry stored in the album above, so that has to be set before this call.
        slot.DataInit();
        return slot;
    }

    private static Ts.StampRecord Record(string stamp, bool isNew = true) => new() { StampId = stamp, New = isNew };

    /// <summary>
    /// Goes straight to the event listeners, so no request needs to be open for the message to be
    /// heard.
    /// </summary>
    private void Tell(Ts.EnumRequestCmd command, Google.Protobuf.IMessage record) => _run.Network.InvokeEventListeners(NetDataTests.Reply(command, record));
}
