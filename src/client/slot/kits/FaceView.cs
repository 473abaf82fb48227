using System.Numerics;
using Kavora.Host;

namespace Kavora.Client;

/// <summary>One place of a reel. Its reel moves <see cref="Node"/>; symbol and value stand on it, in units of the world.</summary>
public sealed class FaceView
{
    private readonly SlotTheme _theme;
    private readonly float _rowHeight;
    private readonly Picture[] _symbols;

    public FaceView(Node node, SlotTheme theme, Picture[] symbols, float rowHeight)
    {
        Node = node;
        _theme = theme;
        _symbols = symbols;
        _rowHeight = rowHeight;
        Content = new Node(node, "content");
        Symbol = new Sprite(new Node(Content, "symbol"), symbols.Length > 0 ? symbols[0] : theme.World.Art.White);
        Value = new Label(new Node(Content, "value") { Scale = new Vector2(1 / World.PixelsPerUnit) }, new TextLook(25, Edge: 4.5f)) { FitWidth = -1 };
    }

    public Node Node { get; }

    /// <summary>Keeps the symbol's proportions where the screen's form stretches the strips.</summary>
    public Node Content { get; }

    public Sprite Symbol { get; }

    public Label Value { get; }

    public void Show(int symbol, string value = "")
    {
        Symbol.Picture = _symbols[symbol];
        ShowValue(symbol, value);
    }

    /// <summary>Writes on the plate of a symbol that has one.</summary>
    public void ShowValue(int symbol, string value)
    {
        var plate = _theme.Plate(symbol, _rowHeight);
        Value.Node.Active = value.Length > 0 && plate.W > 0;
        Value.Text = value;
        Value.Look = Value.Look with { Size = plate.H * 1.14f };
        Value.Node.SizeDelta = new Vector2(plate.W, plate.H * 1.5f);
        Value.Node.LocalPosition = new Vector2(plate.CenterX, plate.CenterY) / World.PixelsPerUnit;
    }
}
