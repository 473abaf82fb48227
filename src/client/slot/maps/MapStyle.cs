namespace Kavora.Client;

/// <summary>What a machine's map sounds like, and how it comes, shows a new point and goes.</summary>
/// <param name="Opens">Also heard when it goes, unless <see cref="Closes"/> is given.</param>
/// <param name="Walks">Heard when the way to a new point begins.</param>
/// <param name="Arrives">Heard when that opens.</param>
public sealed record MapStyle(AudioSourceCtrl? Opens, AudioSourceCtrl? Walks, AudioSourceCtrl? Arrives)
{
    public AudioSourceCtrl? Closes { get; init; }

    /// <summary>Its button clicks besides.</summary>
    public bool Clicks { get; init; } = true;

    /// <summary>The button also clicks during automatic spins, when it does nothing more.</summary>
    public bool AlwaysClicks { get; init; }

    /// <summary>The button works between automatic spins, too.</summary>
    public bool OpensInAutoSpins { get; init; }

    /// <summary>A press during automatic spins, which opens nothing, takes the button away until the next round is over.</summary>
    public bool GoesOffInAutoSpins { get; init; }

    /// <summary>Seconds until it stands.</summary>
    public float Comes { get; init; } = .3f;

    /// <summary>Seconds until it has gone.</summary>
    public float Goes { get; init; } = .3f;

    /// <summary>Seconds before it comes to show a new point.</summary>
    public float ComesAfter { get; init; } = .5f;

    /// <summary>Seconds that it stands before the way to the point begins; below zero that begins while the map still comes.</summary>
    public float WalksAfter { get; init; } = .5f;

    /// <summary>Seconds of that way.</summary>
    public float WalkTime { get; init; } = .8f;

    /// <summary>Off where the road begins at the first point, which is reached at once.</summary>
    public bool HasFirstWay { get; init; } = true;

    /// <summary>Off where only the road is drawn on: nobody walks along it, and nothing springs out of its points.</summary>
    public bool HasWalker { get; init; } = true;

    /// <summary>Seconds that a new point is looked at, its opening included.</summary>
    public float Stays { get; init; } = 2.6f;

    /// <summary>Behind the last building it stays full until the server is back at the start.</summary>
    public bool StaysFull { get; init; }

    /// <summary>How much the machine is darkened behind it.</summary>
    public float Dark { get; init; } = .5f;
}
