namespace Kavora.Games.G026;

/// <summary>The free games of the super wheel: on six rows, and for the average bet. The collect bar is empty after them.</summary>
public sealed class G026_SuperFreeGame(Node node, G026_GameManager hub) : G026_FreeGame(node, hub)
{
    protected override Gs.ReelScreenTable? SavedScreen => Hub.gameData.currentScreenTable ?? base.SavedScreen;

    protected override void LeaveStage()
    {
        base.LeaveStage();
        Hub.collectBar.InitCoinBar();
    }
}
