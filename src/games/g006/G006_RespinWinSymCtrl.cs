using System.Numerics;

namespace Kavora.Games.G006;

/// <summary>What lies on one cell of the respin's board.</summary>
internal sealed class G006_RespinWinSymCtrl
{
    public const int Empty = 10;

    private readonly SymbolSet _symbols;
    private readonly SymbolFigure sacSym;
    private readonly Label sprJpSym;
    private readonly Label sprJpOdds;

    /// <param name="node">The middle of the cell.</param>
    /// <param name="store">The machine's pictures.</param>
    /// <param name="rowsBelow">Rows from this one to the last that a board can have.</param>
    public G006_RespinWinSymCtrl(Node node, G006_SpriteStore store, int rowsBelow)
    {
        Node = node;
        _symbols = store.Symbols;
        sacSym = new SymbolFigure(new Node(node, "symbol"));
        Pole = new TotemPole(node, store, rowsBelow);
        sprJpSym = node.Text("", 0, 18, new TextLook(29, Face.Gold, 7), fit: 120);
        sprJpOdds = node.Text("", 36, -17, new TextLook(30, Edge: 7));
        Init();
    }

    public Node Node { get; }

    /// <summary>Stands for the run of totems that begins here.</summary>
    public TotemPole Pole { get; }

    public int Symbol { get; set; }

    public bool IsEmpty => Symbol == Empty;

    /// <summary>The symbol is seen by itself.</summary>
    public bool IsShown => sacSym.Node.Active;

    /// <summary>A totem, or a special that counts as one.</summary>
    public bool Pays => Symbol is not (Empty or (int)G006_GameManager.G006_SpecialId.Jp or (int)G006_GameManager.G006_SpecialId.Sp);

    public void Init()
    {
        Symbol = Empty;
        HideSymbol();
        Pole.Hide();
        sprJpSym.Node.Active = sprJpOdds.Node.Active = false;
    }

    /// <summary>Shows a symbol that has just landed, or one that goes on moving.</summary>
    public void Show(int symbol, string motion = SymbolMotions.Land)
    {
        Symbol = symbol;
        sacSym.Take(_symbols.Pictures[symbol], _symbols.MotionsOf(_symbols.Pictures[symbol]));
        sacSym.Play(motion);
    }

    public void HideSymbol() => sacSym.Hide();

    public void Grow(float seconds) => sacSym.Node.PopIn(seconds);

    public Tween FlyFrom(Node start, float seconds)
    {
        sacSym.Node.Position = start.Position - Node.Position;
        return Node.World.Tweens.Move(sacSym.Node, Vector2.Zero, seconds);
    }

    public void ShowJackpot(string name) => Pop(sprJpSym, name);

    public void ShowOdds(string odds) => Pop(sprJpOdds, "x" + odds);

    private static void Pop(Label label, string text)
    {
        label.Text = text;
        label.Node.PopIn();
    }
}
