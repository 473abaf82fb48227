using System.Globalization;
using Google.Protobuf;
using Status = Pb.TsProtocol.EnumMissionStatus;

namespace Kavora.Cluster;

/// <summary>
/// Three missions a day, one after the other, and the week's rewards for their points. The client adds their coins to the shown balance
/// when they have flown there.
/// </summary>
internal sealed partial class Missions : IRoundFollower
{
    private const string Record = "missions";

    /// <summary>The description type whose countdown clients show.</summary>
    private const int SpinsLeft = 3;

    /// <summary>The points of a week that open its wheel, which clients know.</summary>
    private const int FinalPoints = 1000;

    private readonly MissionTable _table;
    private readonly PlayerTable _players;
    private readonly ShopRecords _shop;
    private readonly FreeCoins _freeCoins;
    private readonly Medals _medals;
    private readonly Draws _draws;
    private readonly IServerClock _clock;
    private readonly int _openLevel;
    private readonly int _middlePoints;

    public Missions(
        MissionTable table, PlayerTable players, ShopRecords shop, FreeCoins freeCoins, Medals medals, Draws draws, IServerClock clock, SettingsRecords settings)
    {
        _table = table;
        _players = players;
        _shop = shop;
        _freeCoins = freeCoins;
        _medals = medals;
        _draws = draws;
        _clock = clock;
        _openLevel = settings.MissionLevel;
        _middlePoints = settings.WeeklyMiddlePoints;
    }

    public Ts.MissionDataList List(Account account) => List(account, Today(account));

    /// <summary>
    /// What was reached and not collected before its day or week ended. It is paid where the client is told the balance: at the next entry of
    /// the lobby.
    /// </summary>
    public void PayWhatWasLeft(Account account)
    {
        var state = Today(account);
        if (state.Left.Count == 0 && state.LeftPrizes.Count == 0)
        {
            return;
        }

        account.Credit(state.Left.Values.Sum());
        foreach (bool isFinal in state.LeftPrizes)
        {
            // This week begins with a sale. They are paid as on the day before it, so that nobody waits for that.
            var (prizes, hit) = Draw(isFinal);
            account.AsOn(ServerDay.StartOfWeek(state.Week), () => Pay(account, prizes[hit], true));
        }

        state.Left.Clear();
        state.LeftPrizes.Clear();
        account.Write(Record, state);
    }

    public void Follow(Account account, PlayedRound round, Action<Ts.EnumRequestCmd, IMessage> push)
    {
        if (account.Level < _openLevel)
        {
            return;
        }

        var state = Today(account);
        int index = state.Daily.FindIndex(mission => mission.Status == Status.MissionActive);
        if (index < 0)
        {
            return;
        }

        var mission = state.Daily[index];
        decimal more = _draws.Happens("mission", 0) ? mission.Goal : Count(RowsOf(state)[index].Kind, round);
        if (!RaiseRewards(account, state) && more == 0)
        {
            return;
        }

        mission.Done = Math.Min(mission.Done + more, mission.Goal);
        if (mission.Done == mission.Goal)
        {
            mission.Status = Status.MissionCollect;
        }

        account.Write(Record, state);
        push(Ts.EnumRequestCmd.CommandSendMissionList, List(account, state));
    }

    public Ts.MissionCollectResponse Collect(PlayerRequest player)
    {
        var account = player.Account;
        var state = Today(account);
        long id = player.Call.Message<Ts.MissionCollectRequest>().MissionID;
        if (state.Left.Remove(id, out decimal left))
        {
            // Midnight has passed on the way here.
            return Collected(account, state, left);
        }

        int index = (int)(id - IdOf(state, 0));
        if (index < 0 || index >= state.Daily.Count)
        {
            throw new Refusal(Cs.EnumErrorCode.MissionNotFound, "There is no such mission today.");
        }

        var mission = state.Daily[index];
        if (mission.Status != Status.MissionCollect)
        {
            throw new Refusal(Cs.EnumErrorCode.MissionStatusUnexpected, "The mission's reward does not wait.");
        }

        mission.Status = Status.MissionComplete;
        if (index + 1 < state.Daily.Count)
        {
            state.Daily[index + 1].Status = Status.MissionActive;
        }

        GiveBesideCoins(account, state, index);
        return Collected(account, state, mission.Coins);
    }

    private void GiveBesideCoins(Account account, MissionState state, int index)
    {
        state.Points += _draws.Forced("points") ?? RowsOf(state)[index].Points;
        _medals.Give(account, state.Day, index);
    }

