/*
 * Builds three reels for the free games, a middle one of big symbols between two ordinary ones,
 * and shows wins and landings on them. The constructor makes the layer and the reel manager first,
 * because AddReel hangs its strip on the one and counts the reels of the other. AddReel also fills
 * _shows, which ties a face that can show in the window to its win frame and moving figure. Land,
 * Cheer and CellOf find their face through FaceOver and look it up there.
 */
using System.Numerics;
using static Kavora.Games.G014.G014_GameManager;

namespace Kavora.Games.G014;

/// <summary>
/// The three reels of the free games, and what moves on them. The middle one may stop on two parts of big symbols; a win or a landing goes
/// to the part that covers its row.
/// </summary>
public sealed class FreeReelWins : SlotWinSymbols
{
    public const int BigReel = 1;

    /// <summary>Faces above the window, and as many below it.</summary>
    public const int Hidden = 3;

    private const float BigFills = .9f;
    private const float FrameMargin = 12;

    private readonly ReelsView _view;
    private readonly Dictionary<ReelFace, (WinCell Win, SymbolFigure Figure)> _shows = [];

    public FreeReelWins(Node node, SlotStage stage, G014_GameManager hub)
        : base(node, stage.View, hub, G014_WinSymbolSystem.StepTime)
    {
        var (view, theme) = (_view = stage.View, stage.Theme);
        Layer = view.NewLayer("free-reels");
        Layer.SiblingIndex = view.Node.Child("window")!.SiblingIndex + 1;
        Reels = new BigSymbol_ReelMgr(new Node(Layer, "reel-manager")) { m_iCanShowStopTimes = 3, m_iFirstStopTimes = 12, m_iRestStopTimes = 3 };
        var (wide, upright) = (Middle(view.Wide), Middle(view.Upright));
        Layer.Picture(theme.Piece("slot-kit/reel-strip"), 0, 0).Node.Stands(wide, upright);
        var big = new SymbolSet(theme.Symbols(wide.Height * BigFills), theme.Plates(wide.Height * BigFills)) { Motions = view.Symbols.Motions };
        AddReel(form => ColumnStrip.Over(form, 0), view.Symbols, view.SymbolScale);
        // The big pictures are made for the wide form's height, so the upright form scales them by
        // its shorter side over that height.
        AddReel(Middle, big, Math.Min(upright.Width, upright.Height) / wide.Height);
        AddReel(form => ColumnStrip.Over(form, 4), view.Symbols, view.SymbolScale);
    }

    public Node Layer { get; }

    public BigSymbol_ReelMgr Reels { get; }

    /// <summary>The faces whose symbols are seen on a reel, from the top.</summary>
    public IEnumerable<ReelFace> SeenOn(int reel) => Enumerable.Range(0, Rows).Select(row => FaceOver(reel, row)).Distinct();

    public override List<int> Land(int reel, Func<int, bool> symbol)
    {
        // SeenOn drops repeats, so a big symbol over several rows is played and reported once.
        var faces = SeenOn(reel).Where(face => symbol(face.m_iReelFaceSymbol)).ToList();
        faces.ForEach(face => Take(face).PlayAndIdle(SymbolMotions.Land));
        return faces.ConvertAll(face => face.m_iReelFaceSymbol);
    }

    /// <summary>Lets symbols dance, on the outer reels only.</summary>
    public override void Cheer(Func<int, bool> symbol)
    {
        foreach (var face in SeenOn(0).Concat(SeenOn(BigReel + 1)).Where(face => symbol(face.m_iReelFaceSymbol)))
        {
            Take(face).Play(SymbolMotions.Win);
        }
    }

    /// <summary>
    /// The server counts five reels: 0 and 4 are the outer ones, and 1 to 3 all fall on the big
    /// reel.
    /// </summary>
    protected override WinCell? CellOf(Gs.SymbolPoint point) => _shows[FaceOver(point.X switch { 0 => 0, 4 => BigReel + 1, _ => BigReel }, point.Y)].Win;

    protected override void HideAll()
    {
        base.HideAll();
        foreach (var (win, figure) in _shows.Values)
        {
            win.Hide();
            figure.Hide();
        }
    }

    private static Place Middle(ReelForm form) => ColumnStrip.Over(form, 1, Rows);

