using static Kavora.Client.SoundSystemCommon_Slot;
using Sound = Kavora.Games.G018.G018_SoundSystem.Sound;

namespace Kavora.Games.G018;

/// <summary>The boards of the two wheels.</summary>
public sealed class G018_PanelManager : AskingBoards
{
    private const float JackpotStays = 5;

    private readonly G018_GameManager _hub;
    private readonly FeatureBoard objFreeGameWheelFeature;
    private readonly FeatureBoard objWheelBounsCollect;
    private readonly FeatureBoard _jackpot;
    private readonly NumberAnimation_UGUI naniJPWin;

    public G018_PanelManager(Node screen, SlotTheme theme, G018_GameManager hub)
        : base(screen, theme, hub)
    {
        _hub = hub;
        objFreeGameWheelFeature = Add("wheel", "buffalo-run", "g018_wheel", "g018_wheel_start", "slot_start");
        objFreeGameWheelFeature.Node.Picture(theme.Own("wagon-wheel"), 320, 135, 200);
        objWheelBounsCollect = AddTotal("wheel-total", "buffalo-run", "g018_on_the_wheel");
        _jackpot = Add("jackpot", "gold-buffalo", "slot_jackpot", "", null, 104);
        _jackpot.Caption.Look = new TextLook(64, Face.Gold, 10);
        naniJPWin = _jackpot.Number.Node.Get<NumberAnimation_UGUI>()!;
    }

    private G018_SoundSystem Sounds => _hub.soundSystem;

    public IEnumerator<Wait> ShowFreeGameWheelFeature(Action pressed)
    {
        Sounds.Play(Sound.G018_SE_BoardSound);
        yield return Wait.For(Ask(objFreeGameWheelFeature, Sounds.Entry(Sound.G018_LSE_WheelBonusIntro), pressed));
        Sounds.Stop(Sound.G018_LSE_WheelBonusIntro);
    }

    public IEnumerator<Wait> ShowWheelBonusCollect(decimal win)
    {
        yield return Wait.For(Collect(objWheelBounsCollect, Sounds.Entry(Sound.G018_LSE_WheelBonusResult), win));
        Sounds.Stop(Sound.G018_LSE_WheelBonusResult);
    }

    public IEnumerator<Wait> ShowJackpot(string name, decimal win)
    {
        int jackpot = JackpotNames.IndexOf(name);
        _hub.soundSystemCommon_Slot.Play(jackpot == 0 ? SlotCommonAudioSource.VO_MiniJackpot2 : JackpotNames.VoiceOf(jackpot));
        _hub.gameJpManager!.SetJpNumByType(jackpot);
        _jackpot.Caption.Text = name;
        naniJPWin.SetNumber(0, win, fWinRollingTime, true, null, false);
        return Tell(_jackpot, Sounds.Entry(Sound.G018_SE_WheelBonusJP), JackpotStays);
    }
}
