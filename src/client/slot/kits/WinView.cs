namespace Kavora.Client;

/// <summary>What the logic of a big win needs.</summary>
public sealed record WinView
{
    public required Node Node { get; init; }

    /// <summary>Glow and beams behind the banner.</summary>
    public required Node Light { get; init; }

    /// <summary>Banner, figure and number. They shrink towards the bar's total.</summary>
    public required Node Words { get; init; }

    /// <summary>The letters of the banner as single objects, so that they can drop in one by one; spelt anew when the language has changed.</summary>
    public required Func<Node[]> Letters { get; init; }

    public required Node[] Stars { get; init; }

    public required Label Number { get; init; }

    /// <summary>The machine's own figure, which jumps up behind the banner; null in a machine without one.</summary>
    public required Node? Figure { get; init; }

    /// <summary>Light that is over before the win goes.</summary>
    public required Node Flash { get; init; }

    public required OneShot Ring { get; init; }

    /// <summary>The coins: a fountain behind the banner, and large ones that fall at both sides.</summary>
    public required Particles[] Coins { get; init; }
}
