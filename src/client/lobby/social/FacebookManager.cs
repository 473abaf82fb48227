using System.Text.Json;

namespace Kavora.Client;

/// <summary>The only contact with Facebook: login, profile, picture, logout. Tokens, raw answers and user ids never go to the log.</summary>
public partial class FacebookManager : Component
{
    private const string MeQuery = "me?fields=id,name,picture{url},friends{id,name,picture{url}}";
    private const uint ActionFacebookError = 18;

    private static readonly string[] Perms = ["public_profile"];

    /// <summary>The present attempt has ended, well or not.</summary>
    public bool mLoginRequestDone;

    /// <summary>It gave a profile.</summary>
    public bool mLoginRequestSuccess;

    /// <summary>The server's copy of the profile is in place.</summary>
    public bool bIsSavePlayerProfiles;

    public FacebookManager(Node node)
        : base(node) => Sdk = new StandInFacebook(World);

    public string FB_User_Name { get; private set; } = "";

    public string FB_User_ID { get; private set; } = "";

    public string FB_User_Picture_Url { get; private set; } = "";

    public Picture? FB_User_Texture { get; private set; }

    public bool IsUseFacebookPicture { get; private set; }

    public string? CurrentAccessToken => Sdk.CurrentAccessToken?.Text;

    /// <summary>Facebook is offered on phones, and wherever a practice account stands in for it.</summary>
    public static bool CheckPlatform =>
        App.Profile is { IsAndroid: true } or { IsIos: true } or { StandInAccount: not null }
        || App.World.Device.Model.Contains("iPad", StringComparison.Ordinal);

    public IFacebookSdk Sdk { get; set; }

    public void FBInitialize()
    {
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

    /// <summary>Scripts may ask for it, but a user id never goes to the log.</summary>
    public void LogFBID()
    {
    }

    public bool GetFBisLoggedIn() => GameManager.Instance?.GetLoginSystem() is { IsLogin_Facebook: true };

    public void LogInFB()
    {
        mLoginRequestDone = mLoginRequestSuccess = false;
        Sdk.LogIn(Perms, result => HandleResult(result, false));
    }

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
        FriendsFromFB = null;
        FB_User_Name = FB_User_ID = FB_User_Picture_Url = "";
        FB_User_Texture = null;
        GameManager.Instance!.GetLoginSystem()!.ThirdPartyLogOut(Ts.enumThirdPartyType.ThirdPartyFb);
    }

    public void SetIsUseFacebookPicture(bool value) => IsUseFacebookPicture = value;

    public void ClearUser_Picture_Url() => FB_User_Picture_Url = "";

