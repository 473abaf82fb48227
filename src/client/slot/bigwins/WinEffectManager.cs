using System.Numerics;

namespace Kavora.Client;

/// <summary>
/// The full-screen show of a big win: title, light and a number that counts up. It stays half a second at its end, then goes. A tap
/// after two seconds ends the counting.
/// </summary>
public partial class WinEffectManager(Node node) : Component(node)
{
    private const float TapAfter = 2;
    private const float HoldTime = .5f;
    private const float FadeAfterScale = .5f;

    [Scene] public Node rtWinEffects = null!;

    /// <summary>Keeps touches from the game, which goes on as soon as this is off.</summary>
    [Scene] public Image m_rimgDarkBg = null!;

    /// <summary>Catches the tap that ends the counting.</summary>
    [Scene] public Image m_btnWinEffect = null!;

    /// <summary>Pictures that fade with the end of the show.</summary>
    public List<Visual> m_vecMaterialFade = [];

    [Scene] public EasingTimer etWait = null!;

    public GamePauseSystem.ActType actType;

    public SoundSystemCommon_Slot? soundSystemCommon_Slot;

    public Gs.EnumBigWinType m_NowWinType;
    public decimal m_decWinNum;
    public int m_iWinScrollTime;
    public NumberAnimation_UGUI? m_naniWinNum;
    public Action? m_actWinEffectCloseCB;

    /// <summary>A gate still opens over the machine. It would cut the letters, so the show waits for it.</summary>
    public Func<bool> IsBehindGate { get; set; } = static () => false;

    /// <summary>The show fades out.</summary>
    public bool m_bIsCloseWinEffect;

    /// <summary>The show is on the screen, also while it leaves and the game goes on.</summary>
    internal bool IsSeen => m_rimgDarkBg.Enabled || IsLeaving;

    private bool IsLeaving => Enabled && m_bIsCloseWinEffect;

    public readonly EasingFloat m_efTemp = new();
    public Color m_clrTemp = Color.White;
    public float m_fScaleOutTimes = .4f;

    public int m_iWinRate_Big { get; set; }

    public int m_iWinRate_Huge { get; set; }

    public int m_iWinRate_Massive { get; set; }

    public int m_iWinRate_Apocalyptic { get; set; }

    /// <summary>Win to bet from which a count on the bar is a large one.</summary>
    public decimal m_dWinRate_Small { get; set; }

    public int m_iWinDelay_Big { get; set; }

    public int m_iWinDelay_Huge { get; set; }

    public int m_iWinDelay_Massive { get; set; }

    public int m_iWinDelay_Apocalyptic { get; set; }

    /// <summary>
    /// The number's callback comes with its end, the close callback half a second later; each once.
    /// </summary>
    public void ShowWinEffect(Gs.EnumBigWinType winType, decimal winNum, Action? m_actNumCB, Action? m_actCloseCB)
    {
        if (IsLeaving)
        {
            EndShow();
        }

        // A server may know greater wins than this client; they get its greatest show, and the game goes on.
        m_NowWinType = (Gs.EnumBigWinType)Math.Clamp((int)winType, (int)Gs.EnumBigWinType.BigwinBig, (int)Gs.EnumBigWinType.BigwinApocalyptic);
        m_decWinNum = winNum;
        m_actWinEffectCloseCB = m_actCloseCB;
        etWait.After(TapAfter, () => m_btnWinEffect.Enabled = true);
        m_rimgDarkBg.Enabled = true;
        if (TierOf(m_NowWinType) is { } tier)
        {
            Run(Show(tier, m_actNumCB));
        }
    }

    /// <summary>The tier that a win reaches with a bet.</summary>
    public Gs.EnumBigWinType TierOf(decimal win, decimal bet)
    {
        int[] rates = [m_iWinRate_Big, m_iWinRate_Huge, m_iWinRate_Massive, m_iWinRate_Apocalyptic];
        return (Gs.EnumBigWinType)(bet > 0 ? rates.Count(rate => win >= bet * rate) : 0);
    }

