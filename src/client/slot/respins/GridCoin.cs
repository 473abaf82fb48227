namespace Kavora.Client;

/// <summary>The coin that stays on a cell of a respin. It lives until it is counted, and lies small, dark and ticked off from then on.</summary>
public sealed class GridCoin
{
    private const float Tick = 44;

    public static readonly Color Spent = Color.Hex(0x9488B0);

    private readonly FaceView _face;
    private readonly SymbolFigure _figure;
    private readonly Node _tick;

    /// <param name="cell">Stands in the middle of the cell.</param>
    /// <param name="symbols">The pictures of the reels.</param>
    public GridCoin(Node cell, SymbolSet symbols)
    {
        Node = cell;
        _face = new FaceView(new Node(cell, "shown") { Scale = new(World.PixelsPerUnit * .8f), Active = false }, symbols);
        _face.Symbol.Color = Spent;
        _face.Value.Node.Alpha = .6f;
        _tick = new Node(cell, "tick") { SizeDelta = new(Tick), Active = false };
        _ = new FittedImage(_tick, cell.World.Art["kit/check"]);
        _figure = new SymbolFigure(new Node(cell, "figure"));
    }

    public Node Node { get; }

    public bool IsLocked { get; private set; }

    public int Symbol { get; private set; }

    public decimal Worth { get; private set; }

    public Picture Picture => _face.Symbol.Picture;

    public string Text => _face.Value.Text;

    public void Lock(int symbol, decimal worth, string text)
    {
        (Symbol, Worth, IsLocked) = (symbol, worth, true);
        _face.Show(symbol, text);
        Take().Idle();
    }

    /// <summary>Writes the coin's worth in another lettering from now on.</summary>
    public void WriteIn(Face face) => _face.Value.Look = _face.Value.Look with { Face = face };

    public void Land() => Take().PlayAndIdle(SymbolMotions.Land);

    /// <summary>The coin sends something off and lives on.</summary>
    public void Fire() => Take().PlayAndIdle(SymbolMotions.Fire);

    public void Cheer() => Take().Play(SymbolMotions.Win);

    /// <summary>The coin has been counted.</summary>
    public void Spend()
    {
        Take().PlayOnce(SymbolMotions.End);
        _face.Node.Active = true;
        _tick.Position = new(Picture.Width * .26f, Picture.Height * .24f);
        _tick.PopIn();
    }

    public void Clear()
    {
        _figure.Hide();
        IsLocked = _face.Node.Active = _tick.Active = false;
    }

    private SymbolFigure Take()
    {
        _face.Node.Active = _tick.Active = false;
        _figure.Take(_face);
        return _figure;
    }
}
