/*
 * Makes the boards that open and close the machine's features and keeps them as properties. A
 * feature asks a start board before it plays and gives its win to a collect board at the end. The
 * free games take their three boards in their constructor, so this object must be made before
 * them.
 */
using static Kavora.Games.G007.G007_SoundSystem;

namespace Kavora.Games.G007;

/// <summary>The boards of the machine's features.</summary>
public sealed class G007_PanelManager
{
    private const string Figure = "sorbelin";

    /// <summary>How long the whole win stands after it was collected.</summary>
    private const float ShowCollectWinEndNumTime = .6f;

    public G007_PanelManager(Node screen, SlotTheme theme, G007_GameManager hub)
    {
        var boards = new FeatureBoards(screen, theme, hub);
        FreeStart = boards.Add("free", BoardStyle.FreeGames(Figure), SE.G007_LSE_FreeGamesIntro);
        FreeExtra = boards.Add("more-free", BoardStyle.MoreGames(Figure), SE.G007_LSE_FreeGamesIntro);
        // No sound is given here because the free games play the tune of their total themselves,
        // and only after a fresh reply.
        FreeCollect = AddWin("free-result", BoardStyle.FreeTotal(Figure));
        WheelStart = boards.Add("wheel", BoardStyle.Start(Figure, "g007_wheel", "g007_wheel_text") with { Symbol = "treasury-open" }, SE.G007_LSE_WheelBonusIntro);
        WheelCollect = AddWin("wheel-result", BoardStyle.Win(Figure, "g007_wheel_win"));
        SuperFreeStart = boards.Add("super", BoardStyle.SuperGames(Figure) with { Caption = "g007_super_free_start" }, SE.G007_LSE_FreeGamesIntro);
        SuperFreeStart.Brings("trident-wild");
        SuperFreeCollect = AddWin("super-result", BoardStyle.SuperTotal(Figure));
        // A null press sound replaces the one in the style, so pressing this board sounds nothing
        // of its own; the respin's result does the same.
        VoltarisStart = boards.Add("respin", BoardStyle.Start(Figure, "g007_respin", "g007_respin_start") with { Symbol = "royal-shell", PressSound = null }, SE.G007_LSE_VoltarisIntro);
        VoltarisCollect = AddWin("respin-result", BoardStyle.Win(Figure, "g007_respin_win") with { PressSound = null }, SE.G007_LSE_VoltarisResult);

        // Copies the style and changes only its hold, so each win board stands .6 seconds after
        // collecting. Without a sound argument the board gets none.
        AskingBoard AddWin(string name, BoardStyle style, SE? sound = null) => boards.Add(name, style with { Hold = ShowCollectWinEndNumTime }, sound);
    }

    public AskingBoard FreeStart { get; }

    public AskingBoard FreeExtra { get; }

    public AskingBoard FreeCollect { get; }

    public AskingBoard WheelStart { get; }

    public AskingBoard WheelCollect { get; }

    public AskingBoard SuperFreeStart { get; }

    public AskingBoard SuperFreeCollect { get; }

    public AskingBoard VoltarisStart { get; }

    public AskingBoard VoltarisCollect { get; }
}
