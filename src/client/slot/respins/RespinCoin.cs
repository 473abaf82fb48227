using System.Numerics;

namespace Kavora.Client;

/// <summary>
/// A coin that is locked on a cell of a <see cref="CoinRespin"/>. It lives in the place of the cell's symbol until it has been counted.
/// </summary>
public abstract class RespinCoin : Component
{
    /// <summary>The symbol that the coin shows.</summary>
    public int iCoinId;

    /// <summary>Shown as long as the cell holds a coin.</summary>
    [Scene] public Node goCoin;
    [Scene] public Label txtCoin;

    public decimal decCoinNum;

    /// <summary>What the server says of the coin.</summary>
    public string extraInfo = "";

    /// <summary>The coin's worth as the server wrote it.</summary>
    public string sTemp_Coin = "";

    /// <param name="cell">Stands in the middle of the cell.</param>
    /// <param name="symbols">The pictures of the reels.</param>
    /// <param name="labels">What stands on the machine's coins.</param>
    protected RespinCoin(Node cell, SymbolSet symbols, CoinLabels labels)
        : base(cell)
    {
        Labels = labels;
        goCoin = new Node(cell, "shown") { Active = false };
        Face = new FaceView(new Node(goCoin, "coin") { Scale = new Vector2(World.PixelsPerUnit) }, symbols);
        txtCoin = Face.Value;
        Figure = new SymbolFigure(new Node(cell, "figure"), goCoin);
    }

    protected CoinLabels Labels { get; }

    protected FaceView Face { get; }

    protected SymbolFigure Figure { get; }

    /// <summary>Puts the coin over its cell.</summary>
    /// <param name="hasReturned">The coin lies there for a player who comes back; otherwise it lands.</param>
    public abstract void Cover(int symbol, bool hasReturned);

    public virtual void HideCoin()
    {
        Figure.Hide();
        goCoin.Active = false;
    }

    /// <summary>The coin has been counted and leaves its cell.</summary>
    public virtual void EndCoin()
    {
        HideCoin();
        Figure.PlayOnce(SymbolMotions.End);
    }

    /// <summary>Reads what the coin is worth. One without a worth is logged and counts as nothing.</summary>
    protected decimal TakeWorth(int symbol)
    {
        if (extraInfo.Length > 0)
        {
            sTemp_Coin = SymbolInfo.Read(extraInfo).Text("Coins");
        }

        if (sTemp_Coin.Length == 0 && (Labels.JackpotOf(symbol) < 0 ? Labels.WorthComplaint : Labels.JackpotComplaint) is { } complaint)
        {
            World.Log.Error(complaint, this);
        }

        return decCoinNum = ServerNumber.DecimalIn(sTemp_Coin) ?? 0;
    }

    /// <summary>Puts the coin's figure in the place of its face. It lands if the coin is new, and idles.</summary>
    protected void Live(bool lands)
    {
        Figure.Take(Face);
        if (lands)
        {
            Figure.PlayAndIdle(SymbolMotions.Land);
        }
        else
        {
            Figure.Idle();
        }
    }

    protected override void OnFirstFrame() => Enabled = false;
}
