using static Kavora.Client.SoundSystemCommon_Slot;
using Sound = Kavora.Games.G009.G009_SoundSystem.Sound;

namespace Kavora.Games.G009;

/// <summary>The lions' dance: the player chooses a lion, it strikes the ball, and free games or the respin follow.</summary>
public sealed class G009_SpecialGame : SlotFeature
{
    private const float FIREWORK_WAIT_TIME = 1.7f;

    public bool bLionClicked;

    private readonly G009_SpecialGameUI _panel;

    public G009_SpecialGame(Node node, SlotTheme theme, G009_GameManager hub)
        : base(node)
    {
        Hub = hub;
        _panel = new G009_SpecialGameUI(node, theme, Btn_LionClicked);
    }

    protected override G009_GameManager Hub { get; }

    protected override Exit Exit => Exit.CheckState;

    private G009_SoundSystem Sounds => Hub.soundSystem;

    /// <summary>The panel stays below the next feature's first board until that is pressed.</summary>
    public void Close() => _panel.Close();

    /// <summary>Which lion it was has no bearing on the answer.</summary>
    public void Btn_LionClicked()
    {
        bLionClicked = true;
        Play(SlotCommonAudioSource.SE_Slot_PressButton);
        Sounds.Stop(Sound.G009_LSE_LionDanceIntro);
        Sounds.Play(Sound.G009_LSE_LionDance);
        Link.SendStep();
    }

    protected override IEnumerator<Wait> Intro()
    {
        bLionClicked = false;
        Sounds.Play(Sound.G009_LSE_LionDanceCutSence);
        Hub.m_TransitionManager.PlayFirework();
        yield return FIREWORK_WAIT_TIME;
        Hub.winSymbolSystem.WinSymbolInit();
        _panel.Open();
        yield return Wait.While(() => Sounds.Entry(Sound.G009_LSE_LionDanceCutSence).Source.IsPlaying);
        Hub.m_TransitionManager.StopFirework();
        _panel.EnableLionButton(true);
        Sounds.Play(Sound.G009_LSE_LionDanceIntro);
    }

    protected override IEnumerator<Wait> Play()
    {
        yield return Wait.Until(() => bLionClicked);
        yield return G009_SpecialGameUI.LION_HIT_BALL_TIME;
        yield return Reply();
    }

    protected override void HandBack()
    {
        if (Data.nextGameType == Gs.EnumGameType.GameVoltaris)
        {
            Hub.voltaris.Begin();
        }
        else
        {
            base.HandBack();
        }
    }
}
