namespace Kavora.Cluster;

/// <summary>The missions of each day, in turn, and the week's rewards. Odds are multiples of the player's feature bet.</summary>
internal sealed record MissionTable(IReadOnlyList<IReadOnlyList<MissionRow>> Daily, WeeklyRow Weekly);
