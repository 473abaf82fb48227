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

    private NetworkManager? _networkManager;
    private string _userDeviceID = "";
    private string _lastThirdPartyID = "";
    private string _thirdPartyAccessToken = "";
    private bool _isGetMachineCodeSignin;
    private string _facebookID = "";
    private string _facebookToken = "";
    private string _facebookSN = "";
    private string _appleID = "";
    private string _appleToken = "";
    private string _appleSN = "";
    private StepTask? _loginUserEnumerator;

    /// <summary>The lobby server has yet to answer that it binds or unbinds an account.</summary>
    private bool _isAsking;

    /// <summary>The kind of account that signs in now or did last.</summary>
    public Ts.enumThirdPartyType LastLoginType { get; private set; }

    /// <summary>The last sign-in has reached the lobby.</summary>
    public bool IsLoginDone { get; private set; }

    /// <summary>An account is being bound.</summary>
    public bool IsThirdPartyLogining { get; private set; }

    public bool IsLogin_Facebook { get; private set; }

    public bool IsLogin_Apple { get; private set; }

    private NetworkManager Network => _networkManager ?? throw new InvalidOperationException("Login.Init has not been called");

    public void Init() => _networkManager = GameManager.Instance!.GetNetworkManager();

    /// <summary>Takes the place of a sign-in that still runs.</summary>
    public void StartLogin()
    {
        IsLoginDone = false;
        IsThirdPartyLogining = _isAsking = false;
        _facebookID = "";
        _appleID = "";
        _loginUserEnumerator?.Stop();
        _loginUserEnumerator = Run(LoginUser());
    }

    public IEnumerator<Wait> LoginUser()
    {
        yield return Wait.For(WaitGetThirdPartySignIn());
        if (!_isGetMachineCodeSignin)
        {
            Refuse("The accounts of this device cannot be read");
            yield break;
        }

        Record(10, "2", "2");
        _userDeviceID = Plugin.UUID();
        var request = NetworkManager.GetLoginRequest(LastLoginType, _lastThirdPartyID, _userDeviceID, _thirdPartyAccessToken);
        Record(ActionSignIn, "4", "Start");
        yield return Wait.For(Network.LoginHall(request));
        Conclude();
    }

    public void Logout()
    {
        if (_networkManager.Exists())
        {
            _networkManager.Logout();
        }
    }

    public bool GetIsGetMachineCodeSignin() => _isGetMachineCodeSignin;

    public string GetThirdPartyID() => _lastThirdPartyID;

    public string GetThirdPartyAccessToken() => _thirdPartyAccessToken;

    public void SetThirdPartyAccessToken(string token) => _thirdPartyAccessToken = token;

    public string GetFacebookID() => _facebookID;

    public void SetFacebookID(string id) => _facebookID = id;

    public string GetFacebookToken() => _facebookToken;

    public void SetFacebookToken(string token) => _facebookToken = token;

    public string GetAppleID() => _appleID;

    public void SetAppleID(string id) => _appleID = id;

    public string GetAppleToken() => _appleToken;

    public void SetAppleToken(string token) => _appleToken = token;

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
