using System.Numerics;
using static Kavora.Games.G032.G032_GameManager;

namespace Kavora.Games.G032;

/// <summary>What a cell of the respin's board holds for the coin that lands on it: an amount, or a jackpot.</summary>
public sealed class PrizeLabel
{
    private const float JackpotSize = 100;

    private readonly G032_GameManager _hub;
    private readonly SymbolSet _symbols;
    private readonly Label _text;
    private readonly Image _jackpot;

    public PrizeLabel(Node cell, SymbolSet symbols, G032_GameManager hub)
    {
        (_symbols, _hub) = (symbols, hub);
        Mark = OneShotKit.Flash(cell, 0, 0, 190, .5f);
        Node = new Node(cell, "prize") { SizeDelta = new Vector2(176, 80) };
        _text = Node.TextInside("", new TextLook(54, Face.Gold, 9), 4);
        _jackpot = new FittedImage(new Node(Node, "jackpot") { SizeDelta = new Vector2(JackpotSize) }, symbols.Pictures[FirstJackpotPicture]);
    }

    public Node Node { get; }

    /// <summary>Tells that a new prize comes.</summary>
    public OneShot Mark { get; }

    /// <summary>Shows the prize of a cell, in the middle of that.</summary>
    public void Show(Gs.ReelSymbol cell)
    {
        int jackpot = JackpotOf(cell);
        Node.Position = Vector2.Zero;
        Node.Scale = Vector2.One;
        _jackpot.Node.Active = jackpot >= 0;
        _jackpot.Picture = _symbols.Pictures[FirstJackpotPicture + Math.Max(0, jackpot)];
        _text.Text = jackpot >= 0 ? "" : _hub.ReturnCoinsResult(SymbolInfo.Read(cell.ExtraInfo).Text("Coins"));
    }

    /// <summary>Leaves the middle to a chest, which bears no amount itself.</summary>
    public void StepAside()
    {
        Node.Position = new Vector2(46, 26);
        Node.Scale = new Vector2(.8f);
    }
}
