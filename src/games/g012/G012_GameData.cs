namespace Kavora.Games.G012;

/// <summary>The round, and the machine's own record as the last reply told it.</summary>
public sealed partial class G012_GameData(Node node) : RoundData<Gs.G012ExtraInfo>(node)
{
    public int titanexRemainingTimes;

    public override void Take(Gs.G012ExtraInfo? info)
    {
        base.Take(info);
        TakePrizes(extraInfo.JpBaseEachPrize, extraInfo.JpRandEachPrize);
    }
}
