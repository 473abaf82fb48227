namespace Kavora.Client;

/// <summary>The suffixes of short amounts; each stands for a further factor of 1000.</summary>
internal static class NumberUnits
{
    public static readonly string[] All = ["", "K", "M", "B", "T", "Q"];

    /// <summary>The suffixes from K on, for amounts that are always shortened.</summary>
    public static readonly string[] Short = All[1..];
}
