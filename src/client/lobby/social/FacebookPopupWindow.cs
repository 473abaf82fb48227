/*
 * Builds a panel with a close button and a connect button, and takes a pause hold at opening if a
 * game is running. Connecting closes the window first and then tells the Facebook manager, if
 * there is one. The hold lasts until the node is destroyed.
 */
namespace Kavora.Client;

/// <summary>Offers to bind the account to Facebook. A running machine stands still meanwhile.</summary>
public partial class FacebookPopupWindow : AdPopupWindow
{
    private readonly PauseHold _hold = new();

    public FacebookPopupWindow(Node node)
        : base(node)
    {
        var panel = QuestionPanels.Panel(node, "facebook_title", "facebook_offer", Btn_Close, "kit/gift");
        ButtonKit.Long(panel, Tone.Green, "", 240, 388, 380, 92, Btn_OpenFacebook, 34).Says("facebook_connect");
        AdKit.Ready(this);
    }

    public override void OpenWithoutSound()
    {
        base.OpenWithoutSound();
        if (RunningGame.IsGaming)
        {
            _hold.Take("FacebookPopupWindow, OpenWithoutSound()");
        }
    }

    public void Btn_OpenFacebook()
    {
        if (!IgnoresClick())
        {
            InvokeOnEnterButtonClicked();
            PressSound();
            CloseWithoutSound();
            GameManager.Instance?.GetFacebookManager()?.OnFacebookWindowClick(true);
        }
    }

    protected override void OnDestroyed()
    {
        // Runs also when no game was running at opening, so nothing may have been taken.
        _hold.Release();
        base.OnDestroyed();
    }
}
