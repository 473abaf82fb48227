/*
 * Runs one Apple sign-in at a time through appleAuthManager and holds the credential for the
 * login. StartLogin clears the two flags and asks; OnAnswer fills the fields, gives the user id to
 * the login system and ends the attempt. Read loginFinish first, then HaveLogin to learn whether
 * it went well.
 */
namespace Kavora.Client;

/// <summary>Signs in with an Apple account and keeps what the login needs of it.</summary>
public partial class AppleLoginManager(Node node) : Component(node)
{
    private const string AppleUserIdKey = "AppleUserId";

    /// <summary>The present attempt has ended, well or not.</summary>
    public bool loginFinish;

    private bool _isLogin;
    private string _userId = "";
    private string _displayName = "";
    private string _accessToken = "";
    private string _authorizationCode = "";

    /// <summary>None where the machine has no such accounts.</summary>
    internal IAppleSignIn? appleAuthManager { get; set; } =
        App.Profile.StandInAccount is { } account ? new StandInApple(node.World, account) : null;

    public bool IsSupported => appleAuthManager is not null;

    public void StartLogin()
    {
        // Cleared before asking, so the result of an earlier attempt is not taken for this one.
        loginFinish = _isLogin = false;
        if (appleAuthManager is null)
        {
            // Without Apple accounts the attempt ends at once as failed, so a caller waiting for
            // loginFinish does not wait forever.
            loginFinish = true;
            return;
        }

        appleAuthManager.LogIn(OnAnswer);
        Record("2");
    }

    public string GetUserId() => _userId;

    public string GetDisplayName() => _displayName;

    public string GetAccessToken() => _accessToken;

    public string GetAuthorizationCode() => _authorizationCode;

    public bool HaveLogin() => _isLogin;

    public void SetLogUserID(string id) => GameManager.Instance!.GetLoginSystem()!.SetAppleID(id);

    public string GetLogUserID() => GameManager.Instance!.GetLoginSystem()!.GetAppleID();

    public void LogOut() => GameManager.Instance!.GetLoginSystem()!.ThirdPartyLogOut(Ts.enumThirdPartyType.ThirdPartyApple);

    /// <summary>
    /// The steps sent here are "2" for asked, "3" for signed in and "4" for no account.
    /// </summary>
    private static void Record(string step) => ActionRecordCenter.SendRecord((uint)Ts.EnumClientActionRecordClassType.ClassLogin, 10, "3", step);

    private void OnAnswer(AppleCredential? credential)
    {
        if (credential is null)
        {
            Record("4");
            World.Log.Info("Sign in with Apple gave no account");
            loginFinish = true;
            return;
        }

        _userId = credential.UserId;
        // The answer may come without a nickname; the name from an earlier answer then stays.
        _displayName = credential.Nickname ?? _displayName;
        _accessToken = credential.IdentityToken;
        _authorizationCode = credential.AuthorizationCode;
        LocalStorage.SetString(AppleUserIdKey, _userId);
        World.Log.Info("Sign in with Apple has completed");
        SetLogUserID(_userId);
        // Set after the fields and the login's Apple id, so whoever sees the flags finds the data
        // complete.
        loginFinish = _isLogin = true;
        Record("3");
    }
}
