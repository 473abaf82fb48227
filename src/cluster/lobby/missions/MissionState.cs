namespace Kavora.Cluster;

internal sealed class MissionState
{
    public int Day { get; set; }

    public List<MissionProgress> Daily { get; set; } = [];

    public int Week { get; set; }

    public int Points { get; set; }

    public bool HasMiddle { get; set; }

    public bool HasFinal { get; set; }

    /// <summary>The week that was counted before this one, and its points.</summary>
    public int LastWeek { get; set; }

    public int LastPoints { get; set; }

    /// <summary>The coins of missions that were finished and not collected on their day, by their ids.</summary>
    public Dictionary<long, decimal> Left { get; set; } = [];

    /// <summary>The week's prizes that were reached and not collected in their week, true for the final one.</summary>
    public List<bool> LeftPrizes { get; set; } = [];
}
