/*
 * Keeps the panel in step with the server's records and handles its presses. OnCreated measures
 * the bar, starts listening and draws everything; the three network messages are linked at the
 * first frame, and each of them draws anew what it may have changed. A press on a timed bonus goes
 * through Begin, which blocks further presses and notes the bonus, and then sends the request. The
 * reply leads to Fly, which lifts the block and lets the coins fly, and then to a refresh.
 * OnDestroyed takes back all listeners.
 */
namespace Kavora.Client;

/// <summary>All free coins side by side: the wheels, the ball game, the two timed bonuses, and how far the multiplier has come.</summary>
public sealed partial class FreeCoinCollectionUI : LobbyPanel
{
    private const uint ClassFreeCoins = 10;
    private const int LongestAmount = 10;

    public Image[] m_TRN_Progress;
    public Button m_TRN_Btn;
    public Node m_CoolDownGroup;
    public Node m_AvailableGroup;

    public Label m_JPB_Reward;
    public Button m_JPB_Btn;
    public Node m_JPB_Collect;
    public UICountDown m_JPB_CountDown;
    public Image m_JPB_Img;
    public Figure m_JPB_Skeleton;
    public Node m_JPB_Skeleton_Text;

    public Label m_Rich_Reward;
    public Button m_Rich_Btn;
    public Node m_Rich_Collect;
    public UICountDown m_Rich_CountDown;
    public Image m_Rich_Img;
    public Figure m_Rich_Skeleton;

    public Label m_Luc_Reward;
    public Button m_Luc_Btn;
    public Node m_Luc_Collect;
    public UICountDown m_Luc_CountDown;
    public Image m_Luc_Img;
    public Figure m_Luc_Skeleton;

    public Image m_Multiplier;
    public Node m_MulMask;

    private float _mulMaskInitialWidth;

    /// <summary>A press is being handled.</summary>
    private bool _blockUser;

    /// <summary>The bonus whose coins this panel lets fly.</summary>
    private Ts.EnumFreeCoinID _asked;

    private static CollectMenuInfo Timed => CollectMenuInfo.Instance;

    /// <summary>
    /// Draws from the data as they stand and keeps nothing between calls, so it may run as often as
    /// wanted. Records that are missing are logged and leave their entry switched off.
    /// </summary>
    public override void UpdateUI()
    {
        RefreshTrinomen();
        RefreshVivedadAzuv();
        RefreshRichReward();
        RefreshLuckyReward();
        RefreshMultiplier();
    }

    public void OnClickCollectTrinomen() => OpenGame(UIControl.TRINOMEN, m_TRN_Btn);

    public void OnClickCollectJPBall() => OpenGame(UIControl.JACKPOT_BALL_LOADING, m_JPB_Btn);

    public void OnClickCollectRich()
    {
        // Begin has to come before the request: it notes which bonus was asked for, and without
        // that note Fly would ignore the reply and the panel would stay blocked.
        if (Begin(m_Rich_Btn, Ts.EnumFreeCoinID.FreeCoin3Hour))
        {
            FreeCoinRequest.Send(Ts.EnumFreeCoinID.FreeCoin3Hour, this);
            ActionRecordCenter.SendRecord(ClassFreeCoins, 3, "1");
        }
    }

    public void OnClickCollectLucky()
    {
        if (Begin(m_Luc_Btn, Timed.FreeCoinID))
        {
            Timed.SendCollectRequest(this);
            ActionRecordCenter.SendRecord(ClassFreeCoins, 1, "1");
        }
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        // The full width must be read before the first refresh, which overwrites it. Measured
        // afterwards, a bar of 732 that is half full would count as 366, and the next refresh
        // would halve it again.
        _mulMaskInitialWidth = m_MulMask.SizeDelta.X;
        Timed.AddListenerSendCollectRequest(OnReceiveCollectResult);
        FreeCoinRequest.Listen(OnReceiveCollectRichResult);
        UpdateUI();
        OnClose += static () => HotfixManager.Find<Action>("Controller_DailyGuide", "Controller_DailyGuide.Instance.onCurrDailyOver_Csharp")?.Invoke();
        ActionRecordCenter.SendRecord(ClassFreeCoins, 4, "1");
    }

    protected override void OnFirstFrame() => Link(static (link, command, listener) => link.AddEventListener(command, listener));

