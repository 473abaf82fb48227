namespace Kavora.Games.G008;

/// <summary>A coin that is locked on its cell, in a frame that glows until it has been paid.</summary>
public sealed class G008_VoltarisSymbol(Node node, Node frame) : RespinCoin(node)
{
    [Scene] public Sprite sprCoin = null!;

    /// <summary>Plays the landing in the coin's place.</summary>
    [Scene] public SymbolFigure spineAnima = null!;

    public override void Cover(int symbol, bool isRecovered) => ShowCoin(symbol, isRecovered);

    /// <summary>With <paramref name="init"/> it was there before and lies still.</summary>
    public void ShowCoin(int id, bool init)
    {
        var store = FeatureHub.Of<G008_GameManager>(Node).spriteStore;
        sprCoin.Picture = store.listSymbol[id];
        face.PlaceValue(id);
        txtCoin.Text = G008_SlotMainGame.CoinKinds.NameOn(id) ?? Worth();
        iCoinId = id;
        goCoin.Active = frame.Active = true;
        Live(spineAnima, !init);
    }

    public override void EndCoin()
    {
        HideCoin();
        spineAnima.PlayOnce(SymbolMotions.End);
    }

    public override void HideCoin()
    {
        spineAnima.Hide();
        frame.Active = false;
        base.HideCoin();
    }

    private string Worth() => G008_SlotMainGame.CheckCoinNumShow(TakeWorth("符號id為非JP金幣，但是金幣內容字串為空，請檢查"));
}
