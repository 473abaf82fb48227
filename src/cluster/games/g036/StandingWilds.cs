namespace Kavora.Cluster.G036;

/// <summary>The wilds that stand on the cells for three spins, and the fire that fills the gaps between them for one.</summary>
internal sealed class StandingWilds
{
    public const int Reels = 5;
    public const int Rows = 4;
    public const int Banner = 2;
    public const int Fire = 4;

    private const int MoreSpins = 2;

    /// <summary>The wilds by their cells, counted down each reel.</summary>
    public Dictionary<int, Wild> Cells { get; set; } = [];

    /// <summary>The empty cells that have a wild on both sides, in their row or in their reel.</summary>
    private IEnumerable<int> Links => Enumerable.Range(0, Reels * Rows).Where(cell => !Cells.ContainsKey(cell)
        && (Surround(cell, other => other % Rows == cell % Rows) || Surround(cell, other => other / Rows == cell / Rows)));

    /// <summary>A spin begins: those whose time is up leave.</summary>
    public void Age() =>
        Cells = Cells.Where(cell => cell.Value.Time > 0).ToDictionary(cell => cell.Key, cell => cell.Value with { Time = cell.Value.Time - 1 });

    public void Put(int cell, int symbol) => Cells[cell] = new Wild(symbol, MoreSpins);

    public void Cover(Window window)
    {
        foreach (var (cell, wild) in Cells.Select(cell => (cell.Key, cell.Value.Symbol)).Concat(Links.Select(cell => (cell, Fire))))
        {
            window[cell / Rows, cell % Rows] = wild;
        }
    }

    /// <summary>The wilds as clients read them: what stands before the fire, with it, after the spin, and what leaves.</summary>
    public (Gs.CommonBuffList Begin, Gs.CommonBuffList Run, Gs.CommonBuffList End, Gs.CommonBuffList Remove) ToMessages()
    {
        Gs.CommonBuff[] standing = [.. Cells.Select(cell => Buff(cell.Key, cell.Value))];
        Gs.CommonBuff[] all = [.. standing, .. Links.Select(cell => Buff(cell, new Wild(Fire, 0)))];
        return (new() { List = { standing } }, new() { List = { all } },
            new() { List = { all.Where(buff => buff.Cell.Base.Time > 0) } }, new() { List = { all.Where(buff => buff.Cell.Base.Time == 0) } });
    }

    private static Gs.CommonBuff Buff(int cell, Wild wild) => new()
    {
        BuffType = Gs.EnumBuffType.BuffCell,
        Cell = new() { Base = new() { Time = wild.Time }, Point = new() { X = cell / Rows, Y = cell % Rows }, Symbol = new() { Id = wild.Symbol } },
    };

    private bool Surround(int cell, Func<int, bool> isInLine) =>
        Cells.Keys.Any(other => other < cell && isInLine(other)) && Cells.Keys.Any(other => other > cell && isInLine(other));

    /// <param name="Time">Spins that it stays after this one.</param>
    internal sealed record Wild(int Symbol, int Time);
}
