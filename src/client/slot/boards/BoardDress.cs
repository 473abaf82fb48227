namespace Kavora.Client;

/// <summary>What a board is about, which the player sees before he reads it. The greatest comes last.</summary>
public enum BoardDress
{
    Feature,
    Free,
    Mega,
    Super,
}
