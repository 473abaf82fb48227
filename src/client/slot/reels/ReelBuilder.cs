/*
 * Joins drawn views with reel logic: it makes a manager, its reels and their faces, and fills
 * their settings from a ReelPace. Reels that stand side by side go through Row, and boards whose
 * cells are reels of their own go through Grid; the other methods pick the kinds by passing
 * factory functions. Within one Row or Grid call all reels share a single settings object, so a
 * change made through one reel reaches the others.
 */
namespace Kavora.Client;

/// <summary>Puts the logic of a kind of reel on the faces that a kit has drawn.</summary>
public static class ReelBuilder
{
    /// <summary>The reel of jackpot tokens, where there is one, comes last and has settings of its own.</summary>
    public static Text_ReelMgr TextReels(ReelsView view, ReelPace? pace = null)
    {
        // Row makes the ordinary reels first, so that the jackpot reel added below ends up last in
        // the manager's list.
        var manager = Row(view, node => new Text_ReelMgr(node), node => new Text_Reel(node), node => new ReelData(node), TextFace, pace);
        if (view.JackpotReel is { } strip)
        {
            // Tokens have pictures of their own, so this reel cannot share the row's settings,
            // which hold the view's symbols. Face height, stop position and pace are the same as
            // for the row.
            var tokens = TokenKit.Tokens(strip.World).Pictures;
            manager.m_vecReel.Add(new Text_Reel(strip)
            {
                IsClientsOwn = true,
                m_reelData = Fill(new ReelData(new Node(view.Node, "jackpot-reel-data")), tokens, view.FaceHeight, view.StopPosition, pace ?? ReelPace.Normal),
                m_vecReelFace = [.. view.JackpotFaces.Select(face => new Text_ReelFace(face.Node) { m_spSymbol = face.Symbol, m_txtShowString = face.Value, PlaceText = face.ShowToken })],
            });
        }

        return manager;
    }

    /// <summary>A board whose cells turn one by one; cell by cell from the top of the first column on.</summary>
    public static Text_ReelMgr_Voltaris TextCells(CellsView view, ReelPace? pace = null) =>
        Grid(view, node => new Text_ReelMgr_Voltaris(node), node => new Text_Reel(node), TextFace, pace);

    /// <summary>
    /// No pace can be chosen here: the null makes Grid fall back to ReelPace.Normal.
    /// </summary>
    public static Text_ReelMgr_Titanex TitanexCells(CellsView view) =>
        Grid(view, node => new Text_ReelMgr_Titanex(node), node => new Text_Reel(node), TextFace, null);

    /// <summary>Cells of a jackpot grid whose symbols bear no text.</summary>
    public static ReelMgr_Titanex PlainCells(CellsView view) =>
        Grid(view, node => new ReelMgr_Titanex(node), node => new Reel(node), PlainFace, null);

    public static ReelMgr_Voltaris PlainRespinCells(CellsView view, ReelPace? pace = null) =>
        Grid(view, node => new ReelMgr_Voltaris(node), node => new Reel(node), PlainFace, pace);

    public static ReelMgr PlainReels(ReelsView view) =>
        Row(view, node => new ReelMgr(node), node => new Reel(node), node => new ReelData(node), PlainFace);

