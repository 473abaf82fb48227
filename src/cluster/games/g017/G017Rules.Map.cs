namespace Kavora.Cluster.G017;

/// <summary>The way along which coins lead: every fifth point is a forge house, the others hold an ingot.</summary>
internal sealed partial class G017Rules
{
    private void FillMeter(Round round, G017State own, int coins)
    {
        var map = _table.Map;
        if (round.Draws.Forced("step") is { } step)
        {
            own.Way = [.. Enumerable.Repeat(round.Bet * map.IngotOdds[0], step)];
        }

        own.Bets.Add(round.Bet);
        int full = round.NextStep(map.Meter);
        own.Meter = round.Draws.Happens("meter", oneIn: 0) ? full : own.Meter + coins;
        if (own.Meter >= full)
        {
            own.IsPointDue = true;
            own.Way.Add(0);
            (own.MapBet, own.Bets) = (own.Bets.Or(round.Bet), new BetAverage());
        }
    }

    private void OpenIngot(Round round, G017State own)
    {
        var map = _table.Map;
        LeavePoint(round, own);
        own.Way[^1] = Coins.Times(own.MapBet, map.IngotOdds[round.Draws.Weighted("ingot", map.IngotWeights)]);
        round.AtAverage(own.MapBet);
        round.Offer(Gs.EnumCollectGameType.CollectG017Wheel, own.Way[^1], paidApart: false);
    }

    /// <summary>The first request only opens the door.</summary>
    private void VisitBuilding(Round round, G017State own)
    {
        round.AtAverage(own.MapBet);
        if (own.Floors.Count > 0)
        {
            Pick(round, own);
            return;
        }

        // Long meters from before they were shortened have led some past the last building, and they wait at the start: they visit the first.
        var map = _table.Map;
        int building = Math.Max(0, (own.Way.Count / BuildingEvery) - 1);
        LeavePoint(round, own);
        own.Floors = Floor.Draw(map.Floors, round.Draws, own.MapBet * map.Buildings[building]);
    }

    private void LeavePoint(Round round, G017State own) => (own.IsPointDue, own.Meter) = (false, round.TakeStep(own.Meter, _table.Map.Meter));

    private static void Pick(Round round, G017State own)
    {
        var floor = own.Floors.First(floor => floor.Picked == 0);
        int coin = round.Input.PyrelleSgInput?.Pos ?? 1;
        if (coin < 1 || coin > floor.Prizes.Count)
        {
            throw new Refusal(Cs.EnumErrorCode.RequestParamInvalid, $"The floor has no coin {coin}.");
        }

        floor.Picked = coin;
        if (floor == own.Floors[^1])
        {
            round.Offer(Gs.EnumCollectGameType.CollectG017SuperGame, floor.Total, paidApart: false);
        }
    }
}
