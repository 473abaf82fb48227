/*
 * Keeps itself going through timer and easing callbacks: StartMarquee shows the current badge and
 * starts the timer, ScaleRotateOut folds it away, OnOutDone swaps in the next one and OnSwitchEnd
 * starts the timer again. Each of these steps asks CheckStop, which resets the turn once m_Items
 * is empty and so breaks the loop. The index lives on from turn to turn, while m_Items is public
 * and may change in between.
 */
using System.Numerics;

namespace Kavora.Client;

/// <summary>Turns badges over, one after another.</summary>
public class UISwitcher(Node node) : Component(node)
{
    private const float TurnSeconds = 0.2f;

    private static readonly Vector3 SCALE_NORMAL = new(0.9f);
    private static readonly Vector3 SCALE_BIG = Vector3.One;
    /// <summary>
    /// Flat in height, so the swap of badges at this scale is not seen.
    /// </summary>
    private static readonly Vector3 SCALE_GONE = new(1, 0, 1);

    public List<Node> m_Items = [];
    public Node m_Content = node;

    [Scene] public EasingScale m_EasingScale = null!;
    [Scene] public EasingTimer m_EasingTimer = null!;

    /// <summary>Seconds that a badge stays.</summary>
    public float m_Interval = 3;

    private int _curIndex;

    public void StartMarquee()
    {
        if (CheckStop())
        {
            return;
        }

        Show(true);
        WaitForTurn();
    }

    public void ScaleRotateOut()
    {
        if (!CheckStop())
        {
            m_EasingScale.From(SCALE_NORMAL).To(SCALE_BIG, TurnSeconds).To(SCALE_GONE, TurnSeconds).OnComplete(OnOutDone);
        }
    }

    public void OnOutDone()
    {
        Show(false);
        if (CheckStop())
        {
            return;
        }

        // Wraps to the first badge: of three, index 2 goes to (2 + 1) % 3 = 0.
        _curIndex = (_curIndex + 1) % m_Items.Count;
        Show(true);
        m_EasingScale.From(SCALE_GONE).To(SCALE_BIG, TurnSeconds).To(SCALE_NORMAL, TurnSeconds).OnComplete(OnSwitchEnd);
    }

    public void OnSwitchEnd()
    {
        if (!CheckStop())
        {
            WaitForTurn();
        }
    }

    public void Stop()
    {
        m_EasingTimer.Stop();
        m_EasingScale.Stop();
        _curIndex = 0;
        m_Content.Scale = new Vector2(SCALE_NORMAL.X, SCALE_NORMAL.Y);
    }

    /// <summary>Without badges there is nothing to turn.</summary>
    public bool CheckStop()
    {
        if (m_Items.Count > 0)
        {
            return false;
        }

        Stop();
        return true;
    }

    protected override void OnCreated()
    {
        m_EasingScale.tfObj = m_Content;
        m_EasingScale.transformType = EasingTransform.TransformComponentType.Rectangle;
        m_Content.Scale = new Vector2(SCALE_NORMAL.X, SCALE_NORMAL.Y);
    }

    private void WaitForTurn() => m_EasingTimer.After(m_Interval, ScaleRotateOut);

    private void Show(bool isShown)
    {
        // The list may be empty or have become shorter than the index.
        if (_curIndex < m_Items.Count)
        {
            m_Items[_curIndex].Active = isShown;
        }
    }
}
