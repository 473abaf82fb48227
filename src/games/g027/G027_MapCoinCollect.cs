namespace Kavora.Games.G027;

/// <summary>A step onto a coin cell, whose prize is collected over the map.</summary>
public sealed class G027_MapCoinCollect(Node node, G027_GameManager hub) : SlotFeature(node)
{
    protected override Exit Exit => Exit.CheckState;

    protected override IEnumerator<Wait> Intro()
    {
        yield return Send();
        yield return Wait.For(hub.mapManager.WalkToPoint());
    }

    protected override void Restore() => hub.mapManager.SetShown(true);

    protected override IEnumerator<Wait> Collect()
    {
        decimal prize = Data.decCollectGameWin;
        yield return Wait.For(hub.panelManager.ShowMapCoinCollect(prize));
        yield return Wait.For(hub.mapManager.LeavePoint());
        Game.ShowWin(prize, true);
    }
}
