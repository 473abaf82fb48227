using System.Net;

namespace Kavora.Client;

/// <summary>Carries requests to the lobby server, repeats what did not get through, and decides what becomes of an error reply.</summary>
public static class LobbyTransport
{
    private const string RequestRoot = "/lobby/";

    private static int _giftsAskedFor;
    private static int _giftsAnswered;
    private static int _balancesAskedFor;

    /// <summary>Whether a reply's body is an error record.</summary>
    public static bool IsError(int status) => status >= (int)HttpStatusCode.BadRequest;

    /// <summary>The player has collected something, and the answer is on its way.</summary>
    public static bool IsGiftOut => _giftsAnswered != _giftsAskedFor;

    /// <summary>No answer is on its way that brings coins or tells a balance, so the next balance holds nothing that still comes by itself.</summary>
    public static bool IsSettled => !IsGiftOut && _balancesAskedFor == 0;

    public static void Send(RequestParameterCs parameter) => CoroutineRunner.Run(Steps(parameter));

    /// <summary>Tells later whether a gift was fetched meanwhile, or is on its way: an answer from before would offer it once more.</summary>
    public static Func<bool> WatchGifts()
    {
        int answered = _giftsAnswered;
        return () => _giftsAnswered != answered || _giftsAskedFor != answered;
    }

    /// <summary>Whether a sign-in needs the request. Such requests are repeated until they succeed.</summary>
    private static bool IsSignIn(HttpInterfaceInfo api) => api is HttpInterfaceInfo.MACHINE_CODE_SIGNIN or HttpInterfaceInfo.ENTER;

    /// <summary>Questions of this client's own, which not every server answers. Whoever asks goes on without, as after a reply that holds nothing.</summary>
    private static bool IsOptional(HttpInterfaceInfo api) =>
        api is HttpInterfaceInfo.ENTER_SHOP_LIST or HttpInterfaceInfo.NEW_DAY or HttpInterfaceInfo.GET_MINI_GAME_INFO;

    /// <summary>
    /// The client asks by itself, at each sign-in or level-up. A server may refuse, as it does while the player has not reached a feature's level, and
    /// whoever has pressed nothing is not thrown out for that.
    /// </summary>
    private static bool IsUnasked(HttpInterfaceInfo api) =>
        api is HttpInterfaceInfo.TIMESTAMP or HttpInterfaceInfo.ADVERTISEMENT_LIST or HttpInterfaceInfo.LUCKY_SPIN_ENTRY or HttpInterfaceInfo.GET_STAMP_LIST
            or HttpInterfaceInfo.GET_VIP_INFO or HttpInterfaceInfo.CHECK_PLAYER_ITEM_STATUS or HttpInterfaceInfo.GET_ONE_TIME_OFFER_INFO
            or HttpInterfaceInfo.GET_FRIEND_LIST or HttpInterfaceInfo.SYNC_FRIEND_LIST;

    /// <summary>The player collects something, and what is there for him changes.</summary>
    private static bool IsGift(HttpInterfaceInfo api) =>
        api is HttpInterfaceInfo.GET_FREE_COIN or HttpInterfaceInfo.LUCKY_SPIN or HttpInterfaceInfo.LUCKY_SPIN_COLLECT
            or HttpInterfaceInfo.STAMP_SET_COLLECT or HttpInterfaceInfo.STAMP_SEASON_COLLECT or HttpInterfaceInfo.MISSION_COLLECT
            or HttpInterfaceInfo.WEEKLY_MISSION_COLLECT or HttpInterfaceInfo.COLLECT_MINI_GAME or HttpInterfaceInfo.COLLECT_ONE_TIME_OFFER_DAYS
            or HttpInterfaceInfo.BUY_IAP;

    /// <summary>The player can do nothing before it is answered, and only a new sign-in takes an answer's place.</summary>
    private static bool IsAwaited(HttpInterfaceInfo api) =>
        IsSignIn(api) || IsGift(api) || api is HttpInterfaceInfo.RETURN_LOBBY or HttpInterfaceInfo.CUSTOM_CONTROL;

    /// <summary>The answer brings what holds on the servers' day, until the next of them.</summary>
    private static bool TellsOfDay(HttpInterfaceInfo api) => api is HttpInterfaceInfo.ENTER or HttpInterfaceInfo.RETURN_LOBBY or HttpInterfaceInfo.NEW_DAY;

    /// <summary>The client only asks what is there, and may ask again.</summary>
    private static bool IsQuestion(HttpInterfaceInfo api) =>
        api is HttpInterfaceInfo.PLAYER_FREE_COIN_MAP or HttpInterfaceInfo.LUCKY_SPIN_ENTRY or HttpInterfaceInfo.GET_MINI_GAME_INFO
            or HttpInterfaceInfo.GET_ONE_TIME_OFFER_INFO or HttpInterfaceInfo.NEW_DAY;

    private static IEnumerator<Wait> Steps(RequestParameterCs parameter)
    {
        var api = parameter.ApiEnum;
        while (true)
        {
            var isOvertaken = WatchGifts();
            long dayEnds = Network.ServerNextDayTimeStamp;
            var request = new RepeatedRequest(Prepare(parameter), api.ToString());
            yield return Wait.For(Send(request, api));
            if (request.IsStale)
            {
                yield break;
            }

            // A server that refuses to tell goes by the clock.
            if (TellsOfDay(api) && !request.IsUnanswered)
            {
                PlayerDay.Begin(dayEnds);
            }

            if (!IsQuestion(api) || request.Handle.StatusCode != HttpStatusCode.OK || !isOvertaken())
            {
                Deliver(parameter, request);
                yield break;
            }

            yield return Wait.While(static () => IsGiftOut);
        }
    }

