namespace Kavora.Client;

/// <summary>The player's way from the start to the lobby, into a machine and back. The scripts call one step for each scene state.</summary>
public static partial class SceneFlow
{
    internal const string LobbyScene = "LobbyScene";

    private const float SecondsToLoadAgain = 10;

    /// <summary>The player goes on without an update; a reconnect does not ask again.</summary>
    private static bool _hasDeclinedUpdate;

    /// <summary>The lobby's pictures, which are decoded while the player signs in.</summary>
    private static AssetOperation? _lobby;

    /// <summary>What all machines share. It stays for the whole run, and comes when the lobby is seen, so that neither has to wait for it.</summary>
    private static AssetOperation? _machines;

    private static UIControlSystem Screens => GameManager.Instance!.GetUIControlSystem()!;

    /// <summary>The scripts have started: the catalog comes next, then the sign-in, unless the program is too old.</summary>
    public static void GoOnFromServerCheck()
    {
        int run = Starts.Number;
        ShowDots(LoadingTextType.CHECKING_UPDATE);
        AddressableSystem.Instance!.LoadRemoteCatalog(() =>
        {
            if (Starts.IsStale(run, nameof(GoOnFromServerCheck)))
            {
                return;
            }

            if (NetworkConfig.IsForceUpdate)
            {
                Screens.CallUI(UIControl.NOTICE_APP_FORCE_UPDATE);
            }
            else if (NetworkConfig.IsSuggestUpdate && !_hasDeclinedUpdate)
            {
                SuggestUpdate();
            }
            else
            {
                GameManager.Instance!.SetState(SCENE_STATE.LOGIN);
            }
        }, null);
    }

    public static void SignIn() => CoroutineRunner.Run(WaitSignIn());

    public static void OpenLobby()
    {
        LetEverythingRun();
        int run = Starts.Number;
        if (GodSceneCreator.ProgressBar.Exists())
        {
            GodSceneCreator.ProgressBar.FadeOut(StepSeconds);
        }

        // The state before stops its own step after it has begun this one.
        App.World.Outside.After(1, () => TraceTool.Start(LoginTraceConfig.GameLobbyScene));
        GameManager.Instance!.CurtainController.LoginToLobby(LobbyScene, () =>
        {
            if (SceneStateController.IsCutOff(run))
            {
                return;
            }

            TraceTool.Stop();
            _lobby?.Release();
            _lobby = null;
            GodSceneCreator.DestroyLoadingCanvas();
            GameManager.Instance.CurtainController.OpenCurtainFromLogin();
            CoroutineRunner.Run(LoadMachines());
        });
    }

    /// <summary>The records of the reply are handed on after this call, so the lobby opens on a later frame.</summary>
    public static void ReturnToLobby() =>
        App.World.Outside.After(1, () => GameManager.Instance!.SetState(SCENE_STATE.GAME_LOBBY));

    private static void SuggestUpdate()
    {
        Screens.CallUI(UIControl.NOTICE_APP_SUGGEST_UPDATE);
        Screens.GetCurrentUIManager<NoticeSuggestUpdateManager>(UIControl.NOTICE_APP_SUGGEST_UPDATE)!.AddListenerOnCancelButtonPress(() =>
        {
            _hasDeclinedUpdate = true;
            GameManager.Instance!.SetState(SCENE_STATE.LOGIN);
        });
    }

    private static IEnumerator<Wait> LoadMachines()
    {
        yield return Wait.Until(() => CurtainController.FinishPlaying);
        if (_machines is null)
        {
            CoroutineRunner.Run(LoadMachinesUntilHere());
        }

        ContentDelivery.CheckKept();
    }

    private static IEnumerator<Wait> LoadMachinesUntilHere()
    {
        while (_machines is not { Status: OperationStatus.Succeeded })
        {
            var loading = _machines = ContentDelivery.LoadAssetAsync<Picture[]>("Machines");
            yield return Wait.Until(() => loading.IsDone);
            yield return loading.Status == OperationStatus.Failed ? SecondsToLoadAgain : 0;
        }
    }

    private static IEnumerator<Wait> WaitSignIn()
    {
        int run = Starts.Number;
        var login = GameManager.Instance!.GetLoginSystem()!;
        var ping = new LoginPingTask();
        ShowDots(LoadingTextType.LOADING);
        TraceTool.Start(LoginTraceConfig.LoginRequest);
        ping.Start();
        login.StartLogin();
        if (_lobby is null)
        {
            var size = ContentDelivery.GetDownloadSizeAsync(LobbyScene);
            _lobby = ContentDelivery.LoadAssetAsync<Template<Component>>(LobbyScene);
            yield return Wait.Until(() => size.IsDone);
            LoadSceneTask.TellDownload(LobbyScene, size.Result);
        }

        yield return Wait.Until(() => login.IsLoginDone || run != Starts.Number);
        ping.Abort();
        if (Starts.IsStale(run, nameof(SignIn)))
        {
            yield break;
        }

        TraceTool.Stop();
        GameManager.Instance!.SetState(SCENE_STATE.LOGINING);
        CoroutineRunner.Run(WatchDownload());
    }
}
