namespace Kavora.Client;

/// <summary>What a board is about, which the player sees before he reads it.</summary>
public enum BoardDress
{
    Feature,
    Free,
    Super,
    Mega,
}
