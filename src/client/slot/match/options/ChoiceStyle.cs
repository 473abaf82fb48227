namespace Kavora.Client;

/// <summary>How a machine's choice of free games looks, sounds and takes its time, in seconds.</summary>
public sealed record ChoiceStyle
{
    /// <summary>The option whose numbers are drawn. It is taken for a player who does not choose.</summary>
    public required int Mystery { get; init; }

    public required string Sky { get; init; }

    /// <summary>The figure that presents the choice.</summary>
    public required string Host { get; init; }

    /// <summary>What the wilds look like.</summary>
    public required string Wild { get; init; }

    public required float ChoosesItselfAfter { get; init; }

    public required float GamesRoll { get; init; }

    /// <summary>The wilds roll on for so long after the games.</summary>
    public required float WildsRollOn { get; init; }

    /// <summary>From a chosen card to its numbers on the bar.</summary>
    public required float Opens { get; init; }

    public required float PowerNotice { get; init; }

    public required float ResultStays { get; init; }

    public required AudioSourceCtrl Music { get; init; }

    public required AudioSourceCtrl Rolls { get; init; }

    public required AudioSourceCtrl RollStops { get; init; }

    /// <summary>Numbers come on the bar.</summary>
    public required AudioSourceCtrl Shows { get; init; }

    public required AudioSourceCtrl Power { get; init; }

    /// <summary>What the further step has drawn arrives on the bar.</summary>
    public required AudioSourceCtrl Adds { get; init; }
}
