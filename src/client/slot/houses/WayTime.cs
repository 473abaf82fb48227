namespace Kavora.Client;

/// <summary>How long a way through a gate takes. What is seen of that afterwards goes on beside the game.</summary>
/// <param name="Change">Seconds from its start until the scene changes.</param>
/// <param name="End">Seconds from its start until the game goes on.</param>
public readonly record struct WayTime(float Change, float End)
{
    public WayTime(float change)
        : this(change, change)
    {
    }
}
