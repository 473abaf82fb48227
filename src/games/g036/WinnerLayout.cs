namespace Kavora.Games.G036;

/// <summary>Where the wilds of the Wyrmcrown games stand.</summary>
/// <param name="Picture">One of the machine's own.</param>
/// <param name="Cells">Counted down each reel, from the left.</param>
public sealed record WinnerLayout(string Picture, IReadOnlyList<int> Cells)
{
    private static readonly Dictionary<string, WinnerLayout> ByType = new()
    {
        ["CornersWild"] = new("layout-corners", [0, 3, 16, 19]),
        ["Reel24Wild"] = new("layout-reel24", [4, 5, 6, 7, 12, 13, 14, 15]),
        ["Reel45Wild"] = new("layout-reel45", [12, 13, 14, 15, 16, 17, 18, 19]),
    };

    public static WinnerLayout Of(Gs.G036Battle battle)
    {
        if (ByType.TryGetValue(battle.WinnerType, out var layout))
        {
            return layout;
        }

        App.World.Log.Error("[G036_TopMessageBarManager]沒有extraInfo.Battle.WinnerType的資料");
        return ByType["Reel45Wild"] with { Cells = [] };
    }
}
