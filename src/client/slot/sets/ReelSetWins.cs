namespace Kavora.Client;

/// <summary>Shows the wins of one set of reels among several.</summary>
public sealed class ReelSetWins(Node node, ReelsView view, float stepTime) : SlotWinSymbols(node, view, null, stepTime)
{
    public Gs.WinScreenTable? AllWinTable { get; set; }

    public IReadOnlyList<Gs.WinScreenTable> WinTables { get; set; } = [];

    /// <summary>Hears of each winning cell, and tells whether something else shows it in its symbol's place.</summary>
    public Func<Gs.SymbolPoint, bool>? IsCovered { get; set; }

    protected override int WinCount => WinTables.Count;

    public override void SetWinFace() => showWinFace = bShowAllWin ? AllWinTable : WinTables[iShowCount];

    protected override WinCell? CellOf(Gs.SymbolPoint point) => IsCovered?.Invoke(point) == true ? null : base.CellOf(point);
}
