namespace Kavora.Games.G007;

/// <summary>A coin of the respin. Jackpot coins bear their name; what they pay is known when they are collected.</summary>
public sealed class G007_VoltarisCoin : RespinCoin
{
    [Scene] public Sprite sprCoin;

    public G007_VoltarisCoin(Node cell, SymbolSet symbols, CoinLabels labels)
        : base(cell, symbols, labels) => sprCoin = Face.Symbol;

    public override void Cover(int symbol, bool hasReturned)
    {
        ShowCoin(symbol);
        sprCoin.Picture = Face.Symbols.Pictures[symbol];
        Live(!hasReturned);
    }

    /// <summary>The picture is the caller's business.</summary>
    public void ShowCoin(int id)
    {
        Face.PlaceValue(id);
        txtCoin.Enabled = Labels.IsCoin(id);
        if (txtCoin.Enabled)
        {
            decimal worth = TakeWorth(id);
            txtCoin.Text = Labels.NameOn(id) ?? GameTool.CheckNumberShow(worth, 1, "N2", 2, true);
        }

        iCoinId = id;
        goCoin.Active = true;
    }
}
