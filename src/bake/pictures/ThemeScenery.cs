namespace Kavora.Bake;

/// <summary>What passes behind a game, its colour if it is not the picture's own, and the middles of the windows that can light up.</summary>
public sealed record ThemeScenery(string Passes, string? Tint, List<int[]>? Windows);
