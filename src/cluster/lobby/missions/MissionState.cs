namespace Kavora.Cluster;

internal sealed class MissionState
{
    public int Day { get; set; }

    public List<MissionProgress> Daily { get; set; } = [];

    public int Week { get; set; }

    public int Points { get; set; }

    public bool HasMiddle { get; set; }

    public bool HasFinal { get; set; }
}
