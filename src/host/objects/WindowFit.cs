namespace Kavora.Host;

/// <summary>What an object does where the window shows more than the design form. One that says nothing stays with its parent.</summary>
public enum WindowFit : byte
{
    None,

    /// <summary>Stays where the form has it, whatever its parent does.</summary>
    Form,

    /// <summary>Keeps its distance from the window's upper edge.</summary>
    Top,

    /// <summary>Keeps its distance from the window's lower edge.</summary>
    Foot,

    /// <summary>Grows about its pivot, as much as a picture of the whole form must to cover the window.</summary>
    Covers,
}
