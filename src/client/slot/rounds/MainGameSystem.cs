using System.Globalization;

namespace Kavora.Client;

/// <summary>The running slot game, as the game itself registers it.</summary>
public sealed class MainGameSystem
{
    public ISlotGameManager? mainGameManager;
    public ISlotMainGameBase? currentSlotMainGame;
    public ISlotGameManager? currentSlotGameManager;

    private static string GameId =>
        GameData.Instance.GetGameLevelDataManager().CurrentGameLevelData?.GameID.ToString(CultureInfo.InvariantCulture) ?? "";

    /// <summary>Called by every game once it can be played.</summary>
    public void MainGamesStart()
    {
        Record(Ts.EnumClientActionRecordActionMachine.ActionMachineEntry, "1");
        Record(Ts.EnumClientActionRecordActionMachine.ActionMachineStatus, "4");
    }

    /// <summary>Leaves the running game for the lobby, once, however often the way home is pressed before the curtain closes.</summary>
    public void MainGameOver()
    {
        if (GameManager.Instance!.State == SCENE_STATE.LOBBY_LOADING)
        {
            return;
        }

        if (GlobalPopupManager.Instance.Exists())
        {
            GlobalPopupManager.Instance.StopWaitAd();
        }

        GameManager.Instance.SetState(SCENE_STATE.LOBBY_LOADING);
        Record(Ts.EnumClientActionRecordActionMachine.ActionMachineEntry, "2");
    }

    private static void Record(Ts.EnumClientActionRecordActionMachine action, string step) =>
        ActionRecordCenter.SendRecord(Ts.EnumClientActionRecordClassType.ClassMachine, (uint)action, GameId, step, "");
}
