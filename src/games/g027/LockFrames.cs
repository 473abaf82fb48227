/*
 * Holds one frame for each cell of the main reels and raises them to the levels in the server's
 * list. LockFrameLevelRecover sets the levels without a pop, while ShowLockFrameLevelUpAni takes
 * one level per call, so a caller goes through the levels in turn and waits where the answer is
 * true.
 */
namespace Kavora.Games.G027;

/// <summary>The frames over all cells.</summary>
public sealed class LockFrames
{
    private readonly G027_LockFrameLevelUpAni[] objLockFrame;

    public LockFrames(ReelsView view)
    {
        Node = view.NewLayer("lock-frames");
        Node.Active = false;
        // Cells are numbered reel by reel, and the indexer relies on it: with 3 rows, cell 7 is
        // reel 2, row 1, and 2 * 3 + 1 leads back to 7.
        var cells = Enumerable.Range(0, G027_SlotMainGame.MainReels * Rows).Select(cell => (Reel: cell / Rows, Row: cell % Rows)).ToArray();
        // All grounds are made before the first prize node, so no ground covers a neighbour's
        // prize.
        var grounds = Array.ConvertAll(cells, at => new Node(Node, "cell").Stands(view.Wide.Cell(at.Reel, at.Row), view.Upright.Cell(at.Reel, at.Row)));
        objLockFrame = [.. cells.Select((at, cell) => new G027_LockFrameLevelUpAni(grounds[cell], view.OnCell(Node, at.Reel, at.Row)))];
    }

    public Node Node { get; }

    private static int Rows => G027_SlotMainGame.VisibleRows;

    public G027_LockFrameLevelUpAni this[Gs.SymbolPoint cell] => objLockFrame[cell.X * Rows + cell.Y];

    public void InitLockFrameAni() => Array.ForEach(objLockFrame, frame => frame.InitLockFrame());

    public void LockFrameLevelRecover(Gs.CommonBuffList frames)
    {
        foreach (var cell in CellsOf(frames))
        {
            this[cell.Point].SetLevel(cell.Base.Count, pops: false);
        }
    }

    /// <summary>Frames that have reached this level show it; the answer tells whether there are any.</summary>
    public bool ShowLockFrameLevelUpAni(Gs.CommonBuffList frames, int level)
    {
        // The list is fixed before any level changes. Frames already at this level are left out,
        // so a repeated call pops nothing and answers false.
        var risen = CellsOf(frames).Where(cell => cell.Base.Count == level && this[cell.Point].NowLevel != level).ToList();
        risen.ForEach(cell => this[cell.Point].SetLevel(level, pops: true));
        return risen.Count > 0;
    }

    /// <summary>The first entry names no cell.</summary>
    private static IEnumerable<Gs.CommonBuffCell> CellsOf(Gs.CommonBuffList frames) => frames.List.Skip(1).Select(frame => frame.Cell);
}
