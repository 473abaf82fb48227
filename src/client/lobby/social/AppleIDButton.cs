namespace Kavora.Client;

public partial class AppleIDButton(Node node) : Component(node)
{
    /// <summary>The button's pictures: not bound, bound.</summary>
    public Picture[] list_sprite = [];

    [Scene] public Image image_btn = null!;

    private static Login Account => GameManager.Instance!.GetLoginSystem()!;

    /// <summary>Binds the account, or takes the binding back and signs in anew.</summary>
    public void AppleCheck()
    {
        if (Account.IsThirdPartyLogining)
        {
            return;
        }

        if (!Account.IsLogin_Apple)
        {
            AppleBindAndLogin();
            return;
        }

        GameManager.Instance!.GetAppleLoginManager()!.LogOut();
        Account.StartOver();
    }

    public void AppleBindAndLogin() => Account.StartBindThirdParty(Ts.enumThirdPartyType.ThirdPartyApple, false);

    protected override void OnFirstFrame() => image_btn.Picture = list_sprite[Account.IsLogin_Apple ? 1 : 0];
}
