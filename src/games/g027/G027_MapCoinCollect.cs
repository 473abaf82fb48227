namespace Kavora.Games.G027;

/// <summary>A step onto a coin cell, whose prize is collected over the map.</summary>
public sealed class G027_MapCoinCollect(Node node, G027_GameManager hub) : SlotFeature(node)
{
    /// <summary>How long the map still stands for a player who has found it open.</summary>
    private const float StaysAfterReturn = .8f;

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
        yield return Wait.For(hub.mapManager.WalkToEgg());
    }

    protected override void Restore()
    {
        (_gCollectNum, _total) = (Data.decCollectGameWin, 0);
        hub.mapManager.ShowAgain();
    }

    protected override IEnumerator<Wait> Collect()
    {
        var board = hub.panelManager.goMapPointGameCollect;
        board.ShowPrize(_gCollectNum);
        yield return board.Answer();
        hub.Boards.Lighten();
        var reply = SendCollect();

        // It fills anew behind the map, which then goes.
        hub.collectBar.Restart();
        yield return G027_PanelManager.Stays;
        _ = board.Close();
        if (!HasReturned)
        {
            Run(hub.mapManager.LeavePoint());
        }

        // As a rule it is here already, and the coin counts while board and map go.
        yield return reply;
        if (HasReturned)
        {
            yield return StaysAfterReturn;
            Run(hub.mapManager.LeavePoint());
        }

        Data.decTotalWinNum = Math.Max(Data.decTotalWinNum, _total);
        Game.ShowWin(Data.decTotalWinNum, adds: true);
    }
}
