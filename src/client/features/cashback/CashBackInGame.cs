/*
 * Keeps a machine's cash-back icon in step with the event and the player's reward. The first frame
 * fills the view from CashBackManager and then subscribes: network replies refresh the reward,
 * while notifications of events opening and closing refresh the rate and countdown. OnDestroyed
 * takes the same four subscriptions back.
 */
namespace Kavora.Client;

/// <summary>The cash-back event's icon in a machine: time left, rate and the coins gathered so far.</summary>
public partial class CashBackInGame : Component
{
    [Scene] public UICountDown vUICountDown = null!;
    [Scene] public CashBackInGameHint vHint = null!;
    [Scene] public Label vReward = null!;
    [Scene] public Label vRate = null!;

    private NetworkManager? _networkManager;
    private CashBackManager _cashBackManager = null!;
    /// <summary>
    /// The event on show, or null; OnEventClosed compares its ID with that of the event that
    /// closed.
    /// </summary>
    private Ss.Event? _event;

    public void OnClick()
    {
        SoundSystemCommon.Sound(SoundSystemCommon.CommonAudioSource.SE_Common_PressButton);
        vHint.ToggleHint();
    }

    protected override void OnCreated()
    {
        _networkManager = GameManager.Instance?.GetNetworkManager();
        _cashBackManager = CashBackManager.GetInstance();
    }

    protected override void OnFirstFrame()
    {
        _event = CashBackManager.ActiveEvent;
        SetViewWhenEventOnOff(_event);
        SetViewWhenSpin(_cashBackManager.Info);
        _networkManager?.AddEventListener(Ts.EnumRequestCmd.CommandSendPlayerCashBack, OnRecvCashBackInfo);
        _networkManager?.AddEventListener(Ts.EnumRequestCmd.CommandSettlePlayerCashBack, OnRecvSettleCashBack);
        NotificationCenter.AddListener(NotificationCenter.EVENT_ACTIVE, OnEventActive);
        NotificationCenter.AddListener(NotificationCenter.EVENT_CLOSED, OnEventClosed);
    }

    protected override void OnDestroyed()
    {
        // The network manager may be destroyed before this icon, so it is checked first; the
        // notification listeners are removed in either case.
        if (_networkManager.Exists())
        {
            _networkManager.RemoveEventListener(Ts.EnumRequestCmd.CommandSendPlayerCashBack, OnRecvCashBackInfo);
            _networkManager.RemoveEventListener(Ts.EnumRequestCmd.CommandSettlePlayerCashBack, OnRecvSettleCashBack);
        }

        NotificationCenter.RemoveListener(NotificationCenter.EVENT_ACTIVE, OnEventActive);
        NotificationCenter.RemoveListener(NotificationCenter.EVENT_CLOSED, OnEventClosed);
    }

    /// <summary>
    /// Takes null for no event, which is how OnEventClosed clears the view.
    /// </summary>
    private void SetViewWhenEventOnOff(Ss.Event? evt)
    {
        AdPopupWindow.Follow(evt, vUICountDown, OnCashBackEventEnd);
        vRate.Text = CashBackText.Rate(CashBackManager.GetRate(evt));
    }

    /// <summary>
    /// Before any cash-back info has arrived, info is null and CashBackText.Reward gets null.
    /// </summary>
    private void SetViewWhenSpin(Ts.PlayerCashBack? info) => vReward.Text = CashBackText.Reward(info?.Reward);

    /// <summary>
    /// The reply only signals a change: the amount is read from the manager's Info, not from
    /// result.
    /// </summary>
    private void OnRecvCashBackInfo(RequestResultInfo result) => ReplyGuard.Take(
        ClientErrorModuleEnum.CashBackInGameError, "OnRecvCashBackInfo error:", () => SetViewWhenSpin(_cashBackManager.Info));

    private void OnRecvSettleCashBack(RequestResultInfo result) => ReplyGuard.Take(
        ClientErrorModuleEnum.CashBackInGameError, "OnRecvSettleCashBack error:", () => SetViewWhenSpin(_cashBackManager.Info));

    /// <summary>
    /// The countdown is stopped before its closing text is written. The rate stays until the
    /// closing notification comes.
    /// </summary>
    private void OnCashBackEventEnd()
    {
        vUICountDown.Enabled = false;
        vUICountDown.SetTimesUpText();
    }

    private void OnEventActive(object? payload)
    {
        // The notification is shared by events of other types, so the payload is filtered by type.
        if (payload is Ss.Event { Type: CashBackItemManager.CASH_BACK_KEY } evt)
        {
            _event = evt;
            SetViewWhenEventOnOff(evt);
        }
    }

    private void OnEventClosed(object? payload)
    {
        // The ID must match too: if event 8 has replaced event 7 on the icon, a late closing of 7
        // leaves 8 standing.
        if (payload is Ss.Event { Type: CashBackItemManager.CASH_BACK_KEY } evt && evt.ID == _event?.ID)
        {
            _event = null;
            SetViewWhenEventOnOff(null);
        }
    }
}
