namespace Kavora.Games.G014;

/// <summary>The respin that gold trains win, in the base game or in the free games.</summary>
public sealed class G014_Voltaris(Node node, G014_GameManager hub, G014_SlotMainGame game) : TrainRespin(node, hub, game)
{
    protected override Gs.EnumGameType Kind => Gs.EnumGameType.GameVoltaris;

    protected override AskingBoard StartDialog => Hub.panelManager.BullionexStart;

    protected override AskingBoard CollectDialog => Hub.panelManager.BullionexCollect;

    protected override IEnumerator<Wait> Introduce()
    {
        StartDialog.Show();
        yield break;
    }

    protected override void PutAway() => Hub.uiManager.SetGameUI(Hub.bInFreeGame ? Gs.EnumGameType.GameFree : Gs.EnumGameType.GameBase);

    /// <summary>The game that it was won in shows its win and goes on.</summary>
    protected override IEnumerator<Wait> Leave()
    {
        yield return Wait.For(base.Leave());
        if (Hub.bInFreeGame)
        {
            Hub.freeGame.VoltarisToFreeGame();
            yield break;
        }

        Game.bPassShowWin = Game.bPassCheckState = false;
        Game.slotStateBase.m_slotState = SlotStateBase.SlotGameState.ShowResult;
    }
}