    private Ts.MissionCollectResponse Collected(Account account, MissionState state, decimal coins)
    {
        account.Credit(coins);
        account.Write(Record, state);
        return new Ts.MissionCollectResponse { RewardCoin = Coins.Text(coins), PlayerCoin = Coins.Text(account.Coins), MissionList = List(account, state) };
    }

    private decimal Share(Account account, decimal odds) => Coins.Times(_players.Stake(account), odds);

    /// <summary>Whoever bets more than when the day began plays for more.</summary>
    private bool RaiseRewards(Account account, MissionState state)
    {
        bool isHigher = false;
        for (int index = 0; index < state.Daily.Count; index++)
        {
            var mission = state.Daily[index];
            decimal coins = Share(account, RowsOf(state)[index].Odds);
            if (mission.Status is Status.MissionActive or Status.MissionLock && coins > mission.Coins)
            {
                mission.Coins = coins;
                isHigher = true;
            }
        }

        return isHigher;
    }

    private static decimal Count(MissionKind kind, PlayedRound round) => kind switch
    {
        MissionKind.Spins => 1,
        MissionKind.Wins => round.Won > 0 ? 1 : 0,
        MissionKind.BigWins => round.BigWinTier > 0 ? 1 : 0,
        _ => round.Won / round.Bet,
    };

    /// <summary>The state as it stands today: a new day brings new missions, a new week new points.</summary>
    private MissionState Today(Account account)
    {
        var state = account.Read<MissionState>(Record);
        var now = account.Today(_clock.Now);
        int day = ServerDay.Day(now);
        int week = ServerDay.Week(now);
        if (state.Day == day && state.Week == week)
        {
            return state;
        }

        // The points of the last day still count for its week.
        if (state.Day != day)
        {
            BeginDay(account, state, day);
        }

        if (state.Week != week)
        {
            BeginWeek(state, week);
        }

        account.Write(Record, state);
        return state;
    }

    private void BeginDay(Account account, MissionState state, int day)
    {
        for (int index = 0; index < state.Daily.Count; index++)
        {
            if (state.Daily[index].Status == Status.MissionCollect)
            {
                GiveBesideCoins(account, state, index);
                state.Left[IdOf(state, index)] = state.Daily[index].Coins;
            }
        }

        state.Day = day;
        state.Daily = [.. RowsOf(state).Select((row, index) => Begin(account, row, index))];
    }

    private MissionProgress Begin(Account account, MissionRow row, int index) => new()
    {
        Goal = row.Goal,
        Coins = Share(account, row.Odds),
        Status = index == 0 ? Status.MissionActive : Status.MissionLock,
    };

    private IReadOnlyList<MissionRow> RowsOf(MissionState state) => _table.Daily[state.Day % _table.Daily.Count];

    private static long IdOf(MissionState state, int index) => (state.Day * 10L) + index;

    /// <summary>The missions of the day, with what they would pay now.</summary>
    private Ts.MissionDataList List(Account account, MissionState state)
    {
        if (RaiseRewards(account, state))
        {
            account.Write(Record, state);
        }

        var list = new Ts.MissionDataList { WeeklyMission = Weekly(account, state) };
        list.List.Add(state.Daily.Select((mission, index) => Describe(account, state, mission, index)));
        return list;
    }

    private Ts.MissionData Describe(Account account, MissionState state, MissionProgress mission, int index)
    {
        var row = RowsOf(state)[index];
        string goal = Coins.Text(mission.Goal);
        string done = Coins.Text(decimal.Floor(mission.Done));
        string points = row.Points.ToString(CultureInfo.InvariantCulture);
        return new Ts.MissionData
        {
            PlayerID = account.Id,
            MissionID = IdOf(state, index),
            Description = row.Text,
            DescArgs = { goal },
            ExpiresAt = ServerDay.Start(state.Day + 1).ToUnixTimeSeconds(),
            Status = mission.Status,

            // A label makes clients show both numbers instead of a percentage.
            Progress = $"[\"count\",{done},{goal}]",
            DescType = row.Kind == MissionKind.Spins ? SpinsLeft : 0,
            Countdown = $"[\"\",{done},{goal}]",
            Rewards = $"[{{\"type\":\"coin\",\"value\":\"{Coins.Text(mission.Coins)}\"}},{{\"type\":\"point\",\"value\":\"{points}\"}}]",
        };
    }
}
