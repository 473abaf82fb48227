using System.Numerics;

namespace Kavora.Client;

/// <summary>The mission panel's way to the medal track: through the scripts to <see cref="MedalTrack"/>. Screens that stand alone have none.</summary>
internal static class MissionMedals
{
    private const string Data = "Model_MissionMedalData";
    private const string View = "Model_MissionMedalView";
    private const string Flight = "View_MissionMedalMiniGameButtonDailyMission";

    /// <summary>Whether medals can be won now.</summary>
    public static bool CanPlay => HotfixManager.JsEnv is not null && HotfixManager.Get<bool>(Data, Data + ".Instance.IsMissionMedalCanPlay");

    /// <summary>The flown medals have arrived.</summary>
    public static bool HasCollected => HotfixManager.Get<bool>(View, View + ".Instance.GetMiniGameButtonCollectFinish");

    public static bool IsBoardOpen => HotfixManager.Get<bool>(View, View + ".Instance.ViewRewardGetIsOpen()");

    /// <summary>Flies a mission's medals from its row.</summary>
    public static void Collect(Vector2 start, string points, bool isDouble) =>
        HotfixManager.Get<Action<Vector2, string, bool>>(Flight, Flight + ".CollectMissionMedalCSharp")(start, points, isDouble);

    /// <summary>The package that stands for a function of an item in the present event.</summary>
    public static string PackageOf(string function) => HotfixManager.Get<Func<string, string>>(Data, Data + ".Instance.GetCurrEventPkgMap")(function);

    public static void ShowRegularBoard(int level) =>
        Board(level == 1 ? "ViewRewardShowRegularMedalRewardOnStart" : "ViewRewardShowRegularMedalReward")(level);

    public static void ShowPremiumBoard(int level) => Board("ViewRewardShowPremiumMedalReward")(level);

    private static Action<int> Board(string function) => HotfixManager.Get<Action<int>>(View, $"{View}.Instance.{function}");
}
