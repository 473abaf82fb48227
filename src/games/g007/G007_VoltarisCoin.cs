namespace Kavora.Games.G007;

/// <summary>A coin that is locked on a cell of the respin.</summary>
public sealed class G007_VoltarisCoin(Node node) : Component(node)
{
    /// <summary>The symbol that it shows.</summary>
    public int iCoinId;

    /// <summary>Shown as long as the cell holds a coin.</summary>
    [Scene]
    public Node goCoin = null!;

    [Scene]
    public Sprite sprCoin = null!;

    [Scene]
    public Label txtCoin = null!;

    public decimal decCoinNum;

    /// <summary>What the server says of the coin.</summary>
    public string extraInfo = "";

    /// <summary>Its worth as the server wrote it.</summary>
    public string sTemp_Coin = "";

    [Scene]
    public FaceView face = null!;

    private static bool IsJackpot(int id) => id is >= G007_SlotMainGame.FirstJackpotCoin and <= G007_SlotMainGame.FirstJackpotCoin + 2;

    /// <summary>The picture is the caller's business. Jackpot coins bear their name; what they pay is known when they are collected.</summary>
    public void ShowCoin(int id)
    {
        if (extraInfo.Length > 0)
        {
            sTemp_Coin = SymbolInfo.Read(extraInfo).Text("Coins");
        }

        face.PlaceValue(id);
        txtCoin.Enabled = G007_SlotMainGame.IsCoin(id);
        if (txtCoin.Enabled)
        {
            TakeWorth(id);
        }

        iCoinId = id;
        goCoin.Active = true;
    }

    public void HideCoin() => goCoin.Active = false;

    protected override void OnFirstFrame() => Enabled = false;

    private void TakeWorth(int id)
    {
        if (sTemp_Coin.Length == 0)
        {
            World.Log.Error(IsJackpot(id) ? "符號id為JP金幣，但是金幣內容字串為空，請檢查" : "符號id為金幣，但是金幣內容字串為空，請檢查", this);
        }

        decCoinNum = ServerNumber.Decimal(sTemp_Coin);
        txtCoin.Text = G007_SlotMainGame.NameOn(id) ?? GameTool.CheckNumberShow(decCoinNum, 1, "N2", 2, true);
    }
}
