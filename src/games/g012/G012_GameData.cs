namespace Kavora.Games.G012;

/// <summary>The round, and the machine's own record as the last reply told it.</summary>
public sealed partial class G012_GameData(Node node) : RoundData<Gs.G012ExtraInfo>(node)
{
    /// <summary>The machine's own record, replaced whole by every reply.</summary>
    public Gs.G012ExtraInfo extraInfo = new();

    public int titanexRemainingTimes;

    public override void Take(Gs.G012ExtraInfo? info)
    {
        extraInfo = info ?? new Gs.G012ExtraInfo();
        TakePrizes(extraInfo.JpBaseEachPrize, extraInfo.JpRandEachPrize);
    }
}
