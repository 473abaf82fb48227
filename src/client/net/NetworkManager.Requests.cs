/*
 * Passes requests to delegates that the scripts set, and hands replies or locally made records to
 * the listeners in mEvent. SendInterface and OnLoginToLobby need their delegate to be set
 * beforehand and throw an exception that names it otherwise.
 */
using Google.Protobuf;

namespace Kavora.Client;

/// <summary>Requests go out through the scripts, which own addresses, envelopes and repeats.</summary>
public partial class NetworkManager
{
    public static Action<RequestParameterCs>? SendInterfaceTs;
    public static Func<int, bool>? CheckErrorResponseTs;
    public static Action<RequestResultInfo>? InvokeWebsocketTs;
    public static Action<RequestResultInfo>? PostInvokeWebsocketTs;
    public static Action<ArrayBuffer>? EnterLobbyTs;
    public static Action? OnLoginToLobbyTs;

    /// <summary>Errors after which the player can go on.</summary>
    public readonly List<Cs.EnumErrorCode> NotLogOutErrorCode = [Cs.EnumErrorCode.ThirdAccountBindChanged, Cs.EnumErrorCode.IapError];

    public string mAccessToken { get; private set; } = "";

    public bool IsLoggedIn { get; private set; }

    /// <summary>
    /// A command without listeners is passed over. A listener's exception reaches the caller here,
    /// unlike in InvokeEventListeners, which logs and reports it.
    /// </summary>
    public void OnMessage(RequestResultInfo requestResultInfo) => mEvent.GetValueOrDefault(requestResultInfo.OldResponseCmdInt)?.Invoke(requestResultInfo);

    /// <summary>
    /// A request without a message passes a null byte array to ArrayBuffer. The callback belongs to
    /// this one request and is not entered in mEvent.
    /// </summary>
    public void SendInterface(HttpInterfaceInfo rServerInterface, IMessage? rDataMessage, cbOnMessage? rCallBack = null, Ts.EnumRequestCmd rEnumRequestCmd = Ts.EnumRequestCmd.CommandNone) =>
        (SendInterfaceTs ?? throw new InvalidOperationException("the scripts have not set NetworkManager.SendInterfaceTs"))(
            new RequestParameterCs(rServerInterface, new ArrayBuffer(rDataMessage?.ToByteArray()), false, rCallBack, (int)rEnumRequestCmd));

    /// <summary>Hands a record to the listeners of its command as if it had been received.</summary>
    public void DispatchData(Ts.EnumRequestCmd cmd, IMessage? message)
    {
        // Null reaches no listener, but a message with no fields set is still dispatched, with a
        // body of zero bytes.
        if (message is not null)
        {
            // The record is serialized again because listeners get their data as bytes in
            // ResponseBody; status OK and retry count 0 make it look like a first, successful
            // reply.
            mEvent.GetValueOrDefault((int)cmd)?.Invoke(new RequestResultInfo(null, 0, (int)cmd, System.Net.HttpStatusCode.OK, new ArrayBuffer(message.ToByteArray())));
        }
    }

    public void OnLoginToLobby() =>
        (OnLoginToLobbyTs ?? throw new InvalidOperationException("the scripts have not set NetworkManager.OnLoginToLobbyTs"))();
}
