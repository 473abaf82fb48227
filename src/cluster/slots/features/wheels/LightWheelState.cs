using System.Text.Json.Serialization;

namespace Kavora.Cluster;

/// <summary>What a machine with a wheel and a super wheel remembers of a player.</summary>
internal class LightWheelState
{
    public const int AllLights = 10;

    /// <summary>The lamps that are lit: one for each wheel that was won, the one under way too.</summary>
    public int Lights { get; set; }

    public BetAverage Bets { get; set; } = new();

    public FreeRounds? Free { get; set; }

    /// <summary>The super wheel or its games are under way.</summary>
    [JsonIgnore]
    public bool IsSuper => Lights == AllLights;

    [JsonIgnore]
    public Gs.EnumGameType FreeKind => IsSuper ? Gs.EnumGameType.GameSuperfree : Gs.EnumGameType.GameFree;

    /// <summary>What the reels play next.</summary>
    [JsonIgnore]
    public Gs.EnumGameType OnReels => Free is { IsOver: false } ? FreeKind : Gs.EnumGameType.GameBase;
}
