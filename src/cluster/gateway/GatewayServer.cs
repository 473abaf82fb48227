using System.Security.Cryptography;
using System.Text;
using Google.Protobuf;

namespace Kavora.Cluster;

/// <summary>Sign-in, allow list and server time.</summary>
internal sealed class GatewayServer : IService
{
    readonly Store m_store;
    readonly Sessions m_sessions;
    readonly Accounts m_accounts;
    readonly ServerKey m_key;
    readonly PlayerRecords m_records;
    readonly IServerClock m_clock;

    public GatewayServer(Store store, Sessions sessions, Accounts accounts, ServerKey key, PlayerRecords records, IServerClock clock)
    {
        m_store = store;
        m_sessions = sessions;
        m_accounts = accounts;
        m_key = key;
        m_records = records;
        m_clock = clock;
    }

    public bool Owns(Call call) => call.Path is "/is_white_list" or "/login" or "/timestamp";

    public Answer Serve(Call call) => call.Path switch
    {
        "/is_white_list" => Answer.Of(new Ts.IsWhiteListResponse { IsWhiteList = false }),
        "/login" => SignIn(call),
        _ => Time(call),
    };

    // A client repeats its sign-in for as long as it gets an HTTP error, so a refusal is a good reply with an error record.
    public Answer Refuse(Cs.EnumErrorCode code, string reason)
    {
        var now = m_clock.Now.ToUnixTimeSeconds();
        return Answer.Of(new Ts.HTTPLoginResponse
        {
            ServerTimestamp = now,
            Error = new Ts.Error { Code = code, Message = reason, Timestamp = now },
        });
    }

    Answer SignIn(Call call)
    {
        using var clientKey = ReadClientKey(call);
        var login = ReadLogin(call, clientKey is not null);
        return m_store.Change(work =>
        {
            var account = m_accounts.SignIn(work, login);
            var session = m_sessions.Open(account.Id, login.ClientID, call.Header("X-Request-ID"));
            var loginData = session.LoginData().ToByteArray();
            var player = m_records.Player(account);
            player.AccessToken = session.Token;
            return Answer.Of(new Ts.HTTPLoginResponse
            {
                LoginData = ByteString.CopyFrom(clientKey?.Encrypt(loginData, RSAEncryptionPadding.Pkcs1) ?? loginData),
                Player = player,
                ServerTimestamp = m_clock.Now.ToUnixTimeSeconds(),
            });
        });
    }

    Answer Time(Call call)
    {
        return m_sessions.Find(call) is null
            ? Answer.Unauthorized
            : Answer.Of(new Ts.Request { Timestamp = m_clock.Now.ToUnixTimeSeconds() });
    }

    /// <summary>The key under which the client wants its reply; null when it signs in without RSA.</summary>
    static RSA? ReadClientKey(Call call)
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

    Ts.LoginRequest ReadLogin(Call call, bool encrypted)
    {
        try
        {
            var data = Convert.FromBase64String(call.Header("X-Login-Request"));
            return Ts.LoginRequest.Parser.ParseFrom(encrypted ? m_key.Decrypt(data) : data);
        }
        catch (Exception exception) when (exception is FormatException or CryptographicException or InvalidProtocolBufferException)
        {
            throw new Refusal(Cs.EnumErrorCode.DataDecryptFailed, "The sign-in cannot be read.");
        }
    }
}
