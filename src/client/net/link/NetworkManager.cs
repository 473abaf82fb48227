namespace Kavora.Client;

/// <summary>The client's one link to the lobby server: sign-in, requests, replies, and the server's clock.</summary>
public partial class NetworkManager(Node node) : Component(node)
{
    /// <summary>The one live instance.</summary>
    public static NetworkManager? Ins;

    /// <summary>Errors after which the player can go on.</summary>
    public readonly List<Cs.EnumErrorCode> NotLogOutErrorCode = [];

    private bool _releases;

    /// <summary>The lobby has let the player in.</summary>
    public bool IsLoggedIn { get; set; }

    public void Logout() => Release();

    /// <summary>Token and session key stay until the next sign-in brings others.</summary>
    public void Release()
    {
        IsFacebookLoginFail = false;
        IsLoggedIn = false;
    }

    protected override void OnCreated()
    {
        if (Ins.Exists())
        {
            Remove();
            return;
        }

        Ins = this;
        _releases = true;
        if (NetworkConfig.IsUseRsa)
        {
            CryptoInit();
        }
        else
        {
            _crypto = new Crypto();
            _isCryptoInit = true;
        }

        ServerTimeZone = TimeZoneInfo.CreateCustomTimeZone(StandardName, Offset, DisplayName, StandardName);
        InitNotLogOutErrorCode();
        RegisterPersistentListeners();
    }

    protected override void OnDestroyed()
    {
        if (_releases)
        {
            Release();
            _crypto?.Dispose();
        }
    }

    private void InitNotLogOutErrorCode() =>
        NotLogOutErrorCode.AddRange([Cs.EnumErrorCode.ThirdAccountBindChanged, Cs.EnumErrorCode.IapError]);
}
