namespace Kavora.Client;

/// <summary>Which mission is collected.</summary>
/// <param name="MissionNum">The mission's position, from 0.</param>
/// <param name="IsAutoCollect">A round's end began the collecting, not the player.</param>
public readonly record struct DailyMissionCollectInfo(int MissionNum, bool IsAutoCollect);
