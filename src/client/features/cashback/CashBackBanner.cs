namespace Kavora.Client;

/// <summary>The cash-back event in the lobby's banner strip.</summary>
public class CashBackBanner : BannerUI
{
    public Label vRate;

    private int dRate;
    private bool mInit;

    public CashBackBanner(Node node)
        : base(node)
    {
        node.Picture("kit/cash-back", 0, 2, 56);
        vRate = node.Text("", 70, 18, new TextLook(23, Face.Gold, 4), Align.Left, 200);
        vCountDown = new UICountDown(node) { vText = node.Text("", 70, 44, new TextLook(20, Edge: 3.5f), Align.Left, 200) };
    }

    public override void InitUI()
    {
        var row = CashBackManager.ActiveEvent;
        dRate = CashBackManager.GetRate(row);
        mInit = true;
        OnChangeLanguage();
        if (row is not null)
        {
            vCountDown!.SetEndTime(row.End);
            vCountDown.OnTimesUp = OnTimesUp;
        }
    }

    public void OnChangeLanguage()
    {
        if (mInit)
        {
            vRate.Text = (LanguageManager.CurrentLanguage == Language.TW ? "" : "GET ") + CashBackText.Rate(dRate);
        }
    }

    protected override void OnCreated() => LanguageManager.AddListenerOnLanguageChanged(OnChangeLanguage);

    protected override void OnDestroyed() => LanguageManager.RemoveListenerOnLanguageChanged(OnChangeLanguage);
}
