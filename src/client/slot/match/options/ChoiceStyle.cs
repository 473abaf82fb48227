namespace Kavora.Client;

/// <summary>How a machine's choice of free games looks, sounds and takes its time, in seconds.</summary>
public sealed record ChoiceStyle
{
    /// <summary>What stands on the five cards. The mystery is taken for a player who does not choose.</summary>
    public required FreeOption[] Printed { get; init; }

    /// <summary>Makes a card on its place.</summary>
    public required Func<Node, CardArt, FreeOption, OptionCard> Card { get; init; }

    /// <summary>What the wilds look like.</summary>
    public required string Wild { get; init; }

    /// <summary>Seconds until the cards can be pressed.</summary>
    public required float OpensIn { get; init; }

    public required float PowerNotice { get; init; }

    public required AudioSourceCtrl Music { get; init; }

    public required AudioSourceCtrl Power { get; init; }
}
