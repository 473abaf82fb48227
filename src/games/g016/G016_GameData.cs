namespace Kavora.Games.G016;

/// <summary>The round, and the machine's own record as the last reply told it.</summary>
public sealed class G016_GameData(Node node)
    : RoundData<Gs.G016ExtraInfo>(node, new() { FgExtraInfo = new(), ProgressCoins = new(), MapInfo = new() }), IRoad
{
    public MapPlan Plan { get; } = new(
        "g016_map", "treasury", (2, "building-1-tea"), (7, "building-2-gate"), (13, "building-3-pagoda"), (20, "building-4-castle"));

    public Gs.Progress Progress => extraInfo.ProgressCoins;

    public int MapStep => extraInfo.MapInfo.MapStep;

    public decimal EachCatCoins => ServerNumber.DecimalIn(extraInfo.FgExtraInfo.EachCatCoins) ?? 0;

    public IEnumerable<Gs.CommonFastGame> FastGames => extraInfo.FastGameList?.List ?? [];

    /// <summary>
    /// Meter and map stay as they were where a reply leaves them out. Without a record so does all else, but the sixth reel pays nothing again.
    /// </summary>
    public override void Take(Gs.G016ExtraInfo? info)
    {
        if (info is null)
        {
            extraInfo.FastGameList = null;
            return;
        }

        info.FgExtraInfo ??= new();
        info.ProgressCoins ??= extraInfo.ProgressCoins;
        info.MapInfo ??= extraInfo.MapInfo;
        base.Take(info);
    }
}
