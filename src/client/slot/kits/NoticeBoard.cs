using System.Numerics;

namespace Kavora.Client;

/// <summary>
/// The dress of a small board, a notice or a choice. What it is about looks out of a fan on its upper edge, and a figure may stand before its
/// corner. It springs open whenever it is shown; until it goes, the figures of the screen have left their seats.
/// </summary>
public sealed class NoticeBoard : Component
{
    private const float FanWidth = 330;
    private const float FanFoot = -16;
    private const float SymbolWidth = 300;
    private const float SymbolHeight = 176;
    private const float SymbolFoot = 36;
    private const float RibbonWidth = 560;
    private const float RibbonHeight = 120;
    private const float RibbonAbove = 62;
    private const float FigureSize = 260;
    private const float Opens = .55f;
    private const float Nods = 1.6f;

    private static readonly ClipSet Motion = new(
        "notice",
        new Clip(
            "open",
            Opens,
            false,
            new Track("", Moves.Scale, (0, 0), (.2f, 1.1f), (FeatureBoards.OpenTime, 1)),
            new Track("fan", Moves.ScaleY, (.2f, 0), (.45f, 1, Ease.OutBack)),
            new Track("symbol", Moves.Scale, (.3f, 0), (Opens, 1, Ease.OutBack)),
            new Track("figure", Moves.X, (.1f, -900), (.45f, 0, Ease.Out))),
        new Clip(
            "nod",
            Nods,
            true,
            new Track("symbol", Moves.Angle, (0, 0), (Nods / 4, 3), (Nods * 3 / 4, -3), (Nods, 0)),
            new Track("symbol", Moves.Scale, (0, 1), (Nods / 2, 1.06f), (Nods, 1))));

    /// <param name="board">Stands where its owner has placed it. What comes onto it counts from its upper left corner.</param>
    /// <param name="theme">The machine's; boards of the house have none.</param>
    /// <param name="symbol">What it is about; without one, its owner fills the place.</param>
    /// <param name="title">A key. Without one there is no ribbon, and the symbol stands before the panel.</param>
    /// <param name="shines">Off for boards side by side, which share one light.</param>
    public NoticeBoard(Node board, SlotTheme? theme, Picture? symbol, string? title, bool shines = true)
        : base(board)
    {
        if (shines)
        {
            Light = new Node(board, "light").Fill();
            Shine(Light);
        }

        Fan = AddFan(board, theme, FanWidth);
        BoardFrame.Panel(board, theme);
        Symbol = new FittedImage(OnEdge("symbol", SymbolWidth, SymbolHeight, SymbolFoot), symbol ?? World.Art.White) { Enabled = symbol is not null };
        if (title is null)
        {
            Seat(0, FanWidth, 216, -52);
        }
        else
        {
            Title = PanelKit.Ribbon(board, "", 0, 0, RibbonWidth).Says(title);
            Ribbon = Title.Node.Parent!;
            Ribbon.AnchorMin = Ribbon.AnchorMax = new Vector2(.5f, 1);
            Ribbon.Position = new Vector2(0, RibbonAbove - RibbonHeight / 2);
            if (theme is not null)
            {
                Ribbon.Get<Image>()!.Picture = World.Art[theme.Piece("slot-kit/ribbon")];
            }
        }

        var motion = new Animator(board, Motion, "open");
        motion.Ended += _ => motion.Play("nod");
    }

    /// <summary>The light behind the board, if it has its own.</summary>
    public Node? Light { get; }

    /// <summary>The title; null on a board without one.</summary>
    public Label? Title { get; }

    public Node? Ribbon { get; }

    public Node Fan { get; }

    public Image Symbol { get; }

    /// <summary>The gold light behind one board, or behind a box round several.</summary>
    public static void Shine(Node box)
    {
        var glow = EffectKit.WinLight(box, 0, 0, 0, 0).Node;
        (glow.AnchorMin, glow.AnchorMax, glow.Position, glow.SizeDelta) = (new Vector2(-.35f, -.75f), new Vector2(1.35f, 1.75f), Vector2.Zero, Vector2.Zero);
        var beams = EffectKit.WinBeams(box, 0, 0, 1).Node;
        beams.AnchorMin = beams.AnchorMax = new Vector2(.5f);
        beams.Position = Vector2.Zero;
        beams.OnForm(_ => beams.SizeDelta = new Vector2(1.5f * box.Size.X));
    }

    /// <summary>Gold scallops with bulbs, for the middle of an upper edge.</summary>
    public static Node AddFan(Node on, SlotTheme? theme, float width)
    {
        var fan = on.Picture(theme?.Piece("slot-kit/fan") ?? "slot-kit/fan", 0, 0, width).Node;
        (fan.Name, fan.Pivot, fan.AnchorMin, fan.AnchorMax) = ("fan", new Vector2(.5f, 0), new Vector2(.5f, 1), new Vector2(.5f, 1));
        fan.Position = new Vector2(0, FanFoot);
        return fan;
    }

    /// <summary>Puts fan and symbol elsewhere on the edge, or gives them another size.</summary>
    /// <param name="aside">From the middle.</param>
    /// <param name="foot">Of the symbol, over the edge.</param>
    public void Seat(float aside, float fan, float symbol, float foot)
    {
        Fan.SizeDelta *= fan / Fan.SizeDelta.X;
        Fan.Position = new Vector2(aside, FanFoot);
        Symbol.Node.SizeDelta = new Vector2(SymbolWidth, symbol);
        Symbol.Node.Position = new Vector2(aside, foot);
    }

    /// <summary>Where a figure stands: before the lower left corner, upright below the board.</summary>
    public Node Stand(float aside = 0)
    {
        var stand = new Node(Node, "figure") { SizeDelta = new Vector2(FigureSize), Pivot = new Vector2(.5f, 0) };
        return stand.OnForm(upright =>
        {
            stand.AnchorMin = stand.AnchorMax = new Vector2(upright ? .5f : 0, 0);
            stand.Position = upright ? new Vector2(0, -FigureSize - 26) : new Vector2(aside - 30, -28);
        });
    }

    protected override void OnEnabled() => Mascot.MakeRoom(World.Root, true);

    protected override void OnDisabled() => Mascot.MakeRoom(World.Root, false);

    private Node OnEdge(string name, float width, float height, float foot) => new(Node, name)
    {
        AnchorMin = new Vector2(.5f, 1),
        AnchorMax = new Vector2(.5f, 1),
        Pivot = new Vector2(.5f, 0),
        SizeDelta = new Vector2(width, height),
        Position = new Vector2(0, foot),
    };
}
