namespace Kavora.Client;

/// <summary>What a machine's map looks and sounds like, and how it comes and goes.</summary>
/// <param name="Opens">Also heard when it goes, unless <see cref="Closes"/> is given.</param>
/// <param name="Walks">Heard when the way to a new point begins.</param>
/// <param name="Arrives">Heard when that opens.</param>
public sealed record MapStyle(AudioSourceCtrl? Opens, AudioSourceCtrl? Walks, AudioSourceCtrl? Arrives)
{
    public AudioSourceCtrl? Closes { get; init; }

    /// <summary>What a press on the map's button does between automatic spins.</summary>
    public MapPress PressInAutoSpins { get; init; }

    /// <summary>Seconds until the map stands.</summary>
    public float ComeTime { get; init; } = .3f;

    /// <summary>Seconds until the map has gone.</summary>
    public float GoTime { get; init; } = .3f;

    /// <summary>Off where the road begins at the first point, which is reached at once.</summary>
    public bool HasFirstWay { get; init; } = true;

    /// <summary>Off where only the road is drawn on: nobody walks along it, and nothing springs out of its points.</summary>
    public bool HasWalker { get; init; } = true;

    /// <summary>The road stays full behind the last building until the server is back at the start.</summary>
    public bool StaysFull { get; init; }

    /// <summary>How much the machine is darkened behind the map.</summary>
    public float Dark { get; init; } = .5f;
}
