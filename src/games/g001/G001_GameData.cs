namespace Kavora.Games.G001;

/// <summary>The round, and the machine's own record as the last reply told it.</summary>
public sealed partial class G001_GameData(Node node)
    : RoundData<Gs.PelloranExtraInfo>(node, new() { FgExtraInfo = new(), ProgressCoins = new(), MapInfo = new(), MapWheelInfo = new() }), IRoad
{
    public MapPlan Plan { get; } = new(
        "g001_map", "treasury-closed", (3, "building-1"), (7, "building-2"), (12, "building-3"), (18, "building-4"));

    public Gs.Progress Progress => extraInfo.ProgressCoins;

    public int MapStep => extraInfo.MapInfo.MapStep;

    /// <summary>Which of the five boosters were won.</summary>
    public bool[] Boosters => [.. Enumerable.Range(0, 5).Select(kind => (extraInfo.MapInfo.MapItem & 1 << kind) != 0)];

    /// <summary>The last screen of the free games; that of the base game where there is none.</summary>
    public Gs.ReelScreenTable? FreeScreen => FreeCount is { CurrRound: > 0, ReelScreenTable: { Screens.Count: > 0 } screen } ? screen : bgScreenTable;

    /// <summary>What each pig pays in the games that are played or come next.</summary>
    public decimal EachPigCoins => ServerNumber.DecimalIn(extraInfo.FgExtraInfo.EachPigCoins) ?? 0;

    public override decimal? AverageBet => ServerNumber.DecimalIn(extraInfo.MapInfo.MapAvgBetCoins);

    /// <summary>What each pig pays, as a text: in full below a million.</summary>
    public string EachPigText => GameTool.SignCoins(EachPigCoins);

    /// <summary>The booster of the treasury after the player's point; none before a building.</summary>
    public int? BoosterAhead => MapStep >= Plan.Points || Plan.IsBuilding(MapStep + 1) ? null : MapStep - Plan.StartOf(Plan.StretchOf(MapStep + 1));

    /// <summary>Meter and map stay as they were where a reply leaves them out.</summary>
    public override void Take(Gs.PelloranExtraInfo? info)
    {
        info ??= new();
        info.FgExtraInfo ??= new();
        info.ProgressCoins ??= extraInfo.ProgressCoins;
        info.MapInfo ??= extraInfo.MapInfo;
        info.MapWheelInfo ??= new();
        base.Take(info);
    }
}
