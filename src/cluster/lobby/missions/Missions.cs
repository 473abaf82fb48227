using System.Globalization;
using Google.Protobuf;
using Status = Pb.TsProtocol.EnumMissionStatus;

namespace Kavora.Cluster;

/// <summary>Three missions a day, one after the other, and the week's rewards for their points.</summary>
internal sealed class Missions : IRoundFollower
{
    private const string Record = "missions";

    private readonly MissionTable _table;
    private readonly PlayerTable _players;
    private readonly PlayerRecords _records;
    private readonly Draws _draws;
    private readonly IServerClock _clock;
    private readonly int _openLevel;

    public Missions(MissionTable table, PlayerTable players, PlayerRecords records, Draws draws, IServerClock clock, int openLevel)
    {
        _table = table;
        _players = players;
        _records = records;
        _draws = draws;
        _clock = clock;
        _openLevel = openLevel;
    }

    public Ts.MissionDataList List(Account account) => List(account, Today(account));

    public void Follow(Account account, PlayedRound round, Action<Ts.EnumRequestCmd, IMessage> push)
    {
        if (account.Level < _openLevel)
        {
            return;
        }

        var state = Today(account);
        var index = state.Daily.FindIndex(mission => mission.Status == Status.MissionActive);
        if (index < 0)
        {
            return;
        }

        var mission = state.Daily[index];
        var more = Count(RowsOf(state)[index].Kind, round);
        if (more == 0)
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

    public Ts.MissionCollectResponse Collect(Visit visit)
    {
        var account = visit.Account;
        var state = Today(account);
        var index = (int)(visit.Call.Message<Ts.MissionCollectRequest>().MissionID - IdOf(state, 0));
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

        state.Points += RowsOf(state)[index].Points;
        account.Credit(mission.Coins);
        account.Write(Record, state);
        return new Ts.MissionCollectResponse
        {
            RewardCoin = Coins.Text(mission.Coins),
            PlayerCoin = Coins.Text(account.Coins),
            MissionList = List(account, state),
            PopList = { visit.Session.Push(Ts.EnumRequestCmd.CommandSendPlayerInfo, _records.Player(account)) },
        };
    }

    public Ts.WeeklyMissionCollectResponse CollectWeekly(Visit visit)
    {
        var request = visit.Call.Message<Ts.WeeklyMissionCollectRequest>();
        var account = visit.Account;
        var state = Today(account);
        var weekly = Weekly(state);
        if (request.MissionId != weekly.Id || (request.Final ? weekly.StateFinal : weekly.StateMid) != Status.MissionCollect)
        {
            throw new Refusal(Cs.EnumErrorCode.MissionStatusUnexpected, "The week's reward does not wait.");
        }

        state.HasFinal |= request.Final;
        state.HasMiddle |= !request.Final;
        var answer = request.Final ? DrawPack(account) : OpenBox(account);
        account.Credit(Coins.Parse(answer.Rewards[answer.Hit].Coin));
        account.Write(Record, state);
        answer.PlayerCoin = Coins.Text(account.Coins);
        return answer;
    }

    private Ts.WeeklyMissionCollectResponse OpenBox(Account account)
    {
        var answer = new Ts.WeeklyMissionCollectResponse { Hit = _draws.Number("box", _table.Weekly.BoxOdds.Count) };
        answer.Rewards.Add(_table.Weekly.BoxOdds.Select(odds => new Ts.Reward { Type = "coin_pack", Coin = Coins.Text(Share(account, odds)) }));
        return answer;
    }

    private Ts.WeeklyMissionCollectResponse DrawPack(Account account)
    {
        var packs = _table.Weekly.Packs;
        var answer = new Ts.WeeklyMissionCollectResponse { Hit = _draws.Weighted("pack", [.. packs.Select(pack => pack.Weight)]) };
        answer.Rewards.Add(packs.Select(pack => new Ts.Reward
        {
            Type = "coin_pack",
            Worth = pack.Worth,
            Coin = Coins.Text(Share(account, pack.Odds)),
        }));
        return answer;
    }

    private decimal Share(Account account, decimal odds) => Coins.Times(_players.FeatureBet(account.Level), odds);

    private static decimal Count(MissionKind kind, PlayedRound round) => kind switch
    {
        MissionKind.Spins => 1,
        MissionKind.Wins => round.Won > 0 ? 1 : 0,
        MissionKind.BigWins => round.BigWinTier > 0 ? 1 : 0,
        MissionKind.Bet => round.Bet,
        _ => round.Won,
    };

    /// <summary>The state as it stands today: a new day brings new missions, a new week new points.</summary>
    private MissionState Today(Account account)
    {
        var state = account.Read<MissionState>(Record);
        var day = ServerDay.Day(_clock.Now);
        if (state.Day != day)
        {
            state.Day = day;
            state.Daily = [.. RowsOf(state).Select((row, index) => Begin(account, row, index))];
            account.Write(Record, state);
        }

        var week = ServerDay.Week(_clock.Now);
        if (state.Week != week)
        {
            state.Week = week;
            state.Points = 0;
            state.HasMiddle = state.HasFinal = false;
            account.Write(Record, state);
        }

        return state;
    }

    private MissionProgress Begin(Account account, MissionRow row, int index) => new()
    {
        Goal = row.Kind is MissionKind.Bet or MissionKind.Win ? Share(account, row.Goal) : row.Goal,
        Coins = Share(account, row.Odds),
        Status = index == 0 ? Status.MissionActive : Status.MissionLock,
    };

    private IReadOnlyList<MissionRow> RowsOf(MissionState state) => _table.Daily[state.Day % _table.Daily.Count];

    private static long IdOf(MissionState state, int index) => (state.Day * 10L) + index;

    private Ts.MissionDataList List(Account account, MissionState state)
    {
        var list = new Ts.MissionDataList { WeeklyMission = Weekly(state) };
        list.List.Add(state.Daily.Select((mission, index) => Describe(account, state, mission, index)));
        return list;
    }

    private Ts.MissionData Describe(Account account, MissionState state, MissionProgress mission, int index)
    {
        var row = RowsOf(state)[index];
        var goal = Coins.Text(mission.Goal);
        var points = row.Points.ToString(CultureInfo.InvariantCulture);
        return new Ts.MissionData
        {
            PlayerID = account.Id,
            MissionID = IdOf(state, index),
            Description = row.Text,
            DescArgs = { goal },
            ExpiresAt = ServerDay.EndOfDay(_clock.Now).ToUnixTimeSeconds(),
            Status = mission.Status,

            // A label makes clients show both numbers instead of a percentage.
            Progress = $"[\"count\",{Coins.Text(mission.Done)},{goal}]",
            Countdown = "[\"\",0,0]",
            Rewards = $"[{{\"type\":\"coin\",\"value\":\"{Coins.Text(mission.Coins)}\"}},{{\"type\":\"point\",\"value\":\"{points}\"}}]",
        };
    }

    private Ts.WeeklyMission Weekly(MissionState state) => new()
    {
        Id = state.Week,
        Point = state.Points,
        StateMid = Reward(state.Points >= _table.Weekly.Middle, state.HasMiddle),
        StateFinal = Reward(state.Points >= _table.Weekly.Goal, state.HasFinal),
        ExpiresAt = ServerDay.EndOfWeek(_clock.Now).ToUnixTimeSeconds(),
    };

    private static Status Reward(bool isReached, bool isTaken)
    {
        return isTaken ? Status.MissionComplete : isReached ? Status.MissionCollect : Status.MissionLock;
    }
}
