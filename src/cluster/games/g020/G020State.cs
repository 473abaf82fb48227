using System.Text.Json.Serialization;

namespace Kavora.Cluster.G020;

/// <summary>What the machine remembers of a player.</summary>
internal sealed class G020State
{
    /// <summary>The lamps that are lit, without that of the free games under way.</summary>
    public int Meter { get; set; }

    public BetAverage Bets { get; set; } = new();

    public FreeRun? Free { get; set; }

    public WheelRun? Wheel { get; set; }

    /// <summary>What is played once the wheels are over.</summary>
    [JsonIgnore]
    public Gs.EnumGameType Next =>
        Free is not { Rounds.IsOver: false } ? Gs.EnumGameType.GameBase
        : Free.Opened.Count < Free.Removed.Count ? Gs.EnumGameType.GameNextDeSymbol
        : Free.Grade;
}
