namespace Kavora.Games.G008;

/// <summary>The round, and the machine's own record as the last reply told it.</summary>
public sealed partial class G008_GameData(Node node) : RoundData<Gs.G008ExtraInfo>(node)
{
    public int voltarisRemainingTimes;

    public override void Take(Gs.G008ExtraInfo? info)
    {
        base.Take(info);
        TakePrizes(extraInfo.JpBaseEachPrize, extraInfo.JpRandEachPrize);
    }
}
