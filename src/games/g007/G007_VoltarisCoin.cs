namespace Kavora.Games.G007;

/// <summary>Jackpot coins bear their name; what they pay is known when they are collected.</summary>
public sealed class G007_VoltarisCoin(Node node, SymbolSet symbols) : RespinCoin(node)
{
    [Scene] public Sprite sprCoin = null!;

    public required SymbolFigure Figure { get; init; }

    public override void Cover(int symbol, bool isRecovered)
    {
        ShowCoin(symbol);
        sprCoin.Picture = symbols.Pictures[symbol];
        Live(Figure, !isRecovered);
    }

    public override void EndCoin()
    {
        base.HideCoin();
        Figure.PlayOnce(SymbolMotions.End);
    }

    public override void HideCoin()
    {
        Figure.Hide();
        base.HideCoin();
    }

    /// <summary>The picture is the caller's business.</summary>
    public void ShowCoin(int id)
    {
        face.PlaceValue(id);
        txtCoin.Enabled = G007_SlotMainGame.IsCoin(id);
        if (txtCoin.Enabled)
        {
            bool isJackpot = G007_SlotMainGame.CoinKinds.JackpotOf(id) >= 0;
            decimal worth = TakeWorth(isJackpot ? "符號id為JP金幣，但是金幣內容字串為空，請檢查" : "符號id為金幣，但是金幣內容字串為空，請檢查");
            txtCoin.Text = G007_SlotMainGame.NameOn(id) ?? GameTool.CheckNumberShow(worth, 1, "N2", 2, true);
        }

        iCoinId = id;
        goCoin.Active = true;
    }
}
