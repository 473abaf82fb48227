namespace Kavora.Cluster;

/// <param name="Text">The key of its description in the language table, with the goal as {0}.</param>
internal sealed record MissionRow(MissionKind Kind, int Goal, int Text, decimal Odds, int Points);
