namespace Kavora.Games.G014;

/// <summary>The round, and the machine's own record as the last reply told it.</summary>
public sealed class G014_GameData(Node node) : RoundData(node)
{
    /// <summary>Replaced whole by every reply.</summary>
    public Gs.G014ExtraInfo extraInfo = new();

    internal void Take(Gs.G014ExtraInfo? info)
    {
        extraInfo = info ?? new Gs.G014ExtraInfo();
        TakePrizes(extraInfo.JpBaseEachPrize, extraInfo.JpRandEachPrize);
    }
}
