namespace Kavora.Client;

/// <summary>What the match of a machine has of its own besides its place.</summary>
public sealed record MatchLook
{
    /// <summary>Seconds of the result: until the winners shine, until the rest is turned, and until the prize comes.</summary>
    public (float Shines, float Turns, float Stays) Result { get; init; } = (.9f, 1.2f, 2);

    /// <summary>The same for a player who comes back to a match that is decided, where that is shown otherwise.</summary>
    public (float Shines, float Turns, float Stays)? Returned { get; init; }

    /// <summary>There the pieces that were not picked shine as well, if they hid the jackpot that was won.</summary>
    public bool ReturnedAllShine { get; init; }

    /// <summary>The pieces that have not won go dark with the deciding pick, not when the winners shine.</summary>
    public bool DarkensAtOnce { get; init; }

    /// <summary>Seconds from a pick until its jackpot's next gem lights.</summary>
    public float GemLightsAfter { get; init; } = .5f;

    /// <summary>Makes pieces of the machine's own from their node and their click. The board leaves it to the machine to stir them.</summary>
    public Func<Node, House, Action, MatchPiece>? Piece { get; init; }
}
