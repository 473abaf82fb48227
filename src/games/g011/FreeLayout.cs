namespace Kavora.Games.G011;

/// <summary>The reels of free games: how many sets, of how many rows, and which reels of each are wild.</summary>
internal sealed record FreeLayout(int Sets, int Rows, IReadOnlyList<int> WildReels)
{
    private const int FacesOfFourRows = 8;
    private const int WildReelMark = 3;

    /// <summary>The layout that the fox has gathered so far.</summary>
    public static FreeLayout Of(Gs.G011ChessMapInfo map) => new(map.FinalScreen, map.FinalScreenRow == 0 ? 3 : 4, map.FinalReelToWild);

    /// <summary>The layout with which the last free game was played.</summary>
    public static FreeLayout Played(Gs.G011ExtraInfo info) => new(
        1 + (info.ScreenChildList?.List.Count ?? 0),
        info.FgCommonInfo.ReelScreenTable.Screens[0].Symbols.Count == FacesOfFourRows ? 4 : 3,
        [
            .. from action in info.ReelActionList?.List ?? []
               let first = action.ReelActionReelChange?.ActSymbolList.FirstOrDefault()
               where first?.Symbol.Id == WildReelMark
               select first.SymbolLoc.X,
        ]);
}
