namespace Kavora.Games.G041;

/// <summary>The round, and the machine's own record as the last reply told it.</summary>
public sealed class G041_GameData(Node node) : RoundData(node)
{
    public Gs.G041ExtraInfo extraInfo { get; private set; } = new() { FgCommonInfo = new(), FgExtraInfo = new() };

    public Gs.CommonProgressScreenG041 Progress => progressScreenList!.List[0].ProgressScreenG041;

    /// <summary>The wheel or the games under way, or those that come next, are the super ones.</summary>
    public bool IsSuper => nextGameType is Gs.EnumGameType.GameSuper or Gs.EnumGameType.GameSuperfree || currentGameType == Gs.EnumGameType.GameSuperfree;

    /// <summary>The cells that wilds are thrown on in this spin; the first buff is none.</summary>
    public IEnumerable<Gs.CommonBuffCell> Hits => commonBuffList_Run?.List.Skip(1).Select(buff => buff.Cell) ?? [];

    /// <summary>The wisps of this spin, each with the wild that it turns into.</summary>
    public IEnumerable<Gs.SymbolPoint> Wisps =>
        from action in extraInfo.ReelActionList?.List ?? []
        where action.ReelActionChange?.BeforeID.Any(Colours.IsWisp) == true
        from change in action.ReelActionChange.ActSymbolList
        select change.SymbolLoc;

    /// <summary>The colour of the wheel and of the free games after it.</summary>
    public int GetScatterId() => extraInfo.FgExtraInfo.UseSymbolId - Colours.ToWisp;

    /// <summary>What a panel holds after the last spin.</summary>
    public int WildsOf(int colour) => Progress.RunSymbolSave.SymbolIdMap.GetValueOrDefault(colour + Colours.ToWisp);

    /// <summary>A reply without a record leaves the last one.</summary>
    public void Take(Gs.G041ExtraInfo? info)
    {
        info ??= extraInfo;
        info.FgCommonInfo ??= new();
        info.FgExtraInfo ??= new();
        extraInfo = info;
    }
}
