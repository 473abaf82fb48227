namespace Kavora.Client;

/// <summary>The machine's own pictures on its match board.</summary>
/// <param name="Cover">A piece that is face down.</param>
/// <param name="Opened">What lies behind the gem of a turned piece, if anything.</param>
/// <param name="Left">Stands in the lower left corner of the wide screen; <paramref name="Right"/> in the other one.</param>
public sealed record MatchLook(string Sky, string Cover, string? Opened, string Left, string Right)
{
    /// <summary>Seconds of the result: until the winners shine, until the rest is turned, and until the prize comes.</summary>
    public (float Shines, float Turns, float Stays) Result { get; init; } = (.9f, 1.2f, 2);

    /// <summary>Makes pieces of the machine's own from their place and their click. The board leaves it to the machine to stir them.</summary>
    public Func<Node, MatchLook, Action, MatchPiece>? Piece { get; init; }
}