    public void CloseWinEffect()
    {
        if (TierOf(m_NowWinType) is { } tier)
        {
            tier.Group.From(1).To(0, m_fScaleOutTimes);
            tier.Light.Active = false;
            tier.Feast?.Leave();
            Loop(tier, false);
        }

        // The player may open a panel by now, behind which the machine stands still.
        Node.Clock = World.Clock;
        etWait.Cancel();
        m_efTemp.SetInformation(m_fScaleOutTimes + FadeAfterScale, 1, 0);
        m_bIsCloseWinEffect = true;
        Enabled = true;
        m_actWinEffectCloseCB?.Invoke();
        m_btnWinEffect.Enabled = m_rimgDarkBg.Enabled = false;
    }

    /// <summary>The tap: the number jumps to its end.</summary>
    public void Btn_RollingWinNumImmediately()
    {
        if (m_naniWinNum.Exists())
        {
            m_naniWinNum.SetNumberImmediately(m_decWinNum, false);
        }

        m_btnWinEffect.Enabled = false;
    }

    public void WinEffectInit()
    {
        Node.LocalPosition = Vector2.Zero;
        Node.Scale = Vector2.One;
        m_goWinEffect_Big.Active = m_goWinEffect_Huge.Active = m_goWinEffect_Massive.Active = m_goWinEffect_Apocalyptic.Active = false;
        m_btnWinEffect.Enabled = m_rimgDarkBg.Enabled = false;
    }

    protected override void OnCreated() => WinEffectInit();

    protected override void OnFirstFrame()
    {
        bool upright = GameData.Instance.GetGameLevelDataManager().CurrentGameLevelData is { orientation: not 0 };
        rtWinEffects.Scale = new Vector2(upright ? 75 : 100);
        Enabled = false;
    }

    protected override void OnFrame()
    {
        if (!GamePauseSystem.CheckActTypeCanRun(actType))
        {
            return;
        }

        m_clrTemp = m_clrTemp with { A = m_efTemp.FloatUpdate() };
        if (!m_bIsCloseWinEffect)
        {
            if (m_efTemp.bFinish)
            {
                CloseWinEffect();
            }

            return;
        }

        foreach (var material in m_vecMaterialFade)
        {
            material.Color = m_clrTemp;
        }

        if (m_efTemp.bFinish)
        {
            EndShow();
        }
    }

    private static void Loop(in Tier tier, bool loops)
    {
        foreach (var particles in tier.Particles)
        {
            particles.IsLoop = loops;
        }
    }

    private IEnumerator<Wait> Show(Tier tier, Action? counted)
    {
        if (IsBehindGate())
        {
            yield return Wait.While(IsBehindGate);
        }

        m_iWinScrollTime = tier.Seconds;
        tier.Group.From(1).Stay(0);
        tier.Win.Active = tier.Light.Active = true;
        m_naniWinNum = tier.Number;
        tier.Feast?.Begin(m_decWinNum, m_iWinScrollTime);
        tier.Number.SetNumberImmediately(0, false);
        tier.Number.SetNumber(0, m_decWinNum, m_iWinScrollTime, bEnabled: true, counted + HoldShow, loop: false);
        foreach (var material in m_vecMaterialFade)
        {
            material.Color = Color.White;
        }

        Loop(tier, true);
        foreach (var particles in tier.Particles)
        {
            particles.Play();
        }

        if (soundSystemCommon_Slot.Exists())
        {
            soundSystemCommon_Slot.Play(tier.Voice);
        }
    }

    private void HoldShow()
    {
        TierOf(m_NowWinType)?.Feast?.End();
        m_bIsCloseWinEffect = false;
        m_efTemp.SetInformation(HoldTime, 0, .5f);
        Enabled = true;
    }

    private void EndShow()
    {
        WinEffectInit();
        Node.Clock = null;
        Enabled = false;
    }
}
