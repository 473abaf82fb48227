/*
 * Switches the sign-in screen between the progress bar and the panel with the account buttons.
 * Login asks for the panel after a refused Facebook identity, and a click there leads through
 * Choose back to the login system, which starts the binding. The panel is looked up by name when
 * first needed and again once its node is gone.
 */
namespace Kavora.Client;

/// <summary>The sign-in screen: the loading bar, or the panel on which the player chooses an account.</summary>
public partial class LoginUIManager(Node node) : Component(node)
{
    private const uint ActionConnectPanel = 19;

    private static LoginUIManager? _instance;

    private Node? FBConnecting;
    private Button? btn_apple;
    private Button? btn_fb;
    private Button? btn_later;
    private bool _isWired;

    public enum SHOW
    {
        PROGRESS_BAR = 0,
        FB_CONNECTING = 1,
    }

    /// <summary>The living one that came first.</summary>
    public static LoginUIManager? Instance => _instance.Exists() ? _instance : null;

    public void ShowUI(SHOW show)
    {
        // Stops a number cast to SHOW, such as 2, before anything on the screen changes.
        if (show is not (SHOW.PROGRESS_BAR or SHOW.FB_CONNECTING))
        {
            return;
        }

        // Needed for the progress bar too, because the panel must then be hidden; the scene has to
        // hold it in both cases.
        FindPanel();
        bool isPanel = show == SHOW.FB_CONNECTING;
        FBConnecting!.Active = isPanel;
        if (GodSceneCreator.ProgressBar.Exists())
        {
            GodSceneCreator.ProgressBar.Node.Active = !isPanel;
        }

        if (isPanel)
        {
            btn_apple!.Node.Active = GameManager.Instance!.isNewIOSVer;
            WireButtons();
        }
    }

    protected override void OnCreated()
    {
        if (!_instance.Exists())
        {
            _instance = this;
        }
    }

    private void FindPanel()
    {
        if (FBConnecting.Exists())
        {
            return;
        }

        FBConnecting = World.Scenes.FindByName("ConnectingPanel")!.Child("FBConnecting")!;
        btn_apple = FBConnecting.Child("Button_APPLE_Connect")!.Get<Button>();
        btn_fb = FBConnecting.Child("Button_FB_Connect")!.Get<Button>();
        btn_later = FBConnecting.Child("Button_Later")!.Get<Button>();
        // The buttons just found carry no handlers from here yet, so the flag falls together with
        // the old ones.
        _isWired = false;
    }

    private void WireButtons()
    {
        // Without this, showing the panel twice would add the handlers twice, and one click would
        // be recorded two times.
        if (_isWired)
        {
            return;
        }

        _isWired = true;
        btn_apple!.AddClick(() => Choose(Ts.enumThirdPartyType.ThirdPartyApple, "Apple"));
        btn_fb!.AddClick(() => Choose(Ts.enumThirdPartyType.ThirdPartyFb, "FB"));
        btn_later!.AddClick(() => Choose(Ts.enumThirdPartyType.ThirdPartyNone, "Guest"));
    }

    private static void Choose(Ts.enumThirdPartyType type, string name)
    {
        // Recorded before the check below, so a click during a running binding leaves a record but
        // starts nothing.
        ActionRecordCenter.SendRecord(Ts.EnumClientActionRecordClassType.ClassLogin, ActionConnectPanel, "1", name);
        var login = GameManager.Instance!.GetLoginSystem()!;
        if (!login.IsThirdPartyLogining)
        {
            login.StartBindThirdParty(type, true);
        }
    }
}
