namespace Kavora.Host;

/// <summary>What an object does where the window shows more than the design form.</summary>
public enum WindowFit : byte
{
    /// <summary>It stays where it is laid out.</summary>
    None,

    /// <summary>Grows about its middle, as much as a picture of the whole form must to cover the window.</summary>
    Covers,

    /// <summary>Keeps its distance from the window's upper edge.</summary>
    Top,

    /// <summary>Keeps its distance from the window's lower edge.</summary>
    Foot,
}
