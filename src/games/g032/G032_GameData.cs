namespace Kavora.Games.G032;

/// <summary>The round, and the machine's own record as the last reply told it.</summary>
public sealed class G032_GameData(Node node) : RoundData<Gs.G032ExtraInfo>(node)
{
    public Gs.G032ExtraInfo extraInfo = new();

    /// <summary>Free games that were won on the way are in their count already.</summary>
    public override void Take(Gs.G032ExtraInfo? info)
    {
        extraInfo = info ?? new Gs.G032ExtraInfo();
        extraInfo.FgCommonInfo?.ExtraRound = 0;
        TakePrizes(extraInfo.JpBaseEachPrize, extraInfo.JpRandEachPrize);
    }
}
