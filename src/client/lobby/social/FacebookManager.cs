namespace Kavora.Client;

/// <summary>Facebook accounts. The build profile names the account that stands in for them; without one every login is cancelled.</summary>
public partial class FacebookManager(Node node) : Component(node)
{
    public bool mLoginRequestDone;
    public bool mLoginRequestSuccess;
    public bool bIsSavePlayerProfiles;

    public string FB_User_ID { get; private set; } = "";

    public string FB_User_Name { get; private set; } = "";

    public string FB_User_Picture_Url { get; private set; } = "";

    public bool IsUseFacebookPicture { get; private set; }

    /// <summary>Proves the account; it never goes to the log.</summary>
    public string? CurrentAccessToken { get; private set; }

    public void FBInitialize()
    {
    }

    public bool GetFBisInitialized() => true;

    public void LogOut_FBSDK() => CurrentAccessToken = null;

    public void LogInFB()
    {
        mLoginRequestDone = false;
        mLoginRequestSuccess = false;
        World.Outside.After(1, OnAnswer);
    }

    public void SetIsUseFacebookPicture(bool value) => IsUseFacebookPicture = value;

    public void ClearUser_Picture_Url() => FB_User_Picture_Url = "";

    /// <summary>Keeps what the lobby server knows of the account.</summary>
    public void SaveFacebookPlayerProfiles(Ts.FbPlayer player)
    {
        FB_User_ID = player.ID;
        FB_User_Name = player.Name;
        FB_User_Picture_Url = player.PictureUrl;
        GameManager.Instance!.GetLoginSystem()!.SetFacebookID(FB_User_ID);
        bIsSavePlayerProfiles = true;
    }

    private void OnAnswer()
    {
        if (App.Profile.StandInAccount is { } account)
        {
            FB_User_ID = account.Id;
            FB_User_Name = account.Name;
            CurrentAccessToken = account.Token;
            mLoginRequestSuccess = true;
        }

        mLoginRequestDone = true;
    }
}
