using System.Globalization;

namespace Kavora.Client;

/// <summary>From the lobby into a machine.</summary>
public static partial class SceneFlow
{
    private static MachineWay? _way;

    private static GameLevelData? Machine => GameData.Instance.GetGameLevelDataManager().CurrentGameLevelData;

    /// <summary>Whether the machine's screen is there, and not only its place in the lobby.</summary>
    public static bool IsBuilt(int gameId) => App.World.Scenes.Has(SceneOf(gameId));

    /// <summary>The lobby's tiles and the hints for new machines lead here. Without a bet the last one stays.</summary>
    public static void EnterGame(int gameId, decimal bet)
    {
        var machine = GameData.Instance.GetGameLevelDataManager().GetGameLevelDataByGameID(gameId).FirstOrDefault();
        if (machine is null || !IsBuilt(gameId) || !PatchPoints.MayEnter(gameId, !machine.CommingSoon && machine.LimitedLevel <= PlayerData.Instance.LvNum))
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

    /// <summary>Behind the curtain: the machine's content and its state at the server, then the way the screen stands.</summary>
    public static void FetchGame()
    {
        var manager = GameManager.Instance!;
        manager.CurtainController.CloseCurtain();
        manager.GetUIControlSystem()!.CloseUI();
        _way?.End();
        _way = new MachineWay(Machine!, SceneOf(Machine!.GameID));
        _way.Fetch();
    }

    /// <param name="opened">Hears of the machine when it is set up and the curtain has opened.</param>
    public static void OpenGame(Action<ISlotGameManager> opened)
    {
        LetEverythingRun();
        GameManager.Instance!.SlotBoolInit();
        (_way ?? throw new InvalidOperationException("a machine is opened that nobody has fetched")).Open(opened);
    }

    /// <summary>Nothing that held the scene before may hold the next one.</summary>
    private static void LetEverythingRun()
    {
        GamePauseSystem.ClearStack();
        GamePauseSystem.SetActType(nameof(SceneFlow), GamePauseSystem.ActType.LowLevel, false);
    }

    private static string SceneOf(int gameId) => MachineScenes.KeyOf("G" + gameId.ToString("000", CultureInfo.InvariantCulture));
}
