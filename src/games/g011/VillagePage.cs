namespace Kavora.Games.G011;

/// <summary>A page of the village: whose it is, its houses, the dye of its land and what stands in the middle.</summary>
internal sealed record VillagePage(string Key, string House, string Dye, string Landmark)
{
    public static readonly VillagePage[] All =
    [
        new("princess", "house-1-cottage", "-spring", "mark-fountain"),
        new("prince", "house-2-mill", "-summer", "mark-target"),
        new("queen", "house-3-inn", "", "mark-hive"),
        new("king", "house-4-manor", "-dusk", "mark-statue"),
    ];

    public string NameKey => "g011_" + Key;

    public string Name => Wording.Of(NameKey);

    /// <summary>The page of the last purchase.</summary>
    public static VillagePage Of(Gs.G011HousePageInfo houses) => All[houses.PlayerInputInfo.TargetPage - 1];

    /// <summary>The reels of the page's super free games.</summary>
    public FreeLayout Layout(SlotTheme theme)
    {
        return new FreeLayout(Numbers("sets")[0], CellColumns.Rows, Numbers("wildReels"));

        int[] Numbers(string what) =>
            [.. theme.World.Art.Facts(theme.Game).Numbers(FormattableString.Invariant($"pages.{Array.IndexOf(All, this)}.{what}")).Select(decimal.ToInt32)];
    }
}
