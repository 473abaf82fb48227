/*
 * Signs the player in with an HTTP post to the gateway, then enters the lobby through the scripts.
 * LoginHall is the coroutine that orders the steps: wait for keys, pack the request into headers,
 * post until answered, parse the reply, open the session, store token and player id, ask to enter.
 * A step that fails leaves its reason through Fail, and LoginHall then stops. The caller learns
 * the outcome afterwards from IsLoggedIn, IsFacebookLoginFail and LoginFailMessage, as
 * Login.Conclude does.
 */
using System.Diagnostics.CodeAnalysis;
using System.Text;
using Google.Protobuf;

namespace Kavora.Client;

/// <summary>The sign-in at the gateway. It is repeated until the gateway answers; what cannot go on ends with <see cref="LoginFailMessage"/>.</summary>
public partial class NetworkManager
{
    internal const string Gateway = "Gateway";

    /// <summary>The last error record of the gateway.</summary>
    public string? ErrorMsg;

    private string? _accessToken;

    /// <summary>Why the last attempt failed; a later success leaves it.</summary>
    public string? LoginFailMessage { get; set; }

    /// <summary>The gateway's last error was about a Facebook identity.</summary>
    public bool IsFacebookLoginFail { get; set; }

    /// <summary>
    /// Reading it before a sign-in has stored a token logs an error and still returns null; Ping
    /// turns that into an empty header.
    /// </summary>
    public string? mAccessToken
    {
        get
        {
            if (_accessToken is null)
            {
                World.Log.Error("_accessToken is null!");
            }

            return _accessToken;
        }
    }

    /// <summary>Signs in and enters the lobby. The outcome stands in <see cref="IsLoggedIn"/>.</summary>
    public IEnumerator<Wait> LoginHall(Ts.LoginRequest request)
    {
        yield return Wait.For(WaitForKeys());
        // The wait also ends on a failure, so this check tells the two ends apart.
        if (!_isCryptoInit)
        {
            Fail("No keys: " + _cryptoFailure?.Message);
            yield break;
        }

        // This exit sets no fail message and leaves IsLoggedIn true, so Login.Conclude counts it
        // as a success.
        if (IsLoggedIn)
        {
            World.Log.Error($"[Network] 大廳已登入，不可再次登入。\n{Environment.StackTrace}");
            yield break;
        }

        if (!TryPrepare(request, out var handle))
        {
            Fail("The sign-in cannot be encrypted");
            yield break;
        }

        yield return Wait.For(PostUntilAnswered(handle));
        // The order matters: TryOpenSession gets only a reply that could be parsed. Whichever of
        // the two returns false has already called Fail.
        if (!TryReadReply(handle, out var reply) || !TryOpenSession(reply))
        {
            yield break;
        }

        if (reply.FbPlayer is not null && GameManager.Instance!.GetFacebookManager() is { } facebook)
        {
            facebook.SaveFacebookPlayerProfiles(reply.FbPlayer);
            yield return Wait.Until(() => facebook.bIsSavePlayerProfiles);
        }

        // Reached only with an opened session, so a failed attempt leaves the former token and
        // player id in place.
        _accessToken = reply.Player.AccessToken;
        PlayerData.Instance.UserId = reply.Player.ID;
        InstallAttribution.SendEvent("af_login");
        // Goes to Hand directly because Send would wrap a missing message in an ArrayBuffer, and
        // the payload here must be absent.
        Hand(new RequestParameterCs(HttpInterfaceInfo.ENTER, Payload: null, IsSelfHandleErrorResponse: false, EnterCallBack, (int)Ts.EnumRequestCmd.CommandNone));
        yield return Wait.Until(() => IsLoggedIn);
    }

    /// <summary>Keys can be needed later than this object: a reconnect may lead to a server that asks for them.</summary>
    private IEnumerator<Wait> WaitForKeys()
    {
        // Starts the keys again after a failure, or when RSA was switched on late: created with
        // IsUseRsa off, OnCreated marks a plain Crypto as ready, which does not do once the
        // setting is on and that Crypto has no client.
        if (_cryptoFailure is not null || (NetworkConfig.IsUseRsa && _isCryptoInit && _crypto!.client is null))
        {
            CryptoInit();
        }

        while (!_isCryptoInit && _cryptoFailure is null)
        {
            yield return Wait.Frame;
        }
    }

    private bool TryPrepare(Ts.LoginRequest request, [NotNullWhen(true)] out PostRequestHandle? handle)
    {
        handle = new PostRequestHandle(NetworkConfig.RootUrl ?? "", NetworkConfig.LoginApiName);
        byte[]? login = request.ToByteArray();
        if (NetworkConfig.IsUseRsa)
        {
            // PEM text spans several lines, which a header value cannot hold; Base64 makes one
            // line of it.
            handle.AddHeader("X-Client-Public-Key", Convert.ToBase64String(Encoding.ASCII.GetBytes(_crypto!.ExportPublicKeyPEM())));
            login = _crypto.EncryptRSA(login);
            if (login is null)
            {
                return false;
            }
        }
        else
        {
            handle.AddHeader("X-Login-Request-Ignore-RSA", "true");
        }

        // The sign-in travels in this header, not in a body: the encrypted bytes with IsUseRsa,
        // otherwise the serialized message itself.
        handle.AddHeader("X-Login-Request", Convert.ToBase64String(login));
        handle.AddHeader("X-Login-Only-Authorize", "TRUE");
        handle.AddressTo(Gateway);
        handle.SetTimeout(NetworkConfig.TIME_OUT);
        return true;
    }

