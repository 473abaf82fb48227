namespace Kavora.Cluster;

/// <summary>What the points of the map can hold that are no buildings.</summary>
internal abstract partial class CoinMapRules<TState>
{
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
        decimal bet = round.AtAverage(MapBet(round));
        round.Show(window);
        if (pay is { } line)
        {
            round.Lead(Own(round).Next);
            round.Offer(collect, machine.PaysFor(bet)[line], paidApart: false);
        }
    }
}
