using Google.Protobuf;

namespace Kavora.Cluster;

/// <summary>Gives back a part of the bets, by a weekly event and by items. What has ended is paid at the next entry of the lobby.</summary>
internal sealed class CashBack(CashBackTable table, Events events, PlayerTable players, IServerClock clock) : IRoundFollower
{
    private const string Key = "cash-back";
    private const string ItemKey = "CashBack";
    private const long SecondsOfHour = 3600;

    /// <summary>Settle times are counted in the servers' own zone.</summary>
    private const long ZoneSeconds = 4 * SecondsOfHour;

    private long Now => clock.Now.ToUnixTimeSeconds();

    public void Follow(Account account, PlayedRound round, Action<Ts.EnumRequestCmd, IMessage> push)
    {
        var state = Read(account);
        if (events.Running(Events.CashBack, clock.Now) is var (row, _))
        {
            state.Event.Add(round.Bet, row.Rate);
        }

        bool hasItem = state.Item.RunsAt(Now);
        if (hasItem)
        {
            state.Item.Add(round.Bet, table.ItemRate);
        }

        account.Write(Key, state);
        if (Record(account, state.Event) is { } record)
        {
            push(Ts.EnumRequestCmd.CommandSendPlayerCashBack, record);
        }

        if (hasItem)
        {
            push(Ts.EnumRequestCmd.CommandSendPlayerItemStatus, Items(state.Item));
        }
    }

    /// <summary>How the shop names an item: with its rate in hundredths of a percent and its hours.</summary>
    public string ItemName(int hours) => $"{ItemKey}_{table.ItemRate}_{hours}";

    /// <summary>Gives the player the shop's cash-back item. A second one makes the first last longer and bring back more.</summary>
    public void GiveItem(Account account, int hours)
    {
        var state = Read(account);
        var item = New(account, Now);
        if (state.Item.RunsAt(Now))
        {
            state.Item.Limit += item.Limit;
        }
        else
        {
            state.Item = item;
        }

        state.Item.Ends += hours * SecondsOfHour;
        account.Write(Key, state);
    }

    public void Pay(Account account)
    {
        var state = Read(account);
        if (state.Owed > 0)
        {
            account.Credit(state.Owed);
            state.Owed = 0;
        }

        account.Write(Key, state);
    }

    public Ts.SettleCashBackResponse Settle(PlayerRequest player)
    {
        var state = Read(player.Account);
        if (state.Event.Ends > Now + IServerClock.Tolerance)
        {
            throw new Refusal(Cs.EnumErrorCode.SettlePlayerCashBackTooEarly, "The cash-back event still runs.");
        }

        state.Owed += state.Event.Take();
        player.Account.Write(Key, state);
        return new Ts.SettleCashBackResponse { Timestamp = Now };
    }

    /// <summary>
    /// What clients show of the cash back; null while there is nothing to settle and no event. The limit that it tells holds for the whole event.
    /// </summary>
    public Ts.PlayerCashBack? Record(Account account)
    {
        var state = Read(account);
        account.Write(Key, state);
        return Record(account, state.Event);
    }

    private Ts.PlayerCashBack? Record(Account account, CashBackShare share)
    {
        if (events.Running(Events.CashBack, clock.Now) is not var (row, _))
        {
            return null;
        }

        return new Ts.PlayerCashBack
        {
            PlayerID = account.Id,
            Start = share.Bet > 0,
            BetCoins = Coins.Text(share.Bet),
            Rate = row.Rate,
            EventID = row.Id,
            Reward = Coins.Text(share.Reward),
            Limit = Coins.Text(share.Limit),
            SettleTime = share.Ends - ZoneSeconds,
            ExpiredTime = share.Ends,
        };
    }

    public Ts.PlayerItemStatus Items(Account account)
    {
        var state = Read(account);
        account.Write(Key, state);
        return Items(state.Item);
    }

    private Ts.PlayerItemStatus Items(CashBackShare share)
    {
        var status = new Ts.PlayerItemStatus();
        if (share.RunsAt(Now))
        {
            var items = new Ts.PlayerItemCashBack();
            items.Body[1] = new Ts.PlayerItemCashBackInfo
            {
                IsEnable = true,
                BackRate = table.ItemRate,
                BackExpireTime = (ulong)share.EndsBy(Now),
                BackCoins = Coins.Text(share.Reward),
                BackLimit = Coins.Text(share.Limit),
            };
            status.Body[ItemKey] = new Ts.PlayerItemPack { CashBack = items };
        }

        return status;
    }

    /// <summary>What has ended meanwhile is owed, and a new event has begun.</summary>
    private CashBackState Read(Account account)
    {
        var state = account.Read<CashBackState>(Key);
        long? eventEnds = events.Running(Events.CashBack, clock.Now)?.End.ToUnixTimeSeconds();
        if (state.Event.Ends != eventEnds)
        {
            state.Owed += state.Event.Take();
            state.Event = eventEnds is { } ends ? New(account, ends) : state.Event;
        }

        state.Item.Earliest = Math.Min(state.Item.Earliest, Now);
        if (!state.Item.RunsAt(Now))
        {
            state.Owed += state.Item.Take();
        }

        return state;
    }

    private CashBackShare New(Account account, long ends) => new()
    {
        Begins = Now,
        Earliest = Now,
        Ends = ends,
        Limit = Coins.Times(players.Stake(account), table.LimitOdds),
    };
}
