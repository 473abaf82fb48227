using System.Numerics;

namespace Kavora.Client;

/// <summary>One place of a reel. Its reel moves <see cref="Node"/>; symbol and value stand on it, in units of the world.</summary>
public sealed class FaceView
{
    public FaceView(Node node, SymbolSet symbols)
    {
        Node = node;
        Symbols = symbols;
        Content = new Node(node, "content");
        Symbol = new Sprite(new Node(Content, "symbol"), symbols.Pictures[0]);
        Value = new Label(new Node(Content, "value") { Scale = new Vector2(1 / World.PixelsPerUnit) }, new TextLook(20)) { FitWidth = -1 };
        Symbol.Inscription = Value;
    }

    public Node Node { get; }

    /// <summary>The symbols that the face can show.</summary>
    public SymbolSet Symbols { get; set; }

    /// <summary>Keeps the symbol's proportions where the screen's form stretches the strips.</summary>
    public Node Content { get; }

    public Sprite Symbol { get; }

    public Label Value { get; }

    /// <summary>What is seen written on the symbol's plate.</summary>
    public string Written => Value.Enabled ? Value.Text : "";

    public void Show(int symbol, string value = "")
    {
        Symbol.Picture = Symbols.Pictures[symbol];
        ShowValue(symbol, value);
    }

    /// <summary>Writes on the plate of a symbol that has one.</summary>
    public void ShowValue(int symbol, string value)
    {
        PlaceValue(symbol);
        Value.Text = Symbols.Plates[symbol].W > 0 ? value : "";
    }

    /// <summary>Puts the text on the symbol's plate, as large as the plate has room for and in the symbol's lettering.</summary>
    public void PlaceValue(int symbol)
    {
        var plate = Symbols.Plates[symbol];
        if (plate.W == 0)
        {
            return;
        }

        Value.Look = Value.Look with { Size = plate.H * .83f, Face = Symbols.Golden.Contains(symbol) ? Face.Gold : Face.White };

        Value.Node.SizeDelta = new Vector2(plate.W, plate.H * 1.5f);
        Value.Node.LocalPosition = new Vector2(plate.CenterX, plate.CenterY) / World.PixelsPerUnit;
    }
}
