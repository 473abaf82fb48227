namespace Kavora.Client;

/// <summary>What a press on a map's button does between automatic spins.</summary>
public enum MapPress
{
    Nothing,

    /// <summary>It is heard, and that is all.</summary>
    Clicks,

    /// <summary>The map opens as ever.</summary>
    Opens,

    /// <summary>It opens nothing, and takes the button away until the next round is over.</summary>
    GoesOff,
}
