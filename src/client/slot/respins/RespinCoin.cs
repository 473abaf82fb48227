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

    /// <summary>It has been counted and leaves its cell.</summary>
    public abstract void EndCoin();

    /// <summary>Reads what the coin is worth. One without a worth is logged and counts as nothing.</summary>
    protected decimal TakeWorth(string complaint)
    {
        if (extraInfo.Length > 0)
        {
            sTemp_Coin = SymbolInfo.Read(extraInfo).Text("Coins");
        }

        if (sTemp_Coin.Length == 0)
        {
            World.Log.Error(complaint, this);
        }

        return decCoinNum = ServerNumber.DecimalIn(sTemp_Coin) ?? 0;
    }

    /// <summary>A figure takes the place of its face, lands if it is new, and idles.</summary>
    protected void Live(SymbolFigure figure, bool lands)
    {
        figure.Take(face.Symbol.Picture, face.Symbols.MotionsOf(face.Symbol.Picture), txtCoin.Text);
        if (lands)
        {
            figure.PlayAndIdle(SymbolMotions.Land);
        }
        else
        {
            figure.Idle();
        }
    }

    protected override void OnFirstFrame() => Enabled = false;
}
