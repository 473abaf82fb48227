namespace Kavora.Games.G017;

/// <summary>Opens an ingot of the map and collects its prize.</summary>
public sealed class G017_MapCoinCollect(Node node, G017_GameManager hub) : SlotFeature(node)
{
    private const float MapStays = .6f;
    private const float MapStaysOnReturn = .8f;

    public override bool IsAtAverage => true;

    protected override IEnumerator<Wait> Intro()
    {
        hub.gameNetwork.SendStep();
        return hub.mapManager.WaitPointMove();
    }

    protected override void Restore() => hub.mapManager.ComeBack();

    /// <summary>The prize counts on the bar while board and map still go. No spin that begins meanwhile has to send the map away.</summary>
    protected override IEnumerator<Wait> Collect()
    {
        yield return Wait.For(hub.panelManager.ShowMapCoinCollect(Data.decCollectGameWin));
        hub.mapManager.bMapShowing = false;
        if (!hub.bIsRecover)
        {
            Run(CloseMap());
            yield return SendCollect();
            yield break;
        }

        // In a round that was interrupted the map stays until the prize is paid.
        yield return SendCollect();
        yield return MapStaysOnReturn;
        Run(hub.mapManager.LeavePoint());
    }

    private IEnumerator<Wait> CloseMap()
    {
        yield return MapStays;
        yield return Wait.For(hub.mapManager.LeavePoint());
    }
}
