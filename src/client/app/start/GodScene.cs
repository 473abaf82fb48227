namespace Kavora.Client;

/// <summary>The first scene.</summary>
public static class GodScene
{
    public const string Key = "GodScene";
}
