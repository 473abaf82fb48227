namespace Kavora.Client;

/// <summary>Wins of a machine whose coins fly off to a meter. Cells count reel by reel from the top.</summary>
public abstract class CoinWinSymbols<TCoin> : SlotWinSymbols
    where TCoin : FlyingCoin
{
    public List<TCoin> vecCoinCollectAni = [];

    [Scene] public Node tfCoinCollectTarget = null!;

    protected CoinWinSymbols(Node node, ReelsView view, FeatureHub hub, AudioSourceCtrl suspense, float stepTime)
        : base(node, view, hub, stepTime)
    {
        Suspense = new ReelSuspense(view, suspense.Source);
    }

    protected ReelSuspense Suspense { get; }

    /// <summary>Adds the coins. They fly over bars and jackpots, so they come later than the rest.</summary>
    protected void AddCoins(Node screen, ReelsView view, Node goal, Func<Node, TCoin> coin)
    {
        tfCoinCollectTarget = goal;
        var layer = view.NewLayer("coins");
        layer.MoveTo(screen);
        for (int reel = 0; reel < view.WinFrames.Length; reel++)
        {
            for (int row = 0; row < view.WinFrames[reel].Length; row++)
            {
                vecCoinCollectAni.Add(coin(new Node(view.OnCell(layer, reel, row, "coin"), "flying")));
            }
        }
    }

    /// <summary>Sends a coin to the meter from each of these cells; the first of them moves it. Tells whether there are any.</summary>
    protected bool SendCoins(IReadOnlyList<(Text_ReelFace Face, int Place)> cells)
    {
        foreach (var (_, place) in cells)
        {
            vecCoinCollectAni[place].bShowBarMove = place == cells[0].Place;
            vecCoinCollectAni[place].Node.Active = true;
            if (place < Cells.Count)
            {
                Figures.PlayOnce(Cells[place].Reel, Cells[place].Row, SymbolMotions.Fire);
            }
        }

        return cells.Count > 0;
    }
}
