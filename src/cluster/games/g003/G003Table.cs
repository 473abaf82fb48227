namespace Kavora.Cluster.G003;

/// <summary>Pays are multiples of the bet.</summary>
internal sealed record G003Table(
    MachineFacts Facts, IReadOnlyList<SymbolRow> Symbols, G003Table.FreeGames Free, G003Table.Drums Rapid, G003Table.Classics Retrogem)
{
    /// <param name="MoleWeight">How often the mole stands on the strips of free games.</param>
    /// <param name="Meter">Every so many free games are super free games, whose wins count <paramref name="SuperFactor"/> times.</param>
    internal sealed record FreeGames(int Games, int MoreGames, int MoleWeight, int Meter, int SuperFactor);

    /// <param name="Pays">For three drums, for four, and for more when the bet opens no jackpot.</param>
    /// <param name="RollWeights">How often a drum roll brings the drums on the reels to 0, 1, 2 ... at least.</param>
    internal sealed record Drums(IReadOnlyList<decimal> Pays, IReadOnlyList<int> RollWeights);

    /// <param name="Diamonds">So many on the reels start the classic machines.</param>
    /// <param name="JackpotWeights">How often a spin of each machine wins its jackpot.</param>
    internal sealed record Classics(int Diamonds, ClassicRow Classic, IReadOnlyList<int> JackpotWeights);
}
