namespace Kavora.Games.G014;

/// <summary>The respin of a building on the map. It is played at the map's bet, and the later buildings pay each prize several times.</summary>
public sealed class G014_GameSuper(Node node, G014_GameManager hub, G014_SlotMainGame game) : TrainRespin(node, hub, game)
{
    public override bool IsAtAverage => true;

    protected override Gs.EnumGameType GameType => Gs.EnumGameType.GameSuper;

    protected override Exit Exit => Exit.CheckState;

    protected override AskingBoard CollectBoard => Hub.panelManager.SuperGameCollect;

    protected override SceneCover Passage => Hub.Stage.PassageTo(SlotStage.SuperFreeGames);

    protected override int Odds => Info.SgScatterOdds;

    /// <summary>A player who comes back to the start board is spared the walk.</summary>
    protected override IEnumerator<Wait> Announce()
    {
        if (Hub.bIsRecover && Data.currentGameType == Gs.EnumGameType.GameBase)
        {
            Hub.collectBar.Restart();
        }
        else
        {
            yield return Wait.For(Hub.mapManager.ShowMapPoint());
            yield return .5f;
        }

        yield return Wait.For(Hub.panelManager.ShowGameSuperGameStart(((IRoad)Hub.gameData).NewPoint));
    }

    protected override void PutUp()
    {
        base.PutUp();
        Bar.m_goBetPanel.Active = false;
    }

    protected override void PutAway()
    {
        Bar.SetFreePanelClose();
        Hub.uiManager.SetGameUI(Gs.EnumGameType.GameBase);
    }

    protected override IEnumerator<Wait> Collect()
    {
        yield return Wait.For(base.Collect());
        Game.ShowWin(Data.decCollectGameWin, adds: true);
        yield return 1;
    }
}
