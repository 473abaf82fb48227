/*
 * Prints a stamp for each machine at the start and keeps each player's album in one record of the
 * account. Follow brings stamps from play and packs from level-ups, and each stamp is added by
 * Find, which also grants a lucky spin for one of lucky quality. LuckySpin only gathers coins and
 * packs in the record; CollectLuckySpin pays them out, and the packs it opens may bring new spins.
 * Collect pays for full sets and for the season. Find and Open change the state but do not store
 * it, so their callers must write it afterwards.
 */
using Google.Protobuf;
using Quality = Pb.TsProtocol.StampQuality;

namespace Kavora.Cluster;

/// <summary>The stamp album: stamps found while playing, rewards for full sets and the season, and lucky spins.</summary>
internal sealed class Stamps : IRoundFollower
{
    private const string Record = "stamps";
    /// <summary>
    /// Bounds both the list of finds and the count of unlisted ones.
    /// </summary>
    private const int HistoryLength = 50;

    // Where a stamp came from, as keys of the language table.
    private const string FromPlay = "stamps_from_play";
    private const string FromLuckySpin = "stamps_from_lucky_spin";
    private const string FromLevelUp = "stamps_from_level_up";

    /// <summary>Stamps in a common pack; larger ones are lucky.</summary>
    private const int CommonPack = 3;

    private readonly StampTable _table;
    /// <summary>
    /// Shared by all players and kept in printing order, so that sets ascend and a drawn index
    /// points at its stamp.
    /// </summary>
    private readonly IReadOnlyList<Ts.Stamp> _stamps;
    private readonly PlayerTable _players;
    private readonly VipLevels _vip;
    private readonly Draws _draws;
    private readonly IServerClock _clock;
    /// <summary>
    /// Below this level Follow does nothing.
    /// </summary>
    private readonly int _openLevel;

    public Stamps(
        StampTable table,
        IReadOnlyList<Machine> machines,
        PlayerTable players,
        VipLevels vip,
        Draws draws,
        IServerClock clock,
        int openLevel)
    {
        // Must be set before the machines are printed, since Print and RowAt read it.
        _table = table;
        _players = players;
        _vip = vip;
        _draws = draws;
        _clock = clock;
        _openLevel = openLevel;

        // A set has a logo and a mark of its own: what does not fill one has no stamps yet.
        var printed = machines.Where(machine => machine.Row.Id != TestRules.Number).Select(Print).ToArray();
        // Cuts off the incomplete last set: with 47 machines and 9 stamps in a set, 47 % 9 = 2 are
        // dropped and 45 stamps make five sets.
        _stamps = printed[..^(printed.Length % table.StampsInSet)];
    }

    public Ts.StampYear Album(Account account)
    {
        var state = account.Read<StampState>(Record);
        // OwnStamps counts different stamps, not copies, as Owned has one key for each stamp.
        var season = new Ts.StampSeason
        {
            Year = _table.Year,
            Season = _table.Season,
            OnSeason = true,
            TotalStamps = _stamps.Count,
            OwnStamps = state.Owned.Count,
            Reward = Coins.Text(Prize(account, _table.SeasonOdds)),
            Collected = state.Taken.Contains(0),
        };
        season.Sets.Add(_stamps.GroupBy(stamp => stamp.Set).Select(set => Set(account, state, set.Key, [.. set])));
        return new Ts.StampYear { Year = _table.Year, Seasons = { season } };
    }

    /// <summary>The stamps that the player has not yet seen listed, the oldest first: clients put each before the last.</summary>
    public static Ts.StampHistory Unlisted(Account account)
    {
        var state = account.Read<StampState>(Record);
        // Found has the newest first, so the unlisted ones are its head. The count stays as it is;
        // only History can reset it.
        return List(state.Found.Take(state.Unlisted).Reverse());
    }

