/*
 * Plays symbol motions over reels whose large middle symbol takes the place of several columns.
 * The constructor gives each visible face its own figure, and Land and Cheer pass the face's
 * current picture to that figure through Take before it moves. Wins given as screen points go
 * through CellOf to the win cells instead. Figures are hidden when wins are shown or reset, so
 * that single symbols do not go on moving over them.
 */
namespace Kavora.Games.G021;

/// <summary>What happens on the visible symbols of <see cref="JoinedReels"/>: wins, and single symbols that move.</summary>
public class JoinedWins : SlotWinSymbols
{
    private const int Hidden = 2;
    private const int LastColumn = 4;

    private readonly ReelsView _view;
    private readonly JoinedReels _reels;
    private readonly WinCell[][] _wins;
    private readonly Dictionary<Text_ReelFace, SymbolFigure> _figures = [];

    public JoinedWins(Node node, ReelsView view, JoinedReels reels, float stepTime)
        : base(node, view, null, stepTime)
    {
        (_view, _reels) = (view, reels);
        _wins = [.. Enumerable.Range(0, reels.Manager.Count).Select(reels.AddWins)];
        var layer = view.NewLayer("figures");
        for (int reel = 0; reel < _wins.Length; reel++)
        {
            foreach (var (row, face) in reels.Visible(reel).Index())
            {
                // Doubling turns a side reel's number into its screen column: reel 0 stays 0 and
                // reel 2 becomes 4, which is LastColumn. Middle reads _view and _reels, so both
                // have to be set before this loop.
                var cell = reel == JoinedReels.Large ? Middle(layer) : view.OnCell(layer, reel * 2, row);
                _figures[face] = new SymbolFigure(new Node(cell, "figure"), reels.Faces[reel][Hidden + row].Content);
            }
        }
    }

    /// <summary>The visible faces, reel by reel from the top.</summary>
    public IEnumerable<Text_ReelFace> Faces => _figures.Keys;

    public Node PlaceOf(Text_ReelFace face) => _figures[face].Node.Parent!;

    /// <summary>These symbols of a reel bounce; the answer is those that are there.</summary>
    public override List<int> Land(int reel, Func<int, bool> symbol)
    {
        var faces = _reels.Visible(reel).Where(face => symbol(face.m_iReelFaceSymbol)).ToList();
        faces.ForEach(face => Take(face).PlayAndIdle(SymbolMotions.Land));
        return faces.ConvertAll(face => face.m_iReelFaceSymbol);
    }

    /// <summary>These symbols dance until the wins are cleared.</summary>
    public override void Cheer(Func<int, bool> symbol) => Faces.Where(face => symbol(face.m_iReelFaceSymbol)).ToList().ForEach(Cheer);

    public void Cheer(Text_ReelFace face) => Take(face).Play(SymbolMotions.Win);

    public override void ShowWinSymbol()
    {
        StopFigures();
        base.ShowWinSymbol();
    }

    public override void WinSymbolInit()
    {
        base.WinSymbolInit();
        StopFigures();
    }

    /// <summary>
    /// The row counts in the outer columns only. A point in column 1, 2 or 3 finds the single cell
    /// of the large reel, whatever its Y.
    /// </summary>
    protected override WinCell? CellOf(Gs.SymbolPoint point) => point.X switch
    {
        0 => _wins[0][point.Y],
        LastColumn => _wins[^1][point.Y],
        _ => _wins[JoinedReels.Large][0],
    };

    protected override void HideAll()
    {
        base.HideAll();
        Array.ForEach(_wins, static reel => Array.ForEach(reel, static cell => cell.Hide()));
    }

    private Node Middle(Node layer) => new Node(layer, "cell").Stands(
        new Place(_view.Wide.Reels.W / 2, _view.Wide.Reels.H / 2, 0, 0),
        new Place(_view.Upright.Reels.W / 2, _view.Upright.Reels.H / 2, 0, 0, _reels.LargeScale));

    /// <summary>
    /// Reads picture, motions and text afresh on each call, since the face may have changed symbol.
    /// A missing or disabled label gives an empty text. A face without a figure throws.
    /// </summary>
    private SymbolFigure Take(Text_ReelFace face)
    {
        var picture = face.m_spSymbol.Picture;
        _figures[face].Take(picture, _view.Symbols.MotionsOf(picture), face.m_txtShowString is { Enabled: true } text ? text.Text : "");
        return _figures[face];
    }

    private void StopFigures()
    {
        foreach (var figure in _figures.Values)
        {
            figure.Hide();
        }
    }
}
