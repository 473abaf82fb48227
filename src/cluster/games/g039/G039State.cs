namespace Kavora.Cluster.G039;

/// <summary>What the machine remembers of a player.</summary>
internal sealed class G039State
{
    /// <summary>One card for each bet level that was played, and one that mega games and super games share.</summary>
    public Dictionary<int, BingoCard> Cards { get; set; } = [];

    /// <summary>The level of the paid spin, from 1.</summary>
    public int BetLevel { get; set; }

    /// <summary>Stops of the meter behind the player.</summary>
    public int Lights { get; set; }

    /// <summary>The bets that have won free games since the last station.</summary>
    public BetAverage Bets { get; set; } = new();

    public FreeRounds? Free { get; set; }

    public Gs.EnumGameType FreeKind { get; set; }

    public OpenBingo? Bingo { get; set; }
}
