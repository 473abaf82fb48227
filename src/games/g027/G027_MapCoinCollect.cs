namespace Kavora.Games.G027;

/// <summary>A step onto a coin cell, whose prize is collected over the map.</summary>
public sealed class G027_MapCoinCollect(Node node, G027_GameManager hub) : SlotFeature(node)
{
    /// <summary>The prize that is being collected.</summary>
    private decimal gCollectNum;

    protected override Exit Exit => Exit.CheckState;

    protected override IEnumerator<Wait> Intro()
    {
        yield return Send();
        gCollectNum = hub.AverageBet;
        yield return Wait.For(hub.mapManager.WalkToPoint());
    }

    protected override void Restore()
    {
        gCollectNum = Data.decCollectGameWin;
        hub.mapManager.SetShown(true);
    }

    protected override IEnumerator<Wait> Collect()
    {
        yield return Wait.For(hub.panelManager.ShowMapCoinCollect(gCollectNum));
        yield return Wait.For(hub.mapManager.LeavePoint());
        Game.ShowWin(gCollectNum, true);
    }
}
