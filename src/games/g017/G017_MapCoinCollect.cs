namespace Kavora.Games.G017;

/// <summary>Opens an ingot of the map and collects its prize.</summary>
public sealed class G017_MapCoinCollect : Component
{
    private readonly G017_GameManager _hub;
    private readonly G017_SlotMainGame _game;

    public G017_MapCoinCollect(Node node, G017_GameManager hub, G017_SlotMainGame game)
        : base(node)
    {
        (_hub, _game) = (hub, game);
        Steps = new FeatureSteps(this, game, hub.mapManager.WaitPointMove, Collect, WaitCoinCollectFinish);
    }

    public FeatureSteps Steps { get; }

    public void ShowMapCollectRecover()
    {
        _hub.mapManager.ShowReached();
        Steps.Resume();
    }

    private IEnumerator<Wait> Collect() => _hub.panelManager.ShowMapCoinCollect(_hub.gameData.decCollectGameWin);

    private IEnumerator<Wait> WaitCoinCollectFinish()
    {
        yield return Wait.For(_hub.mapManager.LeavePoint());
        _game.ShowTotalWin();
    }
}
