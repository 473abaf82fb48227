/*
 * Passes presses of the Facebook button to FacebookManager and shows by its picture whether the
 * account is bound.
 */
namespace Kavora.Client;

public partial class FacebookButton(Node node) : Component(node)
{
    /// <summary>The button's pictures: not bound, bound.</summary>
    public Picture[] list_sprite = [];
    public Image? image_btn;

    private static Login Account => GameManager.Instance!.GetLoginSystem()!;

    private static FacebookManager Manager => GameManager.Instance!.GetFacebookManager()!;

    public void FBCheck()
    {
        // A press is ignored while a third-party login is still under way, so two cannot overlap
        // from here.
        if (!Account.IsThirdPartyLogining)
        {
            Manager.OnFacebookButtonClick();
        }
    }

    public void FBBindAndLogin(Action? action) => Manager.OnFacebookWindowClick(false);

    public void FBLogout() => Manager.LogOutFB();

    protected override void OnFirstFrame()
    {
        if (image_btn.Exists())
        {
            // list_sprite needs two pictures by the first frame, unbound first.
            image_btn.Picture = list_sprite[Account.IsLogin_Facebook ? 1 : 0];
        }
    }
}
