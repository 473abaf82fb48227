namespace Kavora.Cluster.G012;

/// <summary>Odds are multiples of the bet.</summary>
internal sealed record G012Table
{
    public required MachineFacts Facts { get; init; }

    public required IReadOnlyList<SymbolRow> Symbols { get; init; }

    /// <summary>How often some symbols stand on the strips of free games, by their ids.</summary>
    public required IReadOnlyDictionary<int, int> FreeWeights { get; init; }

    /// <summary>How often a reel has a macaw, three cells high.</summary>
    public required int MacawOneIn { get; init; }

    public required int FreeMacawOneIn { get; init; }

    /// <summary>The offers, that for the fewest scatters first.</summary>
    public required IReadOnlyList<OfferRow> Offers { get; init; }

    /// <summary>The respin that enough chillis start by themselves.</summary>
    public required RespinRow Respin { get; init; }

    public required IReadOnlyList<ChilliPrize> Prizes { get; init; }
}
