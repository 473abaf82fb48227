namespace Kavora.Games.G042;

/// <summary>The round, and the machine's own record as the last reply told it.</summary>
public sealed class G042_GameData(Node node) : RoundData<Gs.G042ExtraInfo>(node), IRoad
{
    public const int Blank = 0;
    public const int Queen = 1;
    public const int Honey = 2;
    public const int Wild = 7;
    public const int DoubleWild = 8;

    public MapPlan Plan { get; } = new(
        "g042_map", "map-cell", (3, "building-1"), (7, "building-2"), (12, "building-3"), (18, "building-4"));

    public Gs.Progress Progress => new() { Current = MapProgress.EndData.CollectNowCount, Max = MapProgress.EndData.CollectMaxCount };

    public int MapStep => Road.NowCellIdx;

    public override decimal? AverageBet => ServerNumber.DecimalIn(extraInfo.MapGameAvgbet);

    /// <summary>Points reached and boosters won.</summary>
    public Gs.CommonProgressScreenMap.Types.MapScreenData Road => MapProgress.RunData;

    /// <summary>The cells of a board that hold honey, reel by reel from the top.</summary>
    public static int[] HoneyCells(Gs.ReelScreenTable? board) =>
        [.. (board?.Screens ?? []).SelectMany(screen => screen.Symbols).Index().Where(cell => cell.Item.Id == Honey).Select(cell => cell.Index)];

    public bool Has(Booster booster) => Road.ExtScreenBuff.Contains(booster.ToString());

    /// <summary>The greatest count is that of all games already.</summary>
    public override void Take(Gs.G042ExtraInfo? info)
    {
        base.Take(info);
        FreeCount.ExtraRound = 0;
        TakeMapProgress();
    }
}
