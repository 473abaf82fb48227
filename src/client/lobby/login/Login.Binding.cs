/*
 * Binds an outside account in two ways that share Identify, which asks the platform and fills a
 * Profile, and BindRequest, which turns the outcome into a request. From the connect panel the
 * request goes straight into a hall login that Conclude judges. From the lobby it goes to the
 * server, and OnThirdBindCallBack ends in a reconnect. IsThirdPartyLogining tells the panel to
 * ignore clicks, while _isAsking holds the player until the server answers a binding or an
 * unbinding. ThirdPartyLogOut comes before StartOver, which waits for that flag.
 */
namespace Kavora.Client;

/// <summary>Binds Facebook and Apple accounts, from the connect panel of the sign-in screen or from the lobby.</summary>
public partial class Login
{
    public void StartBindThirdParty(Ts.enumThirdPartyType bindType, bool rIsConnectingPanel) => Run(BindThirdPartyAndLoginUser(bindType, rIsConnectingPanel));

    /// <summary>Binds an account. From the panel a sign-in with it follows; from the lobby a full reconnect, which learns of the binding.</summary>
    public IEnumerator<Wait> BindThirdPartyAndLoginUser(Ts.enumThirdPartyType bindType, bool rIsConnectingPanel)
    {
        var mask = GameTool.NewMask("Login, BindThirdPartyAndLoginUser", true);
        IsThirdPartyLogining = true;
        // An iterator cannot return a value, so Identify reports through this object; IsKnown
        // stays false on the paths that end early.
        var profile = new Profile();
        try
        {
            yield return Wait.For(Identify(bindType, rIsConnectingPanel, profile));
        }
        finally
        {
            // The mask covers identification only and is gone before a request is built, whether
            // or not an account was found.
            GameTool.DestroyMask(mask);
        }

        if (!profile.IsKnown)
        {
            IsThirdPartyLogining = false;
            yield break;
        }

        var request = BindRequest(bindType, profile);
        if (!rIsConnectingPanel)
        {
            // Set before the request leaves, since HoldPlayer below tests it; were it set
            // afterwards, a callback that came first would be overwritten and the hold would not
            // end.
            _isAsking = true;
            Network.SendInterfaceSelfHandleErrorResponse(HttpInterfaceInfo.BIND_THIRD_PARTY, request, OnThirdBindCallBack);
            Network.HoldPlayer("Login, BindThirdPartyAndLoginUser", () => !_isAsking);
            yield break;
        }

        // Conclude may bring the panel back after a refused Facebook login, and its buttons work
        // only while IsThirdPartyLogining is false. IsLoginDone turns true again only if this
        // sign-in succeeds.
        IsThirdPartyLogining = IsLoginDone = false;

        // Somebody may be signed in already; the chosen account takes his place.
        Network.Logout();
        yield return Wait.For(Network.LoginHall(request));
        Conclude();
    }

    /// <summary>Whatever the reply says, only a new sign-in tells which accounts are bound. After one that cannot be read the player may ask again.</summary>
    public void OnThirdBindCallBack(RequestResultInfo result)
    {
        // Cleared ahead of the parsing, so that the hold from the lobby path ends even when Read
        // throws.
        IsThirdPartyLogining = _isAsking = false;
        ReplyGuard.Take(ClientErrorModuleEnum.LoginError, "", () =>
        {
            // Only an error response has its body read here. The reconnect follows whatever the
            // error code, a failed binding included, but not when the read throws.
            if (NetworkManager.CheckIfErrorResponse(result.HttpStatusCode))
            {
                RecordBinding(result.Read(Cs.ErrorResponse.Parser));
            }

            GameManager.Instance!.Reconnect();
        });
    }

    /// <summary>Unbinds the account. Whoever signs in anew to learn of it does so with <see cref="StartOver"/>.</summary>
    public void ThirdPartyLogOut(Ts.enumThirdPartyType type)
    {
        // Stays empty for a kind other than Apple or Facebook, and the request is sent all the
        // same.
        string id = "";
        if (type == Ts.enumThirdPartyType.ThirdPartyApple)
        {
            id = _appleID;
        }
        else if (type == Ts.enumThirdPartyType.ThirdPartyFb)
        {
            GameManager.Instance!.GetFacebookManager()!.ClearUser_Picture_Url();
            id = _facebookID;
        }

        _isAsking = true;
        // The reply's content is not looked at; its arrival alone lets StartOver go on.
        Network.SendInterface(HttpInterfaceInfo.LOGIN_OUT_THIRD_PARTY, NetworkManager.GetLoginRequest(type, id, DeviceID(), ""), _ => _isAsking = false);
    }

    /// <summary>A new start drops what is still on its way, so it waits until the server has unbound the account.</summary>
    public void StartOver() => Network.HoldPlayer("Login, StartOver", () => !_isAsking, GameManager.Instance!.Reconnect);

