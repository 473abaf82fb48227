/*
 * Fills the user's name, id, picture and friends from one of three sources: the library's profile,
 * a query to Facebook, or the lobby server's copy. The first two belong to a login attempt and end
 * in mLoginRequestDone, with mLoginRequestSuccess if it went well. The server's copy ends in
 * bIsSavePlayerProfiles instead. All three finish through GetTexture, so the closing flag is set
 * only after the picture has been tried.
 */
using System.Text.Json;

namespace Kavora.Client;

/// <summary>Name, picture and friends of the account that is signed in.</summary>
public partial class FacebookManager
{
    private const string MeQuery = "me?fields=id,name,picture{url},friends{id,name,picture{url}}";

    public string FB_User_Name { get; private set; } = "";

    public string FB_User_ID { get; private set; } = "";

    public string FB_User_Picture_Url { get; private set; } = "";

    public Picture? FB_User_Texture { get; private set; }

    public bool IsUseFacebookPicture { get; private set; }

    public void SetIsUseFacebookPicture(bool value) => IsUseFacebookPicture = value;

    public void ClearUser_Picture_Url() => FB_User_Picture_Url = "";

    /// <summary>Takes the profile from the library, or else by a query where that is allowed.</summary>
    public void FetchProfile(bool fetchMe)
    {
        mLoginRequestDone = mLoginRequestSuccess = false;
        FB_User_Texture = null;
        // A profile with an empty user id counts as none. With fetchMe the query then carries the
        // attempt on; without it the attempt ends as failed.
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
        // The library gives only ids here; for friends the server knows, Compare later fills in
        // the name.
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
        // An empty list from the server leaves FriendsFromFB as it was, so null stays null and
        // Compare removes nobody on its account.
        if (player.Friends.Count > 0)
        {
            FriendsFromFB = [.. player.Friends.Select(friend => new Friend { SocialID = friend.ID, Name = friend.Name, Picture = friend.PictureUrl })];
        }

        GameManager.Instance!.GetLoginSystem()!.SetFacebookID(FB_User_ID);
        // True makes the download end in bIsSavePlayerProfiles and leaves the flags of the login
        // attempt alone.
        Run(GetTexture(FB_User_Picture_Url, true));
    }

    internal void DoGetMyInfoCallback(FacebookResult? result)
    {
        // The body is parsed before the error is looked at, because FacebookError takes its codes
        // from it.
        if (JsonText.ReadObject(result?.Raw) is not { } answer)
        {
            Fail("the profile cannot be read");
            return;
        }

        if (result!.Error is { Length: > 0 } refusal)
        {
            var error = FacebookError.Of(answer);
            Report(error.ReasonOfQuery);
            // Some refusals, such as sub-code 463, can be cured by a new login, which leads back
            // to FetchMe. The attempt stays open meanwhile, so mLoginRequestDone is not set here.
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
        // Built after the id has been settled, since the address contains it. An answer without
        // name or id keeps the former values.
        FB_User_Picture_Url = PictureOf(FB_User_ID);
        FriendsFromFB = ReadFriends(answer);
        // A picture that came with the answer serves until the download gives a better one, and
        // remains if the download fails.
        FB_User_Texture = result.Picture ?? FB_User_Texture;
        Run(GetTexture(FB_User_Picture_Url, false));
    }

    /// <summary>Where Facebook has the picture of one of its users.</summary>
    private static string PictureOf(string id) => App.Profile.Deployment.GraphApiUrl is { Length: > 0 } root ? $"{root}{id}/picture?type=normal" : "";

    private static List<Friend> ReadFriends(JsonElement answer)
    {
        // The kinds are checked before going deeper, because TryGetProperty throws on anything but
        // an object. A missing or misshapen part gives an empty list.
        if (!answer.TryGetProperty("friends", out var friends) || friends.ValueKind != JsonValueKind.Object
            || !friends.TryGetProperty("data", out var data) || data.ValueKind != JsonValueKind.Array)
        {
            return [];
        }

        return [.. data.EnumerateArray().Select(entry => new Friend { SocialID = entry.TextOf("id"), Name = entry.TextOf("name"), Picture = PictureOf(entry.TextOf("id")) })];
    }

    /// <summary>A picture that cannot be had does not spoil the login.</summary>
    private IEnumerator<Wait> GetTexture(string address, bool onlyTexture)
    {
        // With no address the download is skipped, but the flags below are still set.
        if (address.Length > 0)
        {
            var picture = new PictureDownload(World, address);
            yield return Wait.For(picture.Steps());
            FB_User_Texture = picture.Result ?? FB_User_Texture;
        }

        // Exactly one kind of waiter is released: those waiting for the server's copy, or those
        // waiting for the login.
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