    /// <summary>
    /// Calls row and settings once, reel once for each strip and face once for each drawn face. The
    /// constraints tie a reel to its kinds of face and settings, so factories that do not fit
    /// together fail to compile.
    /// </summary>
    public static TRow Row<TRow, TReel, TFace, TData>(
        ReelsView view, Func<Node, TRow> row, Func<Node, TReel> reel, Func<Node, TData> settings, Func<FaceView, TFace> face, ReelPace? pace = null)
        where TRow : ReelRow<TReel>
        where TReel : StripReel<TFace, TData>
        where TFace : ReelFace
        where TData : ReelData
    {
        pace ??= ReelPace.Normal;
        var manager = row(new Node(view.Node, "reel-manager"));
        var data = Fill(settings(new Node(view.Node, "reel-data")), view.Symbols.Pictures, view.FaceHeight, view.StopPosition, pace);
        // The pace is split: the counts that time the stops go to the manager, while the distances
        // went into the shared settings through Fill.
        manager.m_iCanShowStopTimes = pace.CanStopAfter;
        manager.m_iFirstStopTimes = pace.First;
        manager.m_iRestStopTimes = pace.Rest;
        manager.m_iFocusStopTimes = pace.Focus;
        for (int i = 0; i < view.Reels.Length; i++)
        {
            var made = reel(view.Reels[i]);
            made.m_reelData = data;
            made.m_vecReelFace = [.. view.Faces[i].Select(face)];
            manager.m_vecReel.Add(made);
        }

        return manager;
    }

    public static ReelFace PlainFace(FaceView face) => new(face.Node) { m_spSymbol = face.Symbol };

    /// <summary>
    /// Takes the view's PlaceValue to place the text. Jackpot faces need ShowToken instead, which
    /// is why TextReels makes them itself.
    /// </summary>
    public static Text_ReelFace TextFace(FaceView face) =>
        new(face.Node) { m_spSymbol = face.Symbol, m_txtShowString = face.Value, PlaceText = face.PlaceValue };

    /// <summary>
    /// Fills the given object and returns that same object. Distances in a pace are parts of a
    /// face's height: with a height of 200, a Loop of .25 becomes 50 a step. They are worked out
    /// once, so a later change of the height needs another call.
    /// </summary>
    public static TData Fill<TData>(TData data, IEnumerable<Picture> symbols, float faceHeight, float stopPosition, ReelPace pace)
        where TData : ReelData
    {
        data.m_vecReelSprite = [.. symbols];
        data.m_fReelFaceHeight = faceHeight;
        data.m_fStopPosOri = stopPosition;
        data.iFaceOrderBase = 2;
        data.m_fLoopDistanceNormal = pace.Loop * faceHeight;
        data.m_vecStartDistance = [.. pace.Start.Select(part => part * faceHeight)];
        data.m_vecStopDistance = [.. pace.Stop.Select(part => part * faceHeight)];
        return data;
    }

    private static TGrid Grid<TGrid, TReel, TFace>(CellsView view, Func<Node, TGrid> grid, Func<Node, TReel> reel, Func<FaceView, TFace> face, ReelPace? pace)
        where TGrid : ReelGrid<TReel>
        where TReel : StripReel<TFace, ReelData>
        where TFace : ReelFace
    {
        pace ??= ReelPace.Normal;
        var manager = grid(new Node(view.Node, "cell-manager"));
        manager.iCanShowStopTimes = pace.CanStopAfter;
        manager.iFirstStopTimes = pace.First;
        manager.iRestStopTimes = pace.Rest;
        manager.iFocusStopTimes = pace.Focus;
        // Cells land at 0, whereas rows take their stop position from the view.
        var data = Fill(new ReelData(new Node(view.Node, "cell-data")), view.Symbols.Pictures, view.FaceHeight, 0, pace);
        for (int column = 0; column < view.Cells.Length; column++)
        {
            var group = new ReelGrid<TReel>.ReelGroup();
            for (int row = 0; row < view.Cells[column].Length; row++)
            {
                var made = reel(view.Cells[column][row]);
                // Numbers run down a column and on into the next: with 3 rows, column 2 and row 1
                // give 2 * 3 + 1 = 7. This needs columns of equal height, or numbers would repeat
                // or be left out.
                made.m_iReelNum = column * view.Cells[column].Length + row;
                made.m_reelData = data;
                made.m_vecReelFace = [.. view.Faces[column][row].Select(face)];
                group.vecReel.Add(made);
            }

            // Groups are added from the first column on, so a group's index is its column in the
            // view.
            manager.vecReelGroup.Add(group);
        }

        return manager;
    }
}
