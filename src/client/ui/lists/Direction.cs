namespace Kavora.Client;

/// <summary>Where a list runs.</summary>
public enum Direction
{
    Vertical = 0,
    Horizontal = 1,
}
