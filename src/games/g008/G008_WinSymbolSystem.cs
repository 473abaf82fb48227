/*
 * Plays wins, landings and the scatters' show on the main reels and on the joined reels of the
 * free games. The base class serves the main reels; this class adds win cells and a figure for
 * each visible joined face, and CellOf chooses between the two by Hub.bInFreeGame. Landings raise
 * isSpecialPlay, which stays up until WinSymbolInit clears it and hides the figures.
 */
namespace Kavora.Games.G008;

/// <summary>What happens on the visible cells, also on those of the free games: wins, landing symbols and the scatters' show.</summary>
public sealed partial class G008_WinSymbolSystem : SlotWinSymbols
{
    private const float StepTime = 1;
    private const int LastColumn = 4;
    private const int MiddleColumn = 2;
    /// <summary>
    /// TeachLily gives the clip this name and the scatter loops play it by the same one. Its tracks
    /// end on the values they start with, so it repeats without a jump.
    /// </summary>
    private const string Bloom = "win_002";

    /// <summary>A special symbol has landed since the last reset.</summary>
    public bool isSpecialPlay;

    private readonly G008_GameManager _hub;
    private readonly ReelsView _view;
    private readonly JoinedReels _free;
    private readonly WinCell[][] _freeWins;
    /// <summary>
    /// Keyed by the face object, not its symbol, since a face changes its symbol from spin to spin
    /// while its place stays.
    /// </summary>
    private readonly Dictionary<Text_ReelFace, SymbolFigure> _figures = [];

    internal G008_WinSymbolSystem(Node node, ReelsView view, JoinedReels free, G008_GameManager hub)
        : base(node, view, hub, StepTime)
    {
        (_hub, _view, _free) = (hub, view, free);
        _freeWins = [.. Enumerable.Range(0, free.Manager.Count).Select(free.AddWins)];
        var layer = view.NewLayer("symbols");
        AddFigures(layer, free.Visible(0), free.Faces[0], 0, 0);
        // The large symbol has a single place, at the middle of the board: column 2, row 1.
        AddFigures(layer, free.Visible(JoinedReels.Large), free.Faces[JoinedReels.Large], MiddleColumn, 1);
        AddFigures(layer, free.Visible(2), free.Faces[2], LastColumn, 0);
    }

    public override void WinSymbolInit()
    {
        base.WinSymbolInit();
        isSpecialPlay = false;
        StopFigures();
    }

    public override void ShowWinSymbol()
    {
        // Figures still playing a landing are hidden first, so they don't stay over the wins.
        StopFigures();
        base.ShowWinSymbol();
    }

    /// <summary>
    /// With |= the landing is played even if the flag is already up, and a reel without special
    /// symbols doesn't lower it.
    /// </summary>
    public void SpecialAppearAnima(int reel) => isSpecialPlay |= Land(reel, _hub.IsSpecial).Count > 0;

    public void SpecialAppearAnimaFree(int reel) => Land(_free.Visible(reel));

    /// <summary>The lilies that won the free games dance, then bloom.</summary>
    public void ScatterEnterShow() => Cheer(showWinFace);

    public void ScatterLoop()
    {
        // The points come from showWinFace, which has to be set beforehand; null means no lilies.
        foreach (var point in showWinFace?.Points ?? [])
        {
            Figures.Play(point.X, point.Y, Bloom);
        }
    }

    /// <summary>The large lily that has won further free games lands or dances.</summary>
    public void ScatterExtraShow(bool appear) => Play(_free.LargeFace, appear ? SymbolMotions.Land : SymbolMotions.Win);

    public void ScatterExtraLoop() => Play(_free.LargeFace, Bloom);

