namespace Kavora.Games.G022;

/// <summary>The round, and the machine's own record as the last reply told it.</summary>
public sealed class G022_GameData(Node node) : RoundData<Gs.G022ExtraInfo>(node), IRoad
{
    private const int RowsAbove = 2;

    public MapPlan Plan { get; } = new(
        "g022_map", "box-closed", (2, "building-1"), (7, "building-2"), (13, "building-3"), (20, "building-4"));

    public Gs.Progress Progress => new() { Current = MapProgress.EndData.CollectNowCount, Max = MapProgress.EndData.CollectMaxCount };

    public int MapStep => MapProgress.RunData.NowCellIdx;

    public override decimal? AverageBet => ServerNumber.DecimalIn(extraInfo.MapGameAvgbet);

    /// <summary>What the blue balls of the paid spin are worth together.</summary>
    public decimal BlueBalls => bgScreenTable?.Screens
        .SelectMany(reel => reel.Symbols.Skip(RowsAbove).Take(G022_GameManager.Rows))
        .Sum(symbol => symbol.Id == G022_GameManager.C1 ? WorthOf(symbol.ExtraInfo) : 0) ?? 0;

    public static decimal WorthOf(string ball) => SymbolInfo.Read(ball).Coins("TopUpCoins");

    public override void Take(Gs.G022ExtraInfo? info)
    {
        base.Take(info);
        TakeMapProgress();
    }
}
