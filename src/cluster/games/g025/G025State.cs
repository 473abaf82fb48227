using System.Text.Json.Serialization;

namespace Kavora.Cluster.G025;

/// <summary>What the machine remembers of a player.</summary>
internal sealed class G025State : LightWheelState
{
    /// <summary>Each bet has meters of its own, so that none is filled cheaply and blown dearly.</summary>
    public Dictionary<long, TntMeter[]> ByBetLevel { get; set; } = [];

    /// <summary>The bet level of the last paid spin.</summary>
    public long BetLevel { get; set; }

    public TntMeter[] SuperMeters { get; set; } = [];

    /// <summary>The meters of the game under way.</summary>
    [JsonIgnore]
    public TntMeter[] Meters => IsSuper && Free is not null ? SuperMeters : ByBetLevel.GetValueOrDefault(BetLevel, []);
}
