namespace Kavora.Games.G008;

/// <summary>A coin that is locked on its cell, in a frame that glows until it has been paid.</summary>
public sealed partial class G008_VoltarisSymbol : RespinCoin
{
    private readonly Node _frame;

    public G008_VoltarisSymbol(Node cell, SymbolSet symbols, CoinLabels labels, Node frame)
        : base(cell, symbols, labels) => _frame = frame;

    public override void Cover(int symbol, bool hasReturned) => ShowCoin(symbol, hasReturned);

    /// <summary>Shows a coin; with <paramref name="init"/> it was there before and lies still.</summary>
    public void ShowCoin(int id, bool init)
    {
        Face.Show(id, Labels.NameOn(id) ?? Labels.Shorten(TakeWorth(id)));
        iCoinId = id;
        goCoin.Active = _frame.Active = true;
        Live(!init);
    }

    public override void HideCoin()
    {
        _frame.Active = false;
        base.HideCoin();
    }
}
