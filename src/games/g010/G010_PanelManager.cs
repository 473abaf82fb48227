/*
 * Builds, in one constructor, the boards shown when the free games, super free games, wheel and
 * respin begin, go on or end, and keeps them in get-only properties. The two free games take their
 * boards as constructor arguments, so this must be built before them. The respin looks its boards
 * up through the hub only when it plays, so it may be built earlier. Boards that show a win go
 * through AddWin, which gives them all the same holding time.
 */
using static Kavora.Games.G010.G010_SoundSystem;

namespace Kavora.Games.G010;

/// <summary>The boards that begin and end the features, and what hides a change of scene.</summary>
public sealed class G010_PanelManager
{
    /// <summary>Seconds that a collected win stays.</summary>
    public const float fWaitCollectWinEndNum = .6f;

    public G010_PanelManager(Node screen, SlotTheme theme, G010_GameManager hub)
    {
        var boards = new FeatureBoards(screen, theme, hub) { Darkness = .75f };
        FreeStart = boards.Add("free", BoardStyle.FreeGames("owl"), SE.G010_LSE_FreeGamesIntro);
        FreeExtra = boards.Add("more", BoardStyle.MoreGames("owl"), SE.G010_LSE_FreeGamesIntro);
        FreeCollect = AddWin("free-result", BoardStyle.FreeTotal("owl"), SE.G010_LSE_FreeGamesResult);
        // The with expression copies the style and swaps only the caption, so the rest of the look
        // stays that of SuperGames.
        SuperFreeStart = boards.Add("super-free", BoardStyle.SuperGames("owl") with { Caption = "g010_super_free_start" }, SE.G010_LSE_FreeGamesIntro);
        SuperFreeStart.Brings("wolf-wild");
        SuperFreeExtra = boards.Add("super-more", BoardStyle.MoreGames("owl") with { Dress = BoardDress.Super }, SE.G010_LSE_FreeGamesIntro);
        SuperFreeCollect = AddWin("super-free-result", BoardStyle.SuperTotal("owl"), SE.G010_LSE_FreeGamesResult);
        WheelBonusStart = boards.Add(
            "wheel",
            BoardStyle.Start("forest-pig", "g010_wheel", "g010_wheel_start") with { Symbol = "treasury" },
            SE.G010_LSE_WheelBonusIntro);
        WheelBonusCollect = AddWin("wheel-result", BoardStyle.Win("forest-pig", "g010_wheel_win") with { GoesWithPress = true }, SE.G010_LSE_WheelBonusResult);
        // This style serves both announcements: the double one below copies it and so keeps the
        // symbol and both times.
        var banner = new BoardStyle("bat", "g010_respin", "g010_respin_won", null) { Symbol = "moon-red", GoesAfter = 4, ClosesFor = .02f };
        TNXAct = boards.Add("red-moon", banner, SE.G010_LSE_TitanexIntro);
        TNXDBAct = boards.Add(
            "double-red-moon",
            banner with { Title = "g010_double", Caption = "g010_double_won", Dress = BoardDress.Super },
            SE.G010_LSE_TitanexIntro);
        // No sound is passed for either start board, because the respin's intro has its own tune
        // playing before it asks them.
        var respin = BoardStyle.Start("bat", "g010_respin", "g010_respin_start") with { Symbol = "red-moon" };
        VoltarisStart = boards.Add("respin", respin);
        TNXDBStart = boards.Add("double-respin", respin with { Title = "g010_double", Caption = "g010_respin_double", Dress = BoardDress.Super });
        VoltarisCollect = AddWin("respin-result", BoardStyle.Win("bat", "g010_respin_win") with { GoesWithPress = true }, SE.G010_LSE_TitanexResult);
        // The choice gets a node of its own that fills the screen, and the respin plays it when a
        // reply leads to GameSelect.
        SelectNumber = new IceChoice(new Node(screen, "select").Fill(), theme, hub);
        // One cover serves both ways: the respin dresses the screen behind it at the start and
        // undresses it behind it before the win is shown.
        goVTXTransitions = hub.Stage.PassageTo(SlotStage.Respin);

        // Hold is set on a copy of the style, so whatever a caller passes for it is replaced by
        // the shared time.
        AskingBoard AddWin(string name, BoardStyle style, SE sound) => boards.Add(name, style with { Hold = fWaitCollectWinEndNum }, sound);
    }

    public AskingBoard FreeStart { get; }

    public AskingBoard FreeExtra { get; }

    public AskingBoard FreeCollect { get; }

    public AskingBoard SuperFreeStart { get; }

    public AskingBoard SuperFreeExtra { get; }

    public AskingBoard SuperFreeCollect { get; }

    public AskingBoard WheelBonusStart { get; }

    public AskingBoard WheelBonusCollect { get; }

    /// <summary>Announces the respin and goes by itself.</summary>
    public AskingBoard TNXAct { get; }

    /// <summary>
    /// Takes the place of TNXAct when the hub has found that the respin will have two boards.
    /// </summary>
    public AskingBoard TNXDBAct { get; }

    public AskingBoard VoltarisStart { get; }

    public AskingBoard TNXDBStart { get; }

    /// <summary>
    /// One and two boards share this one, unlike the start boards.
    /// </summary>
    public AskingBoard VoltarisCollect { get; }

    public IceChoice SelectNumber { get; }

    public SceneCover goVTXTransitions { get; }
}
