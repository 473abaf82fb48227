namespace Kavora.Games.G008;

/// <summary>A coin that is locked on its cell, in a frame that glows until it has been paid.</summary>
public sealed class G008_VoltarisSymbol : RespinCoin
{
    [Scene] public Sprite sprCoin;

    private readonly Node _frame;
    private readonly G008_GameManager _hub;

    public G008_VoltarisSymbol(Node cell, SymbolSet symbols, Node frame, G008_GameManager hub)
        : base(cell, symbols) => (sprCoin, _frame, _hub) = (Face.Symbol, frame, hub);

    /// <summary>Plays the landing in the coin's place.</summary>
    public SymbolFigure spineAnima => Figure;

    public override void Cover(int symbol, bool isRecovered) => ShowCoin(symbol, isRecovered);

    /// <summary>With <paramref name="init"/> it was there before and lies still.</summary>
    public void ShowCoin(int id, bool init)
    {
        sprCoin.Picture = _hub.spriteStore.listSymbol[id];
        Face.PlaceValue(id);
        txtCoin.Text = _hub.Labels.NameOn(id) ?? _hub.Labels.Shorten(TakeWorth("符號id為非JP金幣，但是金幣內容字串為空，請檢查"));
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
