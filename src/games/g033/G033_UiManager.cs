using static Pb.GsProtocol.EnumGameType;

namespace Kavora.Games.G033;

/// <summary>Changes the screen between the base game and the three features.</summary>
public sealed class G033_UiManager(SlotStage stage, G033_GameManager hub)
{
    /// <summary>The house of the pick bonus.</summary>
    internal const string Picks = "pick";

    public void SetGameUI(Gs.EnumGameType eGameType)
    {
        // Free games go to their house once their sets stand, so that these wear its frames.
        if (eGameType == GameWheelStep)
        {
            stage.GoTo(Picks);
        }
        else if (eGameType != GameFree)
        {
            stage.GoTo(eGameType);
        }

        stage.ShowReels(eGameType == GameBase);
        hub.slotWheelGame.Stage.Active = eGameType == GameWheel;
        hub.slotSpecialGame.Stage.Active = eGameType == GameWheelStep;
        ShowOrHideJackpotBar(eGameType is GameBase or GameWheel);
        if (eGameType != GameBase)
        {
            hub.winSymbolSystem.Wins.WinSymbolInit();
            hub.jackpotLockManager.PauseJpUpdate(hub.gameData);
        }
    }

    public void ShowOrHideJackpotBar(bool bActive) => stage.Screen.Child("jackpots")!.Visible = bActive;

    /// <summary>A feature is over, and the base game stands as it was left.</summary>
    internal void ShowBaseGame()
    {
        SetGameUI(GameBase);
        hub.wordMapManager.UpdateMapProgress(hub.gameData.Letters);
        hub.gameJpManager!.Enabled = true;
    }
}
