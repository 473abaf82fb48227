namespace Kavora.Client;

/// <summary>What screens must know of the slot game that is being played.</summary>
internal static class RunningGame
{
    private const string SceneName = "MainGame";

    /// <summary>Without the root manager, in a scene that stands alone, the scene's name tells.</summary>
    public static bool IsGaming =>
        GameManager.Instance is { Destroyed: false } manager ? manager.IsGaming() : App.World.Scenes.CurrentName.Contains(SceneName);

    public static ISlotMainGameBase? Machine =>
        GameManager.Instance is { Destroyed: false } manager && manager.GetMainGameSystem()?.currentSlotMainGame is { Destroyed: false } game ? game : null;

    public static BarTopGame? TopBar => Machine?.slotGameManager.barTopGame;

    public static LevelUp? LevelUp => GameManager.Instance?.GetMainGameSystem().currentSlotGameManager?.levelup;

    /// <summary>The machine spins by itself: what waits for a press waits until it has stopped.</summary>
    public static bool IsAutomatic =>
        Machine is { slotGameManager.barBottomGame: { Destroyed: false, m_bIsAutoSpin: true } };

    /// <summary>
    /// The last round is paid out, and no press or automatic spin has begun the next one. Outside machines it is always so; the first look at
    /// one stays free.
    /// </summary>
    public static bool IsBetweenRounds =>
        Machine is not { } game || game is { bSpinClicked: false, slotStateBase: { HasPaidOut: true, m_slotState: SlotStateBase.SlotGameState.WaitSpin } };

    /// <summary>A great win lies over the machine, or is just leaving it.</summary>
    public static bool IsGreatWinSeen => Machine is { slotGameManager.winEffectManager: { Destroyed: false, IsSeen: true } };

    /// <summary>A map lies over the machine, whether the player or a feature has opened it.</summary>
    public static bool IsMapOpen => Machine is FeatureMainGame { IsMapOpen: true };

    /// <summary>The player looks at a map that he has opened himself, which he can do between rounds only.</summary>
    public static bool IsPlayerOnMap =>
        Machine is FeatureMainGame { IsMapOpen: true, bSpinClicked: false, slotStateBase.m_slotState: SlotStateBase.SlotGameState.WaitSpin };

    /// <summary>On the way into a machine or out of one.</summary>
    public static bool IsUnderway => GameManager.Instance is { Destroyed: false } manager
        && (manager.State is SCENE_STATE.LOBBY_LOADING or SCENE_STATE.GAME_BUNDLE_LOADING
            || manager.CurtainController is { Destroyed: false, curtainControllerGO.Active: true });

    /// <summary>The way home, as the machine's own button leads it.</summary>
    public static void Leave() => GameManager.Instance!.GetMainGameSystem().MainGameOver();

    /// <summary>1 for an upright game, 0 for a wide one.</summary>
    public static int Orientation =>
        GameData.Instance.GetGameLevelDataManager().CurrentGameLevelData?.orientation ?? (App.World.Screen.Upright ? 1 : 0);
}
