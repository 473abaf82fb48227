namespace Kavora.Client;

/// <summary>
/// Darkens the reels and lifts the winning symbols out of them: first all wins, then each with its line, again and again until the next
/// spin.
/// </summary>
public partial class SlotWinSymbols : IWinSymbolSystemBase
{
    private readonly ReelsView _view;
    private readonly WinCell[][] _cells;
    private readonly WinLine _line;
    private readonly float _stepTime;
    private float _left;

    /// <param name="hub">None where a subclass tells the wins itself.</param>
    /// <param name="stepTime">Seconds for which all wins stand together, and each alone.</param>
    public SlotWinSymbols(Node node, ReelsView view, ISlotGameManager? hub, float stepTime)
        : base(node)
    {
        (_view, slotGameManager, _stepTime) = (view, hub!, stepTime);
        Cells = [.. from reel in Enumerable.Range(0, view.WinFrames.Length) from row in Enumerable.Range(0, WindowRows) select (reel, row)];
        Figures = new CellFigures(view);

        // Frames, the line over them, the symbols over the line, and none over the amount at the foot of the one above it.
        var wins = view.WinFrames[0][0].Parent!;
        _ = new SortGroup(wins);
        _line = new WinLine(new Node(wins, "line"));
        _cells = [.. view.WinFrames.Select((frames, reel) =>
            frames.Select((frame, row) => new WinCell(frame, view.FaceAt(reel, row), view.Symbols, frames.Length - row)).ToArray())];
    }

    /// <summary>Symbols that stand still in their frames when they win.</summary>
    public IReadOnlyCollection<int> Still { get; set; } = [];

    /// <summary>Symbols that the wins pass over: neither framed nor moved, and one that has landed lives on.</summary>
    public IReadOnlyCollection<int> LeftOut { get; set; } = [];

    /// <summary>How many wins are shown in turn.</summary>
    protected virtual int WinCount => slotGameManager.slotGameData.vecWinFacePos.Count;

    /// <summary>Seconds for which <see cref="IWinSymbolSystemBase.showWinFace"/> stands.</summary>
    protected virtual float TimeOfStep => _stepTime;

    public override void ShowWinSymbol()
    {
        base.ShowWinSymbol();
        Figures.Stop((reel, row) => IsAmong(LeftOut, reel, row));
        IsCelebrating = true;
        _view.Shade.Node.Active = _view.Lights.Fast = true;
        ShowWinLoop();
    }

    public override void WinSymbolInit()
    {
        base.WinSymbolInit();
        Figures.Stop();
        IsCelebrating = false;
        _view.Shade.Node.Active = _view.Lights.Fast = false;
        HideAll();
    }

    public override void ShowWinLoop()
    {
        SetWinFace();
        HideAll();
        _left = TimeOfStep;
        if (showWinFace is not { } win)
        {
            return;
        }

        foreach (var point in win.Points)
        {
            if (CellOf(point) is { } cell && !IsAmong(LeftOut, point.X, RowOf(point)))
            {
                cell.Show(IsAlive(point), IsFramed(point));
                if (IsAmong(Still, point.X, RowOf(point)))
                {
                    cell.Stand();
                }
            }
        }

        if (!bShowAllWin && win.LineId > 0 && win.Points.Where(point => CellOf(point) is not null).ToList() is { Count: > 0 } seen)
        {
            _line.Show([.. seen.OrderBy(point => point.X).Select(point => _view.WinFrames[point.X][RowOf(point)])]);
        }
    }

    /// <summary>The row among <see cref="ReelsView.WinFrames"/>; another one where the server counts from the top of reels that have not grown.</summary>
    protected virtual int RowOf(Gs.SymbolPoint point) => point.Y;

    /// <summary>What shows a winning cell; none outside the reels.</summary>
    protected virtual WinCell? CellOf(Gs.SymbolPoint point) =>
        point.X < _cells.Length && RowOf(point) is var row && row < _cells[point.X].Length ? _cells[point.X][row] : null;

    /// <summary>Whether a winning cell shows its symbol; otherwise something else does, and the cell is only framed.</summary>
    protected virtual bool IsAlive(Gs.SymbolPoint cell) => true;

    /// <summary>Whether a winning cell gets its frame.</summary>
    protected virtual bool IsFramed(Gs.SymbolPoint cell) => true;

    protected virtual void HideAll()
    {
        _line.Hide();
        foreach (var reel in _cells)
        {
            foreach (var cell in reel)
            {
                cell.Hide();
            }
        }
    }

    /// <summary>Whether a cell shows one of these symbols. Cells of joined reels have none of their own, so they are not asked without need.</summary>
    private bool IsAmong(IReadOnlyCollection<int> symbols, int reel, int row) => symbols.Count > 0 && symbols.Contains(SymbolAt(reel, row));

    protected override void OnFirstFrame()
    {
        if (_left <= 0)
        {
            WinSymbolInit();
        }
    }

    protected override void OnFrame()
    {
        _left -= World.Delta;
        if (_left > 0)
        {
            return;
        }

        // A reply that comes meanwhile may have brought fewer wins, or none.
        if (bShowAllWin && WinCount > 0)
        {
            bShowAllWin = false;
        }
        else if (++iShowCount >= WinCount)
        {
            iShowCount = 0;
            bShowAllWin = true;
        }

        ShowWinLoop();
    }
}
