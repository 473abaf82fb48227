namespace Kavora.Games.G031;

/// <summary>The round, and the machine's own record as the last reply told it.</summary>
public sealed class G031_GameData(Node node) : RoundData<Gs.G031ExtraInfo>(node)
{
    public override void Take(Gs.G031ExtraInfo? info)
    {
        base.Take(info);
        TakePrizes(extraInfo.JpEachPrize, extraInfo.JpEachPrize);
    }
}
