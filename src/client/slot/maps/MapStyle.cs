namespace Kavora.Client;

/// <summary>What a machine's map sounds like, and how long it shows a new point.</summary>
/// <param name="Opens">Also heard when it goes, unless <see cref="Closes"/> is given.</param>
public sealed record MapStyle(AudioSourceCtrl? Opens, AudioSourceCtrl? Walks, AudioSourceCtrl? Arrives)
{
    public AudioSourceCtrl? Closes { get; init; }

    /// <summary>Its button clicks besides.</summary>
    public bool Clicks { get; init; } = true;

    /// <summary>Seconds that the marker stays on a new point.</summary>
    public float Stays { get; init; } = 2.6f;

    /// <summary>Seconds from the opening of a building's gate until the map may go, if it is not the same.</summary>
    public float? BuildingStays { get; init; }

    /// <summary>How much the machine is darkened behind it.</summary>
    public float Dark { get; init; } = .5f;
}
