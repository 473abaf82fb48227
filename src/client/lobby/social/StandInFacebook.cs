namespace Kavora.Client;

/// <summary>Plays the library with the account that the build profile names. Without one every login is cancelled.</summary>
internal sealed class StandInFacebook(World world) : IFacebookSdk
{
    private static readonly TimeSpan Lasts = TimeSpan.FromDays(60);

    private OutsideAccount? _account;

    public bool IsInitialized { get; private set; }

    public bool IsLoggedIn => _account is not null;

    public FacebookProfile? CurrentProfile => _account is { } account ? new FacebookProfile(account.Id, account.Name, []) : null;

    public FacebookToken? CurrentAccessToken => _account is { } account ? new FacebookToken(account.Token, world.Now + Lasts, ["public_profile"]) : null;

    public void Init(Action done) => world.Outside.After(1, () =>
    {
        IsInitialized = true;
        done();
    });

    public void Activate()
    {
    }

    public void LogIn(IReadOnlyList<string> permissions, Action<FacebookResult?> done) => world.Outside.After(1, () =>
    {
        _account = App.Profile.StandInAccount;
        done(new FacebookResult(null, _account is null, _account is null ? null : "{}"));
    });

    public void LogOut() => _account = null;

    public void Get(string query, Action<FacebookResult?> done) =>
        world.Outside.After(1, () => done(new FacebookResult(null, false, PlainJson.Write(new { id = _account?.Id ?? "", name = _account?.Name ?? "" }))));
}
