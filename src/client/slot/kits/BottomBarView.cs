namespace Kavora.Client;

/// <summary>What the logic of a machine's bottom bar needs. One of the three faces of the spin button is shown at a time.</summary>
public sealed record BottomBarView
{
    public required Node Node { get; init; }

    /// <summary>The bet and its buttons; the free games' panel takes their place.</summary>
    public required Node Bets { get; init; }

    public required Node Free { get; init; }

    public required Label FreeTimes { get; init; }

    public required Label FreeBet { get; init; }

    public required Label Bet { get; init; }

    public required Label Win { get; init; }

    public required Button Less { get; init; }

    public required Button More { get; init; }

    public required Button MaxBet { get; init; }

    public required Button Spin { get; init; }

    public required Node SpinFace { get; init; }

    /// <summary>The sign that a long press offers automatic spins.</summary>
    public required Node HoldSign { get; init; }

    public required Node StopFace { get; init; }

    public required Node AutoFace { get; init; }

    /// <summary>Spins that are left, on the automatic face.</summary>
    public required Label AutoCount { get; init; }
}
