namespace Kavora.Games.G010;

/// <summary>The round, and the machine's own record as the last reply told it.</summary>
public sealed class G010_GameData(Node node) : RoundData(node)
{
    /// <summary>Replaced whole by every reply.</summary>
    public Gs.G010ExtraInfo extraInfo = new();

    internal void Take(Gs.G010ExtraInfo? info)
    {
        extraInfo = info ?? new Gs.G010ExtraInfo();
        TakePrizes(extraInfo.JpBaseEachPrize, extraInfo.JpRandEachPrize);
    }
}
