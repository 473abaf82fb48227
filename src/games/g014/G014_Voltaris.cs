namespace Kavora.Games.G014;

/// <summary>The respin that gold trains win, in the base game or in the free games.</summary>
public sealed class G014_Voltaris(Node node, G014_GameManager hub, G014_SlotMainGame game) : TrainRespin(node, hub, game)
{
    protected override Gs.EnumGameType GameType => Gs.EnumGameType.GameVoltaris;

    protected override Exit Exit => Exit.ShowResult;

    protected override AskingBoard CollectBoard => Hub.panelManager.BullionexCollect;

    protected override IEnumerator<Wait> Announce() => Hub.panelManager.BullionexStart.Ask(untilGone: false);

    protected override void PutAway() => Hub.uiManager.SetGameUI(Hub.bInFreeGame ? Gs.EnumGameType.GameFree : Gs.EnumGameType.GameBase);

    /// <summary>The win is counted here; in the base game the trains of the first spin then drive to the meter.</summary>
    protected override IEnumerator<Wait> Collect()
    {
        yield return Wait.For(base.Collect());
        Game.ShowWin(Data.decCollectGameWin, adds: true);
        (Data.decWinNum, Data.bigWinType) = (0, Gs.EnumBigWinType.BigwinNone);
        yield return Hub.BigWinHasGone();
        yield return Hub.bInFreeGame ? 0 : 1;
    }

    /// <summary>The game in which the respin was won goes on.</summary>
    protected override void HandBack()
    {
        if (Hub.bInFreeGame)
        {
            Hub.freeGame.VoltarisToFreeGame();
        }
        else
        {
            base.HandBack();
        }
    }
}
