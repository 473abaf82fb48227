namespace Kavora.Client;

/// <summary>The machine's own pictures on its match board.</summary>
/// <param name="Cover">A piece that is face down.</param>
/// <param name="Opened">What lies behind the gem of a turned piece, if anything.</param>
/// <param name="Left">Stands in the lower left corner of the wide screen; <paramref name="Right"/> in the other one.</param>
public sealed record MatchLook(string Sky, string Cover, string? Opened, string Left, string Right);
