namespace Kavora.Client;

/// <summary>How a round's win is shown; with None the amounts decide.</summary>
public enum EnumShowWinType
{
    None = 0,
    BigWin = 1,
    RedRolling = 2,
    WhiteRolling = 3,
}
