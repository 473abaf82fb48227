namespace Kavora.Games.G033;

/// <summary>What is shown on one set of reels of the free games.</summary>
public sealed class G033_WinSymbolSystemFree(ReelSet set, G033_GameManager hub) : G033_WinSymbolSystemBase(set.Wins, hub)
{
    /// <summary>The flowers, reel by reel from the top.</summary>
    internal List<(int Reel, int Row)> Flowers => Wins.CellsOf(WoodSymbols.Flower);

    /// <summary>A flower gives its pollen.</summary>
    public void ShowActiveSymbol(int iReelNum, int iRow) => Wins.Figures.PlayOnce(iReelNum, iRow, SymbolMotions.Fire);
}
