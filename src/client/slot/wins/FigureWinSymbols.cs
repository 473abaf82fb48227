using System.Numerics;

namespace Kavora.Client;

/// <summary>Wins on reels whose symbols also move by themselves: when they land, and when they have won a feature.</summary>
public class FigureWinSymbols : SlotWinSymbols
{
    private readonly GameHub _hub;

    public FigureWinSymbols(Node node, ReelsView view, GameHub hub)
        : base(node, view)
    {
        (slotGameManager, _hub, WindowRows) = (hub, hub, view.WinFrames[0].Length);
        Figures = new CellFigures(view);
        Cells = [.. from reel in Enumerable.Range(0, view.Reels.Length) from row in Enumerable.Range(0, view.WinFrames[reel].Length) select (reel, row)];
    }

    /// <summary>Reel by reel from the top.</summary>
    public IReadOnlyList<(int Reel, int Row)> Cells { get; }

    protected CellFigures Figures { get; }

    protected int WindowRows { get; }

    public int SymbolAt(int reel, int row) => FaceAt(reel, row).m_iReelFaceSymbol;

    public IEnumerable<(int Reel, int Row)> CellsOf(params int[] symbols) => Cells.Where(cell => symbols.Contains(SymbolAt(cell.Reel, cell.Row)));

    /// <summary>The middle of a cell, in the world.</summary>
    public Vector2 PlaceOf(int reel, int row) => Figures.PlaceOf(reel, row).WorldPosition;

    public Vector2 PlaceOf((int Reel, int Row) cell) => PlaceOf(cell.Reel, cell.Row);

    /// <summary>Whether one of these symbols is seen on a run of reels.</summary>
    public bool Shows((int First, int Last) reels, params int[] symbols) => CellsOf(symbols).Any(cell => cell.Reel >= reels.First && cell.Reel <= reels.Last);

    /// <summary>These symbols give way a little on a reel that has come to rest.</summary>
    public void ShowStopSymbols(int reel, params int[] symbols)
    {
        foreach (var cell in CellsOf(symbols).Where(cell => cell.Reel == reel))
        {
            Land(reel, cell.Row);
        }
    }

    public void Land(int reel, int row) => Figures.PlayOnce(reel, row, SymbolMotions.Land);

    /// <summary>Until the wins are cleared.</summary>
    public void Dance(int reel, int row) => Figures.Play(reel, row, SymbolMotions.Win);

    public void Dance(Gs.WinScreenTable? cells)
    {
        foreach (var cell in cells?.Points ?? [])
        {
            Dance(cell.X, cell.Y);
        }
    }

    /// <summary>Wherever it is seen.</summary>
    public virtual void Dance(int symbol)
    {
        foreach (var (reel, row) in CellsOf(symbol))
        {
            Dance(reel, row);
        }
    }

    public override void ShowWinSymbol()
    {
        Figures.Stop();
        base.ShowWinSymbol();
    }

    public override void WinSymbolInit()
    {
        base.WinSymbolInit();
        Figures.Stop();
    }

    /// <summary>As many faces are hidden above the window as below it.</summary>
    protected ReelFace FaceAt(int reel, int row)
    {
        var faces = _hub.MainReels.At(reel).Faces;
        return faces[(faces.Count - WindowRows) / 2 + row];
    }
}
