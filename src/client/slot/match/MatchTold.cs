namespace Kavora.Client;

/// <summary>A jackpot match as a reply tells it. Jackpots count from 0, the smallest; -1 shows nothing.</summary>
public sealed record MatchTold
{
    /// <summary>What the picks show in their order, and then what is still hidden, as far as it is known.</summary>
    public IReadOnlyList<int> Cards { get; init; } = [];

    /// <summary>The places that the server knows as picked, from 0.</summary>
    public IReadOnlyList<int> Picks { get; init; } = [];

    /// <summary>What the places hide that are not picked.</summary>
    public IReadOnlyList<(int Place, int Jackpot)> Rest { get; init; } = [];

    /// <summary>The number of picks that decides the match. Where it is not told, the third find does.</summary>
    public int? Deciding { get; init; }

    /// <summary>Where it is not told, the last pick has won.</summary>
    public int? Won { get; init; }

    /// <summary>Reads a match with cards.</summary>
    /// <param name="first">What the server calls the first place.</param>
    public static MatchTold Of(Gs.IMatchInfo? info, MatchBoard board, int first)
    {
        if (info?.CardScreen is not { } screen)
        {
            return new();
        }

        int[] hidden = [.. screen.KeepCardList.Select(JackpotOf)];
        return new()
        {
            Cards = screen is { CardList.Count: 0, NowCard: { } last }
                ? AfterMissing(board, [JackpotOf(last), .. hidden])
                : [.. screen.CardList.Select(JackpotOf), .. hidden],
            Picks = PicksOf(info.ClientClickedPosList.Select(place => place - first), board.Pieces.Count, hidden.Length),
            Rest = [.. board.Untaken.Zip(hidden)],
            Deciding = (int)info.MaxRound,
            Won = screen.CardHitList is [{ CardTable.Id: > 0 and var id }, ..] ? id - 1 : null,
        };
    }

    /// <summary>Cards number the jackpots from 1.</summary>
    private static int JackpotOf(Gs.CommonCardBase card) => card.Num - 1;

    /// <summary>A server may tell only the last of the cards that are turned. Those before it are what the board hides besides.</summary>
    private static int[] AfterMissing(MatchBoard board, int[] told) => [.. board.MissingFrom(told).Take(board.Pieces.Count - told.Length), .. told];

    /// <summary>Picks whose place is not told are shown on pieces that no other has taken. The first card counts as turned before any pick.</summary>
    private static int[] PicksOf(IEnumerable<int> places, int pieces, int hidden)
    {
        var all = Enumerable.Range(0, pieces);
        int[] told = [.. places.Intersect(all)];
        int turned = pieces - hidden;
        return told.Length == 0 && turned == 1 ? [] : [.. all.Except(told).Take(turned - told.Length), .. told];
    }
}
