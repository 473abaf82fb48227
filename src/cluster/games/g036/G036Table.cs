namespace Kavora.Cluster.G036;

/// <summary>A rank is one of the five bets of a tournament, counted from 1.</summary>
/// <param name="Jackpots">The smallest first.</param>
/// <param name="Layouts">The fixed wilds of the Wyrmcrown games.</param>
internal sealed record G036Table(
    MachineFacts Facts,
    IReadOnlyList<SymbolRow> Symbols,
    IReadOnlyList<IReadOnlyList<int>> Lines,
    G036Table.BannerWeights Banners,
    G036Table.DragonFlights Dragons,
    G036Table.FreeGames Free,
    IReadOnlyList<G036Table.Chance> Jackpots,
    G036Table.CupRules Cup,
    IReadOnlyList<G036Table.Layout> Layouts)
{
    /// <summary>How often banners stand on the strips of each game.</summary>
    internal sealed record BannerWeights(int Base, int Free, int Winner, int FewerBesideDragons);

    /// <param name="Counts">How often so many dragons come, from none on.</param>
    internal sealed record DragonFlights(int FromRank, int OneIn, IReadOnlyList<int> Counts);

    internal sealed record FreeGames(int Scatters, int Games, int More);

    internal sealed record Chance(int FromRank, int OneIn);

    /// <param name="Spins">They qualify for the final.</param>
    /// <param name="FinalAfter">Seconds from the beginning.</param>
    /// <param name="ScoreOfBet">What a win of one bet scores.</param>
    /// <param name="LeastWin">So many bets the Wyrmcrown games win together at least.</param>
    /// <param name="Gifts">Spins by place, for a field of one, two and so on.</param>
    /// <param name="Fields">How often the player has so many rivals, from none on.</param>
    /// <param name="RivalWins">What a rival scores in some seconds.</param>
    internal sealed record CupRules(
        int Spins,
        int FinalAfter,
        int Seconds,
        int ScoreOfBet,
        int ScoreOfFreeSpin,
        int MostFreeSpins,
        decimal LeastWin,
        IReadOnlyList<IReadOnlyList<int>> Gifts,
        IReadOnlyList<int> Fields,
        IReadOnlyList<RivalWin> RivalWins,
        IReadOnlyList<string> Rivals,
        IReadOnlyList<string> Pictures)
    {
        public int FreeSpinsOf(int score) => Math.Min(MostFreeSpins, 1 + (score / ScoreOfFreeSpin));
    }

    internal sealed record RivalWin(int Score, int Weight);

    /// <param name="Cells">Counted down each reel, from the left.</param>
    internal sealed record Layout(string Name, int Weight, IReadOnlyList<int> Cells);
}
