namespace Kavora.Games.G020;

/// <summary>The round, and the machine's own record as the last reply told it.</summary>
public sealed class G020_GameData(Node node) : RoundData(node)
{
    public Gs.G020ExtraInfo extraInfo { get; private set; } = new() { FgCommonInfo = new(), ProgressSfg = new() };

    /// <summary>What the free games under way are: plain, mega or ultra.</summary>
    public Gs.EnumGameType Grade => extraInfo.FgCommonInfo.CurrGame;

    public bool HasWilds => Grade is Gs.EnumGameType.GameMega or Gs.EnumGameType.GameSuperfree;

    /// <summary>Key of what those free games are called.</summary>
    public string GradeName => Grade switch
    {
        Gs.EnumGameType.GameMega => "g020_mega",
        Gs.EnumGameType.GameSuperfree => "g020_ultra",
        _ => "slot_free_games",
    };

    /// <summary>The rows of a reel in which a symbol has landed, or is about to.</summary>
    public IEnumerable<int> RowsOf(int symbol, int reel) =>
        currentScreenScoreTable!.Screens[reel].Symbols.Index().Where(cell => cell.Item.Id == symbol).Select(cell => cell.Index);

    public bool Shows(int symbol, int reel) => RowsOf(symbol, reel).Any();

    /// <summary>A reply without a record leaves the last one.</summary>
    public void Take(Gs.G020ExtraInfo? info)
    {
        info ??= extraInfo;
        info.FgCommonInfo ??= new();
        info.ProgressSfg ??= extraInfo.ProgressSfg;
        extraInfo = info;
    }
}