    public static Ts.StampHistory History(PlayerRequest player)
    {
        var request = player.Call.Message<Ts.StampHistoryRequest>();
        var state = player.Account.Read<StampState>(Record);
        // Newest first, unlike Unlisted. The limit applies last, and a limit of 0 gives an empty
        // list.
        var list = List(state.Found.Take(request.Unseen ? state.Unlisted : state.Found.Count).Take(request.Limit));
        if (request.Clear)
        {
            state.Unlisted = 0;
            player.Account.Write(Record, state);
        }

        return list;
    }

    public static IMessage? ClearUnseen(PlayerRequest player)
    {
        var state = player.Account.Read<StampState>(Record);
        // Takes the New mark from the stamps in the album. The history's own IsNew flags stay.
        state.Unseen.Clear();
        player.Account.Write(Record, state);
        return null;
    }

    public void Follow(Account account, PlayedRound round, Action<Ts.EnumRequestCmd, IMessage> push)
    {
        if (account.Level < _openLevel)
        {
            return;
        }

        var state = account.Read<StampState>(Record);
        // The chance depends on where the bet stands among the bets open at the player's level.
        if (_draws.Happens("stamp", RoundsForStamp(round.BetLevel, _players.BetCount(account.Level))))
        {
            push(Ts.EnumRequestCmd.CommandSendStampGain, List([Find(state, FromPlay, isLucky: false)]));
            account.Write(Record, state);
        }

        // Rounds down to the last big level: with BigEvery at 5, level 23 gives 20. Comparing it
        // with PackLevel brings one pack for it, even if the player skipped the exact level, and a
        // jump over several big levels brings one pack as well.
        int bigLevel = account.Level - (account.Level % _players.Levels.BigEvery);
        if (bigLevel >= _table.PackFromLevel && bigLevel > state.PackLevel)
        {
            state.PackLevel = bigLevel;
            push(Ts.EnumRequestCmd.CommandSendStampPackGain, new Ts.StampMailCollectList { Packs = { Open(state, CommonPack, FromLevelUp) } });
            account.Write(Record, state);
        }
    }

    public Ts.StampCollectResponse Collect(PlayerRequest player)
    {
        var request = player.Call.Message<Ts.StampCollectRequest>();
        var account = player.Account;
        var state = account.Read<StampState>(Record);
        // Set 0 asks for the whole album. For a set that does not exist All has nothing to check
        // and is true, so isKnown has to rule that out.
        bool isWhole = _stamps.Where(stamp => request.Set == 0 || stamp.Set == request.Set).All(stamp => state.Owned.ContainsKey(stamp.Id));
        // The last stamp belongs to the highest set, which requires that at least one set was
        // printed.
        bool isKnown = request.Year == _table.Year && request.Season == _table.Season && request.Set >= 0 && request.Set <= _stamps[^1].Set;
        // Taken.Add must stay last: it marks the reward as taken, and is false if it was taken
        // before.
        if (!isKnown || !isWhole || !state.Taken.Add(request.Set))
        {
            throw new Refusal(Cs.EnumErrorCode.DataVerifyFailed, "No reward waits there.");
        }

        decimal coins = Prize(account, request.Set == 0 ? _table.SeasonOdds : _table.SetOdds);
        account.Credit(coins);
        account.Write(Record, state);
        return new Ts.StampCollectResponse
        {
            Year = request.Year,
            Season = request.Season,
            Set = request.Set,
            RewardCoins = Coins.Text(coins),
            PlayerCoins = Coins.Text(account.Coins),
        };
    }

    public Ts.LuckySpinEntryAck EnterLuckySpin(PlayerRequest player)
    {
        var answer = new Ts.LuckySpinEntryAck { Status = Status(player.Account.Read<StampState>(Record)) };
        // The cells go out in table order, because LuckySpin answers with an index into it.
        answer.Cells.Add(_table.LuckySpin.Select(cell => new Ts.LuckySpinCell
        {
            Type = cell.Type,
            Value = cell.Stamps > 0 ? PackName(cell.Stamps) : Coins.Text(Share(player.Account, cell.Odds)),
        }));
        return answer;
    }

