namespace Kavora.Games.G023;

/// <summary>The round, and the machine's own record as the last reply told it.</summary>
public sealed class G023_GameData(Node node) : RoundData<Gs.G023ExtraInfo>(node), IRoad
{
    public MapPlan Plan { get; } = new(
        "g023_map", "classic-12-flame-red", (2, "building-1"), (7, "building-2"), (13, "building-3"), (20, "building-4"));

    public Gs.Progress Progress => new() { Current = MapProgress.EndData.CollectNowCount, Max = MapProgress.EndData.CollectMaxCount };

    public int MapStep => MapProgress.RunData.NowCellIdx;

    public override decimal? AverageBet => ServerNumber.DecimalIn(extraInfo.MapGameAvgbet);

    /// <summary>The name of what the jackpot reel shows; empty when nothing is said of it.</summary>
    public string GetFastJpData() => extraInfo.FastGameList?.List.LastOrDefault(game => game.FastGameJp is not null)?.FastGameJp.Jp ?? "";

    public override void Take(Gs.G023ExtraInfo? info)
    {
        base.Take(info);

        // Servers may write anything there; the reply itself tells which games were played.
        FreeCount.CurrGame = currentGameType;
        TakeMapProgress();
    }
}
