namespace Kavora.Games.G011;

/// <summary>A page of the village: whose it is, its houses, and the reels of its super free games.</summary>
internal sealed record VillagePage(string Key, string House, int Sets, int[] WildReels)
{
    public static readonly VillagePage[] All =
    [
        new("princess", "house-1-cottage", 2, [1, 3]),
        new("prince", "house-2-mill", 3, [1, 3]),
        new("queen", "house-3-inn", 3, [2, 3, 4]),
        new("king", "house-4-manor", 4, [1, 2, 3, 4]),
    ];

    public string NameKey => "g011_" + Key;

    public string Name => Wording.Of(NameKey);

    public FreeLayout Layout => new(Sets, CellColumns.Rows, WildReels);

    /// <summary>The page of the last purchase.</summary>
    public static VillagePage Of(Gs.G011HousePageInfo houses) => All[houses.PlayerInputInfo.TargetPage - 1];
}