    /// <summary>
    /// On the big reel a row leads to the lowest face of the symbol covering it. If the shown faces
    /// are 3 and 6, row 0 gives face 3, while rows 1 and 2 both give face 6. If none matches, Find
    /// yields 0 and Math.Max turns that into the top row's face.
    /// </summary>
    private ReelFace FaceOver(int reel, int row) =>
        Reels.m_vecReel[reel].m_vecReelFace[Hidden + (reel == BigReel ? GetBigSymbolStopWinFaceID(Hidden + row) : row)];

    /// <summary>A big symbol is drawn on the lowest of its three faces; the answer counts from the top of the window.</summary>
    private int GetBigSymbolStopWinFaceID(int rFacePos) =>
        Math.Max(0, Reels.m_vecReel[BigReel].lShowReelFaceID.Find(face => rFacePos <= face && face < rFacePos + Rows) - Hidden);

    private SymbolFigure Take(ReelFace face)
    {
        var figure = _shows[face].Figure;
        figure.Node.Parent!.Scale = face.m_spSymbol.Node.Parent!.Scale / World.PixelsPerUnit;
        figure.Take(face.m_spSymbol.Picture, _view.Symbols.MotionsOf(face.m_spSymbol.Picture));
        return figure;
    }

    private void AddReel(Func<ReelForm, Place> place, SymbolSet symbols, float uprightSymbol)
    {
        // Read before this reel is added, so the count is also its index: the second call builds
        // the big reel.
        bool isBig = Reels.Count == BigReel;
        int covers = isBig ? Rows : 1;
        var strip = ColumnStrip.Build(Layer, place(_view.Wide), place(_view.Upright), symbols, Rows, Hidden, uprightSymbol);
        var data = new BigSymbol_ReelData(new Node(strip.Window, "data")) { m_vecReelSprite_Big = [.. symbols.Pictures], sameSymbolID = [2, 3, 4, 5] };
        var reel = new BigSymbol_Reel(strip.Node)
        {
            isIfBigSymbol = isBig,
            m_iReelNum = Reels.Count,
            m_reelData = ReelBuilder.Fill(data, symbols.Pictures, strip.FaceHeight, strip.Lowest, ReelPace.Normal),
            m_vecReelFace = [.. strip.Faces.Select(ReelBuilder.PlainFace)],
        };
        Reels.m_vecReel.Add(reel);
        // Lifts a big symbol by (3 - 1) / 2 = 1 face, so that it is centred on the three it
        // covers; on the outer reels the shift is 0.
        var middle = new Vector2(0, (covers - 1) / 2f * strip.FaceHeight);
        Array.ForEach(strip.Faces, face => face.Content.Position = middle);

        var frames = _view.WinFrames[0][0].Parent!.Box("free-wins", 0, 0, 1, 1).Stands(Widened(place(_view.Wide)), Widened(place(_view.Upright)));
        if (isBig)
        {
            // Frames of big symbols that stand partly outside the window reach beyond it, and the
            // mask cuts them off there.
            _ = new RectMask(frames);
        }

        // An outer reel needs faces 3 to 5. The big reel needs 3 to 7, as a symbol whose lowest
        // face is 7 still shows its top part in the last row.
        foreach (int lowest in Enumerable.Range(0, Rows + covers - 1))
        {
            var face = strip.Faces[Hidden + lowest];
            var frame = frames.Picture("slot-kit/win-frame", 0, 0).Node.Stands(Around(_view.Wide), Around(_view.Upright));
            var figure = new SymbolFigure(new Node(new Node(face.Node, "figure-place") { Position = middle }, "figure"), face.Content);
            _shows[reel.m_vecReelFace[Hidden + lowest]] = (new WinCell(frame, face, symbols), figure);

            Place Around(ReelForm form)
            {
                float row = form.Reels.H / Rows;
                // The box already starts one margin outside the reel, so x = 0 leaves the margin
                // around the symbol. For a big symbol with lowest = 0 the frame starts two rows
                // above the window.
                return new Place(0, (lowest + 1 - covers) * row, place(form).Width + 2 * FrameMargin, covers * row + 2 * FrameMargin);
            }
        }

        static Place Widened(Place at) => new(at.X - FrameMargin, at.Y - FrameMargin, at.Width + 2 * FrameMargin, at.Height + 2 * FrameMargin);
    }
}
