/*
 * Keeps one combined delegate for each command number, and calls it with the replies that carry
 * that number. Listeners run in the order in which they were added.
 */
namespace Kavora.Client;

/// <summary>Requests to the lobby server and the listeners of its replies.</summary>
public partial class NetworkManager : Component
{
    public delegate void cbOnMessage(RequestResultInfo requestResultInfo);

    private readonly Dictionary<int, cbOnMessage?> mEvent = [];

    public NetworkManager(Node node)
        : base(node)
    {
    }

    /// <summary>
    /// Adding the same listener twice makes it run twice for each reply.
    /// </summary>
    public void AddEventListener(Ts.EnumRequestCmd cmd, cbOnMessage del) =>
        mEvent[(int)cmd] = mEvent.GetValueOrDefault((int)cmd) + del;

    public void RemoveEventListener(Ts.EnumRequestCmd cmd, cbOnMessage del)
    {
        if (mEvent.TryGetValue((int)cmd, out var listeners))
        {
            // Takes away one registration, the last matching one. When none is left the key stays
            // with a null value, which is why the invoking code uses ?. even for known commands.
            mEvent[(int)cmd] = listeners - del;
        }
    }

    /// <summary>A listener that fails stops those after it, for this record only.</summary>
    public void InvokeEventListeners(RequestResultInfo requestResultInfo)
    {
        try
        {
            mEvent.GetValueOrDefault(requestResultInfo.OldResponseCmdInt)?.Invoke(requestResultInfo);
        }
        catch (Exception error)
        {
            // The exception ends here, so the caller goes on; it is logged locally before being
            // reported to the server.
            World.Log.Error(error.ToString());
            ActionRecordCenter.SendErrorMessageToServer(
                ClientErrorModuleEnum.NetworkManagerError, ClientErrorSubModEnum.HTTPReceiveReplyArrayBufferHandlerError, "", -1, 0, error.ToString());
        }
    }
}
