namespace Kavora.Games.G021;

/// <summary>The round, and the machine's own record as the last reply told it.</summary>
public sealed class G021_GameData(Node node) : RoundData(node)
{
    /// <summary>Replaced whole by every reply.</summary>
    public Gs.G021ExtraInfo extraInfo = new();

    internal void Take(Gs.G021ExtraInfo? info)
    {
        extraInfo = info ?? new Gs.G021ExtraInfo();
        TakePrizes(extraInfo.JpBaseEachPrize, extraInfo.JpRandEachPrize);
    }
}