    private static IEnumerator<Wait> Send(RepeatedRequest request, HttpInterfaceInfo api)
    {
        int gifts = IsGift(api) ? 1 : 0;
        int balances = api == HttpInterfaceInfo.RETURN_LOBBY ? 1 : 0;
        _giftsAskedFor += gifts;
        _balancesAskedFor += balances;
        try
        {
            yield return Wait.For(request.Send(IsSignIn(api) ? int.MaxValue : NetworkConfig.HTTP_INTERFACE_RETRY_COUNT_MAX));
        }
        finally
        {
            _giftsAnswered += gifts;
            _balancesAskedFor -= balances;
        }
    }

    private static PostRequestHandle Prepare(in RequestParameterCs parameter) =>
        Prepare(RequestRoot + parameter.ApiEnum, parameter.Payload?.Bytes ?? [], "Lobby", parameter.ApiEnum != HttpInterfaceInfo.MACHINE_CODE_SIGNIN);

    /// <summary>A request with the session's headers and a number of its own. The first request of all comes before any session.</summary>
    internal static PostRequestHandle Prepare(string route, byte[] body, string destination, bool hasSession = true)
    {
        var handle = new PostRequestHandle(NetworkConfig.RootUrl ?? "", route);
        if (hasSession)
        {
            handle.AddHeader("X-Access-Token", Network.mAccessToken ?? "");
            handle.AddHeader("X-Player-ID", PlayerData.Instance.UserId);
        }

        handle.AddressTo(destination);
        handle.SetUploadData(new ArrayBuffer(body));
        handle.SetTimeout(NetworkConfig.TIME_OUT);
        return handle;
    }

    private static NetworkManager Network => GameManager.Instance!.GetNetworkManager()!;

    private static void Deliver(in RequestParameterCs parameter, RepeatedRequest request)
    {
        var handle = request.Handle;
        if (handle.IsNetworkError || (request.IsUnanswered && !IsOptional(parameter.ApiEnum)))
        {
            // It is asked whenever the player comes back to the window, which can be before the network does.
            if (parameter.ApiEnum != HttpInterfaceInfo.TIMESTAMP)
            {
                GameManager.Instance!.NotifyLogout(Errors.HttpError((int)handle.StatusCode, handle.Error));
            }

            return;
        }

        bool isRefused = handle.IsHttpError && !parameter.IsSelfHandleErrorResponse;
        if (isRefused && !CanBeMissed(parameter.ApiEnum, handle))
        {
            RefuseReply(parameter, handle);
            return;
        }

        var body = isRefused ? null : handle.ReceivedData;
        var reply = new RequestResultInfo(
            parameter.ApiEnum.ToString(), request.Retries, parameter.OldResponseCmdInt, handle.StatusCode, body ?? new ArrayBuffer(null));
        try
        {
            parameter.Callback?.Invoke(reply);
        }
        catch (Exception error) when (IsSignIn(parameter.ApiEnum))
        {
            // Nobody else ends a sign-in whose reply cannot be read.
            App.World.Log.Exception(error);
            GameManager.Instance!.NotifyLogout(Errors.LoginFail($"{parameter.ApiEnum}: {error.Message}"));
        }

        if (parameter.ApiEnum == HttpInterfaceInfo.LUCKY_SPIN)
        {
            // Its caller takes the reply by itself; what else comes with it is dispatched all the same.
            reply.OldResponseCmdInt = (int)Ts.EnumRequestCmd.CommandLuckySpin;
        }

        if (!isRefused && reply.OldResponseCmdInt != (int)Ts.EnumRequestCmd.CommandNone)
        {
            Network.OnMessage(reply);
        }
    }

    /// <summary>Whoever has asked hears that there is no answer, and the player goes on.</summary>
    private static bool CanBeMissed(HttpInterfaceInfo api, PostRequestHandle handle) => handle.StatusCode != HttpStatusCode.Unauthorized
        && (IsOptional(api) || IsUnasked(api) || (!IsAwaited(api) && Network.NotLogOutErrorCode.Contains(ReadError(handle).ErrorCode)));

    /// <summary>An error that nobody handles ends the connection.</summary>
    private static void RefuseReply(in RequestParameterCs parameter, PostRequestHandle handle)
    {
        if (handle.StatusCode == HttpStatusCode.Unauthorized)
        {
            GameManager.Instance!.NotifyLogout(Errors.LobbyUnauthorized);
            return;
        }

        var error = ReadError(handle);
        GameManager.Instance!.NotifyLogout(Errors.LobbyError(parameter.OldResponseCmdInt, (int)error.ErrorCode, error.ErrorMsg));
    }

    internal static Cs.ErrorResponse ReadError(PostRequestHandle handle)
    {
        try
        {
            return Cs.ErrorResponse.Parser.ParseFrom(handle.ReceivedData?.Bytes ?? []);
        }
        catch (Google.Protobuf.InvalidProtocolBufferException)
        {
            return new Cs.ErrorResponse { ErrorMsg = $"HTTP {(int)handle.StatusCode}" };
        }
    }
}
