namespace Kavora.Client;

/// <summary>A jackpot match as a reply tells it. Jackpots count from 0, the smallest; -1 shows nothing.</summary>
public sealed record MatchTold
{
    private const int Untold = -1;

    /// <summary>What the picks show in their order, and then what is still hidden, as far as it is known.</summary>
    public IReadOnlyList<int> Cards { get; init; } = [];

    /// <summary>The places that the server knows as picked, from 0.</summary>
    public IReadOnlyList<int> Picks { get; init; } = [];

    /// <summary>What the places hide that are not picked.</summary>
    public IReadOnlyList<(int Place, int Jackpot)> Rest { get; init; } = [];

    /// <summary>The number of picks that decides the match. Where it is not told, the third find does.</summary>
    public int? Deciding { get; init; }

    /// <summary>The jackpot that has won. Where it is not told, the last pick has.</summary>
    public int? Won { get; init; }

    /// <summary>Reads a match with cards.</summary>
    /// <param name="first">What the server calls the first place.</param>
    /// <param name="readsLast">The card that was drawn last begins the opening list. Otherwise all that are drawn are told by themselves.</param>
    /// <param name="countsCards">Where no places are told, the cards that are gone tell how many picks were made.</param>
    public static MatchTold Of(Gs.IMatchInfo? info, MatchBoard board, int first, bool readsLast = true, bool countsCards = false)
    {
        if (info?.CardScreen is not { } screen)
        {
            return new();
        }

        int[] hidden = [.. screen.KeepCardList.Select(JackpotOf)];
        int[] places = [.. info.ClientClickedPosList.Select(place => place - first)];
        if (places.Length == 0 && countsCards)
        {
            int turned = board.Pieces.Count - hidden.Length;
            places = [.. Enumerable.Repeat(Untold, turned <= info.MaxRound ? turned : (int)info.MaxRound - hidden.Length)];
        }

        // Before any pick the board is open already, which a server may count as one without a place.
        int[] picks = places is [< 0] ? [] : PicksOf(places, board.Pieces.Count);
        return new()
        {
            Cards = readsLast && screen.NowCard is { } last && (picks.Length == 0 || screen.CardList.Count == 0)
                ? After(picks.Length - 1, board, [JackpotOf(last), .. hidden])
                : [.. screen.CardList.Select(JackpotOf), .. hidden],
            Picks = picks,
            Rest = [.. board.Untaken.Zip(hidden)],
            Deciding = (int)info.MaxRound,
            Won = screen.CardHitList is [{ CardTable.Id: > 0 and var id }, ..] ? id - 1 : null,
        };
    }

    /// <summary>The jackpot on a card, which numbers them from 1.</summary>
    private static int JackpotOf(Gs.CommonCardBase card) => card.Num - 1;

    /// <summary>
    /// All cards from the first on. Those that were turned earlier and are not told are what a whole board hides besides; of a part of them
    /// nothing is known.
    /// </summary>
    private static int[] After(int earlier, MatchBoard board, int[] told) => earlier <= 0 ? told
        : earlier + told.Length == board.Pieces.Count ? [.. board.MissingFrom(told), .. told]
        : [.. Enumerable.Repeat(Untold, earlier), .. told];

    /// <summary>The pieces that were picked. A pick whose place is not told is shown on a piece that no other has taken.</summary>
    private static int[] PicksOf(int[] places, int pieces)
    {
        var free = new Queue<int>(Enumerable.Range(0, pieces).Except(places));
        var taken = new HashSet<int>();
        return [.. places.Take(pieces).Select(place => place >= 0 && place < pieces && taken.Add(place) ? place : free.Dequeue())];
    }
}
