namespace Kavora.Client;

/// <summary>What scripts use of the show of big wins. The two times change nothing.</summary>
public partial class WinEffectManager
{
    public float m_fScaleInTimes = .4f;

    public int m_iWinDelay_Small { get; set; }

    /// <summary>What moves by itself in the banner of the lowest tier.</summary>
    public List<Animator> m_vecAnimator_Big => m_goWinEffect_Big.FindAll<Animator>();

    public List<Animator> m_vecAnimator_Huge => m_goWinEffect_Huge.FindAll<Animator>();

    public List<Animator> m_vecAnimator_Massive => m_goWinEffect_Massive.FindAll<Animator>();

    public List<Animator> m_vecAnimator_Apocalyptic => m_goWinEffect_Apocalyptic.FindAll<Animator>();

    public void ShowWinEffectForTS(int iWinType, decimal winNum, Action? actNumCB, Action? actCloseCB) =>
        ShowWinEffect((Gs.EnumBigWinType)iWinType, winNum, actNumCB, actCloseCB);
}
