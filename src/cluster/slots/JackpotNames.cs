namespace Kavora.Cluster;

/// <summary>What clients call the jackpots of a machine with four of them.</summary>
internal static class JackpotNames
{
    /// <summary>On a coin that wins none.</summary>
    public const string None = "NullJP";

    /// <summary>The smallest first.</summary>
    public static readonly IReadOnlyList<string> All = ["MINI", "MINOR", "MAJOR", "GRAND"];
}