    /// <summary>Repeats the same request, with the same id, so that the gateway counts it once.</summary>
    private IEnumerator<Wait> PostUntilAnswered(PostRequestHandle handle)
    {
        int retryCount = 0;
        var retrying = new RetryUiInfo("LobbyHttp");
        RetryUiManager.StartCountSecondShowNetworkRetryView(retrying);
        try
        {
            yield return Wait.For(HttpTool.SendPostRequest(handle));
            // Unlike RepeatedRequest, this repeats on HTTP errors of every kind and without a
            // limit. A refusal reaches TryOpenSession only as an error record in a reply that is
            // no HTTP error.
            while (handle.IsHttpError || handle.IsNetworkError)
            {
                // Reported before the count goes up: the first failure is reported with 0 and
                // logged with 1.
                ReportTimeout(handle, retryCount);
                retryCount++;
                if (GlobalDefine.IsTestEnvironment())
                {
                    World.Log.Error($"[Network] LoginHall failed apiName:{handle.ApiName} Fail. Code:{(int)handle.StatusCode} Error:{handle.Error} retryCount:{retryCount}");
                }

                yield return NetworkConfig.RETRY_INTERVAL;
                yield return Wait.For(HttpTool.SendPostRequest(handle));
            }
        }
        finally
        {
            // Stands in a finally block so that the retry view is also stopped when the coroutine
            // is disposed before an answer.
            RetryUiManager.StopCountSecondShowNetworkRetryView(retrying);
        }
    }

    private static void ReportTimeout(PostRequestHandle handle, int retryCount)
    {
        // The match is case-sensitive, and an absent error text counts as no timeout.
        if (handle.Error?.Contains("timeout") == true)
        {
            string text = $"Request timeout, Error: {handle.Error}, IsNetworkError: ${handle.IsNetworkError}, IsHttpError: ${handle.IsHttpError}";
            ActionRecordCenter.SendErrorMessageToServer(
                ClientErrorModuleEnum.HttpAPIError, ClientErrorSubModEnum.ByteArrayToClassError, handle.ApiName, (int)handle.StatusCode, retryCount, text);
        }
    }

    private bool TryReadReply(PostRequestHandle handle, [NotNullWhen(true)] out Ts.HTTPLoginResponse? reply)
    {
        try
        {
            // A missing body is parsed as zero bytes, which protobuf reads as a message with
            // default values. It passes here and is turned down in TryOpenSession, at the latest
            // for want of a player.
            reply = Ts.HTTPLoginResponse.Parser.ParseFrom(handle.ReceivedData?.Bytes ?? []);
            return true;
        }
        catch (InvalidProtocolBufferException)
        {
            reply = null;
            Fail("The reply cannot be read");
            return false;
        }
    }

    /// <summary>Takes the server's time, also from a refusal, and the keys of the session.</summary>
    private bool TryOpenSession(Ts.HTTPLoginResponse reply)
    {
        ServerTimestamp = reply.ServerTimestamp;
        // Cleared before the error is looked at, so that an earlier Facebook refusal does not
        // colour this attempt.
        IsFacebookLoginFail = false;
        if (reply.Error is not null)
        {
            ErrorMsg = reply.Error.ToString();
            World.Log.Error($"error = {ErrorMsg}");
            if (reply.Error.Message.Contains("facebook"))
            {
                IsFacebookLoginFail = true;
                FacebookRefusal.Report(reply.Error.Message);
            }

            Fail(ErrorMsg);
            return false;
        }

        if (!TryImportKeys(reply.LoginData))
        {
            Fail("Decrypt Fail");
            return false;
        }

        // LoginHall reads the token and the id from the player without a further check.
        if (reply.Player is null)
        {
            Fail("The reply names no player");
            return false;
        }

        return true;
    }

    /// <summary>
    /// Wraps the login data as a login command so that Decrypt can take it; only its verdict
    /// counts, the output is dropped. The listed exceptions mean unusable data and become false,
    /// others pass through.
    /// </summary>
    private bool TryImportKeys(ByteString loginData)
    {
        try
        {
            return Decrypt(new Ts.Request { Command = Ts.EnumRequestCmd.CommandLogin, Body = loginData }, out _);
        }
        catch (Exception error) when (
            error is InvalidProtocolBufferException or FormatException or ArgumentException or System.Security.Cryptography.CryptographicException)
        {
            World.Log.Exception(error, this);
            return false;
        }
    }

    /// <summary>
    /// Only stores the text, headed by the API name; the calling method has to return by itself.
    /// </summary>
    private void Fail(string reason) => LoginFailMessage = $"{NetworkConfig.LoginApiName}\n{reason}";
}
