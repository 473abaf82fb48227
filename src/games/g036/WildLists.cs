namespace Kavora.Games.G036;

/// <summary>The wilds of one spin, read from the four lists in which the server tells them.</summary>
public sealed class WildLists
{
    private const int RedDragon = 3;
    private const int CrownedDragon = 5;

    public WildLists(Gs.CommonBuffList? begin, Gs.CommonBuffList? run, Gs.CommonBuffList? end, Gs.CommonBuffList? remove)
    {
        Links = Cells(begin).Any() ? [.. Cells(run).ExceptBy(Cells(begin).Select(IndexOf), IndexOf)] : [];
        Table = [.. Cells(end), .. Cells(remove).ExceptBy(Links.Select(IndexOf), IndexOf)];
        Dragons = [.. Cells(end).Where(cell => cell is { Symbol.Id: RedDragon or CrownedDragon, Base.Time: > 1 })];
    }

    /// <summary>Those that stand for some spins.</summary>
    public IReadOnlyList<Gs.CommonBuffCell> Table { get; }

    /// <summary>Those that fill the gaps between them, for this spin alone.</summary>
    public IReadOnlyList<Gs.CommonBuffCell> Links { get; }

    /// <summary>Those of the table that fly in with this spin.</summary>
    public IReadOnlyList<Gs.CommonBuffCell> Dragons { get; }

    public static int IndexOf(Gs.CommonBuffCell cell) => cell.Point.X * G036_GameManager.Rows + cell.Point.Y;

    /// <summary>Neighbours of the table in a reel or a row that have a gap between them.</summary>
    public IEnumerable<(int From, int To)> Fires() =>
        from line in Table.GroupBy(cell => cell.Point.X).Concat(Table.GroupBy(cell => cell.Point.Y))
        let sorted = line.OrderBy(IndexOf).ToList()
        from pair in sorted.Zip(sorted.Skip(1))
        where pair.Second.Point.X - pair.First.Point.X + pair.Second.Point.Y - pair.First.Point.Y > 1
        select (IndexOf(pair.First), IndexOf(pair.Second));

    private static IEnumerable<Gs.CommonBuffCell> Cells(Gs.CommonBuffList? list) =>
        list?.List.Where(buff => buff.BuffType == Gs.EnumBuffType.BuffCell).Select(buff => buff.Cell) ?? [];
}
