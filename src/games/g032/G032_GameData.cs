namespace Kavora.Games.G032;

/// <summary>The round, and the machine's own record as the last reply told it.</summary>
public sealed class G032_GameData(Node node) : RoundData<Gs.G032ExtraInfo>(node)
{
    /// <summary>Free games that were won on the way are in their count already.</summary>
    public override void Take(Gs.G032ExtraInfo? info)
    {
        base.Take(info);
        FreeCount.ExtraRound = 0;
        TakePrizes(extraInfo.JpBaseEachPrize, extraInfo.JpRandEachPrize);
    }
}
