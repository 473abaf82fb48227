namespace Kavora.Games.G002;

/// <summary>What happens on the visible cells: wins, lanterns that have won free games, and sun coins that land.</summary>
public sealed class G002_WinSymbolAniSystem : SlotWinSymbols
{
    private readonly CellFigures _figures;

    public G002_WinSymbolAniSystem(Node node, ReelsView view, G002_GameManager hub)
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

    /// <summary>The symbols of the win that was set before dance.</summary>
    public void ShowScatterAni()
    {
        foreach (var cell in showWinFace?.Points ?? [])
        {
            _figures.Play(cell.X, cell.Y, SymbolMotions.Win);
        }
    }

    public void ShowWildAniByNum(int reel, int row) => _figures.PlayOnce(reel, row, SymbolMotions.Land);

    /// <summary>The middle of a cell, in the world.</summary>
    internal System.Numerics.Vector2 PlaceOf(int reel, int row) => _figures.PlaceOf(reel, row).WorldPosition;
}
