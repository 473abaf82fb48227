/*
 * Handles the Facebook library for the game and keeps the state of one login attempt. LogInFB
 * clears the flags and asks the library; HandleResult sorts the answer and goes on to FetchProfile
 * or to Fail. The attempt is over when mLoginRequestDone is true, and mLoginRequestSuccess then
 * tells how it ended. Separately, FBInitialize prepares the library, and a listener added on the
 * first frame starts the comparison of friends after each finished login command.
 */
namespace Kavora.Client;

/// <summary>The only contact with Facebook: login, profile, picture, logout. Tokens, raw answers and user ids never go to the log.</summary>
public partial class FacebookManager : Component
{
    private const uint ActionFacebookError = 18;

    private static readonly string[] Perms = ["public_profile"];

    /// <summary>The present attempt has ended, well or not.</summary>
    public bool mLoginRequestDone;

    /// <summary>The present attempt gave a profile.</summary>
    public bool mLoginRequestSuccess;

    /// <summary>The server's copy of the profile is in place.</summary>
    public bool bIsSavePlayerProfiles;

    public FacebookManager(Node node)
        : base(node) => Sdk = new StandInFacebook(World);

    public string? CurrentAccessToken => Sdk.CurrentAccessToken?.Text;

    /// <summary>Facebook is offered on phones, and wherever a practice account stands in for it.</summary>
    public static bool CheckPlatform =>
        App.Profile is { IsAndroid: true } or { IsIos: true } or { StandInAccount: not null }
        || App.World.Device.Model.Contains("iPad", StringComparison.Ordinal);

    public IFacebookSdk Sdk { get; set; }

    public void FBInitialize()
    {
        // A library that is already initialized goes straight to InitCallback, so its settings and
        // requests are made again.
        if (Sdk.IsInitialized)
        {
            InitCallback();
        }
        else
        {
            Sdk.Init(InitCallback);
        }
    }

    public bool GetFBisInitialized() => Sdk.IsInitialized;

    public bool IsTrackingAuthorized() => true;

    /// <summary>Does nothing: scripts may ask for it, but a user id never goes to the log.</summary>
    public void LogFBID()
    {
    }

    /// <summary>
    /// Asks the game's login whether the account is bound, which is not the same as Sdk.IsLoggedIn,
    /// the library's own session.
    /// </summary>
    public bool GetFBisLoggedIn() => GameManager.Instance?.GetLoginSystem() is { IsLogin_Facebook: true };

    public void LogInFB()
    {
        // Cleared before the call, so that even an immediate answer is not wiped out afterwards.
        mLoginRequestDone = mLoginRequestSuccess = false;
        Sdk.LogIn(Perms, result => HandleResult(result, false));
    }

    /// <summary>
    /// Ends only the library's session; the binding at the lobby server and the profile kept here
    /// remain.
    /// </summary>
    public void LogOut_FBSDK()
    {
        if (Sdk.IsLoggedIn)
        {
            Sdk.LogOut();
        }
    }

    /// <summary>Also takes the account from the player at the lobby server.</summary>
    public void LogOutFB()
    {
        LogOut_FBSDK();
        // Null, not an empty list: Compare then takes Facebook's side as unread and removes no
        // friends at the server.
        FriendsFromFB = null;
        FB_User_Name = FB_User_ID = FB_User_Picture_Url = "";
        FB_User_Texture = null;
        GameManager.Instance!.GetLoginSystem()!.ThirdPartyLogOut(Ts.enumThirdPartyType.ThirdPartyFb);
    }

    public bool HasPermissionFriends()
    {
        if (Sdk.CurrentAccessToken is not { } token)
        {
            World.Log.Warning("[Facebook] there is no token to ask for permissions");
            return false;
        }

        // Both must hold: the token has not run out and it carries user_friends. A token that
        // expires at this very moment no longer counts.
        return World.Now < token.Expires && token.Permissions.Contains("user_friends");
    }

