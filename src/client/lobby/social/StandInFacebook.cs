/*
 * Keeps one account in _account, from which login state, profile and token are all derived. LogIn
 * fills it and LogOut clears it at once, while answers go through world.Outside.After, so a caller
 * must not expect them before its own call returns.
 */
namespace Kavora.Client;

/// <summary>Plays the library with the account that the build profile names. Without one every login is cancelled.</summary>
internal sealed class StandInFacebook(World world) : IFacebookSdk
{
    private static readonly TimeSpan Lasts = TimeSpan.FromDays(60);

    private OutsideAccount? _account;

    public bool IsInitialized { get; private set; }

    public bool IsLoggedIn => _account is not null;

    public FacebookProfile? CurrentProfile => _account is { } account ? new FacebookProfile(account.Id, account.Name, []) : null;

    /// <summary>
    /// The expiry is counted from the moment of reading, so each read gives a token with the full
    /// 60 days left.
    /// </summary>
    public FacebookToken? CurrentAccessToken => _account is { } account ? new FacebookToken(account.Token, world.Now + Lasts, ["public_profile"]) : null;

    public bool TracksForAdvertisers { get; set; }

    public bool UpdatesProfileWithToken { get; set; }

    public void Init(Action done) => world.Outside.After(1, () =>
    {
        IsInitialized = true;
        done();
    });

    public void Activate() => world.Log.Info("[Facebook] a practice account stands in");

    public void FetchDeferredLink(Action<string?> done) => world.Outside.After(1, () => done(null));

    /// <summary>
    /// IsLoggedIn is read when the answer is due, so a LogOut in between turns it into an error.
    /// </summary>
    public void RefreshToken(Action<FacebookResult?> done) =>
        world.Outside.After(1, () => done(new FacebookResult(IsLoggedIn ? null : "nobody is logged in", IsCancelled: false, Raw: null)));

    public void LogIn(IReadOnlyList<string> permissions, Action<FacebookResult?> done) => world.Outside.After(1, () =>
    {
        // Set before done runs, so the callback already sees the new login state.
        _account = App.Profile.StandInAccount;
        done(new FacebookResult(null, _account is null, _account is null ? null : "{}"));
    });

    public void LogOut() => _account = null;

    /// <summary>
    /// The query is not looked at; with nobody logged in, id and name are empty and Error is still
    /// null.
    /// </summary>
    public void Get(string query, Action<FacebookResult?> done) =>
        world.Outside.After(1, () => done(new FacebookResult(Error: null, IsCancelled: false, PlainJson.Write(new { id = _account?.Id ?? "", name = _account?.Name ?? "" }))));
}
