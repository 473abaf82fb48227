namespace Kavora.Client;

/// <summary>Starts its reels one after another.</summary>
public class Text_Delay_ReelMgr(Node node) : ReelRow<Text_Reel>(node)
{
    private StepTask? _start;

    /// <summary>Seconds between two starts.</summary>
    public float m_StartReelDelayTime;

    [Scene] public EasingTimer etWait = null!;

    /// <summary>The reels are to start one after another. Set by the game just before they spin.</summary>
    public bool m_bWaitDelayTime;

    /// <summary>The number of the last reel that may move.</summary>
    public int m_iCanStartCount;

    public override void ReelUpdate()
    {
        if (m_bWaitDelayTime)
        {
            m_iCanStartCount = 0;
            m_bWaitDelayTime = false;
            _start?.Stop();
            _start = Run(WaitDelayReelStart());
        }

        for (int i = 0; i < m_vecReel.Count && i <= m_iCanStartCount; i++)
        {
            m_vecReel[i].ReelUpdate();
        }
    }

    private IEnumerator<Wait> WaitDelayReelStart()
    {
        for (int i = 0; i < m_vecReel.Count; i++)
        {
            etWait.SetInformation(m_StartReelDelayTime);
            yield return Wait.Until(() => etWait.bIsFinish);
            m_iCanStartCount++;
        }
    }
}
