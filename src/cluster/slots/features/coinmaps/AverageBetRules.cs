namespace Kavora.Cluster;

/// <summary>A machine whose map pays by the average of the bets that have led to each point.</summary>
internal abstract class AverageBetRules<TState>(CoinMapTable table, int wild) : CoinMapRules<TState>(table, wild)
    where TState : AverageBetState, new()
{
    protected override void Collect(Round round, TState own, Gs.EnumCollectGameType kind)
    {
        if (kind == Gs.EnumCollectGameType.CollectNone ? own.SuperFree is not null : kind != RespinCollect)
        {
            own.Bets = BetAverage.Of(MapBet(round));
        }

        base.Collect(round, own, kind);
    }

    protected override decimal MapBet(Round round) => Own(round).Bets.Or(round.FeatureBet);

    protected override void Count(Round round) => Own(round).Bets.Add(round.Bet);

    /// <summary>Turns the wheel of a point of the map and offers its win.</summary>
    protected (IEnumerable<string> Prizes, int Segment, bool IsAll) Turn(Round round, MapWheelRow wheel, Gs.EnumCollectGameType collect)
    {
        var prizes = wheel.Odds.Select(odds => Coins.Times(MapBet(round), odds)).ToList();
        prizes.Add(prizes.Sum());
        int segment = round.Draws.Weighted("wheel", wheel.Weights);
        round.AtAverage(MapBet(round));
        round.Lead(Own(round).Next);
        round.Offer(collect, prizes[segment], paidApart: false);
        return (prizes.Select(Coins.Text), segment, segment == wheel.Odds.Count);
    }

    /// <summary>Spins the classic machine of a point of the map, which goes on until it wins.</summary>
    protected void SpinClassic(Round round, ClassicReels machine, Gs.EnumCollectGameType collect)
    {
        var (window, pay) = machine.Spin(round.Draws);
        round.Show(window);
        if (pay is { } line)
        {
            round.Lead(Own(round).Next);
            round.Offer(collect, machine.PaysFor(round.AtAverage(MapBet(round)))[line], paidApart: false);
        }
    }
}
