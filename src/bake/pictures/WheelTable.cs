namespace Kavora.Bake;

/// <summary>What the lobby's wheels show: the prizes of their slices, and those among them that carry a key.</summary>
public sealed record WheelTable(WheelTable.Game Roulette)
{
    public const string File = "data/free-coins.json";

    public sealed record Game(List<Wheel> Wheels);

    public sealed record Wheel(List<int> Prizes, List<int> Keys);
}
