using Booster = Pb.GsProtocol.PelloranExtraInfo.Types.EnumMapItemType;

namespace Kavora.Cluster.G001;

/// <summary>The walk over 18 points: treasuries give boosters, the building at the end of a stretch uses them.</summary>
internal sealed class MapWalk
{
    private const int LastPoint = 18;

    private static readonly int[] Buildings = [3, 7, 12, LastPoint];

    /// <summary>The last point reached, 0 to 17.</summary>
    public int Step { get; set; }

    public int Boosters { get; set; }

    public BetAverage Bets { get; set; } = new();

    public bool IsBuildingAhead => Buildings.Contains(Step + 1);

    /// <summary>The place of the building ahead, from 0 on.</summary>
    public int Building => Array.IndexOf(Buildings, Step + 1);

    /// <summary>What a pig pays in the building ahead, in average bets.</summary>
    public int PigTimes => Building + 2 + (Has(Booster.ItemIncreaseCoins) ? 1 : 0);

    public bool Has(Booster booster) => (Boosters & (int)booster) != 0;

    public void OpenTreasury(bool withBooster)
    {
        if (withBooster)
        {
            int placeInStretch = Step - Buildings.LastOrDefault(point => point <= Step);
            Boosters |= 1 << placeInStretch;
        }

        Step++;
    }

    public void LeaveBuilding()
    {
        Step = (Step + 1) % LastPoint;
        Boosters = 0;
        Bets = BetAverage.Of(Bets.Or(0), Math.Min(Bets.Count, 1));
    }
}