    public Ts.LuckySpinAck LuckySpin(PlayerRequest player)
    {
        var state = player.Account.Read<StampState>(Record);
        if (state.LuckySpins < 1)
        {
            throw new Refusal(Cs.EnumErrorCode.DataVerifyFailed, "No lucky spin is left.");
        }

        int hit = _draws.Weighted("lucky", [.. _table.LuckySpin.Select(cell => cell.Weight)]);
        var won = _table.LuckySpin[hit];
        state.LuckySpins--;
        // The coins are valued at the usual bet of this moment and wait in the record; the balance
        // changes only on collection.
        state.LuckyCoins += Share(player.Account, won.Odds);
        if (won.Stamps > 0)
        {
            state.LuckyPacks.Add(won.Stamps);
        }

        player.Account.Write(Record, state);
        return new Ts.LuckySpinAck { Hit = hit, Status = Status(state) };
    }

    public Ts.LuckySpinCollectAck CollectLuckySpin(PlayerRequest player)
    {
        var state = player.Account.Read<StampState>(Record);
        // Credited first, so that PlayerCoins shows the balance with the winnings.
        player.Account.Credit(state.LuckyCoins);
        var answer = new Ts.LuckySpinCollectAck { PlayerCoins = Coins.Text(player.Account.Coins) };
        // Add runs through the packs at once and opens them, so it must come before the list is
        // cleared. Lucky stamps found here raise LuckySpins, which the write below keeps.
        answer.Packs.Add(state.LuckyPacks.Select(stamps => Open(state, stamps, FromLuckySpin)));
        state.LuckyCoins = 0;
        state.LuckyPacks.Clear();
        player.Account.Write(Record, state);
        return answer;
    }

    /// <summary>
    /// A pack of 3 is common, one of 4 is lucky.
    /// </summary>
    private static Ts.StampPack Pack(int stamps) => new() { Id = PackName(stamps), OpenPack = stamps > CommonPack ? "lucky" : "common" };

    private static string PackName(int stamps) => $"stampPack_2001All_{stamps}";

    private static Ts.LuckySpinStatus Status(StampState state)
    {
        var status = new Ts.LuckySpinStatus { Spins = state.LuckySpins, Coins = Coins.Text(state.LuckyCoins) };
        status.Packs.Add(state.LuckyPacks.Select(Pack));
        return status;
    }

    private static Ts.StampHistory List(IEnumerable<FoundStamp> found)
    {
        var history = new Ts.StampHistory();
        history.Records.Add(found.Select(stamp => new Ts.StampRecord
        {
            StampId = stamp.Id,
            Source = stamp.Source,
            Timestamp = stamp.Time,
            New = stamp.IsNew,
        }));
        return history;
    }

    private int RoundsForStamp(int betLevel, int bets)
    {
        // Bet levels count from 1. The chance, not the number of rounds, is interpolated: from 100
        // rounds down to 20 with five bets, level 3 has share 0.5 and chance (0.01 + 0.05) / 2 =
        // 0.03, so one round in 33. Max keeps a single bet from dividing by zero and gives it the
        // lowest chance.
        double share = (betLevel - 1.0) / Math.Max(1, bets - 1);
        return (int)Math.Round(1 / double.Lerp(1.0 / _table.RoundsAtLowestBet, 1.0 / _table.RoundsAtHighestBet, share));
    }

    private Ts.StampPack Open(StampState state, int stamps, string source)
    {
        var pack = Pack(stamps);
        // Each pass over this sequence would draw stamps anew, so it must be run through just
        // once, as List does.
        pack.Records.Add(List(Enumerable.Range(0, stamps).Select(_ => Find(state, source, isLucky: stamps > CommonPack))).Records);
        return pack;
    }

