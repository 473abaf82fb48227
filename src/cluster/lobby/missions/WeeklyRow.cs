namespace Kavora.Cluster;

/// <param name="Middle">The points that open the boxes.</param>
/// <param name="Goal">The points that open the wheel.</param>
internal sealed record WeeklyRow(int Middle, int Goal, IReadOnlyList<WeeklyPrize> Boxes, IReadOnlyList<WeeklyPrize> Wheel);
