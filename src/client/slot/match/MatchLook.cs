namespace Kavora.Client;

/// <summary>What the match of a machine has of its own besides its place.</summary>
public sealed record MatchLook
{
    /// <summary>Seconds of the result: until the winners shine, until the rest is turned, and until the prize comes.</summary>
    public (float Shines, float Turns, float Stays) Result { get; init; } = (.9f, 1.2f, 2);

    /// <summary>Makes pieces of the machine's own from their node and their click. The board leaves it to the machine to stir them.</summary>
    public Func<Node, House, Action, MatchPiece>? Piece { get; init; }
}
