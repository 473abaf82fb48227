namespace Kavora.Games.G001;

/// <summary>The round, and the machine's own record as the last reply told it.</summary>
public sealed class G001_GameData(Node node) : RoundData(node)
{
    /// <summary>Bets at which meter and map work, lowest first.</summary>
    public List<decimal> vecMapFeatureBet => FeatureBets;

    /// <summary>Replaced whole by every reply.</summary>
    public Gs.PelloranExtraInfo extraInfo = new();
}
