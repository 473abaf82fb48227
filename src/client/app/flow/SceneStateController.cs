namespace Kavora.Client;

/// <summary>Where the player stands between the logo and a running game. Nothing ends a state; the next one simply begins.</summary>
public sealed class SceneStateController
{
    private SCENE_STATE _previousSceneState = SCENE_STATE.LOGO;
    private SCENE_STATE _currentSceneState = SCENE_STATE.LOGO;

    public SCENE_STATE PreviousState => _previousSceneState;

    public SCENE_STATE CurrentState => _currentSceneState;

    public void SetState(SCENE_STATE targetState)
    {
        var state = NewState(targetState);
        _previousSceneState = _currentSceneState;
        _currentSceneState = targetState;
        if (targetState == SCENE_STATE.LOGO)
        {
            Starts.Count();
        }

        state.StateBegin();
    }

    /// <summary>For a way behind the curtain: somebody has given up the connection, and tells the player so.</summary>
    internal static bool IsCutOff(int start) =>
        start != Starts.Number || GameManager.Instance!.GetUIControlSystem()!.IsCallUI(UIControl.ERROR_OOPS_NETWORK);

    private static ISceneState NewState(SCENE_STATE state) => state switch
    {
        SCENE_STATE.LOGO => new LogoState(),
        SCENE_STATE.CHECK_SERVER => new CheckServerState(),
        SCENE_STATE.LOGIN => new LoginState(),
        SCENE_STATE.LOGINING => new LoginingState(),
        SCENE_STATE.LOAD_BUNDLE_INFO => new LoadBundleInfoState(),
        SCENE_STATE.LOBBY_BUNDLE => new LobbyBundleState(),
        SCENE_STATE.LOBBY_LOADING => new LobbyLoadingState(),
        SCENE_STATE.GAME_LOBBY => new GameLobbyState(),
        SCENE_STATE.GAME_BUNDLE_LOADING => new GameBundleLoadingState(),
        SCENE_STATE.MAIN_GAME => new MainGameState(),
        _ => new NullSceneState(),
    };
}
