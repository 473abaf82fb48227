using System.Net;
using Google.Protobuf;

namespace Kavora.Client;

/// <summary>Requests go out through the scripts, which hand them to <see cref="LobbyTransport"/>.</summary>
public partial class NetworkManager
{
    public static Action<RequestParameterCs>? SendInterfaceTs;
    public static Func<int, bool>? CheckErrorResponseTs;

    /// <summary>Sends a request. Its reply comes on a later frame, to the callback and to the listeners of the command.</summary>
    public void SendInterface(
        HttpInterfaceInfo rServerInterface, IMessage? rDataMessage, cbOnMessage? rCallBack = null, Ts.EnumRequestCmd rEnumRequestCmd = Ts.EnumRequestCmd.CommandNone) =>
        Send(rServerInterface, rDataMessage, false, rCallBack, rEnumRequestCmd);

    /// <summary>Sends a request for a caller that reads error replies itself.</summary>
    public void SendInterfaceSelfHandleErrorResponse(
        HttpInterfaceInfo rServerInterface, IMessage? rDataMessage, cbOnMessage? rCallBack = null, Ts.EnumRequestCmd rEnumRequestCmd = Ts.EnumRequestCmd.CommandNone) =>
        Send(rServerInterface, rDataMessage, true, rCallBack, rEnumRequestCmd);

    /// <summary>Nothing can be pressed until an answer is there, or the sign-out that takes its place.</summary>
    public void HoldPlayer(string callerName, Func<bool> isAnswered, Action? then = null, bool isHollow = false) =>
        Run(WaitForAnswer(callerName, isAnswered, then, isHollow));

    /// <summary>Whether a reply with this status carries an error record.</summary>
    public static bool CheckIfErrorResponse(HttpStatusCode httpStatusCode) => Hook(CheckErrorResponseTs, nameof(CheckErrorResponseTs))((int)httpStatusCode);

    private static IEnumerator<Wait> WaitForAnswer(string callerName, Func<bool> isAnswered, Action? then, bool isHollow)
    {
        var mask = GameTool.NewMask(callerName, isHollow);
        try
        {
            yield return Wait.Until(isAnswered);
        }
        finally
        {
            GameTool.DestroyMask(mask);
        }

        then?.Invoke();
    }

    private static void Send(HttpInterfaceInfo api, IMessage? message, bool handlesErrors, cbOnMessage? callback, Ts.EnumRequestCmd reply) =>
        Hand(new RequestParameterCs(api, new ArrayBuffer(message?.ToByteArray()), handlesErrors, callback, (int)reply));

    private static void Hand(RequestParameterCs parameter) => Hook(SendInterfaceTs, nameof(SendInterfaceTs))(parameter);

    private static T Hook<T>(T? hook, string name)
        where T : Delegate => hook ?? throw new InvalidOperationException($"the scripts have not set NetworkManager.{name}");
}
