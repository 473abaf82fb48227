/*
 * Leads the player from a button press to binding or unbinding Facebook. OnFacebookButtonClick
 * opens the logout question for a bound account and the offer popup for an unbound one.
 * OnFacebookWindowClick then starts the binding through the login system.
 */
namespace Kavora.Client;

/// <summary>The ways through which a player binds the account to Facebook.</summary>
public partial class FacebookManager
{
    private const string PopupKey = "Popup_Facebook";

    /// <summary>Offers to bind, or asks before the binding is taken back.</summary>
    public void OnFacebookButtonClick()
    {
        if (!CheckPlatform || GameManager.Instance is not { } manager)
        {
            return;
        }

        if (GetFBisLoggedIn())
        {
            manager.GetUIControlSystem()!.CallUI(UIControl.FACEBOOK_LOGOUT_CHECK);
        }
        else
        {
            CreateFaceBookPopup();
        }
    }

    public void CreateFaceBookPopup()
    {
        var assets = AddressableSystem.Instance!;
        if (assets.TryGetCache<Template<Component>>(PopupKey, out var template))
        {
            InstantiatePrefab(template);
        }
        else
        {
            // A template not yet in the cache is loaded at once, and both ways end in
            // InstantiatePrefab.
            assets.LoadAsset<Template<Component>>(PopupKey).OnComplete(InstantiatePrefab).Immediately();
        }
    }

    public void InstantiatePrefab(Template<Component>? template)
    {
        if (template is null || GameTool.NewPopup("Facebook", "FacebookManager, InstantiatePrefab()", template) is not { } popup)
        {
            return;
        }

        var window = popup.SceneObject!.Get<AdPopupWindow>()!;
        window.InitWindowUI();
        window.Close();
        // Added only after the first Close, so that call does not find the handler and destroy the
        // popup that is about to open.
        window.OnClose += () => GameTool.ClosePopup(popup, ClosePopupMethodType.Destroy);
        window.OpenWithoutSound();
    }

    /// <param name="loginOnly">Does nothing where the account is bound meanwhile.</param>
    public void OnFacebookWindowClick(bool loginOnly)
    {
        // The && binds first: a bound account stops the call only when loginOnly is true. With
        // false, as FacebookButton passes it, the binding starts even then.
        if (loginOnly && GetFBisLoggedIn() || !CheckPlatform || GameManager.Instance is not { } manager)
        {
            return;
        }

        ActionRecordCenter.SendRecord((uint)Ts.EnumClientActionRecordClassType.ClassLogin, 11, "2", "3");
        manager.GetLoginSystem()!.StartBindThirdParty(Ts.enumThirdPartyType.ThirdPartyFb, false);
    }
}
