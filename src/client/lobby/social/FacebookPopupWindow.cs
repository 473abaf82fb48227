namespace Kavora.Client;

/// <summary>Offers to bind the account to Facebook.</summary>
public partial class FacebookPopupWindow : LobbyPanel
{
    public FacebookPopupWindow(Node node)
        : base(node)
    {
        var panel = QuestionPanels.Panel(node, "facebook_title", "facebook_offer", Btn_Close, "kit/gift");
        ButtonKit.Long(panel, Tone.Green, "", 240, 388, 380, 92, Btn_OpenFacebook, 34).Says("facebook_connect");
        antZoom = PanelKit.Zoom(node);
    }

    public void Btn_OpenFacebook()
    {
        if (CanClick)
        {
            PressSound();
            Close();
            GameManager.Instance?.GetFacebookManager()?.OnFacebookWindowClick(true);
        }
    }
}
