namespace Kavora.Cluster;

/// <summary>The wins of a further set of reels, as a reply tells them. The round is paid by whoever asks.</summary>
internal static class ChildWins
{
    public static Gs.CommonScreenChild Of(IReadOnlyList<Hit> hits, decimal bet)
    {
        var child = new Gs.CommonScreenChild { CurrentWin = Coins.Text(hits.Sum(hit => Coins.Times(bet, hit.Odds))) };
        child.WinTables.Add(hits.Select(hit => new Gs.WinScreenTable
        {
            BestMultiple = (double)hit.Odds,
            BestCoins = Coins.Text(Coins.Times(bet, hit.Odds)),
            LineId = hit.Line,
            Points = { hit.Cells },
        }));
        if (hits.Count > 0)
        {
            child.AllWinTable = new Gs.WinScreenTable { BestCoins = child.CurrentWin, Points = { hits.SelectMany(hit => hit.Cells).Distinct() } };
        }

        return child;
    }
}
