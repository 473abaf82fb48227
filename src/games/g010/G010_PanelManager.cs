using static Kavora.Games.G010.G010_SoundSystem;

namespace Kavora.Games.G010;

/// <summary>The boards that begin and end the features, and what hides a change of scene.</summary>
public sealed class G010_PanelManager : FeatureDialogs
{
    /// <summary>Seconds that a collected win stays.</summary>
    public const float fWaitCollectWinEndNum = .6f;

    public G010_PanelManager(Node screen, SlotTheme theme, G010_GameManager hub)
        : base(screen, theme, hub)
    {
        var sounds = hub.soundSystem;
        var (intro, result) = (sounds.Entry(SE.G010_LSE_FreeGamesIntro), sounds.Entry(SE.G010_LSE_FreeGamesResult));
        FreeStart = Start("free", "howling-moon", "slot_free_games", "slot_free_won", intro);
        FreeExtra = More("howling-moon", intro);
        FreeCollect = Result("free", "owl", "slot_in_free_games", result);
        SuperFreeStart = Start("super-free", "owl", "g010_super_free", "g010_super_free_start", intro);
        SuperFreeStart.Board.Number.MoveTo(330, 252);
        SuperFreeStart.Board.Node.Picture(theme.Own("wolf-wild"), 410, 150, 190);
        SuperFreeCollect = Result("super-free", "owl", "g010_super_free_win", result);
        WheelBonusStart = Start("wheel", "forest-pig", "g010_wheel", "g010_wheel_start", sounds.Entry(SE.G010_LSE_WheelBonusIntro), "treasury");
        WheelBonusCollect = Result("wheel", "forest-pig", "g010_wheel_win", sounds.Entry(SE.G010_LSE_WheelBonusResult));
        TNXAct = Start("red-moon", "bat", "g010_respin", "g010_respin_won", sounds.Entry(SE.G010_LSE_TitanexIntro), "moon-red", button: null);
        VoltarisStart = Start("respin", "bat", "g010_respin", "g010_respin_start", null, "red-moon");
        TNXDBStart = Start("double-respin", "bat", "g010_double", "g010_respin_double", null, "red-moon");
        VoltarisCollect = Result("respin", "bat", "g010_respin_win", sounds.Entry(SE.G010_LSE_TitanexResult));
        SelectNumber = new IceChoice(new Node(screen, "select").Fill(), theme, hub);
        goFreeTransitions = PassageKit.Passage(screen, theme, "sky-free", "howling-moon", 2.2f);
        goVTXTransitions = PassageKit.Passage(screen, theme, "sky-respin", "red-moon", 2.2f);
    }

    public AskingBoard FreeStart { get; }

    public AskingBoard FreeExtra { get; }

    public AskingBoard FreeCollect { get; }

    public AskingBoard SuperFreeStart { get; }

    public AskingBoard SuperFreeCollect { get; }

    public AskingBoard WheelBonusStart { get; }

    public AskingBoard WheelBonusCollect { get; }

    /// <summary>Announces the respin and goes by itself.</summary>
    public AskingBoard TNXAct { get; }

    public AskingBoard VoltarisStart { get; }

    public AskingBoard TNXDBStart { get; }

    public AskingBoard VoltarisCollect { get; }

    public IceChoice SelectNumber { get; }

    public OneShot goFreeTransitions { get; }

    public OneShot goVTXTransitions { get; }
}
