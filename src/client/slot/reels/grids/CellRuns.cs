namespace Kavora.Client;

public static class CellRuns
{
    /// <summary>Neighbouring cells of a column that have something in common: where each run begins, and how long it is.</summary>
    public static IEnumerable<(int Top, int Rows)> Of(int rows, Func<int, bool> belongs) =>
        from top in Enumerable.Range(0, rows)
        where belongs(top) && (top == 0 || !belongs(top - 1))
        select (top, Enumerable.Range(top, rows - top).TakeWhile(belongs).Count());
}