    /// <summary>
    /// Takes back what OnCreated and OnFirstFrame have registered, since a listener left behind
    /// would still be called and reach into a destroyed panel. The record with "99" is the
    /// counterpart of the "1" sent at the start.
    /// </summary>
    protected override void OnDestroyed()
    {
        FreeCoinRequest.Forget(OnReceiveCollectRichResult);
        Link(static (link, command, listener) => link.RemoveEventListener(command, listener));
        Timed.RemoveListenerSendCollectRequest(OnReceiveCollectResult);
        base.OnDestroyed();
        ActionRecordCenter.SendRecord(ClassFreeCoins, 4, "99");
    }

    /// <summary>Where the server's records of a timed entry are shown.</summary>
    private readonly record struct Entry(
        Ts.EnumFreeCoinID Id, Label Reward, Button Press, Node Collect, UICountDown CountDown, Image Image, Node Skeleton, Node? Text, string Missing);

    private void RefreshTrinomen()
    {
        for (int i = 0; i < m_TRN_Progress.Length; i++)
        {
            // Lights the marks from the left: after two games marks 0 and 1 show and mark 2 stays
            // dim. Games never exceeds the number needed, which is also the number of marks.
            m_TRN_Progress[i].Node.Active = i < WheelsLock.Games;
        }

        m_TRN_Btn.Interactable = WheelsLock.IsOpen;
        m_AvailableGroup.Active = WheelsLock.IsOpen;
        m_CoolDownGroup.Active = !WheelsLock.IsOpen;
    }

    private void RefreshVivedadAzuv() => Refresh(new Entry(
        Ts.EnumFreeCoinID.FreeCoinJpballFree, m_JPB_Reward, m_JPB_Btn, m_JPB_Collect,
        m_JPB_CountDown, m_JPB_Img, m_JPB_Skeleton.Node, m_JPB_Skeleton_Text, "沒有 VivedadAzuv 的免費領幣資訊，freeCoinJpBall = null"));

    private void RefreshRichReward() => Refresh(new Entry(
        Ts.EnumFreeCoinID.FreeCoin3Hour, m_Rich_Reward, m_Rich_Btn, m_Rich_Collect,
        m_Rich_CountDown, m_Rich_Img, m_Rich_Skeleton.Node, null, "沒有 FreeCoin3Hour 的免費領幣資訊，freeCoin = null"));

    private void RefreshLuckyReward() => Refresh(new Entry(
        Ts.EnumFreeCoinID.FreeCoinTemp, m_Luc_Reward, m_Luc_Btn, m_Luc_Collect,
        m_Luc_CountDown, m_Luc_Img, m_Luc_Skeleton.Node, null, "沒有 FreeCoinTemp 的免費領幣資訊，freeCoin = null"));

    /// <summary>
    /// Shows one timed entry as ready, as counting, or as switched off when its record or its time
    /// is missing. The entry carries the id and the nodes but no values, so each call reads the
    /// record anew.
    /// </summary>
    private void Refresh(Entry entry)
    {
        long at = GameData.Instance.GetFreeCoinAvailable(entry.Id);
        if (GameData.Instance.GetFreeCoinData(entry.Id) is not { } record || at < 0)
        {
            World.Log.Error(entry.Missing);
            entry.Press.Interactable = entry.Collect.Active = entry.CountDown.Node.Active = false;
            return;
        }

        entry.Reward.Text = Method.GetLimitMoneyFormat(record.GetFreeCoins, LongestAmount);
        // The moment itself already counts as ready: with a time of 100 the clock still runs at 99
        // and the button shows at 100.
        bool isCounting = ServerClock.Now < at;
        // While a request is out the button stays visible but cannot be pressed, so a refresh in
        // between does not open the way for a second request.
        entry.Press.Interactable = !isCounting && !FreeCoinRequest.IsOut(entry.Id);
        entry.Collect.Active = !isCounting;
        entry.Skeleton.Active = !isCounting;
        entry.Image.Node.Active = isCounting;
        entry.CountDown.Node.Active = isCounting;
        // Only the ball game has this extra node; the other two entries pass null.
        if (entry.Text.Exists())
        {
            entry.Text.Active = !isCounting;
        }

        if (isCounting)
        {
            // When the time is up the same entry is drawn again and turns ready by itself. The
            // callback is set before the clock gets its end, so it is in place whenever the clock
            // runs out.
            entry.CountDown.OnTimesUp = () => Refresh(entry);
            entry.CountDown.SetEndTime(at);
        }
    }