    /// <summary>A lily opens a little when it lands, and wide when it has won.</summary>
    internal static void TeachLily(SlotTheme theme) => theme.Teach(
        G008_SlotMainGame.Scatter,
        new Clip(
            SymbolMotions.Land,
            .8f,
            false,
            new Track("lily", Moves.Scale, (0, .7f), (.3f, 1.25f, Ease.OutBack), (.8f, 1)),
            new Track("back", Moves.Scale, (0, 1), (.3f, 1.15f), (.8f, 1)),
            new Track("reeds", Moves.Angle, (0, 0), (.2f, 7), (.5f, -5), (.8f, 0))),
        new Clip(
            Bloom,
            .57f,
            true,
            new Track("lily", Moves.ScaleX, (0, 1.2f), (.28f, 1.5f), (.57f, 1.2f)),
            new Track("lily", Moves.ScaleY, (0, 1.2f), (.28f, 1.35f), (.57f, 1.2f)),
            new Track("back", Moves.Scale, (0, 1.3f), (.28f, 1.1f), (.57f, 1.3f)),
            new Track("reeds", Moves.Angle, (0, -8), (.28f, 8), (.57f, -8))));

    internal IEnumerable<Text_ReelFace> BaseFaces(int reel) =>
        _hub.reelMgr.m_vecReel[reel].m_vecReelFace.Skip(G008_SlotMainGame.FirstVisibleFace).Take(G008_SlotMainGame.VisibleRows);

    /// <summary>
    /// In the free games columns 1 to 3 are one large symbol, so points such as (1, 0) and (3, 2)
    /// give the same cell. Columns 0 and 4 are the joined reels 0 and 2 and keep their rows.
    /// </summary>
    protected override WinCell? CellOf(Gs.SymbolPoint point) => !_hub.bInFreeGame ? base.CellOf(point) : point.X switch
    {
        0 => _freeWins[0][point.Y],
        LastColumn => _freeWins[2][point.Y],
        _ => _freeWins[JoinedReels.Large][0],
    };

    /// <summary>
    /// The base class doesn't know the free games' cells, so they are hidden here, whichever game
    /// is running.
    /// </summary>
    protected override void HideAll()
    {
        base.HideAll();
        foreach (var cell in _freeWins.SelectMany(reel => reel))
        {
            cell.Hide();
        }
    }

    private void AddFigures(Node layer, IEnumerable<Text_ReelFace> faces, FaceView[] views, int column, int firstRow)
    {
        foreach (var (row, face) in faces.Index())
        {
            var cell = _view.OnCell(layer, column, firstRow + row);
            // The views also include the faces before the visible ones, hence the shift: row 0
            // takes views[2]. They must reach at least as far as the visible faces do.
            _figures[face] = new SymbolFigure(new Node(cell, "figure"), views[G008_SlotMainGame.FirstVisibleFace + row].Content);
        }
    }

    private void Land(IEnumerable<Text_ReelFace> faces)
    {
        foreach (var face in faces.Where(face => _hub.IsSpecial(face.m_iReelFaceSymbol)))
        {
            Play(face, SymbolMotions.Land);
            // Set only inside the loop, so a reel without special symbols leaves the flag as it
            // was.
            isSpecialPlay = true;
        }
    }

    private void Play(Text_ReelFace face, string motion)
    {
        var picture = face.m_spSymbol.Picture;
        // Throws for a face that AddFigures has not registered, so only visible faces of the
        // joined reels may be passed in.
        var figure = _figures[face];
        // The picture and text are taken over at each play, as they belong to the symbol now on
        // the face. A missing or disabled text gives an empty one.
        figure.Take(picture, _view.Symbols.MotionsOf(picture), face.m_txtShowString is { Enabled: true } text ? text.Text : "");
        // A landed symbol goes on to idle in its place; other motions are played as they are.
        if (motion == SymbolMotions.Land)
        {
            figure.PlayAndIdle(motion);
        }
        else
        {
            figure.Play(motion);
        }
    }

    private void StopFigures()
    {
        foreach (var figure in _figures.Values)
        {
            figure.Hide();
        }
    }
}
