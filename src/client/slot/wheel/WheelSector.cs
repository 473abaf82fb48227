namespace Kavora.Client;

/// <summary>What stands on a sector of a wheel, and its colours at the rim and in the middle if they are not those of its place on the wheel.</summary>
public sealed record WheelSector(string Word, (Color Rim, Color Middle)? Colours = null)
{
    public static readonly (Color Rim, Color Middle) Gold = (Color.Hex(0xFFE98A), Color.Hex(0xE89400));
    public static readonly (Color Rim, Color Middle) Orange = (Color.Hex(0xFFB25A), Color.Hex(0xB8500A));
    public static readonly (Color Rim, Color Middle) Pink = (Color.Hex(0xFF7BD0), Color.Hex(0x9A1478));
    public static readonly (Color Rim, Color Middle) Teal = (Color.Hex(0x6FF5EC), Color.Hex(0x087B8C));
    public static readonly (Color Rim, Color Middle) Green = (Color.Hex(0x9BF06A), Color.Hex(0x148A14));
    public static readonly (Color Rim, Color Middle) Blue = (Color.Hex(0x7CC2FF), Color.Hex(0x1444B0));
    public static readonly (Color Rim, Color Middle) Purple = (Color.Hex(0xB98BFF), Color.Hex(0x4A149C));
    public static readonly (Color Rim, Color Middle) Red = (Color.Hex(0xFF7A70), Color.Hex(0xA80C1A));

    private static readonly (Color Rim, Color Middle)[] JackpotColours = [Green, Blue, Purple, Red];

    /// <summary>A sector with a jackpot in its own colour; 0 is the smallest.</summary>
    public static WheelSector Jackpot(int level) => new(JackpotNames.All[level], JackpotColours[level]);

    public static WheelSector Coins(decimal coins) => new(RuleFacts.Text(coins));

    /// <summary>A sector of a painted wheel: a jackpot from 0, a number of free games, or both.</summary>
    public static WheelSector Games(int? jackpot, decimal games) => (jackpot, games) switch
    {
        ({ } level, 0) => Jackpot(level),
        ({ } level, _) => Jackpot(level) with { Word = FormattableString.Invariant($"{Jackpot(level).Word}\n+{games}") },
        _ => new(Wording.Of("slot_free_count", FormattableString.Invariant($"{games}"))),
    };
}
