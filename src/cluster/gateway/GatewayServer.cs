/*
 * Answers the calls a client makes around its sign-in: the tester check, the public key, the
 * sign-in itself and the server time. A sign-in reads the client's key, then the login, and then
 * settles account and session within one store change. Its reply carries the token and the session
 * keys. Time calls later find that session by their headers, and both kinds of reply note in it
 * the time that was told.
 */
using System.Security.Cryptography;
using System.Text;
using Google.Protobuf;

namespace Kavora.Cluster;

/// <summary>Sign-in, allow list and server time.</summary>
internal sealed class GatewayServer(
    Store store,
    Sessions sessions,
    Accounts accounts,
    ServerKey key,
    PlayerRecords records,
    IReadOnlyList<string> testers,
    IServerClock clock) : IService
{
    /// <summary>
    /// Serve sends any path without an arm of its own to Time, so a path added here needs its arm
    /// there too.
    /// </summary>
    public bool Owns(Call call) => call.Path is "/is_white_list" or "/login" or "/timestamp" or "/gateway-key.pem";

    public Answer Serve(Call call) => call.Path switch
    {
        "/is_white_list" => Answer.Of(new Ts.IsWhiteListResponse { IsWhiteList = IsTester(call.Message<Ts.IsWhiteListRequest>().MachineCode) }),
        "/gateway-key.pem" => Answer.Of(Encoding.ASCII.GetBytes(key.PublicPem)),
        "/login" => SignIn(call),
        _ => Time(call),
    };

    // A client repeats its sign-in for as long as it gets an HTTP error, so a refusal is a good reply with an error record.
    public Answer Refuse(Cs.EnumErrorCode code, string reason)
    {
        long now = clock.Now.ToUnixTimeSeconds();
        return Answer.Of(new Ts.HTTPLoginResponse
        {
            ServerTimestamp = now,
            Error = new Ts.Error { Code = code, Message = reason, Timestamp = now },
        });
    }

    /// <summary>
    /// The entry Everybody in the list lets in all devices; otherwise the device must be listed
    /// itself.
    /// </summary>
    private bool IsTester(string device) => testers.Contains(ServerSettings.Everybody) || testers.Contains(device);

    private Answer SignIn(Call call)
    {
        // One header settles both directions: with a client key the login is read as encrypted and
        // the reply's login data is encrypted too; without one both are plain.
        using var clientKey = ReadClientKey(call);
        var login = ReadLogin(call, clientKey is not null);
        return store.Change(transaction =>
        {
            var account = accounts.SignIn(transaction, login);
            // Must be asked before Open, which stores the new request id and would make each
            // sign-in with an id look like a repeat. A repeat keeps its old requests and gets the
            // same session, token and keys; a sign-in without an id counts as new.
            if (!sessions.IsOpenedBy(account.Id, call.Header("X-Request-ID")))
            {
                transaction.ForgetOldRequests(account.Id);
            }

            var session = sessions.Open(account.Id, login.ClientID, call.Header("X-Request-ID"));
            // PKCS#1 padding takes 11 bytes, so this must fit the client's key size less 11: 117
            // bytes for 1024 bits. The base64 texts of key and vector alone take 44 and 24.
            byte[] loginData = session.LoginData().ToByteArray();
            var player = records.Player(account);
            player.AccessToken = session.Token;
            return Answer.Of(new Ts.HTTPLoginResponse
            {
                LoginData = ByteString.CopyFrom(clientKey?.Encrypt(loginData, RSAEncryptionPadding.Pkcs1) ?? loginData),
                Player = player,
                ServerTimestamp = session.TellTime(clock.Now.ToUnixTimeSeconds()),
            });
        });
    }

    private Answer Time(Call call)
    {
        // The time is told only to a signed-in client, because the session must remember the
        // latest time its client has seen.
        return sessions.Find(call) is { } session
            ? Answer.Of(new Ts.Request { Timestamp = session.TellTime(clock.Now.ToUnixTimeSeconds()) })
            : Answer.Unauthorized;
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
            // The caller disposes only a key it receives, so a failed import has to be cleaned up
            // here.
            rsa.Dispose();
            throw new Refusal(Cs.EnumErrorCode.DataDecryptFailed, "The sign-in brings no readable public key.");
        }
    }

    private Ts.LoginRequest ReadLogin(Call call, bool encrypted)
    {
        try
        {
            byte[] data = Convert.FromBase64String(call.Header("X-Login-Request"));
            return Ts.LoginRequest.Parser.ParseFrom(encrypted ? key.Decrypt(data) : data);
        }
        catch (Exception exception) when (exception is FormatException or CryptographicException or InvalidProtocolBufferException)
        {
            // Bad base64, a failed decryption and a broken message all end in this one refusal.
            throw new Refusal(Cs.EnumErrorCode.DataDecryptFailed, "The sign-in cannot be read.");
        }
    }
}
