namespace Kavora.Client;

/// <summary>What the server gave for a mission.</summary>
/// <param name="MissionNum">The mission's position, from 0.</param>
/// <param name="MissionPointString">None where the rewards name no points.</param>
public readonly record struct DailyMissionRewardInfo(
    int MissionNum, string CoinNumberString, string? MissionPointString, Ts.MissionCollectResponse CollectResponse);
