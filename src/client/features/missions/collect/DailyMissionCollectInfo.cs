namespace Kavora.Client;

/// <summary>Which mission is collected.</summary>
/// <param name="MissionNum">Its position, from 0.</param>
/// <param name="IsAutoCollect">A round's end began it, not the player.</param>
public readonly record struct DailyMissionCollectInfo(int MissionNum, bool IsAutoCollect);
