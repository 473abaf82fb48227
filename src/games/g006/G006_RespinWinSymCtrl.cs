using System.Numerics;

namespace Kavora.Games.G006;

/// <summary>What lies on one cell of the respin's board.</summary>
internal sealed class G006_RespinWinSymCtrl
{
    public const int Empty = 10;

    public readonly G006_RespinWinSymFace_Jp winSymFace_Jp;

    private readonly SymbolSet _symbols;
    private readonly SymbolFigure _figure;
    private readonly Node _body;
    private readonly Image _tablet;

    /// <param name="node">The middle of the cell.</param>
    /// <param name="store">The machine's pictures.</param>
    /// <param name="rowsBelow">Rows from this one to the last that a board can have.</param>
    public G006_RespinWinSymCtrl(Node node, G006_SpriteStore store, int rowsBelow)
    {
        Node = node;
        _symbols = store.Symbols;
        _body = new Node(node, "body");
        _tablet = new Image(new Node(_body, "tablet") { SizeDelta = new(store.Tablet.Width, store.Tablet.Height) }, store.Tablet);
        _figure = new SymbolFigure(new Node(_body, "symbol"));
        Pole = new TotemPole(node, store, rowsBelow);
        winSymFace_Jp = new G006_RespinWinSymFace_Jp(node, store.Tablet);
        Init();
    }

    public Node Node { get; }

    /// <summary>The figure that stands for the run of totems which begins here.</summary>
    public TotemPole Pole { get; }

    public int Symbol { get; set; }

    /// <summary>Raises dust round a totem that has landed.</summary>
    public required OneShot goHalvexStopEft { get; init; }

    public bool IsEmpty => Symbol == Empty;

    /// <summary>The symbol is seen by itself.</summary>
    public bool IsShown => _body.Active;

    /// <summary>A totem, or a special that counts as one.</summary>
    public bool Pays => Symbol is not (Empty or (int)G006_GameManager.G006_SpecialId.Jp or (int)G006_GameManager.G006_SpecialId.Sp);

    public void Init()
    {
        Symbol = Empty;
        HideSymbol();
        Pole.Hide();
        winSymFace_Jp.Init();
    }

    /// <summary>Shows a symbol that has just landed, or one that goes on moving.</summary>
    public void Show(int symbol, string motion = SymbolMotions.Land)
    {
        Symbol = symbol;
        (_body.Active, _tablet.Color) = (true, G006_SpriteStore.TintOf(symbol));
        _figure.Take(_symbols.Pictures[symbol], _symbols.MotionsOf(_symbols.Pictures[symbol]));
        _figure.Play(motion);
    }

    public void HideSymbol() => _body.Active = false;

    public void Grow(float seconds) => _body.PopIn(seconds);

    public Tween FlyFrom(Node start, float seconds)
    {
        _body.Position = start.Position - Node.Position;
        return Node.World.Tweens.Move(_body, Vector2.Zero, seconds);
    }

    public void ShowJackpot(int tier)
    {
        HideSymbol();
        winSymFace_Jp.ShowJackpot(tier);
    }
}
