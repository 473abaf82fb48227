namespace Kavora.Benchmarks;

internal enum Bet
{
    Lowest,

    /// <summary>The lowest one that opens meters and maps.</summary>
    Feature,

    Highest,
}
