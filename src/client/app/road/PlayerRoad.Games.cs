using System.Globalization;

namespace Kavora.Client;

/// <summary>From the lobby into a machine.</summary>
public static partial class PlayerRoad
{
    private static AssetOperation? _loadedAhead;

    private static GameLevelData? Machine => GameData.Instance.GetGameLevelDataManager().CurrentGameLevelData;

    /// <summary>Whether the machine's screen is there, and not only its place in the lobby.</summary>
    public static bool IsBuilt(int gameId) => App.World.Scenes.Has(SceneOf(gameId));

    /// <summary>The lobby's tiles and the hints for new machines lead here. Without a bet the last one stays.</summary>
    public static void EnterGame(int gameId, decimal bet)
    {
        var machine = GameData.Instance.GetGameLevelDataManager().GetGameLevelDataByGameID(gameId).FirstOrDefault();
        if (machine is null || machine.CommingSoon || machine.LimitedLevel > PlayerData.Instance.LvNum || !IsBuilt(gameId))
        {
            App.World.Log.Warning($"game {gameId} is not open for this player");
            return;
        }

        GameData.Instance.GetGameLevelDataManager().CurrentGameLevelData = machine;
        if (bet > 0)
        {
            SlotBets.Selected = bet;
        }

        GameManager.Instance!.SetState(SCENE_STATE.GAME_BUNDLE_LOADING);
    }

    /// <summary>Behind the curtain: the machine's state at the server, then the way the screen stands.</summary>
    public static void FetchGame()
    {
        var manager = GameManager.Instance!;
        manager.CurtainController.CloseCurtain();
        manager.GetUIControlSystem()!.CloseUI();
        LoadAhead(SceneOf(Machine!.GameID));
        SlotTransport.Enter(reply =>
        {
            GameData.Instance.GetGameSlotDataManager().SetEntryResponseByArrayBuffer(reply);
            var orientation = Machine!.orientation == 1 ? Orientation.Portrait : Orientation.LandscapeLeft;
            GameTool.SetScreenInitialOrientation(orientation, () => manager.SetState(SCENE_STATE.MAIN_GAME));
        });
    }

    public static void OpenGame()
    {
        LetEverythingRun();
        GameManager.Instance!.SlotBoolInit();
        int run = SceneStateController.RunNumber;
        string scene = SceneOf(Machine!.GameID);
        AddressableSystem.Instance!.LoadScene(scene).OnSceneLoaded(() =>
        {
            ReleaseLoadedAhead();
            if (!SceneStateController.IsStale(run, scene))
            {
                GameManager.Instance.CurtainController.OpenCurtainFromLogin();
            }
        }).ScheduleTask();
    }

    /// <summary>The machine's pictures are decoded while the server is asked.</summary>
    private static void LoadAhead(string scene)
    {
        ReleaseLoadedAhead();
        _loadedAhead = ContentDelivery.LoadAssetAsync<Template<Component>>(scene);
    }

    private static void ReleaseLoadedAhead()
    {
        _loadedAhead?.Release();
        _loadedAhead = null;
    }

    /// <summary>Nothing that held the scene before may hold the next one.</summary>
    private static void LetEverythingRun()
    {
        GamePauseSystem.ClearStack();
        GamePauseSystem.SetActType(nameof(PlayerRoad), GamePauseSystem.ActType.LowLevel, false);
    }

    private static string SceneOf(int gameId) => MachineScenes.KeyOf("G" + gameId.ToString("000", CultureInfo.InvariantCulture));
}
