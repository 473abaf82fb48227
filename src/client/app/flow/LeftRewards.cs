using System.Globalization;

namespace Kavora.Client;

/// <summary>
/// Rewards that nobody has collected in time come with the next balance that the lobby is told. The player reads there what they are, also when he
/// was in a machine or away when their time ended.
/// </summary>
internal static class LeftRewards
{
    private const Ts.EnumMissionStatus Waits = Ts.EnumMissionStatus.MissionCollect;

    private static string Key => "UNCOLLECTED_" + PlayerData.Instance.UserId;

    /// <summary>Those that wait, and those whose time has ended since the last balance.</summary>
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

    /// <summary>The list of missions has changed.</summary>
    public static void Follow(Ts.MissionDataList list) => Known = [.. Known.Except(AllIn(list)), .. WaitingIn(list)];

    /// <summary>The servers have told a balance.</summary>
    /// <param name="coins">What it holds beyond what the player had; none after a sign-in, where nobody knows.</param>
    public static void TellPaid(decimal? coins)
    {
        if (GameData.Instance.MissionDataList is not { } list)
        {
            return;
        }

        bool isPaid = coins is null or > 0 && Known.Except(AllIn(list)).Any();
        Known = [.. WaitingIn(list)];
        if (isPaid)
        {
            CoroutineRunner.Run(Tell(coins));
        }
    }

    private static IEnumerator<Wait> Tell(decimal? coins)
    {
        // Coins that fly in are told of as they set out.
        int run = SceneStateController.RunNumber;
        while (!LobbyNews.IsInLobby || BarTopLobby.Instance is null || !CurtainController.FinishPlaying)
        {
            yield return Wait.Frame;
            if (SceneStateController.IsStale(run, nameof(LeftRewards)))
            {
                yield break;
            }
        }

        BarTopLobby.Instance.TellCoins(coins is { } sum
            ? Wording.Of("mission_not_collected", sum.ToString("N0", CultureInfo.InvariantCulture))
            : Wording.Of("mission_paid_meanwhile"));
    }

    private static IEnumerable<string> AllIn(Ts.MissionDataList list) => list.List.Select(NameOf).Append(NameOf(list.WeeklyMission));

    private static IEnumerable<string> WaitingIn(Ts.MissionDataList list) => list.List.Where(static mission => mission.Status == Waits).Select(NameOf)
        .Concat(list.WeeklyMission is { } week && (week.StateMid == Waits || week.StateFinal == Waits) ? [NameOf(week)] : []);

    private static string NameOf(Ts.MissionData mission) => mission.MissionID.ToString(CultureInfo.InvariantCulture);

    private static string NameOf(Ts.WeeklyMission? week) => string.Create(CultureInfo.InvariantCulture, $"week-{week?.Id}");
}
