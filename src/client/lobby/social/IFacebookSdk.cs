namespace Kavora.Client;

/// <summary>What the game needs of Facebook's own library. Answers come on later frames.</summary>
public interface IFacebookSdk
{
    bool IsInitialized { get; }

    bool IsLoggedIn { get; }

    /// <summary>Known right after a login, where the library keeps one.</summary>
    FacebookProfile? CurrentProfile { get; }

    FacebookToken? CurrentAccessToken { get; }

    bool TracksForAdvertisers { get; set; }

    /// <summary>A new token brings the profile anew.</summary>
    bool UpdatesProfileWithToken { get; set; }

    void Init(Action done);

    /// <summary>Tells that the program runs.</summary>
    void Activate();

    /// <summary>The link that led to the program's installation; none for most players.</summary>
    void FetchDeferredLink(Action<string?> done);

    void RefreshToken(Action<FacebookResult?> done);

    void LogIn(IReadOnlyList<string> permissions, Action<FacebookResult?> done);

    void LogOut();

    /// <summary>Asks for a player's data.</summary>
    void Get(string query, Action<FacebookResult?> done);
}

public sealed record FacebookProfile(string UserId, string Name, IReadOnlyList<string> FriendIds);

/// <summary>The token of a login. Its text proves the account and never goes to the log.</summary>
public sealed record FacebookToken(string Text, DateTimeOffset Expires, IReadOnlyList<string> Permissions);

/// <summary>The raw text of a login carries the token, so it never goes to the log either.</summary>
public sealed record FacebookResult(string? Error, bool IsCancelled, string? Raw, Picture? Picture = null);
