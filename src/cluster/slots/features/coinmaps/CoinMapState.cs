using System.Text.Json.Serialization;

namespace Kavora.Cluster;

/// <summary>What a machine with a coin meter and a map remembers of a player.</summary>
internal class CoinMapState
{
    public int Meter { get; set; }

    /// <summary>The bets that have filled the meter since the last point of the map.</summary>
    public BetAverage Bets { get; set; } = new();

    /// <summary>The point of the map that was reached last, 0 to 20.</summary>
    public int MapStep { get; set; }

    /// <summary>Features that were won and have not begun, in the order in which they are played.</summary>
    public List<Gs.EnumGameType> Ahead { get; set; } = [];

    /// <summary>The free game. Other features may interrupt it.</summary>
    public FreeRounds? Free { get; set; }

    public FreeRounds? SuperFree { get; set; }

    public int WildOdds { get; set; }

    /// <summary>What won the free games that have not been shown yet.</summary>
    public byte[] Trigger { get; set; } = [];

    public CoinBoard? Board { get; set; }

    /// <summary>The count that is shown.</summary>
    [JsonIgnore]
    public FreeRounds? Rounds => SuperFree ?? Free;

    [JsonIgnore]
    public Gs.EnumGameType Next =>
        Ahead.Count > 0 ? Ahead[0]
        : Free is { IsOver: false } ? Gs.EnumGameType.GameFree
        : Gs.EnumGameType.GameBase;
}
