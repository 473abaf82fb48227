namespace Kavora.Games.G027;

/// <summary>A step onto a coin cell, whose prize is collected over the map.</summary>
public sealed class G027_MapCoinCollect(Node node, G027_GameManager hub) : SlotFeature(node)
{
    /// <summary>The prize that is being collected.</summary>
    private decimal _gCollectNum;

    /// <summary>The round's total with the prize in it; a server may leave it out of its own.</summary>
    private decimal _total;

    public override bool IsAtAverage => true;

    protected override Exit Exit => Exit.CheckState;

    protected override IEnumerator<Wait> Intro()
    {
        decimal before = Data.decTotalWinNum;
        yield return Send();
        _gCollectNum = hub.AverageBet;
        _total = before + _gCollectNum;
        yield return Wait.For(hub.mapManager.WalkToPoint(rests: false));
    }

    protected override void Restore()
    {
        (_gCollectNum, _total) = (Data.decCollectGameWin, 0);
        hub.mapManager.SetShown(true);
    }

    protected override IEnumerator<Wait> Collect()
    {
        yield return Wait.For(hub.panelManager.ShowMapCoinCollect(_gCollectNum));
        Data.decTotalWinNum = Math.Max(Data.decTotalWinNum, _total);
        yield return Wait.For(hub.mapManager.LeavePoint());
        Game.ShowWin(_gCollectNum, adds: true);
    }
}
