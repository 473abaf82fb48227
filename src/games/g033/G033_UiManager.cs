using static Pb.GsProtocol.EnumGameType;

namespace Kavora.Games.G033;

/// <summary>Changes the screen between the base game and the three features.</summary>
/// <param name="land">Fills the screen where a feature leaves more of it free than the reels do.</param>
public sealed class G033_UiManager(SlotStage stage, Node land, G033_GameManager hub)
{
    public void SetGameUI(Gs.EnumGameType eGameType)
    {
        if (eGameType != GameFree)
        {
            // Free games go to theirs once their sets stand, so that these wear its frames.
            stage.GoTo(eGameType == GameWheelStep ? GameBase : eGameType);
        }

        stage.ShowSky(eGameType == GameWheelStep ? "sky-bonus" : "sky");
        stage.ShowReels(eGameType == GameBase);
        land.Active = eGameType == GameWheelStep;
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
