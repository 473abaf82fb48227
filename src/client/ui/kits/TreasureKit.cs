namespace Kavora.Client;

/// <summary>A sum of coins looks like what it is worth. Its screen's content names the group "treasure".</summary>
public static class TreasureKit
{
    public const string Greatest = "treasure/chest";

    private static readonly (decimal From, string Picture)[] Sums =
    [
        (5_000_000, Greatest),
        (1_500_000, "treasure/safe"),
        (500_000, "treasure/cart"),
        (250_000, "treasure/barrel"),
        (100_000, "treasure/sack"),
    ];

    public static string Picture(decimal coins)
    {
        foreach (var (from, picture) in Sums)
        {
            if (coins >= from)
            {
                return picture;
            }
        }

        return "treasure/purse";
    }

    /// <summary>Goods of a height that stand with their foot on a point.</summary>
    public static Node Standing(Node on, string picture, float middle, float foot, float height)
    {
        var art = on.World.Art[picture];
        float width = art.Width * height / art.Height;
        return on.Picture(picture, middle - width / 2, foot - height, width).Node.TurnAbout(width / 2, height);
    }
}
