namespace Kavora.Client;

/// <summary>A coin that is locked on a cell of a respin.</summary>
public abstract class RespinCoin(Node node) : Component(node)
{
    /// <summary>The symbol that it shows.</summary>
    public int iCoinId;

    /// <summary>Shown as long as the cell holds a coin.</summary>
    [Scene] public Node goCoin = null!;
    [Scene] public Label txtCoin = null!;

    public decimal decCoinNum;

    /// <summary>What the server says of the coin.</summary>
    public string extraInfo = "";

    /// <summary>Its worth as the server wrote it.</summary>
    public string sTemp_Coin = "";

    [Scene] public FaceView face = null!;

    /// <summary>Covers the cell.</summary>
    public abstract void Cover(int symbol, bool isRecovered);

    public virtual void HideCoin() => goCoin.Active = false;

    protected override void OnFirstFrame() => Enabled = false;
}
