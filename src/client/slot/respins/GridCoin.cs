using System.Numerics;

namespace Kavora.Client;

/// <summary>The coin that stays on a cell of a <see cref="CoinGrid"/>.</summary>
public sealed class GridCoin
{
    private static readonly Color Spent = Color.Hex(0x8A7CA8);

    private readonly SymbolSet _symbols;
    private readonly FaceView _face;
    private readonly SymbolFigure _figure;

    /// <param name="cell">Stands in the middle of the cell.</param>
    /// <param name="symbols">The pictures of the reels.</param>
    public GridCoin(Node cell, SymbolSet symbols)
    {
        (Node, _symbols) = (cell, symbols);
        _face = new FaceView(new Node(cell, "shown") { Scale = new Vector2(World.PixelsPerUnit), Active = false }, symbols);
        _figure = new SymbolFigure(new Node(cell, "figure"), _face.Node);
    }

    public Node Node { get; }

    public bool IsLocked => _face.Node.Active;

    public int Symbol { get; private set; }

    public decimal Worth { get; private set; }

    public Picture Picture => _face.Symbol.Picture;

    public string Text => _face.Value.Text;

    public void Lock(int symbol, decimal worth, string text)
    {
        (Symbol, Worth) = (symbol, worth);
        _figure.Hide();
        _face.Show(symbol, text);
        _face.Symbol.Color = Color.White;
        _face.Node.Active = true;
    }

    public void Land() => Take().PlayOnce(SymbolMotions.Land);

    public void Cheer() => Take().Play(SymbolMotions.Win);

    /// <summary>It has been counted and lies dark.</summary>
    public void Spend()
    {
        _figure.Hide();
        _face.Symbol.Color = Spent;
    }

    public void Clear()
    {
        _figure.Hide();
        _face.Node.Active = false;
    }

    private SymbolFigure Take()
    {
        _figure.Take(Picture, _symbols.MotionsOf(Picture), Text);
        return _figure;
    }
}
