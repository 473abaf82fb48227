namespace Kavora.Games.G007;

/// <summary>The round, and the machine's own record as the last reply told it.</summary>
public sealed class G007_GameData(Node node) : ISlotGameData(node)
{
    /// <summary>Bets at which meter and map work, lowest first.</summary>
    public List<decimal> vecMapFeatureBet = [];

    /// <summary>Replaced whole by every reply.</summary>
    public Gs.G007ExtraInfo extraInfo = new();

    /// <summary>What a free spin stops on, before its bubbles burst.</summary>
    public Gs.ReelScreenTable? currReelScreenInitTable;

    /// <summary>The visible symbols after that.</summary>
    public Gs.ReelScreenTable? currReelScreenScoreTable;

    /// <summary>What each further coin of a jackpot pays in the respin, the smallest first.</summary>
    public List<string> vecVoltarisBaseJp = [];

    /// <summary>What the first one pays, and the jackpot bars show.</summary>
    public List<string> vecVoltarisRandJp = [];

    /// <summary>Prizes that a reply leaves out stay as they were.</summary>
    internal void TakePrizes(Gs.G007ExtraInfo info)
    {
        if (info.JpBaseEachPrize.Count > 0)
        {
            vecVoltarisBaseJp = [.. info.JpBaseEachPrize];
        }

        if (info.JpRandEachPrize.Count > 0)
        {
            vecVoltarisRandJp = [.. info.JpRandEachPrize];
        }
    }
}
