namespace Kavora.Client;

/// <summary>Gives a row of reels what a message holds for it. Messages may hold fewer reels than the row has, or more.</summary>
public static class ReelScreens
{
    private const int FacesAbove = 2;

    public static void SetResults(this IReelRow reels, Gs.ReelScreenTable? table)
    {
        for (int i = 0; i < Count(reels, table?.Screens.Count); i++)
        {
            reels.At(i).m_vecReelResultSymbol = table!.Screens[i].Symbols;
        }
    }

    /// <summary>Shows a whole screen at once.</summary>
    public static void SetFaces(this IReelRow reels, Gs.ReelScreenTable? table)
    {
        for (int i = 0; i < Count(reels, table?.Screens.Count); i++)
        {
            reels.At(i).SetReelFaceInit(table!.Screens[i].Symbols);
        }
    }

    /// <summary>Gives each reel its tape, which begins at a place of its own.</summary>
    public static void SetTapes(this IReelRow reels, Gs.ReelTapeTable? table)
    {
        for (int i = 0; i < Count(reels, table?.Tapes.Count); i++)
        {
            reels.At(i).TakeTape(table!.Tapes[i]);
        }
    }

    /// <summary>Lets each reel show its tape from some place on.</summary>
    public static void FillFromTapes(this IReelRow reels)
    {
        for (int i = 0; i < reels.Count; i++)
        {
            if (reels.At(i) is { m_pbReelSymbolGridle.Symbols: { Count: > 0 } tape } reel)
            {
                int start = App.World.Random.Range(0, tape.Count);
                reel.SetReelFaceInit([.. Enumerable.Range(start, reel.Faces.Count).Select(place => tape[place % tape.Count])]);
            }
        }
    }

    /// <summary>
    /// The reel to hold in suspense: the first one after enough of a symbol are visible. The last reel's own symbols count for none.
    /// </summary>
    public static int FocusAfter(this Gs.ReelScreenTable table, int symbol, int needed, int rows, int above = FacesAbove)
    {
        int seen = 0;
        for (int reel = 0; reel < table.Screens.Count - 1; reel++)
        {
            seen += table.Screens[reel].Symbols.Skip(above).Take(rows).Count(shown => shown.Id == symbol);
            if (seen >= needed)
            {
                return reel + 1;
            }
        }

        return -1;
    }

    /// <summary>The reel to hold in suspense: the first one after enough reels that show a symbol, however many of it each shows.</summary>
    public static int FocusAfterReels(this Gs.ReelScreenTable table, int symbol, int needed, int rows, int above = FacesAbove) =>
        Enumerable.Range(1, Math.Max(0, table.Screens.Count - 1))
            .Where(next => table.Screens[next - 1].Symbols.Skip(above).Take(rows).Any(shown => shown.Id == symbol))
            .Skip(needed - 1)
            .FirstOrDefault(-1);

    /// <summary>For a symbol that counts on the three middle reels alone: the last of them is held when the other two show it.</summary>
    public static int FocusInMiddle(this Gs.ReelScreenTable table, int symbol, int rows, int above = FacesAbove) =>
        table.Screens.Skip(1).Take(2).Count(reel => reel.Symbols.Skip(above).Take(rows).Any(shown => shown.Id == symbol)) == 2 ? 3 : -1;

    /// <summary>
    /// Whether the screen shows all these symbols. A reply can still hold what an earlier spin has changed; the screen tells that it is over.
    /// </summary>
    public static bool Shows(this Gs.ReelScreenTable? table, IEnumerable<Gs.CommonReelActionSymbol> changed, int above = FacesAbove) =>
        changed.All(cell => table?.Screens.ElementAtOrDefault(cell.SymbolLoc.X)?.Symbols.ElementAtOrDefault(above + cell.SymbolLoc.Y)?.Id == cell.Symbol.Id);

    /// <summary>How many reels a message can fill: a reel of the client's own stands last and gets nothing.</summary>
    private static int Count(IReelRow reels, int? held) => Math.Min(reels.At(reels.Count - 1).IsClientsOwn ? reels.Count - 1 : reels.Count, held ?? 0);
}
