/*
 * Shows the premium offer, whose buy and play buttons share one place, with only the buy button
 * active at first. ShowBtnPlay swaps them after the purchase and takes away the ways to close or
 * read more. Close lets the zoom animator play before the node is switched off, and Open cancels
 * such a delayed switch-off. The info button opens a benefit view through the current
 * UIControlSystem, and the panel takes that view down when it is destroyed.
 */
namespace Kavora.Client;

/// <summary>Offers a second game with better prizes; once it is bought, only its play button is left.</summary>
public sealed class TrinomenPayPremiumPanel : Component
{
    private const float CloseSeconds = .533f;

    public Animator animatorCanvasZoom;
    public Label txtCoinsNum;
    public Button btnBuy;
    public Button btnPlay;
    public Label m_BtnBuyText;
    public Button btnPremiumClose;
    public Button btnBuyBenefit;

    public TrinomenPayPremiumPanel(Node node, Action buy, Action play, Action close)
        : base(node)
    {
        var panel = GroundKit.Notice(node, "wheels_premium_title", "kit/wheel");
        panel.Text("", 370, 106, Looks.Name with { Size = 30 }, fit: 660).Says("wheels_premium");
        txtCoinsNum = panel.Text("", 370, 192, Looks.BigReward with { Size = 66, Edge = 12 }, fit: 660);
        btnBuy = ButtonKit.Long(panel, Tone.Green, "", 210, 284, 320, 92, buy, 42);
        btnBuy.Node.Name = "Btn_Buy";
        m_BtnBuyText = ButtonKit.TextOf(btnBuy);
        // Same rectangle as btnBuy, so the two must not be active together; hence the play button
        // is switched off right below.
        btnPlay = ButtonKit.Long(panel, Tone.Green, "", 210, 284, 320, 92, play, 42, true).Says("free_coins_play");
        btnPlay.Node.Name = "Btn_Play";
        btnPlay.Node.Active = false;
        btnBuyBenefit = ButtonKit.Round(panel, "kit/info", 132, 298, 64, Btn_BuyBenefit);
        btnPremiumClose = PanelKit.Close(panel, close);
        btnPremiumClose.Node.Name = "Btn_Close";
        animatorCanvasZoom = PanelKit.Zoom(node);
    }

    public void SetCoinNumber(string coinNumber) => txtCoinsNum.Says("free_coins_amount", coinNumber);

    public void SetBtnBuyText(string packageName) => m_BtnBuyText.Text = IAPManager.GetLocalizedPriceString(packageName);

    public void Open()
    {
        // A Close less than .533 seconds old still has its switch-off pending, which would hide
        // the panel just opened.
        StopTasks();
        Node.Active = true;
    }

    public void BounceIn() => Open();

    public void Close()
    {
        animatorCanvasZoom.SetTrigger("Close");
        // The node has to stay active while the closing animation plays, so it is switched off by
        // a delayed task that StopTasks can cancel.
        Delay(CloseSeconds, () => Node.Active = false);
    }

    /// <summary>
    /// Open does not bring the buy button back, so the panel stays in this state when it is
    /// reopened.
    /// </summary>
    public void ShowBtnPlay()
    {
        btnBuy.Node.Active = btnPremiumClose.Node.Active = btnBuyBenefit.Node.Active = false;
        btnPlay.Node.Active = true;
    }

    public void Btn_BuyBenefit()
    {
        SoundSystemCommon.Sound(SoundSystemCommon.CommonAudioSource.SE_Common_PressButton);
        // With no shop level range the press only makes its sound.
        if (TrinomenData.Instance.GetShopLevelRange() is { } range)
        {
            UIControlSystem.Current?.CallTsBenefit(range.IncreaseVipPoints, [.. range.GetPackageID], "GameCoverAdv", 1500);
        }
    }

    protected override void OnDestroyed() => UIControlSystem.Current?.DestroyTsBenefit();
}
