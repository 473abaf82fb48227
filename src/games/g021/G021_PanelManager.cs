/*
 * Builds the boards once, in the constructor, through one FeatureBoards, and keeps them for the
 * games to show. Each gets a name and a style and, except for the jackpot's, an intro or result
 * sound. The free and super free games take theirs from the properties. The jackpot board goes
 * through ShowJackpotBoard instead, which fits its times to the jackpot at each call.
 */
using Sound = Kavora.Games.G021.G021_SoundSystem.Sound;

namespace Kavora.Games.G021;

/// <summary>The boards that begin and end the features, and the one of a jackpot.</summary>
public sealed class G021_PanelManager
{
    /// <summary>Seconds that the amount of a jackpot rolls, the smallest first.</summary>
    private static readonly float[] JackpotRolls = [2, 2.5f, 2.7f, 3.7f];

    public G021_PanelManager(Node screen, SlotTheme theme, G021_GameManager hub)
    {
        var boards = new FeatureBoards(screen, theme, hub);
        FreeGameStart = boards.Add("free", BoardStyle.FreeGames("heroine") with { Caption = "" }, Sound.G021_LSE_FreeGamesIntro);
        FreeGameExtra = boards.Add("more", BoardStyle.MoreGames("heroine"), Sound.G021_LSE_FreeGamesIntro);
        FreeGameCollect = boards.Add("free-result", BoardStyle.FreeTotal("heroine"), Sound.G021_LSE_FreeGamesResult);
        SuperFreeGameStart = boards.Add(
            "super-free",
            BoardStyle.SuperGames("prince") with { Caption = "g021_super_free_start" },
            Sound.G021_LSE_FreeGamesIntro);
        // Extra games share one base style; only the dress and the prince set this board apart
        // from the ordinary one.
        SuperFreeGameExtra = boards.Add("super-more", BoardStyle.MoreGames("prince") with { Dress = BoardDress.Super }, Sound.G021_LSE_FreeGamesIntro);
        SuperFreeGameCollect = boards.Add("super-free-result", BoardStyle.SuperTotal("prince"), Sound.G021_LSE_FreeGamesResult);
        SuperFreeGameStart.Brings("pumpkin");
        var respin = BoardStyle.Start("coach-mouse", "g021_respin", "g021_respin_start") with { Symbol = "midnight-clock" };
        VoltarisStart = boards.Add("respin", respin, Sound.G021_LSE_VoltarisIntro);
        VoltarisCollect = boards.Add("respin-result", BoardStyle.Win("coach-mouse", "g021_respin_win"), Sound.G021_LSE_VoltarisResult);
        WheelGameStart = boards.Add("wheel", BoardStyle.Start("heroine", "g021_wheel", "g021_wheel_start") with { Symbol = "wand" }, Sound.G021_LSE_WheelBonusIntro);
        WheelGameCollect = boards.Add("wheel-result", BoardStyle.Win("heroine", "g021_wheel_win"), Sound.G021_LSE_WheelBonusResult);
        // Without a button the player has nothing to press, so the answer depends on the time that
        // ShowJackpotBoard sets.
        JackpotBoard = boards.Add("jackpot", BoardStyle.Jackpot("heroine") with { Caption = "g021_from_pumpkin", Button = null, Hold = .3f });
    }

    public AskingBoard FreeGameStart { get; }

    public AskingBoard FreeGameExtra { get; }

    public AskingBoard FreeGameCollect { get; }

    public AskingBoard SuperFreeGameStart { get; }

    public AskingBoard SuperFreeGameExtra { get; }

    public AskingBoard SuperFreeGameCollect { get; }

    public AskingBoard VoltarisStart { get; }

    public AskingBoard VoltarisCollect { get; }

    public AskingBoard WheelGameStart { get; }

    public AskingBoard WheelGameCollect { get; }

    public AskingBoard JackpotBoard { get; }

    /// <summary>The answer waits until the amount has rolled up; the caller closes the board.</summary>
    public Wait ShowJackpotBoard(decimal win, int jackpot)
    {
        // The jackpot is an index into JackpotRolls and must be 0 to 3: 0 gives 2 seconds, 3 gives
        // 3.7. Roll and answer get the same time, so the answer does not cut the roll short. The
        // caption, the missing button and the hold carry over from the constructor.
        JackpotBoard.Style = JackpotBoard.Style with { RollTime = JackpotRolls[jackpot], GoesAfter = JackpotRolls[jackpot] };
        // Comes after the new style, so that the prize is not shown with the times of an earlier
        // jackpot.
        JackpotBoard.Dress(jackpot).ShowPrize(win);
        return JackpotBoard.Answer();
    }
}
