namespace Kavora.Cluster.G011;

/// <summary>Below the feature bet the respin needs one coin more.</summary>
internal sealed record G011Table : RespinTable
{
    public required IReadOnlyList<IReadOnlyList<int>> Lines { get; init; }

    public required IReadOnlyList<IReadOnlyList<int>> ThreeRowLines { get; init; }

    /// <summary>The coin that lands in the respin alone. It is worth nothing, and has the respin played again.</summary>
    public required CoinRow AgainCoin { get; init; }

    /// <summary>How often a coin of the base game has another one below it.</summary>
    public required int StacksOneIn { get; init; }

    public required int EmptyBoardLandsOneIn { get; init; }

    public required PawRow Paws { get; init; }

    public required MapRow Map { get; init; }

    /// <summary>How often the fox stands on the strips of free games, besides the reels that he fills.</summary>
    public required int FreeWilds { get; init; }

    /// <summary>Symbols that stand on the strips of super free games with a weight of their own.</summary>
    public required IReadOnlyDictionary<int, int> SuperFreeWeights { get; init; }

    /// <summary>How many houses each page has.</summary>
    public required int Houses { get; init; }

    public required IReadOnlyList<PageRow> Pages { get; init; }
}
