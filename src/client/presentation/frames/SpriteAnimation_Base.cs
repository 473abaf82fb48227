/*
 * Moves an index through a list of pictures as time passes. OnFrame waits for the pause level and
 * the delay, gathers time until a picture is due, settles the range with CheckIndex, steps through
 * ChangeSp or ChangeSpFixed, and calls EndPass when the index stands on the end. Only the index
 * moves here; subclasses extend ChangeSp to show Current after the base step. A list that is empty
 * at creation switches the component off.
 */
namespace Kavora.Client;

/// <summary>Shows pictures one after another. Start above end plays backwards; both 0 means all of them.</summary>
public abstract class SpriteAnimation_Base(Node node) : Component(node)
{
    private float _currentTime;
    private float _delayStartCurrent;

    public List<Picture> m_vecSP { get; set; } = [];

    public int m_iCurrentIndex { get; set; }

    public int m_iStartIndex { get; set; }

    public int m_iEndIndex { get; set; }

    /// <summary>Seconds of one picture.</summary>
    public float m_fChangTime { get; set; }

    /// <summary>Waits before each pass.</summary>
    public bool m_bDelayStart { get; set; }

    public float m_fDelayStartTime { get; set; }

    public bool m_bCurrentToStartOnEnable { get; set; }

    public bool m_bLoop { get; set; } = true;

    /// <summary>The last picture is reached.</summary>
    public Action? m_actFinishCB { get; set; }

    /// <summary>Makes up for frames that were too long.</summary>
    public bool m_bCheckDelay { get; set; }

    public GamePauseSystem.ActType actType { get; set; }

    protected Picture Current => m_vecSP[m_iCurrentIndex];

    public void InitCurrentToStart()
    {
        m_iCurrentIndex = m_iStartIndex;
        if (m_bDelayStart)
        {
            _delayStartCurrent = 0;
        }
    }

    public void InitCurrentToStartAndEnable()
    {
        InitCurrentToStart();
        Enabled = true;
    }

    /// <summary>
    /// Both at 0 stands for the whole list; CheckIndex puts in the real end before the next step.
    /// </summary>
    public void ResetIndex() => m_iStartIndex = m_iEndIndex = 0;

    public void ResetIndexAndStart()
    {
        ResetIndex();
        InitCurrentToStartAndEnable();
    }

    public void CheckIndex()
    {
        // A negative bound also selects the whole list: five pictures give 0 to 4.
        if (m_iStartIndex < 0 || m_iEndIndex < 0 || m_iStartIndex == 0 && m_iEndIndex == 0)
        {
            m_iStartIndex = 0;
            m_iEndIndex = m_vecSP.Count - 1;
        }
    }

    public virtual void ChangeSp()
    {
        // Subtracts instead of setting 0, so time left over counts towards the next picture.
        _currentTime -= m_fChangTime;
        ChangeIndex();
    }

    public void ChangeSpFixed()
    {
        // With 1.25 seconds gathered and 0.5 per picture, two steps are due and 0.25 remains. A
        // change time of 0 or less can't be divided by, so it gives one step.
        for (int due = m_fChangTime > 0 ? (int)(_currentTime / m_fChangTime) : 1; due > 0; due--)
        {
            ChangeSp();
        }
    }

    public void ChangeIndex()
    {
        // Equal bounds count as backwards: with 2 to 2 the index drops to 1, is below the end and
        // returns to 2. Forwards from 0 to 4, the step after 4 gives 5 and wraps to 0.
        bool isForward = m_iStartIndex < m_iEndIndex;
        m_iCurrentIndex += isForward ? 1 : -1;
        if (isForward ? m_iCurrentIndex > m_iEndIndex : m_iCurrentIndex < m_iEndIndex)
        {
            m_iCurrentIndex = m_iStartIndex;
        }
    }

    protected override void OnCreated()
    {
        if (m_vecSP.Count == 0)
        {
            Enabled = false;
        }
    }

    protected override void OnEnabled()
    {
        if (m_bCurrentToStartOnEnable)
        {
            InitCurrentToStart();
        }
    }

    protected override void OnFrame()
    {
        if (!GamePauseSystem.CheckActTypeCanRun(actType))
        {
            return;
        }

        if (m_bDelayStart && _delayStartCurrent != m_fDelayStartTime)
        {
            // The cap makes the count land exactly on the delay time, which the inequality test
            // above relies on to let the pass begin.
            _delayStartCurrent = Math.Min(m_fDelayStartTime, _delayStartCurrent + World.Delta);
            return;
        }

        _currentTime += World.Delta;
        if (_currentTime < m_fChangTime)
        {
            return;
        }

        CheckIndex();
        if (m_bCheckDelay)
        {
            ChangeSpFixed();
        }
        else
        {
            ChangeSp();
        }

        if (m_iCurrentIndex == m_iEndIndex)
        {
            EndPass();
        }
    }

    private void EndPass()
    {
        // The callback runs before m_bLoop is read, so it can still decide whether another pass
        // follows.
        m_actFinishCB?.Invoke();
        if (m_bDelayStart)
        {
            _delayStartCurrent = 0;
        }

        if (!m_bLoop)
        {
            Enabled = false;
        }
    }
}
