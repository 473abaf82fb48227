/*
 * Shows the running cash-back event's rate and remaining time. InitUI reads the event and fills
 * the banner, and a language change writes the rate again from the stored number.
 */
namespace Kavora.Client;

/// <summary>The cash-back event in the lobby's banner strip.</summary>
public class CashBackBanner : BannerUI
{
    public Label vRate;

    private int _rate;
    /// <summary>
    /// Keeps OnChangeLanguage from writing a rate of 0 before InitUI has read the real one.
    /// </summary>
    private bool _init;

    public CashBackBanner(Node node)
        : base(node)
    {
        vRate = BannerKit.Event(this, "kit/cash-back", 78, "cash_back_banner");
    }

    public override void InitUI()
    {
        var row = CashBackManager.ActiveEvent;
        _rate = CashBackManager.GetRate(row);
        _init = true;
        OnChangeLanguage();
        // With no event running, the countdown is left untouched.
        if (row is not null)
        {
            vCountDown!.SetEndTime(row.End);
            vCountDown.OnTimesUp = OnTimesUp;
        }
    }

    public void OnChangeLanguage()
    {
        if (_init)
        {
            // The Chinese wording goes without the English "GET ".
            vRate.Text = (LanguageManager.CurrentLanguage == Language.TW ? "" : "GET ") + CashBackText.Rate(_rate);
        }
    }

    protected override void OnCreated()
    {
        LanguageManager.AddListenerOnLanguageChanged(OnChangeLanguage);

        // It comes round for the first time long after it was filled.
        OnChangeLanguage();
    }

    protected override void OnDestroyed() => LanguageManager.RemoveListenerOnLanguageChanged(OnChangeLanguage);
}
