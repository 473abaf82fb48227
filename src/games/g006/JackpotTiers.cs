namespace Kavora.Games.G006;

/// <summary>The five jackpots from the smallest on, in the colours of their bars.</summary>
internal static class JackpotTiers
{
    public static readonly string[] Names = ["MINI", "MINOR", "MAJOR", "MEGA", "GRAND"];

    public static readonly (Color Rim, Color Middle)[] Colours =
    [
        (Color.Hex(0x5FD043), Color.Hex(0x146A28)),
        (Color.Hex(0x4D9BFF), Color.Hex(0x1C3CA0)),
        (Color.Hex(0xA768FF), Color.Hex(0x4A149C)),
        (Color.Hex(0xFF9A2A), Color.Hex(0xCC4A0C)),
        (Color.Hex(0xF83848), Color.Hex(0x8A0C2C)),
    ];

    /// <summary>What the odds wheel can give; the greater, the warmer its colour.</summary>
    public static readonly uint[] Odds = [1, 2, 3, 5, 10];
}
