namespace Kavora.Client;

/// <summary>Tells the mission panel whether it closes by itself, and how soon.</summary>
public sealed class DailyMissionAutoCollectInfo
{
    public bool IsOpenByAutoCollect { get; set; }

    public bool IsManualPressRewardCollect { get; set; }
}
