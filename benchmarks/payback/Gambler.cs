using Kavora.Cluster;
using Kavora.Cluster.G011;
using Kavora.Cluster.G036;
using Gs = Pb.GsProtocol;

namespace Kavora.Benchmarks;

/// <summary>Plays one machine's real rules at the real dealer, without client or disk. His level stands, and his clock goes by his rounds.</summary>
internal sealed class Gambler : IRecords, IPlayerGrowth, IServerClock
{
    private const decimal Purse = 1e24m;
    private const double SecondsOfRound = 4.5;

    private readonly Dictionary<string, object> _records = [];
    private readonly Machine _machine;
    private readonly Habit _habit;
    private readonly Dealer _dealer;
    private readonly Seat _seat;
    private readonly SlotState _state;
    private readonly G011Table _village;
    private int _betLevel;

    public Gambler(Tables tables, string machine, Habit habit, int seed)
    {
        var players = tables.Read<PlayerTable>("player");
        var machines = MachineCatalog.Open(tables, testMode: false);
        var vip = new VipLevels(tables.Read<IReadOnlyList<VipRow>>("vip"), new Events([], this));
        _machine = machines.Single(known => known.Rules?.Name == machine);
        _habit = habit;
        _village = tables.Read<G011Table>("g011/machine");
        _betLevel = habit.BetsHighest ? players.BetCount(habit.Level) : 1;
        _dealer = new Dealer(players, this, [], new Draws(seed, mayForce: false), this, new SettingsRecords(tables, machines, players, vip).JackpotGrowth);
        _seat = new Seat(new Account(this, 1, "", "", Purse, Now) { Level = habit.Level }, new Session("", "", ""));
        _state = _dealer.Open(_seat, _machine);
    }

    public DateTimeOffset Now { get; private set; } = DateTimeOffset.UnixEpoch.AddYears(56);

    private object? Own => _records.GetValueOrDefault($"slot.{_machine.Row.Id}.own");

    /// <summary>How many offers the machines have that let a player choose.</summary>
    public static int ChoicesAt(Tables tables, string machine) => machine switch
    {
        "G012" or "G022" => 2,
        "G024" or "G038" => tables.Read<System.Text.Json.JsonElement>($"{machine.ToLowerInvariant()}/machine").GetProperty("choice").GetProperty("options").GetArrayLength(),
        "G036" => 5,
        _ => 1,
    };

    /// <summary>A paid round, with whatever is to be had without a bet before it.</summary>
    public void PlayRound(Tally tally)
    {
        decimal before = _seat.Account.Coins;
        do
        {
            PlayOut(Opening(), tally);
        }
        while (_state.IsWithoutBet);

        tally.AddRound((double)((_seat.Account.Coins - before) / _state.Bet) + 1);
        Now += TimeSpan.FromSeconds(SecondsOfRound);
    }

    T? IRecords.ReadRecord<T>(string player, string name)
        where T : class => (T?)_records.GetValueOrDefault(name);

    void IRecords.WriteRecord<T>(string player, string name, T record) => _records[name] = record;

    void IPlayerGrowth.Bet(Account account, decimal bet)
    {
    }

    Gs.PlayerUpdInfo IPlayerGrowth.Update(Account account, int levelBefore, decimal miniBet, bool withBets) => new();

    private void PlayOut(Gs.APISpinRequest opening, Tally tally)
    {
        var reply = _dealer.Spin(_seat, _machine, _state, opening);
        if (opening.G036Input is { } cup)
        {
            _betLevel = (int)reply.G036ExtraInfo.FeatureBetLv[cup.BetRank - 1];
        }

        if (_state.IsClosed)
        {
            return;
        }

        decimal lines = _state.Total;
        while (!_state.IsClosed)
        {
            _ = _state.IsCollectDue ? _dealer.Collect(_seat, _machine, _state) : _dealer.Spin(_seat, _machine, _state, Step());
        }

        tally.AddFeature((double)((_state.Total + _state.PaidApart - lines) / _state.Bet));
    }

    private Gs.APISpinRequest Opening()
    {
        var request = new Gs.APISpinRequest { BetLevel = _betLevel };
        if (Own is G011State { Village: var village })
        {
            request.G011Input = NextHouse(village);
        }
        else if (Own is G036State own && _habit.BetsHighest && own.Cup?.IsMissedAt(Now.ToUnixTimeSeconds()) != false)
        {
            request.G036Input = new() { BetRank = _habit.Choice + 1 };
        }

        return request;
    }

    private Gs.G011HouseGameInputInfo? NextHouse(Village village)
    {
        int page = village.Houses.Count > 0 && !village.IsFull(_village, village.LastPage) && village.Houses.Any(house => house.Page == village.LastPage)
            ? village.LastPage
            : village.Last is null ? 1 : (village.LastPage % _village.Pages.Count) + 1;
        int house = village.Houses.Count(built => built.Page == page) + 1;
        return village.Points >= _village.Pages[page - 1].Cost ? new() { TargetPage = page, OpenHouse = house } : null;
    }

    /// <summary>Without an input the rules pick and turn for the player; only a choice needs one.</summary>
    private Gs.APISpinRequest Step()
    {
        var request = new Gs.APISpinRequest { BetLevel = _betLevel };
        switch (_machine.Row.Id)
        {
            case 12:
                request.CapsavelInput = new() { Idx = _habit.Choice };
                break;
            case 22 when _state.Next == Gs.EnumGameType.GameChoose:
                request.G022Input = new() { ChooseIdx = _habit.Choice };
                break;
            case 24 when _state.Next == Gs.EnumGameType.GameChoose:
                request.G024Input = new() { ChooseIdx = _habit.Choice };
                break;
            case 38 when _state.Next == Gs.EnumGameType.GameChoose:
                request.G038Input = new() { ChooseIdx = _habit.Choice };
                break;
        }

        return request;
    }
}
