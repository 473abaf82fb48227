/*
 * Asks whether to disconnect Facebook and reports the choice through two actions set from outside.
 * Disconnecting calls its action at once, while staying or closing first plays the closing
 * animation and calls the cancel action afterwards.
 */
namespace Kavora.Client;

/// <summary>Asks before the account is taken from Facebook.</summary>
public partial class FBLogoutUI : Component
{
    [Scene] public Animator scaler = null!;

    private Action? _logoutAction;
    private Action? _cancelAction;

    public FBLogoutUI(Node node)
        : base(node)
    {
        var panel = QuestionPanels.Panel(node, "facebook_title", "facebook_leave", OnCancelClicked);
        QuestionPanels.Buttons(panel, "facebook_stay", OnCancelClicked, "facebook_disconnect", OnLogoutClicked);
        scaler = PanelKit.Zoom(node);
    }

    public void SetLogoutAction(Action action) => _logoutAction = action;

    public void SetCancelAction(Action action) => _cancelAction = action;

    public void PopUp() => scaler.Play("Open", 0);

    public void PopOut()
    {
        scaler.SetTrigger("Close");
        // The cancel action waits for the animation, since the owner may take the screen away as
        // soon as it is called.
        Delay(PanelKit.CloseSeconds, LeaveEvent);
    }

    public void LeaveEvent() => _cancelAction?.Invoke();

    public void OnLogoutClicked()
    {
        SoundSystemCommon.Current?.PlayCommonButtonPress();
        _logoutAction?.Invoke();
    }

    public void OnCancelClicked()
    {
        SoundSystemCommon.Current?.PlayCommonButtonPress();
        PopOut();
    }
}
