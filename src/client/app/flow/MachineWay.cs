/*
 * Brings the player from the lobby into a machine and clears up however the way ends. Fetch sets
 * off the server's entry, the download in WaitContent and the supervision in Watch. When content
 * and entry are both here, TurnScreen turns the screen and sets MAIN_GAME, and only then is Open
 * called to load the scene. OnSceneLoaded ends the waiting, opens the curtain and lets WaitOpen
 * hand over the game. _failures is shared by download and scene load, and Watch gives up when it
 * runs too high.
 */
namespace Kavora.Client;

/// <summary>
/// One way into a machine, behind the curtain. The lobby stands until the machine's content and its state are both here, so that the
/// player can turn back at once. A way that takes its time shows how far it has come; one that keeps failing ends in the Oops popup.
/// </summary>
internal sealed class MachineWay
{
    internal const float SecondsToProgress = 1;
    internal const float SecondsToWayBack = 3;
    internal const float SecondsBetweenLooks = .1f;
    internal const float SecondsToFade = .2f;

    /// <summary>The part of the bar that the download fills; the server's answer and the scene share the rest.</summary>
    private const float DownloadShare = .8f;

    private readonly GameLevelData _machine;
    private readonly string _scene;
    /// <summary>
    /// Taken when the way is made; once Starts.Number has moved on, IsCutOff holds and no later
    /// step may change the state.
    /// </summary>
    private readonly int _run = Starts.Number;
    private readonly SlotEntryPingTask _ping = new();
    private readonly List<StepTask?> _tasks = [];
    private GameLoading? _screen;
    private AssetOperation? _content;
    private LoadSceneTask? _load;
    private long _bytes;
    private int _failures;
    private bool _isEntered;
    private bool _canTurnBack = true;

    public MachineWay(GameLevelData machine, string scene)
    {
        _machine = machine;
        _scene = scene;
    }

    private static GameManager Manager => GameManager.Instance!;

    /// <summary>
    /// The maximum itself is still allowed: with a maximum of 3, the fourth failure in a row ends
    /// the way.
    /// </summary>
    private bool IsTriedOut => _failures > NetworkConfig.HTTP_INTERFACE_RETRY_COUNT_MAX;

    /// <summary>
    /// Game 7 looks for the wording "Machine_007" and falls back to the machine's own name if there
    /// is none.
    /// </summary>
    private string Title => FormattableString.Invariant($"Machine_{_machine.GameID:000}") is var key && LanguageManager.ContainKey(key)
        ? Wording.Of(key)
        : _machine.GameName;

    private bool IsCutOff => SceneStateController.IsCutOff(_run);

    private bool HasContent => _content is { Status: OperationStatus.Succeeded };

    /// <summary>The machine's pictures are downloaded and decoded while the server is asked.</summary>
    public void Fetch()
    {
        TraceTool.ClearTraceHistory();
        TraceTool.Start(SlotLoadingTraceConfig.RequestSlotEntry);
        ElapsedTimer.Start(_scene);
        _ping.Start();
        _tasks.Add(SlotTransport.Open(OnEntered));
        _tasks.Add(CoroutineRunner.Run(WaitContent()));
        _tasks.Add(CoroutineRunner.Run(Watch()));
    }

    public void Open(Action<ISlotGameManager> opened)
    {
        Trace(SlotLoadingTraceConfig.LoadSlotSceneCs);
        _load = AddressableSystem.Instance!.LoadScene(_scene).OnSceneLoaded(() => OnSceneLoaded(opened));
        _load.ScheduleTask();
    }

    /// <summary>Leaves nothing running and nothing held.</summary>
    public void End()
    {
        _ping.Abort();
        _load?.Abort();
        _content?.Release();
        _tasks.ForEach(CoroutineRunner.Stop);
        _tasks.Clear();
        if (_screen.Exists())
        {
            _screen.Close(SecondsToFade);
        }

        (_screen, _load) = (null, null);
    }

    private static void Trace(TraceConfig next)
    {
        TraceTool.Stop();
        TraceTool.Start(next);
    }

    private void OnEntered(ArrayBuffer reply)
    {
        // The reply is stored before the flag is raised, because WaitContent goes on to the main
        // game as soon as it sees the flag.
        _ping.Abort();
        GameData.Instance.GetGameSlotDataManager().SetEntryResponseByArrayBuffer(reply);
        _isEntered = true;
    }

