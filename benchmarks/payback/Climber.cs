/*
 * Simulates one player's progress by joining Gamblers, who play the rounds, to a Lobby called in
 * process, which gives the gifts. They share one Guest, whose account and clock carry coins, level
 * and date from one to the other. Climb drives it all: it ends full hours, collects gifts, waits
 * while the player is poor, plays a round and records it in Hours and Levels. It starts from
 * Hours[0], so each climb needs a fresh Climber.
 */
using Google.Protobuf;
using Kavora.Cluster;
using Microsoft.AspNetCore.Http;
using Bonus = Pb.TsProtocol.EnumFreeCoinID;
using Status = Pb.TsProtocol.EnumMissionStatus;
using Ts = Pb.TsProtocol;

namespace Kavora.Benchmarks;

/// <summary>
/// A new player on his way to the last machine and beyond: an hour a day, another machine each hundred spins. He collects free coins, missions,
/// medals and the week's gifts from the real lobby, and buys nothing. When he cannot pay the feature bet he waits a day.
/// </summary>
internal sealed class Climber
{
    private const int RoundsAtMachine = 100;
    private const double SecondsOfHour = 3600;

    private readonly House _house;
    private readonly Wager _wager;
    private readonly Random _random;
    private readonly Guest _guest;
    private readonly Lobby _lobby;
    /// <summary>
    /// A player who comes back to a machine goes on with the Gambler he had there.
    /// </summary>
    private readonly Dictionary<Machine, Gambler> _seats = [];
    private DateTimeOffset _dayBegan;
    private Machine _machine = null!;

    public Climber(House house, Wager wager, int player)
    {
        _house = house;
        _wager = wager;
        // Seeded by the player's number, so the same player in the same house chooses machines in
        // the same sequence.
        _random = new Random(house.SeedOf(player));

        // Some begin on a day with more experience, some on one without.
        _dayBegan = Guest.FirstDay.AddDays(player);
        _guest = new Guest(house.Players.StartCoins, 1, _dayBegan);
        var draws = new Draws(house.SeedOf(player), mayForce: false);
        var events = new Events(house.Tables.Read<IReadOnlyList<EventRow>>("events"), house.Players, _guest);
        var vip = new VipLevels(house.Tables.Read<IReadOnlyList<VipRow>>("vip"), events);
        var records = new PlayerRecords(house.Players, vip, _guest);
        var settings = new SettingsRecords(house.Tables, house.Machines, house.Players, vip);
        var accounts = new Accounts(_guest, house.Players, new PlayerValues(house.Players));
        var deletion = new AccountDeletion([], _guest);
        _lobby = new Lobby(house.Tables, settings, house.Players, vip, records, events, house.Machines, accounts, deletion, draws, _guest) { Address = "" };
        var growth = new PlayerGrowth(house.Players, records, events, _lobby.FreeCoins, draws);
        // The dealer comes last because it needs the lobby's followers and, through growth, its
        // free coins, while the lobby itself needs the guest.
        _guest.Dealer = new Dealer(house.Players, growth, _lobby.Followers, draws, _guest, house.JackpotGrowth);
    }

    /// <summary>What the player has seen by the end of each hour of play.</summary>
    public List<Pace> Hours { get; } = [new()];

    /// <summary>How many hours the player has played when he comes to a level; from level 1 on.</summary>
    public List<double> Levels { get; } = [0];

    /// <summary>How often the player could not pay the feature bet, up to the last machine.</summary>
    public int TimesBroke { get; private set; }

    private Account Account => _guest.Account;

    /// <summary>
    /// Goes on until the goal is reached and the given hours are full, whichever comes later. With
    /// 2 hours and an early goal it stops once a third entry exists, which then holds a single
    /// round.
    /// </summary>
    public void Climb(int goal, int hours)
    {
        var now = Hours[0];
        for (int round = 0; Account.Level < goal || Hours.Count <= hours; round++)
        {
            // Checked between rounds only, so an hour may run over by part of a round.
            if (now.Seconds >= SecondsOfHour)
            {
                Hours.Add(now = new Pace());
                SleepOver();
            }

            if (round % RoundsAtMachine == 0)
            {
                TakeGifts();
            }

            // Each day of waiting counts, so three poor days in a row add three. Waiting adds no
            // playing time to the hour; the loop ends only when gifts have made up the bet.
            while (Account.Coins < _house.Players.FeatureBet(Account.Level))
            {
                TimesBroke += Account.Level < goal ? 1 : 0;
                SleepOver();
            }

            // Level and bet are taken before the round, which may raise the level and change the
            // coins.
            int level = Account.Level;
            var machine = MachineFor(round);
            decimal bet = _wager.Of(_house.Players, Account);
            Seat(machine).PlayRound(bet);
            now.Add(_house.Players, level, Account.Level, CollectsMission());
            // Counted in bets and overwritten each round, so an hour keeps the purse of its last
            // one.
            now.Purse = (double)(Account.Coins / bet);
            // One entry for each level gained: a rise from 4 to 6 adds two equal ones. Half way
            // through the third hour the entry is 3 - 1 + 0.5 = 2.5.
            for (; level < Account.Level; level++)
            {
                Levels.Add(Hours.Count - 1 + (now.Seconds / SecondsOfHour));
            }
        }
    }

