namespace Kavora.Client;

/// <summary>What the guest of a passage does.</summary>
public enum Plot
{
    /// <summary>Rises from the ground, lets the machine's symbols circle round it, and leaps at the player.</summary>
    Rise,

    /// <summary>Swoops in from the right with the symbols in its wake, hovers, and soars away.</summary>
    Flight,
}
