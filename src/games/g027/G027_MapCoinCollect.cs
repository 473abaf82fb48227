namespace Kavora.Games.G027;

/// <summary>A step onto a coin cell, whose prize is collected over the map.</summary>
public sealed class G027_MapCoinCollect(Node node, G027_GameManager hub) : SlotFeature(node)
{
    /// <summary>The prize that is being collected.</summary>
    private decimal gCollectNum;

    /// <summary>The round's total with the prize in it; a server may leave it out of its own.</summary>
    private decimal _total;

    protected override Exit Exit => Exit.CheckState;

    protected override IEnumerator<Wait> Intro()
    {
        decimal before = Data.decTotalWinNum;
        yield return Send();
        gCollectNum = hub.AverageBet;
        _total = before + gCollectNum;
        yield return Wait.For(hub.mapManager.WalkToPoint());
    }

    protected override void Restore()
    {
        (gCollectNum, _total) = (Data.decCollectGameWin, 0);
        hub.mapManager.SetShown(true);
    }

    protected override IEnumerator<Wait> Collect()
    {
        yield return Wait.For(hub.panelManager.ShowMapCoinCollect(gCollectNum));
        Data.decTotalWinNum = Math.Max(Data.decTotalWinNum, _total);
        yield return Wait.For(hub.mapManager.LeavePoint());
        Game.ShowWin(gCollectNum, true);
    }
}
