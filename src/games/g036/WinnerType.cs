namespace Kavora.Games.G036;

/// <summary>Where the wilds of the Wyrmcrown games stand.</summary>
/// <param name="Picture">One of the machine's own.</param>
/// <param name="Wilds">How many the boards tell of.</param>
/// <param name="Cells">Counted down each reel, from the left.</param>
public sealed record WinnerType(string Picture, int Wilds, IReadOnlyList<int> Cells)
{
    private static readonly Dictionary<string, WinnerType> ByName = new()
    {
        ["CornersWild"] = new("layout-corners", 4, [0, 3, 16, 19]),
        ["Reel24Wild"] = new("layout-reel24", 8, [4, 5, 6, 7, 12, 13, 14, 15]),
        ["Reel45Wild"] = new("layout-reel45", 8, [12, 13, 14, 15, 16, 17, 18, 19]),
    };

    /// <summary>A type that nobody knows shows no wilds on the reels.</summary>
    public static WinnerType Of(Gs.G036Battle battle)
    {
        if (ByName.TryGetValue(battle.WinnerType, out var type))
        {
            return type;
        }

        App.World.Log.Error("[G036_TopMessageBarManager]沒有extraInfo.Battle.WinnerType的資料");
        return ByName["Reel45Wild"] with { Cells = [] };
    }
}
