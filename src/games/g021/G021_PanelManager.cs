using static Kavora.Client.SoundSystemCommon_Slot;
using Sound = Kavora.Games.G021.G021_SoundSystem.Sound;

namespace Kavora.Games.G021;

/// <summary>The boards that begin and end the features, and the one of a jackpot.</summary>
public sealed class G021_PanelManager : FeatureDialogs
{
    /// <summary>By jackpot, the smallest first: seconds that its amount rolls, and its call.</summary>
    private static readonly (float Seconds, SlotCommonAudioSource Voice)[] Jackpots =
    [
        (2, SlotCommonAudioSource.VO_MiniJackpot1),
        (2.5f, SlotCommonAudioSource.VO_MinorJackpot),
        (2.7f, SlotCommonAudioSource.VO_MajorJackpot),
        (3.7f, SlotCommonAudioSource.VO_GrandJackpot),
    ];

    private readonly Label _jackpotName;

    public G021_PanelManager(Node screen, SlotTheme theme, G021_GameManager hub)
        : base(screen, theme, hub)
    {
        var sounds = hub.soundSystem;
        var (intro, result) = (sounds.Entry(Sound.G021_LSE_FreeGamesIntro), sounds.Entry(Sound.G021_LSE_FreeGamesResult));
        FreeGameStart = Start("free", "glass-slipper", "slot_free_games", "slot_free_won", intro);
        FreeGameExtra = More("glass-slipper", intro);
        FreeGameCollect = Result("free", "heroine", "slot_in_free_games", result);
        SuperFreeGameStart = Start("super-free", "prince", "g021_super_free", "g021_super_free_start", intro);
        SuperFreeGameCollect = Result("super-free", "prince", "g021_super_free_win", result);
        VoltarisStart = Start("respin", "coach-mouse", "g021_respin", "g021_respin_start", sounds.Entry(Sound.G021_LSE_VoltarisIntro), "midnight-clock");
        VoltarisCollect = Result("respin", "coach-mouse", "g021_respin_win", sounds.Entry(Sound.G021_LSE_VoltarisResult));
        WheelGameStart = Start("wheel", "heroine", "g021_wheel", "g021_wheel_start", sounds.Entry(Sound.G021_LSE_WheelBonusIntro), "wand");
        WheelGameCollect = Result("wheel", "heroine", "g021_wheel_win", sounds.Entry(Sound.G021_LSE_WheelBonusResult));
        JackpotBoard = Jackpot("heroine");
        _jackpotName = JackpotBoard.Board.Node.Text("", 420, 396, Looks.PanelTitle with { Size = 84, Edge = 13 }, fit: 400);
    }

    public AskingBoard FreeGameStart { get; }

    public AskingBoard FreeGameExtra { get; }

    public AskingBoard FreeGameCollect { get; }

    public AskingBoard SuperFreeGameStart { get; }

    public AskingBoard SuperFreeGameCollect { get; }

    public AskingBoard VoltarisStart { get; }

    public AskingBoard VoltarisCollect { get; }

    public AskingBoard WheelGameStart { get; }

    public AskingBoard WheelGameCollect { get; }

    public AskingBoard JackpotBoard { get; }

    /// <summary>The answer is how many seconds the amount rolls.</summary>
    public float ShowJackpotBoard(decimal win, int jackpot)
    {
        var (seconds, voice) = Jackpots[jackpot];
        _jackpotName.Text = CoinLabels.NameOf(jackpot);
        JackpotBoard.Style = JackpotBoard.Style with { RollTime = seconds };
        JackpotBoard.ShowWin(win);
        Hub.soundSystemCommon_Slot.Play(voice);
        return seconds;
    }
}
