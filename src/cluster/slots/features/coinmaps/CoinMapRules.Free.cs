namespace Kavora.Cluster;

/// <summary>Free games, and the super free games of the buildings.</summary>
internal abstract partial class CoinMapRules<TState>
{
    protected static Gs.CommonFreeGameInfo? RoundsOf(Round round, TState own) =>
        own.Rounds?.ToMessage(round, own.SuperFree is null ? Gs.EnumGameType.GameFree : Gs.EnumGameType.GameSuperfree);

    /// <summary>Clients add the scatters' pay themselves when the free game follows at once. Where it is false, it is part of the spin's win.</summary>
    protected virtual bool ScattersPayApart => true;

    protected void WinFreeGames(Round round, TState own, Window window)
    {
        bool isTold = !ScattersPayApart || own.Ahead.Count > 0;
        if (own.Free is null)
        {
            own.Ahead.Add(Gs.EnumGameType.GameFree);
        }
        else
        {
            own.Free.Extra = _table.Free.MoreGames;
        }

        var scatters = window.All(Scatter);
        decimal coins = Coins.Times(round.Bet, _table.Free.OddsOf(scatters.Points.Count));
        round.Trigger(Gs.EnumGameType.GameFree, scatters, coins);
        own.Trigger = round.Triggers;
        if (isTold)
        {
            round.Win(coins);
        }
        else
        {
            round.WinUnsaid(coins);
        }

        round.LightScatters();
    }

    private static void RepeatTrigger(Round round, TState own)
    {
        bool isAhead = own.Ahead.Contains(Gs.EnumGameType.GameFree);
        if (round.Playing is not (Gs.EnumGameType.GameBase or Gs.EnumGameType.GameFree) && (isAhead || own.Free is { Extra: > 0 }))
        {
            round.RepeatTriggers(isAhead ? Gs.EnumGameType.GameBase : Gs.EnumGameType.GameFree, own.Trigger);
        }
    }

    protected virtual void SpinSuperFree(Round round, TState own)
    {
        own.SuperFree!.Begin();
        int building = BuildingOf(own);
        own.WildOdds = _table.SuperFree.WildOdds[building][round.Draws.Weighted("odds", _table.SuperFree.Weights[building])];
        var window = StopReels(round, own);
        Show(round, window);
        own.SuperFree.Keep(round);
        round.Pay([.. _pays.Find(window).Select(hit => hit with { Odds = hit.Odds * own.WildOdds })], round.AtAverage(MapBet(round)));
        EndSuperFree(round, own);
    }

    /// <summary>After the last super free game its total is collected, before whatever follows.</summary>
    protected static void EndSuperFree(Round round, TState own)
    {
        if (own.SuperFree!.IsOver)
        {
            round.EndFeature();
            round.Lead(own.Next);
        }
    }

    /// <summary>The draw "games" shortens the free games that are played.</summary>
    protected static void TakeForcedGames(Round round, TState own)
    {
        if (own.Rounds is { } rounds)
        {
            rounds.Total = round.Draws.Forced("games") ?? rounds.Total;
        }
    }

    /// <summary>In super free games the middle reel is wild. No games end below their least win.</summary>
    private Window StopReels(Round round, TState own)
    {
        Window window;
        do
        {
            window = StripsOf(round.Playing).Stop(round.Draws);
            for (int row = 0; own.SuperFree is not null && row < Rows; row++)
            {
                window[WildReel, row] = _wild;
            }
        }
        while (own.Rounds?.Takes(_pays.Find(window).Sum(hit => hit.Odds) * (own.SuperFree is null ? 1 : own.WildOdds)) == false);

        return window;
    }
}
