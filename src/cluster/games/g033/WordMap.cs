/*
 * Scatters the letters of a phrase over the symbols of a spin and counts them by their place in
 * the phrase. Scatter writes into the window and the player's state, and ToMessage reads the
 * counts back from there. Decorate only marks tapes and leaves the state alone.
 */
namespace Kavora.Cluster.G033;

/// <summary>Letters on the symbols of paid spins, and the map that they fill.</summary>
internal sealed class WordMap(LetterRow table)
{
    private const int FirstPlain = 4;

    /// <summary>Letters count from a third of the open bets on.</summary>
    public static bool CountsFor(Round round) => round.Input.BetLevel > Math.Round(round.OpenBets / 3m);

    /// <summary>Letters pass on the tapes about as often as they land.</summary>
    public void Decorate(Strips strips)
    {
        var carriers = strips.Tapes.Tapes.SelectMany(tape => tape.Symbols).Where(symbol => symbol.Id >= FirstPlain);
        // One symbol in each group of OneCellIn gets a letter, and the places go round: with a
        // phrase of 5, the sixth group gets place 0 again.
        foreach (var (i, group) in carriers.Chunk(table.OneCellIn).Index())
        {
            group[0].ExtraInfo = OnSymbol(i % table.Phrase.Length);
        }
    }

    /// <summary>Tells whether the map is full now.</summary>
    public bool Scatter(Round round, Window window, G033State own)
    {
        var draws = round.Draws;
        var cells = window.Cells.Where(cell => window[cell.Reel, cell.Row] >= FirstPlain).ToList();
        // Seven forced letters on a phrase of 5 get the places 0, 1, 2, 3, 4, 0, 1. Otherwise
        // every cell has its own chance, and only the number of hits matters, since the cells are
        // taken anew below.
        var places = draws.Forced("letters", cells.Count) is { } forced
            ? Enumerable.Range(0, forced).Select(i => i % table.Phrase.Length).ToList()
            : [.. cells.Where(_ => draws.Happens("letter here", table.OneCellIn)).Select(_ => draws.Weighted("letter", table.Weights))];
        foreach (var (place, cell) in places.Zip(draws.Take("letter cell", cells, places.Count)))
        {
            window.Load(cell.Reel, cell.Row, OnSymbol(place));
            own.Letters[place] = own.Letters.GetValueOrDefault(place) + 1;
            own.Bets.Add(round.Bet);
        }

        return Enumerable.Range(0, table.Phrase.Length).All(own.Letters.ContainsKey);
    }

    public Gs.CommonProgressScreenList ToMessage(G033State own)
    {
        var run = new Gs.CommonProgressScreenMapWord.Types.MapWordScreenData();
        for (int place = 0; place < table.Phrase.Length; place++)
        {
            run.WordCollectNowMap[KeyOf(place)] = own.Letters.GetValueOrDefault(place);
        }

        var screen = new Gs.CommonProgressScreen { ProgressScreenType = Gs.EnumProgressScreenType.ProgressScreenMapword, ProgressScreenMapword = new() { RunData = run } };
        return new Gs.CommonProgressScreenList { List = { screen } };
    }

    /// <summary>
    /// The place keeps equal letters apart: an A at places 1 and 4 gives A01 and A04.
    /// </summary>
    private string KeyOf(int place) => FormattableString.Invariant($"{table.Phrase[place]}{place:00}");

    private string OnSymbol(int place) => $$"""{"MapWord":"{{KeyOf(place)}}"}""";
}
