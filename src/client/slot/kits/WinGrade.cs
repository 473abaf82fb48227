namespace Kavora.Client;

/// <summary>What tells a greater win from a smaller one before anybody has read its name.</summary>
/// <param name="Title">The key of its words.</param>
/// <param name="Stars">Over the banner; light and coins grow with them.</param>
/// <param name="Rim">Runs round the gold of its letters.</param>
/// <param name="Night">Lies over the machine.</param>
public sealed record WinGrade(string Title, int Stars, uint Rim, Color Night)
{
    /// <summary>From the lowest up.</summary>
    public static IReadOnlyList<WinGrade> All { get; } =
    [
        new("slot_win_big", 1, 0x0E8FA0, Color.Hex(0x12062E, .3f)),
        new("slot_win_huge", 2, 0x7A38D0, Color.Hex(0x2E0A5E, .33f)),
        new("slot_win_massive", 3, 0xC2379B, Color.Hex(0x6A0A58, .36f)),
        new("slot_win_apocalyptic", 4, 0xC81432, Color.Hex(0x82081C, .4f)),
    ];
}
