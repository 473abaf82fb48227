namespace Kavora.Games.G008;

/// <summary>The round, and the machine's own record as the last reply told it.</summary>
public sealed partial class G008_GameData(Node node) : RoundData<Gs.G008ExtraInfo>(node)
{
    /// <summary>The machine's own record, replaced whole by every reply.</summary>
    public Gs.G008ExtraInfo extraInfo = new();

    public int voltarisRemainingTimes;

    public override void Take(Gs.G008ExtraInfo? info)
    {
        extraInfo = info ?? new Gs.G008ExtraInfo();
        TakePrizes(extraInfo.JpBaseEachPrize, extraInfo.JpRandEachPrize);
    }
}
