using System.Numerics;

namespace Kavora.Games.G041;

/// <summary>A whole symbol on top of a cell. It stays where it is whatever the reel below it does.</summary>
public sealed class G041_ReelFaceEasing : G041_ReelFaceBase
{
    private readonly SymbolSet _symbols;
    private readonly Image _spRendererWildBG;
    private readonly Label _wildText;

    /// <param name="node">In the middle of the cell.</param>
    public G041_ReelFaceEasing(Node node, G041_GameManager hub)
        : base(Behind(node), hub)
    {
        Node = node;
        _symbols = hub.Stage.View.Symbols;
        var symbol = node.Children[0];
        _spRendererWildBG = new Image(new Node(symbol, "board"), hub.World.Art.White);
        var plate = _symbols.Plates[G041_GameManager.SYMBOL_ID_W1];
        var word = new Node(symbol, "word") { SizeDelta = new Vector2(plate.W, plate.H * 1.5f), Position = new Vector2(plate.CenterX, plate.CenterY) };
        _wildText = new Label(word, new TextLook(plate.H * .83f)) { FitWidth = -1 };
        Load.SiblingIndex = 2;
        SetAlphaImmediately(0);
    }

    public Node Node { get; }

    /// <summary>A changed wild with its load, or any other symbol.</summary>
    public void Show(int symbol, int rXOdds)
    {
        bool isWild = G041_GameManager.IsChangedWild(symbol);
        var picture = isWild ? _symbols.Pictures[symbol].Bare : _symbols.Pictures[symbol];
        _spRendererWildBG.Picture = picture;
        _spRendererWildBG.Node.SizeDelta = new Vector2(picture.Width, picture.Height);
        _wildText.Text = isWild ? SymbolWords.Wild : "";
        if (isWild)
        {
            SetWildSprite(symbol, rXOdds);
        }
        else
        {
            EnableWildSprite(false);
        }
    }

    public void SetAlphaImmediately(float rEndValue) => Node.Alpha = rEndValue;

    /// <summary>Board and word are drawn before the load that lies on them.</summary>
    private static Node Behind(Node node) => new(node, "symbol");
}
