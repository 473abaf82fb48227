namespace Kavora.Cluster.G007;

/// <summary>The numbers of the machine. Odds are multiples of the bet.</summary>
internal sealed record G007Table(
    MachineFacts Facts,
    IReadOnlyList<SymbolRow> Symbols,
    IReadOnlyList<CoinRow> Coins,
    RespinRow Respin,
    FreeRow Free,
    int Meter,
    WheelRow Wheel,
    SuperFreeRow SuperFree);
