namespace Kavora.Client;

/// <summary>The music and sounds that every machine with a jackpot match has, whatever it calls them.</summary>
public sealed record MatchCues
{
    public required AudioSourceCtrl FreeMusic { get; init; }

    public required AudioSourceCtrl MatchMusic { get; init; }

    public required AudioSourceCtrl ScatterStop { get; init; }

    public required AudioSourceCtrl Suspense { get; init; }

    public required AudioSourceCtrl FreeResult { get; init; }

    /// <summary>Something leaves the reels for the pot.</summary>
    public required AudioSourceCtrl FlyOff { get; init; }

    public required AudioSourceCtrl FlyIn { get; init; }

    public required AudioSourceCtrl Pick { get; init; }

    /// <summary>A pick lights its jackpot's next gem.</summary>
    public AudioSourceCtrl? Gem { get; init; }

    /// <summary>The third of a kind is found.</summary>
    public required AudioSourceCtrl Matched { get; init; }
}
