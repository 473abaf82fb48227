/*
 * Missions draws by weight from Boxes half way, from Wheel at the goal.
 */
namespace Kavora.Cluster;

internal sealed record WeeklyRow(IReadOnlyList<WeeklyPrize> Boxes, IReadOnlyList<WeeklyPrize> Wheel);
