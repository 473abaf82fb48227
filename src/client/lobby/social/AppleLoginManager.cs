namespace Kavora.Client;

/// <summary>Apple accounts, for which the build profile's account stands in as well.</summary>
public partial class AppleLoginManager(Node node) : Component(node)
{
    public bool loginFinish;

    private OutsideAccount? _account;

    public void StartLogin()
    {
        loginFinish = false;
        _account = null;
        World.Outside.After(1, () =>
        {
            _account = App.Profile.StandInAccount;
            loginFinish = true;
        });
    }

    public bool HaveLogin() => _account is not null;

    public string? GetUserId() => _account?.Id;

    public string? GetDisplayName() => _account?.Name;

    public string? GetAccessToken() => _account?.Token;

    public string? GetAuthorizationCode() => _account?.Token;

    public string GetLogUserID() => GameManager.Instance!.GetLoginSystem()!.GetAppleID();
}
