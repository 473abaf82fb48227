namespace Kavora.Games.G033;

/// <summary>The round, and the machine's own record as the last reply told it.</summary>
public sealed class G033_GameData(Node node) : RoundData<Gs.G033ExtraInfo>(node)
{
    public Gs.SymbolCollectList? symbolCollectList;
    public Gs.SectionTable? sectionTable;

    public override decimal? AverageBet => BetIn(extraInfo.MapGameAvgbet);

    /// <summary>How often each letter of the word map was collected, by its key. A reply that leaves the map out leaves it as it was; an empty list empties it.</summary>
    internal IDictionary<string, int>? Letters { get; private set; }

    public override void Take(Gs.G033ExtraInfo? info)
    {
        base.Take(info);
        TakePrizes(extraInfo.JpBaseEachPrize, extraInfo.JpRandEachPrize);
        if (progressScreenList is { } screens)
        {
            Letters = screens.List.Count == 0 ? null : screens.List
                .FirstOrDefault(screen => screen.ProgressScreenType == Gs.EnumProgressScreenType.ProgressScreenMapword)
                ?.ProgressScreenMapword?.RunData?.WordCollectNowMap ?? Letters;
        }
    }
}
