namespace Kavora.Client;

/// <summary>The two outer columns of a machine, and between them one reel whose symbol covers all other cells.</summary>
public sealed class JoinedReels
{
    public const int Large = 1;

    private const int Hidden = 2;
    private const int LastColumn = 4;
    private const float FillsCell = .976f;

    /// <summary>The part of its place that a large symbol fills, so that nothing of a hidden one reaches into the window.</summary>
    private const float LargeFills = .9f;
    private const float FrameMargin = 12;

    private readonly ReelsView _view;
    private readonly SlotTheme _theme;

    public JoinedReels(ReelsView view, SlotTheme theme)
    {
        (_view, _theme) = (view, theme);
        Node = view.NewLayer("free-reels");
        Node.SiblingIndex = view.Node.Child("window")!.SiblingIndex + 1;

        // Nobody stops them before a large symbol has passed, too.
        Manager = new Text_ReelMgr(new Node(Node, "reel-manager")) { m_iCanShowStopTimes = Rows + 1, m_iFirstStopTimes = 14, m_iRestStopTimes = 3 };
        AddOuter(0);
        AddLarge();
        AddOuter(LastColumn);
    }

    public Node Node { get; }

    public Text_ReelMgr Manager { get; }

    /// <summary>The faces by reel, each from the top with its hidden symbols.</summary>
    public List<FaceView[]> Faces { get; } = [];

    public List<Node> Strips { get; } = [];

    public SymbolSet LargeSymbols { get; private set; } = null!;

    public Image LargeGround { get; private set; } = null!;

    public Text_ReelFace LargeFace => Manager.m_vecReel[Large].m_vecReelFace[Hidden];

    /// <summary>How large the large symbol is in the upright form.</summary>
    public float LargeScale => FillsCell * Math.Min(Middle(_view.Upright).Width, _view.Upright.Reels.H) / LargeSide;

    /// <summary>The square that the large symbol has in the wide form.</summary>
    private float LargeSide => Math.Min(Middle(_view.Wide).Width, _view.Wide.Reels.H);

    private int Rows => _view.WinFrames[0].Length;

    /// <summary>The visible faces of a reel.</summary>
    public IEnumerable<Text_ReelFace> Visible(int reel) => Manager.m_vecReel[reel].m_vecReelFace.Skip(Hidden).SkipLast(Hidden);

    /// <summary>Adds what shows wins on a reel, from the top.</summary>
    public WinCell[] AddWins(int reel)
    {
        var symbols = reel == Large ? LargeSymbols : _view.Symbols;
        return [.. Faces[reel].Skip(Hidden).SkipLast(Hidden).Select((face, row) => new WinCell(Frame(reel, row), face, symbols))];
    }

    private Node Frame(int reel, int row)
    {
        return _view.WinFrames[0][0].Parent!.Picture("slot-kit/win-frame", 0, 0).Node.Stands(Around(_view.Wide), Around(_view.Upright));

        Place Around(ReelForm form)
        {
            var cell = reel == Large ? Middle(form) : form.Cell(reel * 2, row);
            return new Place(cell.X - FrameMargin, cell.Y - FrameMargin, cell.Width + 2 * FrameMargin, cell.Height + 2 * FrameMargin);
        }
    }

    private void AddOuter(int column) =>
        AddReel(Column(_view.Wide, column), Column(_view.Upright, column), _view.Symbols, Rows, _view.SymbolScale, ReelPace.Normal);

    private void AddLarge()
    {
        var (wide, upright) = (Middle(_view.Wide), Middle(_view.Upright));
        LargeGround = Node.Picture(_theme.Piece("slot-kit/reel-strip"), 0, 0);
        LargeGround.Node.Stands(wide, upright);
        LargeSymbols = new SymbolSet(_theme.Symbols(LargeSide * LargeFills), _theme.Plates(LargeSide * LargeFills)) { Motions = _view.Symbols.Motions, Golden = _theme.Golden };
        AddReel(wide, upright, LargeSymbols, 1, LargeScale, Slowly(ReelPace.Normal, Rows));
    }

    private void AddReel(Place wide, Place upright, SymbolSet symbols, int rows, float uprightSymbol, ReelPace pace)
    {
        var strip = ColumnStrip.Build(Node, wide, upright, symbols, rows, Hidden, uprightSymbol);
        Faces.Add(strip.Faces);
        Strips.Add(strip.Window);
        Manager.m_vecReel.Add(new Text_Reel(strip.Node)
        {
            m_iReelNum = Manager.Count,
            m_reelData = ReelBuilder.Fill(new ReelData(new Node(strip.Window, "data")), symbols.Pictures, strip.FaceHeight, strip.Lowest, pace),
            m_vecReelFace = [.. strip.Faces.Select(ReelBuilder.TextFace)],
        });
    }

    private static Place Column(ReelForm form, int column) => ColumnStrip.Over(form, column);

    private static Place Middle(ReelForm form) => ColumnStrip.Over(form, 1, columns: 3);

    /// <summary>The pace of faces that are so many times as high: they move as fast as the others on the screen.</summary>
    private static ReelPace Slowly(ReelPace pace, float times) => pace with
    {
        Start = Array.ConvertAll(pace.Start, part => part / times),
        Loop = pace.Loop / times,
        Stop = Array.ConvertAll(pace.Stop, part => part / times),
    };
}
