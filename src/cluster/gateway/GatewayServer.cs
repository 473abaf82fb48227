using System.Security.Cryptography;
using System.Text;
using Google.Protobuf;

namespace Kavora.Cluster;

/// <summary>Sign-in, allow list and server time.</summary>
internal sealed class GatewayServer : IService
{
    private readonly Store _store;
    private readonly Sessions _sessions;
    private readonly Accounts _accounts;
    private readonly AccountDeletion _deletion;
    private readonly ServerKey _key;
    private readonly PlayerRecords _records;
    private readonly IReadOnlyList<string> _testers;
    private readonly IServerClock _clock;

    public GatewayServer(
        Store store,
        Sessions sessions,
        Accounts accounts,
        AccountDeletion deletion,
        ServerKey key,
        PlayerRecords records,
        IReadOnlyList<string> testers,
        IServerClock clock)
    {
        _store = store;
        _sessions = sessions;
        _accounts = accounts;
        _deletion = deletion;
        _key = key;
        _records = records;
        _testers = testers;
        _clock = clock;
    }

    public bool Owns(Call call) => call.Path is "/is_white_list" or "/login" or "/timestamp" or "/gateway-key.pem";

    public Answer Serve(Call call) => call.Path switch
    {
        "/is_white_list" => Answer.Of(new Ts.IsWhiteListResponse { IsWhiteList = IsTester(call.Message<Ts.IsWhiteListRequest>().MachineCode) }),
        "/gateway-key.pem" => Answer.Of(Encoding.ASCII.GetBytes(_key.PublicPem)),
        "/login" => SignIn(call),
        _ => Time(call),
    };

    // A client repeats its sign-in for as long as it gets an HTTP error, so a refusal is a good reply with an error record.
    public Answer Refuse(Cs.EnumErrorCode code, string reason)
    {
        var now = _clock.Now.ToUnixTimeSeconds();
        return Answer.Of(new Ts.HTTPLoginResponse
        {
            ServerTimestamp = now,
            Error = new Ts.Error { Code = code, Message = reason, Timestamp = now },
        });
    }

    private bool IsTester(string device) => _testers.Contains(ServerSettings.Everybody) || _testers.Contains(device);

    private Answer SignIn(Call call)
    {
        using var clientKey = ReadClientKey(call);
        var login = ReadLogin(call, clientKey is not null);
        return _store.Change(transaction =>
        {
            _deletion.Sweep(transaction);
            var account = _accounts.SignIn(transaction, login);
            if (!_sessions.IsOpenedBy(account.Id, call.Header("X-Request-ID")))
            {
                transaction.ForgetOldRequests(account.Id);
            }

            var session = _sessions.Open(account.Id, login.ClientID, call.Header("X-Request-ID"));
            var loginData = session.LoginData().ToByteArray();
            var player = _records.Player(account);
            player.AccessToken = session.Token;
            return Answer.Of(new Ts.HTTPLoginResponse
            {
                LoginData = ByteString.CopyFrom(clientKey?.Encrypt(loginData, RSAEncryptionPadding.Pkcs1) ?? loginData),
                Player = player,
                ServerTimestamp = _clock.Now.ToUnixTimeSeconds(),
            });
        });
    }

    private Answer Time(Call call)
    {
        return _sessions.Find(call) is null
            ? Answer.Unauthorized
            : Answer.Of(new Ts.Request { Timestamp = _clock.Now.ToUnixTimeSeconds() });
    }

    /// <summary>The key under which the client wants its reply; null when it signs in without RSA.</summary>
    private static RSA? ReadClientKey(Call call)
    {
        if (call.Header("X-Login-Request-Ignore-RSA") == "true")
        {
            return null;
        }

        var rsa = RSA.Create();
        try
        {
            rsa.ImportFromPem(Encoding.ASCII.GetString(Convert.FromBase64String(call.Header("X-Client-Public-Key"))));
            return rsa;
        }
        catch (Exception exception) when (exception is FormatException or ArgumentException or CryptographicException)
        {
            rsa.Dispose();
            throw new Refusal(Cs.EnumErrorCode.DataDecryptFailed, "The sign-in brings no readable public key.");
        }
    }

    private Ts.LoginRequest ReadLogin(Call call, bool encrypted)
    {
        try
        {
            var data = Convert.FromBase64String(call.Header("X-Login-Request"));
            return Ts.LoginRequest.Parser.ParseFrom(encrypted ? _key.Decrypt(data) : data);
        }
        catch (Exception exception) when (exception is FormatException or CryptographicException or InvalidProtocolBufferException)
        {
            throw new Refusal(Cs.EnumErrorCode.DataDecryptFailed, "The sign-in cannot be read.");
        }
    }
}
