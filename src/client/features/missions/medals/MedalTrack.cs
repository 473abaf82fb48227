using System.Numerics;

namespace Kavora.Client;

/// <summary>The medal track: its record, its two requests, and the way to its screens on the mission panel.</summary>
public static class MedalTrack
{
    private const string None = "[]";
    private const uint Game = (uint)Ts.EnumMiniGameType.MiniGameMissionMedal;

    /// <summary>Servers that keep a track name its VIP level among their settings.</summary>
    public static bool CanPlay => PremiumLevel is not null;

    public static bool HaveLanded => Panel?.Medals is not { IsFlying: true };

    public static bool IsRewardOpen => Panel?.Track.IsRewardOpen ?? true;

    /// <summary>What the server has told last.</summary>
    internal static Ts.PlayerMissionMedalInfo? Record => GameData.Instance.miniGameInfo?.MissionMedalInfo;

    internal static string? PremiumLevel =>
        GameData.Instance.GetFixedMapDataManager().GetMapDataToStringArray(FIXED_KEY.MISSION_MEDAL_PREMIUM_VIP_LEVEL)?.FirstOrDefault();

    private static MissionUIManager? Panel => UIControlSystem.Current?.GetCurrentUIManager<DailyMissionManager>(UIControl.DAILY_MISSION)?.GetDailyMissionMng();

    private static NetworkManager Link => GameManager.Instance!.GetNetworkManager()!;

    public static void Fly(Vector2 start, int medals) => Panel?.Medals.Fly(start, medals);

    public static void ShowReward(int level, bool isPremium) => Panel?.Track.ShowReward((uint)level, isPremium);

    /// <summary>The levels whose rewards wait, a level once for each.</summary>
    internal static IEnumerable<uint> Waiting(Ts.PlayerMissionMedalInfo track) =>
        track.LvRegularMap.Keys.Where(level => IsWaiting(track, level, false))
            .Concat(track.LvPremiumMap.Keys.Where(level => track.IsPremium && IsWaiting(track, level, true)));

    /// <summary>What a level brings; it need not have both rewards.</summary>
    internal static string PackagesOf(Ts.PlayerMissionMedalInfo track, uint level, bool isPremium) =>
        (isPremium ? track.LvPremiumMap : track.LvRegularMap).TryGetValue(level, out string? packages) && packages.Length > 0 ? packages : None;

    /// <summary>A server need not list what nobody has received.</summary>
    internal static bool IsReceived(Ts.PlayerMissionMedalInfo track, uint level, bool isPremium) =>
        (isPremium ? track.LvPremiumRecvMap : track.LvRegularRecvMap).TryGetValue(level, out bool isReceived) && isReceived;

    internal static void Fetch(Action then) => Link.SendInterface(
        HttpInterfaceInfo.GET_MINI_GAME_INFO, new Ts.MiniGameInfoRequest { GameType = Game }, reply => Keep(reply.ReadIfAny(Ts.MiniGameInfo.Parser), then),
        Ts.EnumRequestCmd.CommandGetMiniGameInfo);

    /// <summary>The server credits the coins with its answer; <paramref name="then"/> must show them arriving.</summary>
    internal static void Collect(uint level, bool isPremium, Action<decimal> then) => Link.SendInterface(
        HttpInterfaceInfo.COLLECT_MINI_GAME,
        new Ts.MiniGameCollectRequest { GameType = Game, Args = { ["level"] = level, ["premium"] = isPremium ? 1u : 0 } },
        reply => Keep(ReplyGuard.ReadCredit(reply, Ts.MiniGameInfo.Parser), () => then(ServerNumber.Decimal(Record!.CurrRewardCoin))),
        Ts.EnumRequestCmd.CommandSendCollectMiniGameResult);

    private static bool IsWaiting(Ts.PlayerMissionMedalInfo track, uint level, bool isPremium) =>
        level <= track.CurrLv && PackagesOf(track, level, isPremium) != None && !IsReceived(track, level, isPremium);

    /// <summary>A reply that tells of no track leaves the last one.</summary>
    private static void Keep(Ts.MiniGameInfo? reply, Action then)
    {
        if (reply is { MissionMedalInfo: not null })
        {
            GameData.Instance.miniGameInfo = reply;
            then();
        }
    }
}
