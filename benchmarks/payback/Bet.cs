namespace Kavora.Benchmarks;

internal enum Bet
{
    Lowest,

    /// <summary>The lowest bet that opens meters and maps.</summary>
    Feature,

    Highest,
}
