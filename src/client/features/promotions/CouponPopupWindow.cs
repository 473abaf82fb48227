/*
 * Shows a coupon's discount and counts down to its end. InitWindowUI looks the coupon up, passing
 * keyName by reference, and fills both labels. OnDisabled stops the count, and OnEnabled starts it
 * again from the shop event list under keyName. SetTimer is the common way in: it keeps the end in
 * _ends, from which WriteTime works out the time left each second.
 */
namespace Kavora.Client;

/// <summary>A coupon for the coin shop, with the time that is left.</summary>
public class CouponPopupWindow : AdPopupWindow
{
    public TimeSpan m_TimeUntilExpiration;
    public Label discountTxt;
    public Label countDownTxt;
    public string keyName = CouponOffer.KeyName;

    private StepTask? _countDown;
    private long _ends;

    public CouponPopupWindow(Node node)
        : base(node)
    {
        var face = AdKit.Framed(this, "coupon_title", Btn_Close);
        face.Picture("kit/ticket", 50, 80, 270);
        face.Text("", 560, 90, Looks.Name with { Size = 32 }, fit: 420).Says("coupon_more");
        discountTxt = face.Text("", 560, 190, Looks.BigReward with { Size = 116 }, fit: 420);
        countDownTxt = face.Text("", 560, 300, Looks.Row with { Size = 28 }, fit: 440);
        AdKit.Go(face, "coupon_go", "Button_Redeem", Btn_RedeemNow);
        AdKit.Ready(this);
    }

    public override void InitWindowUI()
    {
        if (CouponOffer.Find(ref keyName) is { } coupon)
        {
            discountTxt.Text = CouponOffer.Discount(coupon);
            SetTimer(coupon.EndTime);
        }
    }

    public void SetTimer(string expirationDateString)
    {
        // InitWindowUI and OnEnabled can both come here for one popup, so the former count has to
        // end before a second one writes to the same label.
        _countDown?.Stop();
        countDownTxt.Text = "";

        // A coupon may last until the server takes it back.
        if (NetworkManager.SecondsIn(expirationDateString) is { } ends)
        {
            _ends = ends;
            // CountDown tests m_TimeUntilExpiration before its first wait. Without this write it
            // would find zero and end at once.
            WriteTime();
            _countDown = Run(CountDown());
        }
    }

    public void Btn_RedeemNow()
    {
        if (IgnoresClick())
        {
            return;
        }

        // Comes before the close: the manager's handler for the enter button empties the waiting
        // promotions, while its close handler shows the next one.
        InvokeOnEnterButtonClicked();
        PressSound();
        CloseWithoutSound();
        HotfixManager.Get<Action>("BuyCoinButton", "BuyCoinButton.Instance.OpenPanel")();
    }

    protected override void OnEnabled()
    {
        if (PlayerData.Instance.EventList?.ShopEventList.TryGetValue(keyName, out var coupon) == true)
        {
            SetTimer(coupon.EndTime);
        }
    }

    protected override void OnDisabled() => _countDown?.Stop();

    private void WriteTime()
    {
        string prefix = LanguageManager.CurrentLanguage == Language.EN ? "Promotion Ends In: " : "促銷結束時間: ";
        var left = m_TimeUntilExpiration = TimeSpan.FromSeconds(Math.Max(0, _ends - ServerClock.Now));
        // Days are folded into the hours: 183909 seconds are 2 days, 3 hours, 5 minutes and 9
        // seconds, written as 51:05:09.
        countDownTxt.Text = FormattableString.Invariant($"{prefix}{(left.Days * 24) + left.Hours}:{left.Minutes:D2}:{left.Seconds:D2}");
    }

    private IEnumerator<Wait> CountDown()
    {
        while (m_TimeUntilExpiration > TimeSpan.Zero)
        {
            yield return 1;
            WriteTime();
        }
    }
}
