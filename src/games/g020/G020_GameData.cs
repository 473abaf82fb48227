namespace Kavora.Games.G020;

/// <summary>The round, and the machine's own record as the last reply told it.</summary>
public sealed class G020_GameData(Node node) : RoundData<Gs.G020ExtraInfo>(node, new() { ProgressSfg = new(), NextDesymbolInfo = new() })
{
    public override decimal? AverageBet => ServerNumber.DecimalIn(extraInfo.CustomGameAvgbet);

    /// <summary>The rows of a reel in which a symbol has landed, or is about to.</summary>
    public IEnumerable<int> RowsOf(int symbol, int reel) =>
        currentScreenScoreTable?.Screens[reel].Symbols.Index().Where(cell => cell.Item.Id == symbol).Select(cell => cell.Index) ?? [];

    public bool Shows(int symbol, int reel) => RowsOf(symbol, reel).Any();

    /// <summary>A reply without a record leaves the last one.</summary>
    public override void Take(Gs.G020ExtraInfo? info)
    {
        if (info is null)
        {
            return;
        }

        info.ProgressSfg ??= extraInfo.ProgressSfg;
        info.NextDesymbolInfo ??= extraInfo.NextDesymbolInfo;
        base.Take(info);
    }
}
