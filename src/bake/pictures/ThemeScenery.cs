namespace Kavora.Bake;

/// <summary>What passes behind a game, its colour if it is not the picture's own, and the middles of the windows that can light up.</summary>
public sealed record ThemeScenery(string Passes, string? Tint, List<int[]>? Windows)
{
    /// <summary>Where the far land's left side ends on an upright screen, which leaves out the middle. Without it both sides are as wide.</summary>
    public int? Seam { get; init; }

    /// <summary>Where the far land's left side ends in tall windows. Without it both sides are as wide there.</summary>
    public int? HighSeam { get; init; }

    /// <summary>The height at which the upright screen's reels cover the far land, where it is not the usual one.</summary>
    public int? Foot { get; init; }

    /// <summary>The height at which the near ground begins between its two sides, where it is not the usual one.</summary>
    public int? Ground { get; init; }

    /// <summary>The middle of the sky's moon or sun.</summary>
    public int[]? Light { get; init; }
}
