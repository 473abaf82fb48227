namespace Kavora.Games.G001;

/// <summary>The way over the map: 18 points in four stretches, each of treasuries with a building at its end.</summary>
internal static class MapWay
{
    public const int Points = 18;
    private const int Kinds = 5;

    private static readonly int[] Buildings = [3, 7, 12, Points];

    public static bool IsBuilding(int point) => Buildings.Contains(point);

    /// <summary>Place of the building that ends the stretch in which the player stands; the building itself still belongs to it.</summary>
    public static int? StretchOf(int step) => step switch
    {
        0 => Buildings.Length - 1,
        > 0 and < Points => Array.FindIndex(Buildings, building => step <= building),
        _ => null,
    };

    public static int Treasuries(int stretch) => Buildings[stretch] - Start(stretch) - 1;

    /// <summary>Place of the building that the next points lead to, and how many treasuries of its stretch are reached; none on a building.</summary>
    public static (int Stretch, int Reached)? Progress(int step)
    {
        if (step <= 0 || step >= Points || IsBuilding(step))
        {
            return null;
        }

        int stretch = StretchOf(step)!.Value;
        return (stretch, step - Start(stretch));
    }

    /// <summary>The booster of the treasury after this point; none before a building.</summary>
    public static int? BoosterAhead(int step)
    {
        int next = step + 1;
        if (step < 0 || next > Points || IsBuilding(next))
        {
            return null;
        }

        return next - Start(StretchOf(next)!.Value) - 1;
    }

    /// <summary>Which of the five boosters were won.</summary>
    public static bool[] Boosters(int mapItem) => [.. Enumerable.Range(0, Kinds).Select(kind => (mapItem & 1 << kind) != 0)];

    private static int Start(int stretch) => stretch == 0 ? 0 : Buildings[stretch - 1];
}