    /// <summary>Gives the player one more stamp. A lucky one brings a lucky spin.</summary>
    private FoundStamp Find(StampState state, string source, bool isLucky)
    {
        // Each stamp carries its row's full weight: a quality with 3 stamps in a set and weight 10
        // counts 30 for that set.
        var weights = _stamps.Select(stamp => RowAt(stamp.Sort - 1)).Select(row => isLucky ? row.LuckyWeight : row.Weight);
        var stamp = _stamps[_draws.Weighted("stamp-kind", [.. weights])];
        // A new stamp starts at 0 and is raised to 1 by the next line; a further copy only raises
        // the count.
        bool isNew = state.Owned.TryAdd(stamp.Id, 0);
        state.Owned[stamp.Id]++;
        if (isNew)
        {
            state.Unseen.Add(stamp.Id);
        }

        if (stamp.Quality == Quality.Lucky)
        {
            state.LuckySpins++;
        }

        var found = new FoundStamp(stamp.Id, source, _clock.Now.ToUnixTimeSeconds(), isNew);
        state.Found.Insert(0, found);
        if (state.Found.Count > HistoryLength)
        {
            // After the insertion there are 51 entries at most, and index 50 is the oldest.
            state.Found.RemoveAt(HistoryLength);
        }

        // Capped like the list, so that it does not count finds that have already dropped out.
        state.Unlisted = Math.Min(state.Unlisted + 1, HistoryLength);
        return found;
    }

    /// <summary>
    /// Lays the rows out by their number of stamps: with 4, 3 and 2, places 0 to 3 are the first
    /// row, 4 to 6 the second, 7 and 8 the third. The numbers must add up to at least StampsInSet,
    /// or ElementAt throws.
    /// </summary>
    private StampQualityRow RowAt(int place) => _table.Qualities.SelectMany(row => Enumerable.Repeat(row, row.Stamps)).ElementAt(place);

    private decimal Share(Account account, decimal odds) => Coins.Times(_players.Stake(account), odds);

    /// <summary>What a full set or album pays at the player's VIP level.</summary>
    private decimal Prize(Account account, decimal odds) => Share(account, odds * _vip.Of(account).AlbumTenths / 10);

    private Ts.StampSet Set(Account account, StampState state, int number, IReadOnlyList<Ts.Stamp> stamps)
    {
        var set = new Ts.StampSet
        {
            Id = $"{_table.Year}_{_table.Season}_{number}",
            Year = _table.Year,
            Season = _table.Season,
            Set = number,
            Logo = $"Logo_{number}",
            Watermark = $"Mark_{number}",
            TotalStamps = stamps.Count,
            OwnStamps = stamps.Count(stamp => state.Owned.ContainsKey(stamp.Id)),
            Reward = Coins.Text(Prize(account, _table.SetOdds)),
            Collected = state.Taken.Contains(number),
        };
        foreach (var printed in stamps)
        {
            // The printed stamps are shared, so each player's amount and mark go into a copy;
            // otherwise they would show in other albums.
            var stamp = printed.Clone();
            stamp.Amount = state.Owned.GetValueOrDefault(stamp.Id);
            stamp.New = state.Unseen.Contains(stamp.Id);
            set.Stamps.Add(stamp);
        }

        return set;
    }

    private Ts.Stamp Print(Machine machine, int index)
    {
        // With 9 stamps in a set, index 10 gets place 1, thus set 2, Sort 2 and SerialNum 11. The
        // order of the machines decides the set, but the Id comes from the machine's number, and
        // owned copies are stored under it.
        int place = index % _table.StampsInSet;
        return new Ts.Stamp
        {
            Id = $"g{machine.Row.Id:000}",
            SerialNum = index + 1,
            Year = _table.Year,
            Season = _table.Season,
            Set = (index / _table.StampsInSet) + 1,
            Sort = place + 1,
            Quality = RowAt(place).Quality,
            Rank = RowAt(place).Stars,
            Name = machine.Row.TitleKey,
        };
    }
}