    public bool HasPermissionFriends()
    {
        if (Sdk.CurrentAccessToken is not { } token)
        {
            World.Log.Warning("[Facebook] there is no token to ask for permissions");
            return false;
        }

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

    /// <summary>From the library, or else by a query where that is allowed.</summary>
    public void FetchProfile(bool fetchMe)
    {
        mLoginRequestDone = mLoginRequestSuccess = false;
        FB_User_Texture = null;
        if (Sdk.CurrentProfile is not { UserId.Length: > 0 } profile)
        {
            if (fetchMe)
            {
                FetchMe();
            }
            else
            {
                World.Log.Error("[Facebook] profile == null");
                mLoginRequestDone = true;
            }

            return;
        }

        FB_User_ID = profile.UserId;
        FB_User_Name = profile.Name;
        FriendsFromFB = [.. profile.FriendIds.Select(id => new Friend { SocialID = id, Picture = PictureOf(id) })];
        FB_User_Picture_Url = PictureOf(profile.UserId);
        Run(GetTexture(FB_User_Picture_Url, false));
    }

    public void FetchMe() => Sdk.Get(MeQuery, DoGetMyInfoCallback);

    /// <summary>Keeps what the lobby server knows of the account.</summary>
    public void SaveFacebookPlayerProfiles(Ts.FbPlayer player)
    {
        bIsSavePlayerProfiles = false;
        FB_User_ID = player.ID;
        FB_User_Name = player.Name;
        FB_User_Picture_Url = player.PictureUrl;
        if (player.Friends.Count > 0)
        {
            FriendsFromFB = [.. player.Friends.Select(friend => new Friend { SocialID = friend.ID, Name = friend.Name, Picture = friend.PictureUrl })];
        }

        GameManager.Instance!.GetLoginSystem()!.SetFacebookID(FB_User_ID);
        Run(GetTexture(FB_User_Picture_Url, true));
    }

    internal void HandleResult(FacebookResult? result, bool limitedLogin)
    {
        if (result is { Error.Length: > 0 })
        {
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

    internal void DoGetMyInfoCallback(FacebookResult? result)
    {
        if (JsonText.ReadObject(result?.Raw) is not { } answer)
        {
            Fail("the profile cannot be read");
            return;
        }

        if (result!.Error is { Length: > 0 } refusal)
        {
            var error = FacebookError.Of(answer);
            Report(error.ReasonOfQuery);
            if (error.AsksForLogin)
            {
                World.Log.Error($"[Facebook] {refusal}");
                Sdk.LogIn(Perms, DoFBRequestCallbackForGetNewAccessToken);
            }
            else
            {
                Fail(refusal);
            }

            return;
        }

        FB_User_Name = answer.TextOf("name") is { Length: > 0 } name ? name : FB_User_Name;
        FB_User_ID = answer.TextOf("id") is { Length: > 0 } id ? id : FB_User_ID;
        FB_User_Picture_Url = PictureOf(FB_User_ID);
        FriendsFromFB = ReadFriends(answer);
        FB_User_Texture = result.Picture ?? FB_User_Texture;
        Run(GetTexture(FB_User_Picture_Url, false));
    }

    protected override void OnFirstFrame() =>
        GameManager.Instance?.GetNetworkManager()?.AddEventListener(Ts.EnumRequestCmd.CommandLoginFinish, OnCommandLoginFinish);

    protected override void OnDestroyed()
    {
        if (GameManager.Instance?.GetNetworkManager() is { Destroyed: false } link)
        {
            link.RemoveEventListener(Ts.EnumRequestCmd.CommandLoginFinish, OnCommandLoginFinish);
        }
    }

    /// <summary>Where Facebook has the picture of one of its users.</summary>
    private static string PictureOf(string id) => App.Profile.Deployment.GraphApiUrl is { Length: > 0 } root ? $"{root}{id}/picture?type=normal" : "";

    private static List<Friend> ReadFriends(JsonElement answer)
    {
        if (!answer.TryGetProperty("friends", out var friends) || friends.ValueKind != JsonValueKind.Object
            || !friends.TryGetProperty("data", out var data) || data.ValueKind != JsonValueKind.Array)
        {
            return [];
        }

        return [.. data.EnumerateArray().Select(entry => new Friend { SocialID = entry.TextOf("id"), Name = entry.TextOf("name"), Picture = PictureOf(entry.TextOf("id")) })];
    }

    private static void Report(string? reason)
    {
        if (reason is not null)
        {
            ActionRecordCenter.SendRecord((uint)Ts.EnumClientActionRecordClassType.ClassLogin, ActionFacebookError, reason, "", "", false, 1);
        }
    }

    private void InitCallback()
    {
        if (!Sdk.IsInitialized)
        {
            World.Log.Error("[Facebook] Failed to Initialize the Facebook SDK");
            return;
        }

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
            World.Log.Info("[Facebook] " + (result.Error is { Length: > 0 } error ? error : $"the token holds until {Sdk.CurrentAccessToken?.Expires:u}"));
        }
    }

    private void DoFBRequestCallbackForGetNewAccessToken(FacebookResult? result)
    {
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
        mLoginRequestDone = true;
    }

    /// <summary>A picture that cannot be had does not spoil the login.</summary>
    private IEnumerator<Wait> GetTexture(string address, bool onlyTexture)
    {
        if (address.Length > 0)
        {
            var picture = new PictureDownload(World, address);
            yield return Wait.For(picture.Steps());
            FB_User_Texture = picture.Result ?? FB_User_Texture;
        }

        if (onlyTexture)
        {
            bIsSavePlayerProfiles = true;
        }
        else
        {
            mLoginRequestDone = mLoginRequestSuccess = true;
        }
    }
}
