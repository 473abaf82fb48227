/*
 * Exposes the kind of the last login and whether it is done, both settable only inside the class,
 * with empty texts for Facebook ID and token.
 */
namespace Kavora.Client;

/// <summary>Signs the player in.</summary>
public partial class Login(Node node) : Component(node)
{
    public Ts.enumThirdPartyType LastLoginType { get; private set; }

    public bool IsLoginDone { get; private set; }

    public void StartLogin()
    {
    }

    public void Init()
    {
    }

    public void Logout()
    {
    }

    public string GetFacebookID() => "";

    public string GetThirdPartyAccessToken() => "";
}
