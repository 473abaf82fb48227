using static Kavora.Games.G038.G038_GameManager;

namespace Kavora.Games.G038;

/// <summary>Tycoons that have landed stay alive until the next spin; the wins leave them out.</summary>
public sealed class G038_WinSymbolSystem(Node node, ReelsView view, MatchMainGame game) : MatchWinSymbols(node, view, game)
{
    public override void ShowWinSymbol()
    {
        base.ShowWinSymbol();
        LoopScatters();
    }

    public void LoopScatters() => CellsOf(SYMBOL_ID_C1).ForEach(cell => Figures.Play(cell.Reel, cell.Row, SymbolMotions.Idle));

    protected override WinCell? CellOf(Gs.SymbolPoint point) => SymbolAt(point.X, point.Y) == SYMBOL_ID_C1 ? null : base.CellOf(point);
}
