namespace Kavora.Games.G007;

/// <summary>Jackpot coins bear their name; what they pay is known when they are collected.</summary>
public sealed class G007_VoltarisCoin : RespinCoin
{
    [Scene] public Sprite sprCoin;

    private readonly G007_GameManager _hub;

    public G007_VoltarisCoin(Node cell, SymbolSet symbols, G007_GameManager hub)
        : base(cell, symbols) => (sprCoin, _hub) = (Face.Symbol, hub);

    public override void Cover(int symbol, bool isRecovered)
    {
        ShowCoin(symbol);
        sprCoin.Picture = Face.Symbols.Pictures[symbol];
        Live(!isRecovered);
    }

    /// <summary>The picture is the caller's business.</summary>
    public void ShowCoin(int id)
    {
        Face.PlaceValue(id);
        txtCoin.Enabled = _hub.Labels.IsCoin(id);
        if (txtCoin.Enabled)
        {
            string? name = _hub.Labels.NameOn(id);
            decimal worth = TakeWorth(name is null ? "符號id為金幣，但是金幣內容字串為空，請檢查" : "符號id為JP金幣，但是金幣內容字串為空，請檢查");
            txtCoin.Text = name ?? GameTool.CheckNumberShow(worth, 1, "N2", 2, true);
        }

        iCoinId = id;
        goCoin.Active = true;
    }
}
