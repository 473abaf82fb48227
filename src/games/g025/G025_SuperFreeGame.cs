namespace Kavora.Games.G025;

/// <summary>The free games of the super wheel. They have meters of their own, and the lamps go out with them.</summary>
public sealed class G025_SuperFreeGame(Node node, FeatureBoards boards, G025_GameManager hub) : G025_SlotFreeGame(node, boards, hub)
{
    protected override void EnterStage()
    {
        base.EnterStage();
        Hub.TNTmanager.SetSuperFreeTNT();
    }

    protected override void LeaveStage()
    {
        base.LeaveStage();
        Hub.collectManager.SetLightMap(0);
        Hub.TNTmanager.TNT_Recover_ChangeBet(false);
    }
}
