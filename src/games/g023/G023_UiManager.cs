namespace Kavora.Games.G023;

/// <summary>Whose reels are seen in each game.</summary>
public sealed class G023_UiManager(SlotStage stage, G023_GameManager hub)
{
    /// <summary>Puts up the look of the game that is played now.</summary>
    public void SetGameUI()
    {
        stage.View.Node.Visible = !hub.bInSuperFreeGame;
        hub.superFreeGame.Wins.View.Node.Visible = hub.bInSuperFreeGame;
        hub.winSymbolAniSystem.WinSymbolInit();
        hub.superFreeGame.Wins.WinSymbolInit();
    }
}
