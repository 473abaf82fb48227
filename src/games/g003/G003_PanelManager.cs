namespace Kavora.Games.G003;

/// <summary>The nine panels that begin and end the features.</summary>
public sealed class G003_PanelManager
{
    public G003_PanelManager(Node screen, SlotTheme theme, G003_GameManager hub)
    {
        var boards = new FeatureBoards(screen, theme);
        FreeGameStart = AskingBoard.ForCount(boards, hub, "free", "mole-drummer", "slot_free_games", "slot_free_won");
        FreeGameAddition = AskingBoard.ForCount(boards, hub, "more-free", "star-diamond", "slot_more_free_games", "slot_free_more", "slot_ok");
        FreeGameCollect = AskingBoard.ForWin(boards, hub, "free-result", "money-bag", "slot_total", "slot_in_free_games");
        SuperBonusStart = AskingBoard.ForCount(boards, hub, "super", "mole-drummer", "g003_super", "");
        SuperBonusCollect = AskingBoard.ForWin(boards, hub, "super-result", "money-bag", "g003_super", "slot_in_free_games");
        RapidJpCollect = AskingBoard.ForWin(boards, hub, "rapid-result", "thunder-drum", "g003_rapid", "g003_rapid_win");
        RetrogemStart = AskingBoard.ForCount(boards, hub, "retrogem", "classic-machine", "g003_retrogem", "g003_retrogem_won");
        RetrogemCollect = AskingBoard.ForWin(boards, hub, "retrogem-result", "classic-machine", "slot_total", "g003_retrogem_win");
        RetrogemJpCollect = AskingBoard.ForWin(boards, hub, "retrogem-jackpot", "diamond-seven", "slot_jackpot", "g003_sevens");
    }

    public AskingBoard FreeGameStart { get; }

    public AskingBoard FreeGameAddition { get; }

    public AskingBoard FreeGameCollect { get; }

    public AskingBoard SuperBonusStart { get; }

    public AskingBoard SuperBonusCollect { get; }

    public AskingBoard RapidJpCollect { get; }

    public AskingBoard RetrogemStart { get; }

    public AskingBoard RetrogemCollect { get; }

    public AskingBoard RetrogemJpCollect { get; }
}
