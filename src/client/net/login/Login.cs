namespace Kavora.Client;

/// <summary>
/// Decides with which account this device signs in, and binds others to it. Accounts, tokens and flags live for the run only: every
/// sign-in learns them afresh. Tokens never go to the log.
/// </summary>
public partial class Login(Node node) : Component(node)
{
    private const string None = "NULL";
    private const uint ClassLogin = (uint)Ts.EnumClientActionRecordClassType.ClassLogin;
    private const uint ActionBind = 11;
    private const uint ActionSignIn = 15;
    private const uint ActionConnectPanel = 19;

    /// <summary>The one console of the testers.</summary>
    public static Component? DebugConsole;

    public Template<Component>? DebugConsoleTemplate;

    private NetworkManager? mNetworkManager;
    private string UserDeviceID = "";
    private string LastThirdPartyID = "";
    private string ThirdPartyAccessToken = "";
    private bool IsGetMachineCodeSignin;
    private string FacebookID = "";
    private string FacebookToken = "";
    private string Facebook_SN = "";
    private string AppleID = "";
    private string AppleToken = "";
    private string Apple_SN = "";
    private StepTask? LoginUser_Enumerator;

    /// <summary>The kind of account that signs in now or did last.</summary>
    public Ts.enumThirdPartyType LastLoginType { get; private set; }

    /// <summary>The last sign-in has reached the lobby.</summary>
    public bool IsLoginDone { get; private set; }

    /// <summary>An account is being bound.</summary>
    public bool IsThirdPartyLogining { get; private set; }

    public bool IsLogin_Facebook { get; private set; }

    public bool IsLogin_Apple { get; private set; }

    private NetworkManager Network => mNetworkManager ?? throw new InvalidOperationException("Login.Init has not been called");

    public void Init() => mNetworkManager = GameManager.Instance!.GetNetworkManager();

    /// <summary>Takes the place of a sign-in that still runs.</summary>
    public void StartLogin()
    {
        IsLoginDone = false;
        IsThirdPartyLogining = false;
        FacebookID = "";
        AppleID = "";
        LoginUser_Enumerator?.Stop();
        LoginUser_Enumerator = Run(LoginUser());
    }

    public IEnumerator<Wait> LoginUser()
    {
        yield return Wait.For(WaitGetThirdPartySignIn());
        if (!IsGetMachineCodeSignin)
        {
            Refuse("The accounts of this device cannot be read");
            yield break;
        }

        Record(10, "2", "2");
        UserDeviceID = Plugin.UUID();
        var request = NetworkManager.GetLoginRequest(LastLoginType, LastThirdPartyID, UserDeviceID, ThirdPartyAccessToken);
        Record(ActionSignIn, "4", "Start");
        yield return Wait.For(Network.LoginHall(request));
        Conclude();
    }

    public void Logout()
    {
        if (mNetworkManager.Exists())
        {
            mNetworkManager.Logout();
        }
    }

    public bool GetIsGetMachineCodeSignin() => IsGetMachineCodeSignin;

    public string GetThirdPartyID() => LastThirdPartyID;

    public string GetThirdPartyAccessToken() => ThirdPartyAccessToken;

    public void SetThirdPartyAccessToken(string token) => ThirdPartyAccessToken = token;

    public string GetFacebookID() => FacebookID;

    public void SetFacebookID(string id) => FacebookID = id;

    public string GetFacebookToken() => FacebookToken;

    public void SetFacebookToken(string token) => FacebookToken = token;

    public string GetAppleID() => AppleID;

    public void SetAppleID(string id) => AppleID = id;

    public string GetAppleToken() => AppleToken;

    public void SetAppleToken(string token) => AppleToken = token;

    /// <summary>What the player sees of the outcome. A refused Facebook identity leaves the choice to the player.</summary>
    private void Conclude()
    {
        if (Network.IsLoggedIn)
        {
            Record(ActionSignIn, "4", "Success");
            IsLoginDone = true;
        }
        else if (Network.IsFacebookLoginFail)
        {
            ShowUI(LoginUIManager.SHOW.FB_CONNECTING);
            Record(ActionConnectPanel, "0", "FaceBook Login Fail");
        }
        else
        {
            Refuse(Network.LoginFailMessage);
        }
    }

    private static void Refuse(string? reason)
    {
        Record(ActionSignIn, "4", "Fail");
        GameManager.Instance!.NotifyLogout(Errors.LoginFail(reason));
        ActionRecordCenter.SendErrorMessageToServer(
            ClientErrorModuleEnum.LoginError, ClientErrorSubModEnum.NotifyLogoutError, null, -1, 0, "LoginUser :" + reason);
    }

    private static void ShowUI(LoginUIManager.SHOW show)
    {
        if (LoginUIManager.Instance.Exists())
        {
            LoginUIManager.Instance.ShowUI(show);
        }
    }

    private static void Record(uint action, string arg1, string arg2, string arg3 = "") =>
        ActionRecordCenter.SendRecord(ClassLogin, action, arg1, arg2, arg3);
}
