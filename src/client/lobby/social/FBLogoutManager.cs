namespace Kavora.Client;

public partial class FBLogoutManager(UIControlSystem system) : KeyedUIManager(system, "Facebook", "FBLogout")
{
    private FBLogoutUI? logoutUI;

    /// <summary>Takes the binding back and signs in anew.</summary>
    public void OnOKButtonPress()
    {
        FBLogout();
        GameManager.Instance?.Reconnect();
    }

    public void FBLogout()
    {
        if (FacebookManager.CheckPlatform)
        {
            GameManager.Instance?.GetFacebookManager()?.LogOutFB();
        }
    }

    public void OnCloseButtonPress()
    {
        UISystem.CloseUI(UIControl.FACEBOOK_LOGOUT_CHECK);
        logoutUI = null;
    }

    protected override void OnInstantiate(Node screen)
    {
        logoutUI = screen.Get<FBLogoutUI>();
        logoutUI?.SetLogoutAction(OnOKButtonPress);
        logoutUI?.SetCancelAction(OnCloseButtonPress);
    }
}
