using static Kavora.Client.SoundSystemCommon_Slot;
using Sound = Kavora.Games.G035.G035_SoundSystem.Sound;

namespace Kavora.Games.G035;

/// <summary>The boards of the respin: its start, the wheel's jackpot, its total.</summary>
public sealed class G035_PanelManager : FeatureDialogs
{
    private const string Figure = "fennec-figure";

    private readonly AskingBoard _jackpot;

    public G035_PanelManager(Node screen, SlotTheme theme, G035_GameManager hub)
        : base(screen, theme, hub)
    {
        var sounds = hub.soundSystem;
        SpecialStart = Start("respin", Figure, "g035_respin", "g035_respins_won", sounds.Entry(Sound.G035_LSE_TitanexIntro));
        SpecialCollect = Result("respin", Figure, "g035_respin_win", sounds.Entry(Sound.G035_LSE_TitanexResult));
        _jackpot = Result("jackpot", Figure, "g035_wheel_win", sounds.Entry(Sound.G035_LSE_JPResult));
    }

    public AskingBoard SpecialStart { get; }

    public AskingBoard SpecialCollect { get; }

    public FeatureBoards FreeBoards => Boards;

    public IEnumerator<Wait> ShowSpecialGameJackpot(decimal win, string name)
    {
        Hub.soundSystemCommon_Slot.Play(JackpotNames.IndexOf(name) is >= 0 and var jackpot ? JackpotNames.VoiceOf(jackpot) : SlotCommonAudioSource.VO_MaxiJackpot);
        _jackpot.Board.Title.Text = Wording.Of("slot_jackpot_named", name);
        return _jackpot.AskWin(win);
    }
}
