using System.Numerics;
using static Kavora.Client.SoundSystemCommon_Slot;
using Sound = Kavora.Games.G009.G009_SoundSystem.Sound;

namespace Kavora.Games.G009;

/// <summary>The lions' dance: the player chooses a lion, it strikes the ball, and the ball holds free games or the respin.</summary>
public sealed class G009_SpecialGame : SlotFeature
{
    private const float FIREWORK_WAIT_TIME = 1.7f;
    private const float RocketsApart = .22f;

    private static readonly (float X, float Y, uint Colour)[] Rockets =
    [
        (.25f, .7f, 0xFFD75E), (.72f, .78f, 0xFF6A8A), (.5f, .55f, 0x7DF5E6), (.15f, .45f, 0xFF8A2A), (.85f, .5f, 0xFFD75E), (.42f, .82f, 0xC9A0FF),
    ];

    public bool bLionClicked;

    private readonly G009_GameManager g009_GM;
    private readonly G009_SpecialGameUI _panel;
    private readonly Particles[] m_Firework;

    public G009_SpecialGame(Node node, SlotTheme theme, G009_GameManager hub)
        : base(node)
    {
        g009_GM = hub;
        _panel = new G009_SpecialGameUI(node, theme, Btn_LionClicked);
        m_Firework = [.. Rockets.Select(rocket => new Particles(
            new Node(node, "firework") { AnchorMin = new(rocket.X, rocket.Y), AnchorMax = new(rocket.X, rocket.Y) },
            new ParticleLook
            {
                Picture = "kit/sparkle",
                Burst = 70,
                PerSecond = 0,
                Life = 1.1f,
                Size = new Vector2(24, 60),
                Speed = new Vector2(140, 300),
                Gravity = new Vector2(0, -160),
                Color = Color.Hex(rocket.Colour),
            },
            playsAtOnce: false))];
    }

    protected override Exit Exit => Exit.CheckState;

    private G009_SoundSystem Sounds => g009_GM.soundSystem;

    private bool HoldsRespin => Data.nextGameType == Gs.EnumGameType.GameVoltaris;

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
        var fireworks = Run(PlayFirework());
        yield return Seconds(FIREWORK_WAIT_TIME);
        g009_GM.winSymbolSystem.WinSymbolInit();
        _panel.Open();
        yield return Wait.While(() => Sounds.Entry(Sound.G009_LSE_LionDanceCutSence).Source.IsPlaying);
        fireworks.Stop();
        _panel.EnableLionButton(true);
        Sounds.Play(Sound.G009_LSE_LionDanceIntro);
    }

    protected override IEnumerator<Wait> Play()
    {
        yield return Wait.Until(() => bLionClicked);
        yield return Seconds(G009_SpecialGameUI.Strikes);
        yield return Reply();
        _panel.Reveal(HoldsRespin ? "ingot-high" : "fortune-god");
        Array.ForEach(m_Firework, rocket => rocket.Play());
        yield return Seconds(G009_SpecialGameUI.LION_HIT_BALL_TIME - G009_SpecialGameUI.Strikes);
    }

    protected override void HandBack()
    {
        if (HoldsRespin)
        {
            g009_GM.voltaris.Begin();
        }
        else
        {
            base.HandBack();
        }
    }

    private IEnumerator<Wait> PlayFirework()
    {
        for (int rocket = 0; ; rocket = (rocket + 1) % m_Firework.Length)
        {
            m_Firework[rocket].Play();
            yield return RocketsApart;
        }
    }
}
