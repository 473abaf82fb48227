using Google.Protobuf;

namespace Kavora.Cluster;

/// <summary>Chooses what a player is told of: few at a time, each at most once a day, and nothing on the first steps.</summary>
internal sealed class Promotions : IRoundFollower
{
    private const string Record = "promotions";
    private const string NeedsChests = "chests";
    private const string NeedsReadyChest = "ready-chest";
    private const long ForOneLevel = 2;

    private readonly PromotionTable _table;
    private readonly Events _events;
    private readonly Chests _chests;
    private readonly LuckySevens _sevens;
    private readonly IServerClock _clock;

    public Promotions(PromotionTable table, Events events, Chests chests, LuckySevens sevens, IServerClock clock)
    {
        _table = table;
        _events = events;
        _chests = chests;
        _sevens = sevens;
        _clock = clock;
    }

    public Ts.AdvertisementList List(PlayerRequest player)
    {
        var account = player.Account;
        var asked = player.Call.Message<Ts.AdvertisementEventType>().EventType;
        var today = ServerDay.Day(_clock.Now);
        var state = account.Read<PromotionState>(Record);
        var chosen = _table.Rows.Where(row => row.Event == asked && Suits(row, account, state, today)).Take(_table.Most).ToList();

        // Those of a level are a choice that the client makes; only what shows for certain counts as shown.
        foreach (var row in chosen.Where(row => row.Level == 0))
        {
            state.Shown[row.Id] = today;
        }

        account.Write(Record, state);
        var list = new Ts.AdvertisementList { AdEventType = asked };
        list.List.Add(chosen.Select(row => Entry(row, account)));
        return list;
    }

    /// <summary>A machine that the player has found is no news to him.</summary>
    public void Follow(Account account, PlayedRound round, Action<Ts.EnumRequestCmd, IMessage> push)
    {
        if (_table.Rows.FirstOrDefault(row => row.Machine == round.Machine.Id) is not { } news)
        {
            return;
        }

        var state = account.Read<PromotionState>(Record);
        if (state.Shown.TryAdd(news.Id, ServerDay.Day(_clock.Now)))
        {
            account.Write(Record, state);
        }
    }

    private bool Suits(PromotionRow row, Account account, PromotionState state, int today)
    {
        var isNew = !state.Shown.TryGetValue(row.Id, out var day) || (day != today && !row.Once);
        return isNew && account.Level >= Math.Max(row.FromLevel, row.Level) && row.Needs switch
        {
            "" => true,
            NeedsChests => _chests.CanBuy(account),
            NeedsReadyChest => _chests.IsChestReady(account),
            Events.LuckySevens => _sevens.SpinsLeft(account) > 0,
            var type => _events.Running(type) is not null,
        };
    }

    /// <summary>The numbers that a popup names.</summary>
    private string[] Terms(PromotionRow row, Account account) =>
        row.Needs == Events.LuckySevens ? [Coins.Text(_sevens.SpinsLeft(account)), Coins.Text(_sevens.Prize(account))] : [];

    private Ts.Advertisement Entry(PromotionRow row, Account account) => new()
    {
        AdID = row.Id,
        AdName = row.Name,
        PrefabID = row.Screen,
        AdTypeID = { Terms(row, account) },
        PlayerType = row.Level > 0 ? ForOneLevel : 0,
        PlayerTypeID = row.Level,
        StartTime = Events.Text(_clock.Now),
        EndTime = Events.Text(_events.Running(row.Needs)?.End ?? ServerDay.EndOfDay(_clock.Now)),
    };
}