    private void RefreshMultiplier()
    {
        if (GameData.Instance.mulitplier is not { } multiplier)
        {
            World.Log.Error("Multiplier is null");
            return;
        }

        const int Levels = 6;
        // Full levels plus the share of the current one, as a part of six. At level 3 with 50 of
        // 100 points this is (0.5 + 2) / 6, about 0.42, or 305 of 732. A need below 1 shows a full
        // bar and keeps the division away from zero; the cast to float keeps the fraction.
        float part = multiplier.LvUpNeed < 1 ? 1 : (multiplier.Exp / (float)multiplier.LvUpNeed + (multiplier.MulLv - 1)) / Levels;
        m_Multiplier.Fill = part;
        m_MulMask.SizeDelta = m_MulMask.SizeDelta with { X = part * _mulMaskInitialWidth };
    }

    private void OpenGame(UIControl game, Button button)
    {
        // Does nothing while another press is being handled, without a UI system, or when this
        // game is already being called. The block holds until CallUI reports back; the button
        // itself is enabled again only by a refresh.
        if (_blockUser || mUiSystem is not { } screens || screens.IsCallUI(game))
        {
            return;
        }

        _blockUser = true;
        button.Interactable = false;
        PressSound();
        screens.CallUI(game, () => _blockUser = false);
    }

    /// <summary>
    /// Claims the panel for one request and tells whether the caller may send it. On false nothing
    /// has changed. On true the block stays until Fly sees the reply for the same id.
    /// </summary>
    private bool Begin(Button button, Ts.EnumFreeCoinID id)
    {
        if (_blockUser || FreeCoinRequest.IsOut(id))
        {
            return false;
        }

        _blockUser = true;
        _asked = id;
        PressSound();
        button.Interactable = false;
        return true;
    }

    /// <summary>The coins fly with the reply, which comes a moment after the press: they are the server's, and they are there.</summary>
    private void Fly(Button from, Ts.EnumFreeCoinID id)
    {
        // Replies also come for requests that were sent elsewhere, and those must not let coins
        // fly from here. Clearing the id makes sure that one press is answered by one flight. The
        // record must already be stored, as the sum is read from it.
        if (_asked == id)
        {
            _blockUser = false;
            _asked = Ts.EnumFreeCoinID.FreeCoinNone;
            GameManager.Instance!.GetCoinCollectSystem()!.ShowCoin(
                from.Node.WorldPosition, ServerNumber.Decimal(GameData.Instance.GetFreeCoinData(id)!.GetFreeCoins));
        }
    }

    private void OnReceiveCollectResult()
    {
        Fly(m_Luc_Btn, Timed.FreeCoinID);
        RefreshLuckyReward();
    }

    private void OnReceiveCollectRichResult(RequestResultInfo reply) => Take("OnReceiveCollectRichResult: ", () =>
    {
        var result = reply.Read(Ts.GetFreeCoinResult.Parser);
        // The listener is not bound to one bonus, so replies for other ids are passed over.
        // Storing comes first because both the flight and the refresh read the record from the
        // game data.
        if (result.ID == (uint)Ts.EnumFreeCoinID.FreeCoin3Hour)
        {
            FreeCoinRequest.Store(result);
            Fly(m_Rich_Btn, Ts.EnumFreeCoinID.FreeCoin3Hour);
            RefreshRichReward();
        }
    });

    /// <summary>
    /// The reply is not read here, nor in the next two handlers: they draw what the game data hold
    /// by then.
    /// </summary>
    private void OnRecvMultiplier(RequestResultInfo reply) => Take("OnRecvMultiplier: ", RefreshMultiplier);

    private void OnRecvPlayerFreeCoin(RequestResultInfo reply) => Take("OnRecvPlayerFreeCoin: ", UpdateUI);

    /// <summary>
    /// The count of ball games comes from the player's map, so only the wheels depend on this
    /// message.
    /// </summary>
    private void OnRecvPlayerMapInfo(RequestResultInfo reply) => Take("OnRecvPlayerMapInfo: ", RefreshTrinomen);

    private static void Take(string title, Action take) => ReplyGuard.Take(ClientErrorModuleEnum.FreeCoinCollectionUIError, title, take);

    /// <summary>
    /// Adding and removing share this one list, so the two cannot drift apart. Removing works
    /// although the delegates are made anew, since delegates of the same object and method are
    /// equal. Without a living connection there is nothing to link or to take back.
    /// </summary>
    private void Link(Action<NetworkManager, Ts.EnumRequestCmd, NetworkManager.cbOnMessage> change)
    {
        if (NetworkManager.Ins is { Destroyed: false } link)
        {
            change(link, Ts.EnumRequestCmd.CommandSendMultiplier, OnRecvMultiplier);
            change(link, Ts.EnumRequestCmd.CommandSendPlayerFreeCoinMap, OnRecvPlayerFreeCoin);
            change(link, Ts.EnumRequestCmd.CommandSendPlayerMapInfo, OnRecvPlayerMapInfo);
        }
    }
}
