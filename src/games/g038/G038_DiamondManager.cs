namespace Kavora.Games.G038;

/// <summary>A diamond flies from each wild on the reels into the bowl.</summary>
public sealed class G038_DiamondManager(G038_GameManager hub)
{
    /// <summary>No diamond is on its way.</summary>
    public bool bAllCollectFinish => !hub.moneyBowlManager.flights.IsFlying;

    public void ShowCollectDiamond()
    {
        var symbols = hub.winSymbolSystem;
        hub.moneyBowlManager.Collect(symbols.CellsOf(G038_GameManager.SYMBOL_ID_W1).ConvertAll(symbols.MiddleOf), .1f, .5f, countsEach: false);
    }
}
