using Sound = Kavora.Games.G018.G018_SoundSystem.Sound;

namespace Kavora.Games.G018;

/// <summary>The boards of the two wheels.</summary>
public sealed class G018_PanelManager
{
    /// <summary>The board before the wheel stays while that is laid out.</summary>
    private const float LaysOut = .8f;

    private readonly G018_SoundSystem _sounds;
    private readonly AskingBoard _wheelStart;
    private readonly AskingBoard _wheelTotal;
    private readonly AskingBoard _jackpot;

    public G018_PanelManager(FeatureBoards boards, G018_GameManager hub)
    {
        _sounds = hub.soundSystem;
        var start = BoardStyle.Start("buffalo-figure", "g018_wheel", "g018_wheel_start") with { Picture = "wagon-wheel", Press = null, Hold = LaysOut };
        _wheelStart = Add("wheel", start, Sound.G018_LSE_WheelBonusIntro);
        _wheelTotal = Add(
            "wheel-total", BoardStyle.Win("buffalo-figure", "g018_on_the_wheel") with { GoesWithPress = true }, Sound.G018_LSE_WheelBonusResult);
        var jackpot = BoardStyle.ToldJackpot("gold-buffalo", 5) with
        {
            Caption = "g018_on_the_wheel",
            MiniVoice = SoundSystemCommon_Slot.SlotCommonAudioSource.VO_MiniJackpot2,
        };
        _jackpot = Add("jackpot", jackpot, Sound.G018_SE_WheelBonusJP);

        AskingBoard Add(string name, BoardStyle style, Sound sound) => boards.Add(name, style with { Sound = _sounds.Entry(sound) });
    }

    public IEnumerator<Wait> ShowFreeGameWheelFeature(Action pressed)
    {
        _sounds.Play(Sound.G018_SE_BoardSound);
        return _wheelStart.Ask(pressed: pressed);
    }

    /// <param name="pressed">Runs before the win is collected.</param>
    public IEnumerator<Wait> ShowWheelBonusCollect(decimal win, Action pressed)
    {
        _wheelTotal.ShowWin(win);
        yield return _wheelTotal.Answer();
        pressed();
        yield return Wait.For(_wheelTotal.Collect());
    }

    /// <summary>Over when the board begins to go.</summary>
    public IEnumerator<Wait> ShowJackpot(string name, decimal win) => _jackpot.Dress(name).TellWin(win);
}
