/*
 * Answers a client's request about one event type with at most one advertisement. List takes the
 * first row of the table that Suits accepts, so the order of the rows is their priority, and Entry
 * turns that row into the message. Follow gets the played rounds and marks the row of the machine
 * as shown. Both write the same record of the account, whose Shown map Suits reads.
 */
using Google.Protobuf;

namespace Kavora.Cluster;

/// <summary>Chooses what a player is told of: one thing at a time, each at most once a day, and nothing on the first steps.</summary>
internal sealed class Promotions(PromotionTable table, Events events, Chests chests, LuckySevens sevens, IServerClock clock) : IRoundFollower
{
    private const string Record = "promotions";
    private const string NeedsChests = "chests";
    private const string NeedsReadyChest = "ready-chest";
    private const long ForOneLevel = 2;

    public Ts.AdvertisementList List(PlayerRequest player)
    {
        var account = player.Account;
        long asked = player.Call.Message<Ts.AdvertisementEventType>().EventType;
        int today = ServerDay.Day(clock.Now);
        var state = account.Read<PromotionState>(Record);
        long now = clock.Now.ToUnixTimeSeconds();
        var list = new Ts.AdvertisementList { AdEventType = asked };

        // A level comes only once, so its news does not wait.
        bool isLeftAlone = Math.Abs(now - state.Told) < table.Pause;
        // Abs also ends the pause when Told lies far ahead after a clock was put back: with a
        // Pause of 600 and Told at 1000, news waits from 401 to 1599 only.
        if (table.Rows.FirstOrDefault(row => row.Event == asked && (row.Level > 0 || !isLeftAlone) && Suits(row, account, state, today)) is { } news)
        {
            state.Shown[news.Id] = today;
            state.Told = now;
            account.Write(Record, state);
            list.List.Add(Entry(news, account));
        }

        return list;
    }

    /// <summary>A machine that the player has found is no news to him.</summary>
    public void Follow(Account account, PlayedRound round, Action<Ts.EnumRequestCmd, IMessage> push)
    {
        if (table.Rows.FirstOrDefault(row => row.Machine == round.Machine.Id) is not { } news)
        {
            return;
        }

        var state = account.Read<PromotionState>(Record);
        // TryAdd leaves an earlier day untouched. A row that has Once is thereby silent for good,
        // any other for today.
        if (state.Shown.TryAdd(news.Id, ServerDay.Day(clock.Now)))
        {
            account.Write(Record, state);
        }
    }

    private bool Suits(PromotionRow row, Account account, PromotionState state, int today)
    {
        bool isNew = !state.Shown.TryGetValue(row.Id, out int day) || (day != today && !row.Once);
        // Level 0 admits each level from FromLevel on. A value of Needs that matches no case above
        // the last is taken as an event's type.
        return isNew && account.Level >= row.FromLevel && (row.Level == 0 || row.Level == account.Level) && row.Needs switch
        {
            "" => true,
            NeedsChests => chests.CanBuy(account),
            NeedsReadyChest => chests.IsChestReady(account),
            Events.LuckySevens => sevens.SpinsLeft(account) > 0,
            var type => events.Running(type, account) is not null,
        };
    }

    private Ts.Advertisement Entry(PromotionRow row, Account account) => new()
    {
        AdID = row.Id,
        AdName = row.Name,
        PrefabID = row.Screen,
        PlayerType = row.Level > 0 ? ForOneLevel : 0,
        PlayerTypeID = row.Level,
        StartTime = Events.Text(clock.Now),
        EndTime = Events.Text(events.Running(row.Needs, account)?.End ?? ServerDay.EndOfDay(clock.Now)),
    };
}
