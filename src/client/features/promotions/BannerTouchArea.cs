/*
 * Compares where a press ended with where it began: below m_Tolerance it calls PopupCurrentAd,
 * otherwise a slide action chosen by direction.
 */
using System.Numerics;

namespace Kavora.Client;

/// <summary>Tells a tap on the banner strip from a swipe, and turns the strip on by itself.</summary>
public class BannerTouchArea(Node node) : Component(node), IPointerDown, IPointerUp
{
    private const float SlideSeconds = 4;

    public Vector2 m_PressPosition;
    [Scene] public EasingTimer m_EasingTimer = null!;
    public float m_Tolerance = 30;
    public Action? SlideToRight;
    public Action? SlideToLeft;
    public Action? PopupCurrentAd;

    public void OnPointerDown(PointerEvent e) => m_PressPosition = new Vector2(e.X, e.Y);

    public void OnPointerUp(PointerEvent e)
    {
        // From (100, 20) to (60, 20) is 40, not below 30, so SlideToLeft runs. An unchanged X also
        // counts as left.
        if (Vector2.Distance(new Vector2(e.X, e.Y), m_PressPosition) < m_Tolerance)
        {
            PopupCurrentAd?.Invoke();
            return;
        }

        (e.X > m_PressPosition.X ? SlideToRight : SlideToLeft)?.Invoke();
        ResetTimer();
    }

    public void ResetTimer() => m_EasingTimer.Every(SlideSeconds, SlideToLeft);
}