    private IEnumerator<Wait> WaitContent()
    {
        var size = ContentDelivery.GetDownloadSizeAsync(_scene);
        for (; !IsTriedOut; _failures++)
        {
            if (_content is not null)
            {
                yield return NetworkConfig.RETRY_INTERVAL;
            }

            var attempt = _content = ContentDelivery.LoadAssetAsync<Template<Component>>(_scene);
            yield return Wait.Until(() => size.IsDone);
            // Only the first attempt tells the size; a repeated one would announce the same
            // download again.
            if (_failures == 0)
            {
                _bytes = size.Result;
                LoadSceneTask.TellDownload(_scene, _bytes);
            }

            yield return Wait.Until(() => attempt.IsDone);
            if (HasContent)
            {
                // Failures of the download are forgotten here, so the scene load that follows has
                // the full number of tries.
                _failures = 0;
                yield return Wait.Until(() => _isEntered);
                TurnScreen();
                yield break;
            }

            AddressableSystem.SendHandleException(attempt, _failures);
        }
    }

    private void TurnScreen()
    {
        if (IsCutOff)
        {
            return;
        }

        // From here on the screen turns towards the machine, so TurnBack does nothing and the way
        // back is no longer offered.
        _canTurnBack = false;
        Trace(SlotLoadingTraceConfig.RotateScreen);
        GameTool.SetScreenInitialOrientation(_machine.orientation == 1 ? Orientation.Portrait : Orientation.LandscapeLeft, () =>
        {
            // Asked again, since the connection may have been given up while the screen turned.
            if (!IsCutOff)
            {
                Manager.SetState(SCENE_STATE.MAIN_GAME);
            }
        });
    }

    private void OnSceneLoaded(Action<ISlotGameManager> opened)
    {
        bool isCutOff = IsCutOff;
        // Stops Watch and closes the loading screen. It has to come before WaitOpen is added
        // below, or it would stop that task as well.
        End();
        if (isCutOff)
        {
            return;
        }

        Trace(SlotLoadingTraceConfig.FinishSlotLoadingCs);
        Manager.CurtainController.OpenCurtainFromLogin();
        TraceTool.Stop();
        ElapsedTimer.Stop();
        _tasks.Add(CoroutineRunner.Run(WaitOpen(opened)));
    }

    private IEnumerator<Wait> WaitOpen(Action<ISlotGameManager> opened)
    {
        var running = Manager.GetMainGameSystem();
        // The curtain and the game's own registration finish in either order, so both are awaited;
        // a cut-off ends the wait without calling opened.
        yield return Wait.Until(() => IsCutOff || (CurtainController.FinishPlaying && running.currentSlotGameManager.Exists()));
        if (!IsCutOff)
        {
            opened(running.currentSlotGameManager!);
        }
    }

    private void TurnBack()
    {
        if (_canTurnBack)
        {
            // A second press finds this false and does nothing. It is not set back, as each entry
            // has a MachineWay of its own.
            _canTurnBack = false;
            End();
            TraceTool.Stop();
            Manager.SetState(SCENE_STATE.GAME_LOBBY);
            if (StuckRound.TakeNews())
            {
                LobbyNews.Ask(isUnnamed: true);
            }
        }
    }

    private IEnumerator<Wait> Watch()
    {
        AssetOperation? failed = null;
        // The seconds are added up from the waits, so the screen comes after about 10 looks and
        // the way back after about 30.
        for (float seconds = 0; !IsCutOff; seconds += SecondsBetweenLooks)
        {
            // A failed handle is seen at each look but counted once; only a different handle that
            // fails adds another failure.
            if (_load?.Handle is { Status: OperationStatus.Failed } attempt && attempt != failed)
            {
                failed = attempt;
                _failures++;
            }

            if (IsTriedOut)
            {
                Manager.NotifyLogout(Errors.LoadSceneFail(_scene));
                break;
            }

            if (seconds >= SecondsToProgress)
            {
                Show(seconds >= SecondsToWayBack);
            }

            yield return SecondsBetweenLooks;
        }

        // Reached when the way is cut off or tried out; after a success OnSceneLoaded has already
        // stopped this loop.
        End();
    }

    private void Show(bool isLate)
    {
        _screen ??= GameLoading.Open(Title, TurnBack);
        // A failed attempt counts as nothing downloaded until the next one begins.
        float here = _content is { Status: not OperationStatus.Failed } content ? content.PercentComplete : 0;
        // Half the download with the server's answer gives .8 * .5 + .1 = .5. With everything here
        // it is .9, and the last tenth is left for the scene.
        float part = DownloadShare * here + (1 - DownloadShare) / 2 * (_isEntered ? 1 : 0);
        _screen.Show(part, (long)(_bytes * (double)here), _bytes, _failures > 0 || !App.World.Online);
        _screen.OffersWayBack = isLate && _canTurnBack;
    }
}