    /// <summary>For the scripts: the profile anew, or a login.</summary>
    public void FetchWhenAppLunch()
    {
        if (HasPermissionFriends())
        {
            FetchProfile(true);
        }
        else
        {
            LogInFB();
        }
    }

    /// <summary>
    /// An error is looked at first, then a missing, cancelled or empty answer; what is left is a
    /// success. A limited login passes false to FetchProfile, so without a library profile it fails
    /// instead of sending a query.
    /// </summary>
    internal void HandleResult(FacebookResult? result, bool limitedLogin)
    {
        if (result is { Error.Length: > 0 })
        {
            // A body that cannot be read gives no reason, so nothing is recorded, but the attempt
            // still ends as failed.
            Report(JsonText.ReadObject(result.Raw) is { } answer ? FacebookError.Of(answer).ReasonOfLogin : null);
            Fail(result.Error);
        }
        else if (result is null or { IsCancelled: true } or not { Raw.Length: > 0 })
        {
            Fail(result is null ? "Null Response" : result.IsCancelled ? "the login was cancelled" : "Empty Response");
        }
        else
        {
            World.Log.Info("[Facebook] the login has succeeded");
            FetchProfile(!limitedLogin);
        }
    }

    protected override void OnFirstFrame() =>
        GameManager.Instance?.GetNetworkManager()?.AddEventListener(Ts.EnumRequestCmd.CommandLoginFinish, OnCommandLoginFinish);

    protected override void OnDestroyed()
    {
        // The network manager may be gone or destroyed before this component; there is then no
        // listener to take off.
        if (GameManager.Instance?.GetNetworkManager() is { Destroyed: false } link)
        {
            link.RemoveEventListener(Ts.EnumRequestCmd.CommandLoginFinish, OnCommandLoginFinish);
        }
    }

    private static void Report(string? reason)
    {
        // Null stands for an error that is not about an old or withdrawn token, and such errors
        // are not recorded.
        if (reason is not null)
        {
            ActionRecordCenter.SendRecord((uint)Ts.EnumClientActionRecordClassType.ClassLogin, ActionFacebookError, reason, "", "", false, 1);
        }
    }

    private void InitCallback()
    {
        // Checked again because the library's callback alone does not prove success; after a
        // failure none of the calls below are made.
        if (!Sdk.IsInitialized)
        {
            World.Log.Error("[Facebook] Failed to Initialize the Facebook SDK");
            return;
        }

        // The two settings come before Activate, so they are in place when the library starts its
        // work.
        Sdk.TracksForAdvertisers = IsTrackingAuthorized();
        Sdk.UpdatesProfileWithToken = true;
        Sdk.Activate();
        Sdk.FetchDeferredLink(DeepLinkCallback);
        Sdk.RefreshToken(RefreshCallback);
    }

    private void DeepLinkCallback(string? address)
    {
        if (!string.IsNullOrEmpty(address))
        {
            World.Log.Info($"[Facebook] came by the link {address}");
        }
    }

    private void RefreshCallback(FacebookResult? result)
    {
        if (result is null)
        {
            World.Log.Info("[Facebook] the renewal of the token gave no answer");
        }
        else if (Sdk.IsLoggedIn)
        {
            // Writes the error or the time the token runs out, not the token itself. Without a
            // session there is nothing to say.
            World.Log.Info("[Facebook] " + (result.Error is { Length: > 0 } error ? error : $"the token holds until {Sdk.CurrentAccessToken?.Expires:u}"));
        }
    }

    private void DoFBRequestCallbackForGetNewAccessToken(FacebookResult? result)
    {
        // The new login counts only if it has no error, was not cancelled and brought an answer;
        // then the profile query is sent again.
        if (result is { Error: null or "", IsCancelled: false, Raw.Length: > 0 })
        {
            FetchMe();
        }
        else
        {
            Fail("no new login");
        }
    }

    private void Fail(string reason)
    {
        World.Log.Info($"[Facebook] {reason}");
        // mLoginRequestSuccess is left alone, as LogInFB and FetchProfile cleared it at the start;
        // done without success is how a waiting caller recognises failure.
        mLoginRequestDone = true;
    }
}
