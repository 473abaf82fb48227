namespace Kavora.Games.G042;

/// <summary>What the cells before a building can win for it, in their order and as the server names it.</summary>
public enum Booster
{
    AddFreeSpin = 0,
    WildMulX2 = 1,
    AddReel = 2,
    AddRow = 3,
    Add100Wild = 4,
}
