namespace Kavora.Cluster;

/// <summary>One mission of the day, its goal fixed when the day began.</summary>
internal sealed class MissionProgress
{
    public decimal Goal { get; set; }

    public decimal Done { get; set; }

    public decimal Coins { get; set; }

    public Ts.EnumMissionStatus Status { get; set; }
}
