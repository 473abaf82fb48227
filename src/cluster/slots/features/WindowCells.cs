namespace Kavora.Cluster;

internal static class WindowCells
{
    /// <summary>The visible cells that hold a symbol.</summary>
    public static Gs.WinScreenTable All(this Window window, int symbol) =>
        new() { Points = { window.Cells.Where(cell => window[cell.Reel, cell.Row] == symbol).Select(cell => window.Point(cell.Reel, cell.Row)) } };

    /// <summary>So many of the choices, none twice, in the order in which they are drawn.</summary>
    public static List<T> Some<T>(this Draws draws, string name, IEnumerable<T> choices, int count)
    {
        var left = choices.ToList();
        var drawn = new List<T>();
        while (drawn.Count < count && left.Count > 0)
        {
            int place = draws.Number(name, left.Count);
            drawn.Add(left[place]);
            left.RemoveAt(place);
        }

        return drawn;
    }
}
