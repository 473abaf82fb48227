namespace Kavora.Games.G011;

/// <summary>The round, and the machine's own record as the last reply told it.</summary>
public sealed class G011_GameData(Node node) : RoundData<Gs.G011ExtraInfo>(node)
{
    /// <summary>The last reply carried the record; otherwise an empty one stands in.</summary>
    internal bool HasRecord { get; private set; }

    internal Gs.G011HousePageInfo Houses => extraInfo.HousePageInfo ??= new();

    /// <summary>The average bet of the map's games; a full page of houses has one of its own.</summary>
    public override decimal? AverageBet => ServerNumber.DecimalIn(
        nextGameType == Gs.EnumGameType.GameSuperfree || currentGameType == Gs.EnumGameType.GameSuperfree ? Houses.SfgAvgBetCoins : Houses.MapAvgBetCoins);

    /// <summary>Only replies to spins are sure to tell the houses.</summary>
    public override void Take(Gs.G011ExtraInfo? info)
    {
        HasRecord = info is not null;
        var houses = extraInfo.HousePageInfo;
        base.Take(info);
        extraInfo.HousePageInfo ??= houses;

        // Its free games gain none on the way.
        FreeCount.ExtraRound = 0;
        TakePrizes(extraInfo.JpBaseEachPrize, extraInfo.JpRandEachPrize);
    }
}
