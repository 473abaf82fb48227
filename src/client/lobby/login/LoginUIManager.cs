/*
 * Switches the sign-in screen between the loading bar and the row of account buttons, and passes
 * the chosen account to Login. ShowUI finds the panel on first use by the names that ConnectPanel
 * gave, and wires the buttons the first time the row is shown. A click goes through Choose to
 * StartBindThirdParty, whose sign-in may call ShowUI again to bring the bar back or to offer the
 * choice anew.
 */
namespace Kavora.Client;

/// <summary>The sign-in screen: the loading bar, or the panel on which the player chooses an account.</summary>
public partial class LoginUIManager(Node node) : Component(node)
{
    private const uint ActionConnectPanel = 19;

    private static LoginUIManager? _instance;

    private Node? _fbConnecting;
    private Button? _btnApple;
    private Button? _btnFb;
    private Button? _btnLater;
    private bool _isWired;

    public enum SHOW
    {
        PROGRESS_BAR = 0,
        FB_CONNECTING = 1,
    }

    /// <summary>The living sign-in screen that came first.</summary>
    public static LoginUIManager? Instance => _instance.Exists() ? _instance : null;

    /// <summary>The loading bar, once there is one.</summary>
    internal static Node? ProgressBar { get; set; }

    public void ShowUI(SHOW show)
    {
        if (show is not (SHOW.PROGRESS_BAR or SHOW.FB_CONNECTING))
        {
            return;
        }

        FindPanel();
        bool isPanel = show == SHOW.FB_CONNECTING;
        _fbConnecting!.Active = isPanel;
        if (ProgressBar.Exists())
        {
            ProgressBar.Active = !isPanel;
        }

        if (isPanel)
        {
            _btnApple!.Node.Active = GameManager.Instance!.isNewIOSVer;
            WireButtons();
        }
    }

    protected override void OnCreated()
    {
        // A second screen does not displace a living first one; a destroyed one is replaced.
        if (!_instance.Exists())
        {
            _instance = this;
        }
    }

    private void FindPanel()
    {
        if (_fbConnecting.Exists())
        {
            return;
        }

        _fbConnecting = World.Scenes.FindByName("ConnectingPanel")!.Child("FBConnecting")!;
        _btnApple = _fbConnecting.Child("Button_APPLE_Connect")!.Get<Button>();
        _btnFb = _fbConnecting.Child("Button_FB_Connect")!.Get<Button>();
        _btnLater = _fbConnecting.Child("Button_Later")!.Get<Button>();
        // Buttons found anew carry no handlers yet, so they have to be wired again after the old
        // panel was destroyed.
        _isWired = false;
    }

    private void WireButtons()
    {
        // ShowUI may run many times for one panel; without this check a click would call Choose
        // once for each showing.
        if (_isWired)
        {
            return;
        }

        _isWired = true;
        _btnApple!.AddClick(() => Choose(Ts.enumThirdPartyType.ThirdPartyApple, "Apple"));
        _btnFb!.AddClick(() => Choose(Ts.enumThirdPartyType.ThirdPartyFb, "FB"));
        _btnLater!.AddClick(() => Choose(Ts.enumThirdPartyType.ThirdPartyNone, "Guest"));
    }

    private static void Choose(Ts.enumThirdPartyType type, string name)
    {
        // The click is recorded even when a running binding makes it ignored.
        ActionRecordCenter.SendRecord(Ts.EnumClientActionRecordClassType.ClassLogin, ActionConnectPanel, "1", name);
        var login = GameManager.Instance!.GetLoginSystem()!;
        if (!login.IsThirdPartyLogining)
        {
            login.StartBindThirdParty(type, true);
        }
    }
}
