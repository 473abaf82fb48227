namespace Kavora.Client;

/// <summary>What tells a greater win from a smaller one before anybody has read its name.</summary>
/// <param name="Title">The key of its words.</param>
/// <param name="Stars">Over the banner; light and coins grow with them.</param>
/// <param name="Rim">Runs round the gold of its letters.</param>
/// <param name="Night">Lies over the machine.</param>
public sealed record WinGrade(string Title, int Stars, uint Rim, Color Night)
{
    /// <summary>All grades of a big win, from the lowest up.</summary>
    public static IReadOnlyList<WinGrade> All { get; } =
    [
        new("slot_win_big", 1, 0x0E8FA0, Color.Hex(0x0B0426, .87f)),
        new("slot_win_huge", 2, 0x7A38D0, Color.Hex(0x1B0540, .87f)),
        new("slot_win_massive", 3, 0xC2379B, Color.Hex(0x38052F, .87f)),
        new("slot_win_apocalyptic", 4, 0xC81432, Color.Hex(0x460410, .87f)),
    ];
}
