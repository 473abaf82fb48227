namespace Kavora.Cluster;

/// <summary>The missions of each day, in turn, the week's rewards and the medal track. Odds are multiples of the player's usual bet.</summary>
internal sealed record MissionTable(IReadOnlyList<IReadOnlyList<MissionRow>> Daily, WeeklyRow Weekly, MedalTable Medals);
