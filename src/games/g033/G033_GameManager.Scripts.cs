namespace Kavora.Games.G033;

/// <summary>For scripts: the symbols by their numbers, the main game and the picks, and the reels of the free games.</summary>
public partial class G033_GameManager
{
    public const int IGNORE_COUNT = WoodSymbols.Above;
    public const int SYMBOL_ID_C1 = WoodSymbols.Book;
    public const int SYMBOL_ID_C2 = WoodSymbols.Flower;
    public const int SYMBOL_ID_W1 = WoodSymbols.Wild;
    public const int SYMBOL_ID_H1 = WoodSymbols.Wild + 1;
    public const int SYMBOL_ID_S1 = WoodSymbols.Skull;
    public const int SYMBOL_ID_S2 = WoodSymbols.LevelUp;
    public const int SYMBOL_ID_S3 = WoodSymbols.Butterfly;
    public const int SYMBOL_ID_S4 = WoodSymbols.Butterfly + 1;

    [Scene] public G033_PickGameManager pickGameManager = null!;
    [Scene] public G033_SlotMainGame slotMainGame = null!;

    /// <summary>The reels of the free games, one row for each set that is open.</summary>
    public List<Text_ReelMgr> reelMgrFG => [.. slotFreeGame.ReelMgrs];
}
