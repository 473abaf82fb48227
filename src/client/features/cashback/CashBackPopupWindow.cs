/*
 * Announces the active cash-back event with its rate and a countdown. OnCreated fetches the
 * managers and fills the view through SetView; while the window is enabled, each reply to a settle
 * request fills it again. The end of the event reaches OnEventEnd, which switches the countdown
 * off.
 */
namespace Kavora.Client;

/// <summary>Announces the cash-back event.</summary>
public class CashBackPopupWindow : AdPopupWindow
{
    public Label vRate;
    public UICountDown mUICountDown;

    private NetworkManager? _networkManager;
    private CashBackManager _cashBackManager = null!;

    public CashBackPopupWindow(Node node)
        : base(node)
    {
        var face = AdKit.Framed(this, "cash_back_title", Btn_Close);
        face.Picture("kit/cash-back", 40, 80, 280);
        vRate = face.Text("", 560, 130, Looks.BigReward with { Size = 110 }, fit: 420);
        face.Paragraph("", 350, 190, 420, 110, Looks.Row with { Size = 28 }, Align.Middle).Says("cash_back_about");
        mUICountDown = new UICountDown(node) { vText = RowKit.Clock(face, 460, 326, "", 54) };
        (m_EventType, m_CountDown) = (CashBackItemManager.CASH_BACK_KEY, mUICountDown);
        AdKit.Ready(this);
    }

    public void SetView(Ts.PlayerCashBack? info)
    {
        var row = CashBackManager.ActiveEvent;
        // GetRate turns hundredths into whole percent, so 1500 is written as 15%; without an
        // active event the label shows 0%.
        vRate.Text = CashBackText.Rate(CashBackManager.GetRate(row));
        Follow(row, mUICountDown, OnEventEnd);
    }

    public void OnTimesUp() => mUICountDown.Enabled = false;

    public override void OnEventEnd()
    {
        OnTimesUp();
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        _networkManager = GameManager.Instance?.GetNetworkManager();
        _cashBackManager = CashBackManager.GetInstance();
        SetView(_cashBackManager.Info);
    }

    /// <summary>
    /// Relies on the manager that OnCreated fetched; while that is null nothing is registered.
    /// OnDisabled takes the listener away, so a closed window is not refilled.
    /// </summary>
    protected override void OnEnabled() => _networkManager?.AddEventListener(Ts.EnumRequestCmd.CommandSettlePlayerCashBack, OnRecvSettleCashBack);

    protected override void OnDisabled()
    {
        if (_networkManager.Exists())
        {
            _networkManager.RemoveEventListener(Ts.EnumRequestCmd.CommandSettlePlayerCashBack, OnRecvSettleCashBack);
        }
    }

    private void OnRecvSettleCashBack(RequestResultInfo result) =>
        ReplyGuard.Take(ClientErrorModuleEnum.CashBackPopupWindowError, "", () => SetView(_cashBackManager.Info));
}
