using System.Globalization;

namespace Kavora.Client;

/// <summary>
/// Rewards that nobody has collected in time come with the next balance that the lobby is told, and so does cash back when its time is over. The
/// player reads there what they are, also when he was in a machine or away at that moment.
/// </summary>
internal static class LeftRewards
{
    private const Ts.EnumMissionStatus Waits = Ts.EnumMissionStatus.MissionCollect;
    private const string CashBack = "cash-back-";

    /// <summary>The kinds of cash back, and whether some of each gathers now.</summary>
    private static readonly Dictionary<string, Func<bool>> Kinds = [];

    private static string Key => "UNCOLLECTED_" + PlayerData.Instance.UserId;

    /// <summary>The rewards that wait, and those whose time has ended since the last balance.</summary>
    private static IReadOnlyList<string> Known
    {
        get => LocalStorage.GetString(Key).Split(' ', StringSplitOptions.RemoveEmptyEntries);
        set
        {
            string text = string.Join(' ', value);
            if (text != LocalStorage.GetString(Key))
            {
                LocalStorage.SetString(Key, text);
            }
        }
    }

    /// <summary>The rewards that can still be collected, or still gather.</summary>
    private static IEnumerable<string> Current => Missions.Select(NameOf).Append(NameOf(Week)).Concat(Gathering);

    private static IEnumerable<string> Waiting => Missions.Where(static mission => mission.Status == Waits).Select(NameOf)
        .Concat(Week is { } week && (week.StateMid == Waits || week.StateFinal == Waits) ? [NameOf(week)] : [])
        .Concat(Gathering);

    private static IEnumerable<string> Gathering => Kinds.Where(static kind => kind.Value()).Select(static kind => CashBack + kind.Key);

    private static IEnumerable<Ts.MissionData> Missions => GameData.Instance.MissionDataList?.List ?? [];

    private static Ts.WeeklyMission? Week => GameData.Instance.MissionDataList?.WeeklyMission;

    /// <summary>One more kind of cash back, which is paid with a balance when its time is over.</summary>
    public static void Add(string kind, Func<bool> gathers) => Kinds[kind] = gathers;

    /// <summary>The servers have told of missions or cash back.</summary>
    public static void Follow() => Known = [.. Known.Except(Current), .. Waiting];

    /// <summary>The servers have told a balance.</summary>
    /// <param name="coins">What the balance holds beyond what the player had; none after a sign-in, where nobody knows.</param>
    public static void TellPaid(decimal? coins)
    {
        string[] paid = coins is null or > 0 ? [.. Known.Except(Current)] : [];
        Known = [.. Waiting];
        if (paid.Length > 0)
        {
            // Coins that fly in are told of as they set out.
            bool isCashBack = paid.All(static name => name.StartsWith(CashBack, StringComparison.Ordinal));
            CoinNews.Tell(() => coins is { } sum
                ? Wording.Of(isCashBack ? "cash_back_came" : "mission_not_collected", sum.ToString("N0", CultureInfo.InvariantCulture))
                : Wording.Of(isCashBack ? "cash_back_paid_meanwhile" : "mission_paid_meanwhile"));
        }
    }

    private static string NameOf(Ts.MissionData mission) => mission.MissionID.ToString(CultureInfo.InvariantCulture);

    private static string NameOf(Ts.WeeklyMission? week) => string.Create(CultureInfo.InvariantCulture, $"week-{week?.Id}");
}
