namespace Kavora.Cluster.G018;

/// <summary>Which wheel is played, as the messages count them.</summary>
internal enum WheelType
{
    None = 0,
    Jackpot = 1,
    Bonus = 2,
    SuperFree = 3,
}
