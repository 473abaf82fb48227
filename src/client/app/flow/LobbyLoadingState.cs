namespace Kavora.Client;

/// <summary>
/// The way back from a slot game: turn the screen, close the curtain, fetch what has changed. Then the scripts lead on to
/// <see cref="SceneFlow.ReturnToLobby"/>.
/// </summary>
public sealed class LobbyLoadingState : ISceneState
{
    public static Action<ArrayBuffer>? ReturnLobbyTs;

    private const int FramesToLobby = 2;

    private readonly ReturnLobbyPingTask _returnLobbyPingTask = new();
    private readonly int _run = Starts.Number;
    private readonly HomeWay _way = new();
    private NetworkManager? _networkManager;

    private static decimal Coins => PlayerData.Instance.MoneyNum + PlayerData.Underway;

    public void StateBegin()
    {
        ActionRecordCenter.CurtainTrace = 2;
        GameTool.SetScreenInitialOrientation(Orientation.LandscapeLeft, OnComplete);
    }

    private void OnComplete()
    {
        ActionRecordCenter.CurtainTrace = 3;
        var curtainController = GameManager.Instance!.CurtainController;
        ActionRecordCenter.CurtainTrace = 4;
        curtainController.GameToLobby("LobbyLoadingScene", OnSceneComplete);
    }

    private void OnSceneComplete()
    {
        if (Starts.IsStale(_run, nameof(LobbyLoadingState)))
        {
            return;
        }

        _returnLobbyPingTask.Start();
        _way.Begin();
        CoroutineRunner.Run(Ask());

        // Behind the curtain nobody notices how long it takes to clear the machine away. Left to itself, the runtime keeps 100 MB more.
        GC.Collect();
    }

    /// <summary>Asks the server for the way back. The balance in its answer is shown whole, so what was collected before is to be in it.</summary>
    private IEnumerator<Wait> Ask()
    {
        yield return Wait.Until(static () => LobbyTransport.IsSettled);
        if (Starts.IsStale(_run, nameof(LobbyLoadingState)))
        {
            yield break;
        }

        _networkManager = GameManager.Instance!.GetNetworkManager()!;
        _networkManager.AddEventListener(Ts.EnumRequestCmd.CommandSendReturnLobbyFinish, OnLobbyFinish);
        _networkManager.SendInterface(HttpInterfaceInfo.RETURN_LOBBY, rDataMessage: null, rCallBack: null, Ts.EnumRequestCmd.CommandSendReturnLobbyFinish);
    }

    private void OnLobbyFinish(RequestResultInfo requestResultInfo)
    {
        _networkManager!.RemoveEventListener(Ts.EnumRequestCmd.CommandSendReturnLobbyFinish, OnLobbyFinish);
        _way.End();

        // A request that was refused leaves its listener behind, and the next way home would open the lobby twice.
        if (Starts.IsStale(_run, nameof(OnLobbyFinish)))
        {
            return;
        }

        ReplyGuard.Take(ClientErrorModuleEnum.LobbyLoadingStateError, "", () =>
        {
            (ReturnLobbyTs ?? throw new InvalidOperationException("the scripts have not set LobbyLoadingState.ReturnLobbyTs"))(requestResultInfo.ResponseBody);
            if (LobbyNews.Read(requestResultInfo) is { } reply)
            {
                decimal before = Coins;
                LobbyNews.Store(reply);
                LeftRewards.TellPaid(Math.Max(0, Coins - before));
            }
            else
            {
                // Such an answer opens the lobby too, with what it knows already. Once there, the client asks again: coins may have come with it.
                App.World.Outside.After(FramesToLobby, static () => LobbyNews.Ask(isUnnamed: true));
            }

            ActionRecordCenter.CurtainTrace = 101;
            _returnLobbyPingTask.Abort();
        });
    }
}
