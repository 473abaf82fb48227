using Google.Protobuf;

namespace Kavora.Cluster;

/// <summary>A weekly event: its number of spins at its machine wins a prize, once each time that it runs.</summary>
internal sealed class LuckySevens(LuckySevensTable table, Events events, PlayerTable players, Draws draws) : IRoundFollower
{
    private const string Record = "lucky-sevens";

    /// <summary>The spins that still lead to the prize; 0 when it is won or the event does not run.</summary>
    public int SpinsLeft(Account account) => Read(account) is { } state ? table.Spins - state.Spins : 0;

    /// <summary>The week's events; this one shows in its machine, and is over once its prize is won.</summary>
    public Ts.EventList EventsOf(Account account)
    {
        var all = events.List(account);
        var rows = all.EventList_.List;
        var own = rows.First(row => row.Type == Events.LuckySevens);
        own.SlotID = table.Machine;
        if (Read(account) is { } state && state.Spins >= table.Spins)
        {
            rows.Remove(own);
        }

        return all;
    }

    public void Follow(Account account, PlayedRound round, Action<Ts.EnumRequestCmd, IMessage> push)
    {
        if (round.Machine.Id != table.Machine || Read(account) is not { } state || state.Spins >= table.Spins)
        {
            return;
        }

        state.Spins = draws.Text("sevens") is null ? state.Spins + 1 : table.Spins;
        account.Write(Record, state);
        if (state.Spins == table.Spins)
        {
            decimal prize = Coins.Times(players.Stake(account), table.Odds);
            account.Credit(prize);
            push(Ts.EnumRequestCmd.CommandSendEventList, EventsOf(account));
            push(Ts.EnumRequestCmd.CommandSendPlayerGotLucky77, new Ts.PlayerGotLucky77 { WinCoins = Coins.Text(prize) });
        }
    }

    /// <summary>The count of the running event; none between two events.</summary>
    private LuckySevensState? Read(Account account)
    {
        if (events.Running(Events.LuckySevens, account)?.End.ToUnixTimeSeconds() is not { } ends)
        {
            return null;
        }

        var state = account.Read<LuckySevensState>(Record);
        return state.Ends == ends ? state : new LuckySevensState { Ends = ends };
    }
}
