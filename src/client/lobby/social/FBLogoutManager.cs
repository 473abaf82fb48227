/*
 * Connects the Facebook logout question to its effects: OnInstantiate gives the screen its two
 * actions, one to log out and sign in anew, one to close the question.
 */
namespace Kavora.Client;

public partial class FBLogoutManager(UIControlSystem system) : KeyedUIManager(system, "Facebook", "FBLogout")
{
    private FBLogoutUI? _logoutUI;

    /// <summary>Takes the binding back and signs in anew.</summary>
    public void OnOKButtonPress()
    {
        FBLogout();
        GameManager.Instance?.GetLoginSystem()?.StartOver();
    }

    public void FBLogout()
    {
        // Where Facebook is not offered there is nothing to log out of, yet OnOKButtonPress still
        // starts the login over.
        if (FacebookManager.CheckPlatform)
        {
            GameManager.Instance?.GetFacebookManager()?.LogOutFB();
        }
    }

    public void OnCloseButtonPress()
    {
        UISystem.CloseUI(UIControl.FACEBOOK_LOGOUT_CHECK);
        _logoutUI = null;
    }

    protected override void OnInstantiate(Node screen)
    {
        _logoutUI = screen.Get<FBLogoutUI>();
        _logoutUI?.SetLogoutAction(OnOKButtonPress);
        _logoutUI?.SetCancelAction(OnCloseButtonPress);
    }
}
