namespace Kavora.Client;

/// <summary>What a press on a map's button does between automatic spins.</summary>
public enum MapPress
{
    Nothing,

    /// <summary>The press is heard, and that is all.</summary>
    Clicks,

    /// <summary>The press opens the map as ever.</summary>
    Opens,

    /// <summary>The press opens nothing, and takes the button away until the next round is over.</summary>
    GoesOff,
}
