using System.Numerics;

namespace Kavora.Client;

/// <summary>Wins on the reels, and single symbols that move when they land or have won a feature.</summary>
public class FigureWinSymbols : SlotWinSymbols
{
    private readonly CellFigures _figures;

    public FigureWinSymbols(Node node, ReelsView view, ISlotGameManager hub)
        : base(node, view)
    {
        slotGameManager = hub;
        _figures = new CellFigures(view);
    }

    public override void ShowWinSymbol()
    {
        _figures.Stop();
        base.ShowWinSymbol();
    }

    public override void WinSymbolInit()
    {
        base.WinSymbolInit();
        _figures.Stop();
    }

    public void Land(int reel, int row) => _figures.PlayOnce(reel, row, SymbolMotions.Land);

    /// <summary>Until the wins are cleared.</summary>
    public void Dance(int reel, int row) => _figures.Play(reel, row, SymbolMotions.Win);

    public void Dance(Gs.WinScreenTable? cells)
    {
        foreach (var cell in cells?.Points ?? [])
        {
            Dance(cell.X, cell.Y);
        }
    }

    /// <summary>The middle of a cell, in the world.</summary>
    public Vector2 PlaceOf(int reel, int row) => _figures.PlaceOf(reel, row).WorldPosition;
}
