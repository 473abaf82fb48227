namespace Kavora.Client;

/// <summary>The player's way from the start to the lobby, into a machine and back. The scripts call one step for each scene state.</summary>
public static partial class PlayerRoad
{
    private const string LobbyScene = "LobbyScene";

    /// <summary>The scripts have started: the catalog comes next, then the sign-in, unless the program is too old.</summary>
    public static void GoOnFromServerCheck()
    {
        int run = SceneStateController.RunNumber;
        AddressableSystem.Instance!.LoadRemoteCatalog(() =>
        {
            if (SceneStateController.IsStale(run, nameof(GoOnFromServerCheck)))
            {
                return;
            }

            if (NetworkConfig.IsForceUpdate)
            {
                GameManager.Instance!.GetUIControlSystem()!.CallUI(UIControl.NOTICE_APP_FORCE_UPDATE, null);
                return;
            }

            GameManager.Instance!.SetState(SCENE_STATE.LOGIN);
        }, null);
    }

    public static void SignIn() => CoroutineRunner.Run(WaitSignIn());

    public static void OpenLobby()
    {
        LetEverythingRun();
        int run = SceneStateController.RunNumber;
        GameManager.Instance!.CurtainController.LoginToLobby(LobbyScene, () =>
        {
            if (SceneStateController.IsStale(run, nameof(OpenLobby)))
            {
                return;
            }

            GodSceneCreator.DestroyLoadingCanvas();
            GameManager.Instance.CurtainController.OpenCurtainFromLogin();
        });
    }

    /// <summary>The records of the reply are handed on after this call, so the lobby opens on a later frame.</summary>
    public static void ReturnToLobby() =>
        App.World.Outside.After(1, () => GameManager.Instance!.SetState(SCENE_STATE.GAME_LOBBY));

    private static IEnumerator<Wait> WaitSignIn()
    {
        int run = SceneStateController.RunNumber;
        var login = GameManager.Instance!.GetLoginSystem()!;
        login.StartLogin();
        while (!login.IsLoginDone)
        {
            yield return Wait.Frame;
            if (SceneStateController.IsStale(run, nameof(SignIn)))
            {
                yield break;
            }
        }

        GameManager.Instance!.SetState(SCENE_STATE.LOGINING);
        CoroutineRunner.Run(WatchDownload());
    }
}
