/*
 * Covers a respin cell with its coin and reads the coin's worth from extraInfo, which has to be
 * set before Cover. IsThere tells the empty niches whether the cell is taken, even after the coin
 * has been counted.
 */
namespace Kavora.Games.G011;

/// <summary>A coin that is locked on its cell.</summary>
public sealed class G011_VoltarisCoin(Node cell, SymbolSet symbols, CoinLabels labels) : RespinCoin(cell, symbols, labels)
{
    /// <summary>The coin lies on its cell, or did until it was counted.</summary>
    public bool IsThere { get; private set; }

    public override void Cover(int symbol, bool hasReturned)
    {
        IsThere = true;
        if (SymbolInfo.Read(extraInfo).Fault is { } fault)
        {
            // The fault is logged, and the coin is still shown.
            World.Log.Error($"[G011_VoltarisCoin] extraInfo 解析錯誤，extraInfo = {extraInfo}, exception = {fault.Message}", this);
        }

        iCoinId = symbol;
        string? name = Labels.NameOn(symbol);
        decCoinNum = name is null && symbol != G011_GameManager.PawCoin
            ? TakeWorth(symbol)
            : SymbolInfo.Read(extraInfo).Coins("Coins");
        // A name goes before the worth; without a name, a worth of 0 leaves the coin blank.
        Face.Show(symbol, name ?? (decCoinNum > 0 ? Labels.Shorten(decCoinNum) : ""));
        goCoin.Active = true;
        Live(!hasReturned);
    }

    public override void HideCoin()
    {
        base.HideCoin();
        IsThere = false;
    }

    public void EndCoinEft()
    {
        EndCoin();
        // Set after EndCoin, so that a counted cell is not drawn as empty.
        IsThere = true;
    }
}
