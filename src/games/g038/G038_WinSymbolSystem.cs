using static Kavora.Games.G038.G038_GameManager;

namespace Kavora.Games.G038;

/// <summary>Tycoons that have landed stay alive until the next spin; the wins leave them out.</summary>
public sealed class G038_WinSymbolSystem : MatchWinSymbols
{
    public G038_WinSymbolSystem(Node node, ReelsView view, MatchMainGame game)
        : base(node, view, game) => LeftOut = [SYMBOL_ID_C1];

    /// <summary>The tycoons move again after a reel that was pulled has stilled them.</summary>
    public void LoopScatters() => CellsOf(SYMBOL_ID_C1).ForEach(cell => Figures.Play(cell.Reel, cell.Row, SymbolMotions.Idle));
}
