using System.Text.Json.Serialization;

namespace Kavora.Cluster.G041;

/// <summary>What the machine remembers of a player.</summary>
internal sealed class G041State : LightWheelState
{
    /// <summary>For each bet the wilds of the four colours, blue first.</summary>
    public Dictionary<int, int[]> Wilds { get; set; } = [];

    /// <summary>The bet level of the last paid spin.</summary>
    public int BetLevel { get; set; } = 1;

    /// <summary>The colour of the wheel and the free games under way, 2 to 4; else 0.</summary>
    public int Colour { get; set; }

    /// <summary>The cells that have opened the wheel of this round, as a message; none of them where a full panel has.</summary>
    public byte[]? Lanterns { get; set; }

    /// <summary>The tag of the slice that the wheel has stopped on.</summary>
    public string? Boost { get; set; }

    [JsonIgnore]
    public Gs.EnumGameType WheelKind => IsSuper ? Gs.EnumGameType.GameSuper : Gs.EnumGameType.GameWheel;

    /// <summary>The wilds that this step has thrown, by colour.</summary>
    [JsonIgnore]
    public int[] Thrown { get; set; } = new int[4];

    /// <summary>The wilds of the bet that is played.</summary>
    [JsonIgnore]
    public int[] Panels => Wilds[BetLevel];
}
