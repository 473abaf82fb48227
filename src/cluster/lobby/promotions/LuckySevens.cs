using Google.Protobuf;

namespace Kavora.Cluster;

/// <summary>A weekly event: its number of spins at its machine wins a prize, once each time that it runs.</summary>
internal sealed class LuckySevens : IRoundFollower
{
    private const string Record = "lucky-sevens";

    private readonly LuckySevensTable _table;
    private readonly Events _events;
    private readonly PlayerTable _players;
    private readonly Draws _draws;

    public LuckySevens(LuckySevensTable table, Events events, PlayerTable players, Draws draws)
    {
        _table = table;
        _events = events;
        _players = players;
        _draws = draws;
    }

    /// <summary>0 when the prize is won or the event does not run.</summary>
    public int SpinsLeft(Account account) => Read(account) is { } state ? _table.Spins - state.Spins : 0;

    public decimal Prize(Account account) => Coins.Times(_players.FeatureBet(account.Level), _table.Odds);

    public void Follow(Account account, PlayedRound round, Action<Ts.EnumRequestCmd, IMessage> push)
    {
        if (round.Machine.Id != _table.Machine || Read(account) is not { } state || state.Spins >= _table.Spins)
        {
            return;
        }

        state.Spins = _draws.Text("sevens") is null ? state.Spins + 1 : _table.Spins;
        account.Write(Record, state);
        if (state.Spins == _table.Spins)
        {
            var prize = Prize(account);
            account.Credit(prize);
            push(Ts.EnumRequestCmd.CommandSendPlayerGotLucky77, new Ts.PlayerGotLucky77 { WinCoins = Coins.Text(prize) });
        }
    }

    /// <summary>The count of the running event; none between two events.</summary>
    private LuckySevensState? Read(Account account)
    {
        if (_events.Running(Events.LuckySevens)?.End.ToUnixTimeSeconds() is not { } ends)
        {
            return null;
        }

        var state = account.Read<LuckySevensState>(Record);
        return state.Ends == ends ? state : new LuckySevensState { Ends = ends };
    }
}
