namespace Kavora.Cluster;

/// <summary>What clients call the jackpots of a machine with four of them.</summary>
internal static class JackpotNames
{
    /// <summary>What a coin bears that wins no jackpot.</summary>
    public const string None = "NullJP";

    /// <summary>The names of the jackpots, the smallest first.</summary>
    public static readonly IReadOnlyList<string> All = ["MINI", "MINOR", "MAJOR", "GRAND"];
}
