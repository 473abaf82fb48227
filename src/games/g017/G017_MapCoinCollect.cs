namespace Kavora.Games.G017;

/// <summary>Opens an ingot of the map and collects its prize.</summary>
public sealed class G017_MapCoinCollect(Node node, G017_GameManager hub) : SlotFeature(node)
{
    public override bool IsAtAverage => true;

    protected override IEnumerator<Wait> Intro() => hub.mapManager.WaitPointMove();

    protected override void Restore() => hub.mapManager.SetShown(true);

    protected override IEnumerator<Wait> Collect()
    {
        yield return Wait.For(hub.panelManager.ShowMapCoinCollect(Data.decCollectGameWin));
        yield return Wait.For(hub.mapManager.LeavePoint());
    }
}
