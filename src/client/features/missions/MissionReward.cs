namespace Kavora.Client;

/// <param name="Type">"coin", "point" or another that only its server knows.</param>
internal sealed record MissionReward(string Type, string? Value);