    /// <summary>
    /// Not an iterator itself: the guest case is done by the time this returns, with an empty
    /// sequence to wait on, while the two platform methods run only as the caller steps through
    /// them.
    /// </summary>
    private IEnumerator<Wait> Identify(Ts.enumThirdPartyType type, bool isPanel, Profile profile)
    {
        LastLoginType = type;
        switch (type)
        {
            case Ts.enumThirdPartyType.ThirdPartyFb:
                return IdentifyFacebook(isPanel, profile);
            case Ts.enumThirdPartyType.ThirdPartyApple:
                return IdentifyApple(isPanel, profile);
            default:
                _lastThirdPartyID = "";
                _thirdPartyAccessToken = "";
                profile.IsKnown = true;
                if (isPanel)
                {
                    GoOnAs(facebook: false, apple: false);
                }

                return Enumerable.Empty<Wait>().GetEnumerator();
        }
    }

    private IEnumerator<Wait> IdentifyFacebook(bool isPanel, Profile profile)
    {
        _facebookID = "";
        Record(ActionBind, "2", "4");
        var facebook = GameManager.Instance!.GetFacebookManager()!;
        facebook.FBInitialize();
        yield return Wait.Until(facebook.GetFBisInitialized);

        // A sign-in that the platform still holds may carry a stale token.
        facebook.LogOut_FBSDK();
        Record(ActionBind, "2", "5");
        facebook.LogInFB();
        yield return Wait.Until(() => facebook.mLoginRequestDone);
        if (!facebook.mLoginRequestSuccess)
        {
            World.Log.Info("[Login] Facebook gave no account");
            yield break;
        }

        _facebookID = facebook.FB_User_ID;
        facebook.SetIsUseFacebookPicture(true);
        _thirdPartyAccessToken = facebook.CurrentAccessToken ?? "";
        if (isPanel && facebook.CurrentAccessToken is not null)
        {
            GoOnAs(facebook: true, apple: false);
        }

        Record(ActionBind, "2", "6", _facebookID);
        _lastThirdPartyID = _facebookID;
        profile.IsKnown = true;
        profile.Name = facebook.FB_User_Name;
        profile.Picture = facebook.FB_User_Picture_Url;
        Record(ActionBind, "2", "7", _facebookID);
    }

    private IEnumerator<Wait> IdentifyApple(bool isPanel, Profile profile)
    {
        _appleID = "";
        var apple = GameManager.Instance!.GetAppleLoginManager()!;
        apple.StartLogin();
        IsThirdPartyLogining = false;
        yield return Wait.Until(() => apple.loginFinish);
        _appleID = apple.GetUserId() ?? "";
        _thirdPartyAccessToken = apple.GetAccessToken() ?? "";
        // Apple's answer counts only with both a login and an id; a null id was turned into an
        // empty string above.
        if (!apple.HaveLogin() || _appleID.Length == 0)
        {
            World.Log.Info("[Login] Apple gave no account");
            yield break;
        }

        if (isPanel)
        {
            GoOnAs(facebook: false, apple: true);
        }

        _lastThirdPartyID = _appleID;
        profile.IsKnown = true;
        profile.Name = apple.GetDisplayName() ?? "";
    }

    private void GoOnAs(bool facebook, bool apple)
    {
        ShowUI(LoginUIManager.SHOW.PROGRESS_BAR);
        IsLogin_Facebook = facebook;
        IsLogin_Apple = apple;
    }

    private Ts.LoginRequest BindRequest(Ts.enumThirdPartyType bindType, Profile profile)
    {
        // Identify has to run first: it leaves the id and token in these fields, both empty for a
        // guest.
        var request = NetworkManager.GetLoginRequest(bindType, _lastThirdPartyID, DeviceID(), _thirdPartyAccessToken);
        request.ClientPlatform = GlobalDefine.HOST_IOS ? "iOS" : GlobalDefine.HOST_ANDROID ? "Android" : "Win";
        request.ThirdPartyUserName = profile.Name;
        request.ThirdPartyPictureURL = profile.Picture;
        if (GameManager.Instance!.GetAppleLoginManager() is { } apple && apple.HaveLogin())
        {
            request.AppleIDAuthorizationToken = apple.GetAuthorizationCode() ?? "";
        }

        return request;
    }

    /// <summary>
    /// Asks the plugin once and keeps the answer; LoginUser fills the same field, and then the
    /// plugin is not asked here.
    /// </summary>
    private string DeviceID()
    {
        if (_userDeviceID.Length == 0)
        {
            _userDeviceID = Plugin.UUID();
        }

        return _userDeviceID;
    }

    private void RecordBinding(Cs.ErrorResponse error)
    {
        // Other codes leave no record; the message goes to the log only for a failed binding.
        switch (error.ErrorCode)
        {
            case Cs.EnumErrorCode.NoError:
                Record(ActionBind, "2", "8");
                break;
            case Cs.EnumErrorCode.ThirdAccountBindChanged:
                Record(ActionBind, "2", "9");
                break;
            case Cs.EnumErrorCode.ThirdAccountBindFailed:
                World.Log.Info($"[Login] {error.ErrorMsg}");
                Record(ActionBind, "2", "10");
                break;
        }
    }

    /// <summary>What an outside account tells of its owner.</summary>
    private sealed class Profile
    {
        public bool IsKnown { get; set; }

        public string Name { get; set; } = "";

        public string Picture { get; set; } = "";
    }
}