    /// <summary>
    /// Draws among the unlocked machines at rounds 0, 100, 200 and so on, and may draw the same one
    /// again. Round 0 must come first, since no machine is set before it.
    /// </summary>
    private Machine MachineFor(int round)
    {
        if (round % RoundsAtMachine == 0)
        {
            var open = _house.Machines.Where(known => known.Row.UnlockLevel <= Account.Level).ToArray();
            _machine = open[_random.Next(open.Length)];
        }

        return _machine;
    }

    private Gambler Seat(Machine machine)
    {
        if (!_seats.TryGetValue(machine, out var seat))
        {
            _seats[machine] = seat = new Gambler(_house, machine, Habit.OutOfTournaments, choice: 0, _guest);
        }

        return seat;
    }

    /// <summary>
    /// Counts from the beginning of the last day, not from the present moment, so time spent
    /// playing does not shift the days.
    /// </summary>
    private void SleepOver()
    {
        _dayBegan = _dayBegan.AddDays(1);
        _guest.Now = _dayBegan;
        TakeGifts();
    }

    /// <summary>
    /// Collects at most one daily mission a round and says whether it did. Looking into the account
    /// first spares a lobby request when nothing is ready.
    /// </summary>
    private bool CollectsMission()
    {
        if (Account.Read<MissionState>("missions").Daily.All(mission => mission.Status != Status.MissionCollect))
        {
            return false;
        }

        var missions = Ask<Ts.ReturnLobbyResponse>("RETURN_LOBBY").Mission;
        Ask<Ts.MissionCollectResponse>("MISSION_COLLECT", new Ts.MissionCollectRequest { MissionID = missions.List.First(mission => mission.Status == Status.MissionCollect).MissionID });
        return true;
    }

    /// <summary>Collects whatever the lobby has for the player now.</summary>
    private void TakeGifts()
    {
        var lobby = Ask<Ts.ReturnLobbyResponse>("RETURN_LOBBY");
        foreach (var bonus in (ReadOnlySpan<Bonus>)[Bonus.FreeCoinTemp, Bonus.FreeCoin3Hour, Bonus.FreeCoinJpballFree, Bonus.FreeCoinTrinomenFree])
        {
            // The map is asked for anew before each bonus, so the waiting time read is the current
            // one.
            if (Ask<Ts.PlayerFreeCoinMap>("PLAYER_FREE_COIN_MAP").Body[(uint)bonus].RemainCDSec == 0)
            {
                Ask<Ts.GetFreeCoinResult>("GET_FREE_COIN", new Ts.PlayerFreeCoin { ID = (uint)bonus });
            }
        }

        var week = lobby.Mission.WeeklyMission;
        foreach (bool isFinal in (ReadOnlySpan<bool>)[false, true])
        {
            if ((isFinal ? week.StateFinal : week.StateMid) == Status.MissionCollect)
            {
                Ask<Ts.WeeklyMissionCollectResponse>("WEEKLY_MISSION_COLLECT", new Ts.WeeklyMissionCollectRequest { MissionId = week.Id, Final = isFinal });
            }
        }

        var medals = Ask<Ts.MiniGameInfo>("GET_MINI_GAME_INFO").MissionMedalInfo;
        // Asks for each level reached but not yet received: at level 3 with 1 received, for 2 and
        // 3. The medals are read once, which is enough as each level comes up once.
        for (uint level = 1; level <= medals.CurrLv; level++)
        {
            if (!medals.LvRegularRecvMap.ContainsKey(level))
            {
                Ask<Ts.MiniGameInfo>("COLLECT_MINI_GAME", new Ts.MiniGameCollectRequest { Args = { ["level"] = level, ["premium"] = 0 } });
            }
        }
    }

    /// <summary>
    /// Calls the lobby's handler directly, without a network, with the message as its body or an
    /// empty body for none. An answer of another type than T fails in the cast.
    /// </summary>
    private T Ask<T>(string name, IMessage? message = null) =>
        (T)_lobby.Requests[name](new PlayerRequest(new Call("", "", new HeaderDictionary(), message?.ToByteArray() ?? []), null!, _guest.Seat.Session, Account))!;
}
