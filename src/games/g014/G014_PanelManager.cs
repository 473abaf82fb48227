/*
 * Creates the boards for the free games, the respin, the super game and the grand jackpot once,
 * each with its style and sound, and keeps them for the games to ask. G014_FreeGame and
 * G014_GameSuper take theirs from the properties here, while the super game's start goes through
 * ShowGameSuperGameStart, which sets the caption first.
 */
using Sound = Kavora.Games.G014.G014_SoundSystem.Sound;

namespace Kavora.Games.G014;

/// <summary>The boards that begin and end the features.</summary>
public sealed class G014_PanelManager
{
    public G014_PanelManager(Node screen, SlotTheme theme, G014_GameManager hub)
    {
        var boards = new FeatureBoards(screen, theme, hub);
        FreeGameStart = boards.Add("free", BoardStyle.FreeGames("station-master"), Sound.G014_LSE_FreeGamesIntro);
        FreeGameExtra = boards.Add("more", BoardStyle.MoreGames("station-master"), Sound.G014_LSE_FreeGamesIntro);
        FreeGameCollect = boards.Add("free-result", BoardStyle.FreeTotal("station-master"), Sound.G014_LSE_FreeGamesResult);
        // Also the base of the super game's start board, which replaces figure, title and dress
        // but keeps the rest, the train symbol included.
        var express = BoardStyle.Start("stoker", "g014_respin", "g014_respin_start") with { Symbol = "gold-train" };
        BullionexStart = boards.Add("respin", express, Sound.G014_LSE_BullionexIntro);
        BullionexCollect = boards.Add("respin-result", BoardStyle.Win("stoker", "g014_respin_win"), Sound.G014_LSE_BullionexResult);
        SuperGameStart = boards.Add(
            "super",
            express with { Figure = "station-master", Title = "g014_super", Dress = BoardDress.Super },
            Sound.G014_LSE_BullionexIntro);
        SuperGameCollect = boards.Add(
            "super-result",
            BoardStyle.Win("station-master", "g014_super_win") with { Dress = BoardDress.Super },
            Sound.G014_LSE_BullionexResult);
        GrandWon = boards.Add("grand", BoardStyle.ToldJackpot("stoker", 3.7f) with { Caption = "slot_board_full" }).Dress(JackpotLevel.Grand);
    }

    public AskingBoard FreeGameStart { get; }

    public AskingBoard FreeGameExtra { get; }

    public AskingBoard FreeGameCollect { get; }

    public AskingBoard BullionexStart { get; }

    public AskingBoard BullionexCollect { get; }

    public AskingBoard SuperGameStart { get; }

    public AskingBoard SuperGameCollect { get; }

    public AskingBoard GrandWon { get; }

    /// <summary>The last two buildings pay each prize several times, and say so.</summary>
    public IEnumerator<Wait> ShowGameSuperGameStart(int rMapStep)
    {
        // The numbers are map points and have to match the last two buildings of
        // G014_GameData.Plan. Point 13 gives 2 and point 20 gives 3; points 2 and 7 give 1 and get
        // the plain respin caption.
        int odds = rMapStep switch { 13 => 2, 20 => 3, _ => 1 };
        return SuperGameStart.Caption(odds > 1 ? "g014_super_odds" : "g014_respin_start", odds).Ask(untilGone: false);
    }
}
