using System.Net;
using Google.Protobuf;

namespace Kavora.Client;

/// <summary>Replies and pushed records on their way to their listeners, by command.</summary>
public partial class NetworkManager
{
    public static Action<RequestResultInfo>? InvokeWebsocketTs;
    public static Action<RequestResultInfo>? PostInvokeWebsocketTs;

    private readonly Dictionary<int, cbOnMessage?> _event = [];

    public delegate void cbOnMessage(RequestResultInfo requestResultInfo);

    /// <summary>Every reply enters here. Records that it carries are dispatched before the reply itself.</summary>
    public void OnMessage(RequestResultInfo requestResultInfo, bool needCheckPopList = true)
    {
        try
        {
            if (needCheckPopList)
            {
                DispatchPopListMessage(requestResultInfo);
            }

            TellScripts(InvokeWebsocketTs, nameof(InvokeWebsocketTs), requestResultInfo);
            InvokeEventListeners(requestResultInfo);
            TellScripts(PostInvokeWebsocketTs, nameof(PostInvokeWebsocketTs), requestResultInfo);
        }
        catch (Exception error)
        {
            World.Log.Error(error.ToString());
            string text = $"response.Command:{(Ts.EnumRequestCmd)requestResultInfo.OldResponseCmdInt},Error:{error}";
            ActionRecordCenter.SendErrorMessageToServer(ClientErrorModuleEnum.NetworkManagerError, ClientErrorSubModEnum.OnMessageError, null, -1, 0, text);
        }
    }

    public static void DispatchPopListMessage(RequestResultInfo requestResultInfo)
    {
        if (requestResultInfo.ResponseBody.Count > 0)
        {
            DispatchPopListInternal(PopLists.Of(requestResultInfo));
        }
    }

    /// <summary>A batch of pushed records, as a reply brings it.</summary>
    public static void DispatchPopListTs(ArrayBuffer popListArrayBuffer) =>
        DispatchPopListInternal(Ts.BatchPopListResponse.Parser.ParseFrom(popListArrayBuffer.Bytes).PopList);

    /// <summary>What cannot be decrypted is passed on without bytes, so that its listeners fail instead of reading zeros.</summary>
    public static void DispatchPopListInternal(IEnumerable<Ts.Request> popList)
    {
        var manager = Ins!;
        foreach (var entry in popList)
        {
            manager.Decrypt(entry, out byte[]? record);
            manager.OnMessage(Received(entry.Command, record), false);
        }
    }

    /// <summary>Calls the listeners that stood there when it began. One that fails stops those after it, for this record only.</summary>
    public void InvokeEventListeners(RequestResultInfo requestResultInfo)
    {
        try
        {
            _event.GetValueOrDefault(requestResultInfo.OldResponseCmdInt)?.Invoke(requestResultInfo);
        }
        catch (Exception error)
        {
            ReportListener(error);
        }
    }

    public void AddEventListener(Ts.EnumRequestCmd cmd, cbOnMessage del) =>
        _event[(int)cmd] = _event.GetValueOrDefault((int)cmd) + del;

    public void RemoveEventListener(Ts.EnumRequestCmd cmd, cbOnMessage del)
    {
        if (_event.TryGetValue((int)cmd, out var listeners))
        {
            _event[(int)cmd] = listeners - del;
        }
    }

    /// <summary>Hands a record to the listeners of a command as if it had been received. Nobody else hears of it.</summary>
    public static void DispatchData(Ts.EnumRequestCmd responseCmd, IMessage? data)
    {
        if (data is not null)
        {
            GameManager.Instance!.GetNetworkManager()!.InvokeEventListeners(Received(responseCmd, data.ToByteArray()));
        }
    }

    /// <summary>For a listener that cannot read its record and stops nobody after it.</summary>
    internal void ReportListener(Exception error)
    {
        World.Log.Error(error.ToString());
        ActionRecordCenter.SendErrorMessageToServer(
            ClientErrorModuleEnum.NetworkManagerError, ClientErrorSubModEnum.HTTPReceiveReplyArrayBufferHandlerError, null, -1, 0, error.ToString());
    }

    private static RequestResultInfo Received(Ts.EnumRequestCmd command, byte[]? record) =>
        new(null, 0, (int)command, HttpStatusCode.OK, new ArrayBuffer(record));

    private void TellScripts(Action<RequestResultInfo>? hook, string name, RequestResultInfo requestResultInfo)
    {
        try
        {
            Hook(hook, name)(requestResultInfo);
        }
        catch (Exception error)
        {
            World.Log.Exception(error, this);
        }
    }
}
