/*
 * Adds up frame time while the pointer is down and calls onLongClick once the sum reaches
 * HoldTime. Releasing earlier resets the count, and so does the call itself, so another call needs
 * a new press.
 */
namespace Kavora.Client;

/// <summary>Calls once when its object was held long enough.</summary>
public class LongPress(Node node) : Component(node), IPointerDown, IPointerUp
{
    public Action? onLongClick;

    /// <summary>Seconds to hold.</summary>
    public float HoldTime;

    /// <summary>
    /// Runs only through LongPressFuntion; the hold timer calls onLongClick instead.
    /// </summary>
    private Action? _pressAction;

    /// <summary>Seconds held so far.</summary>
    public float PressDownTimer { get; set; }

    public bool PressDown { get; private set; }

    public void OnPointerDown(PointerEvent e) => PressDown = true;

    public void OnPointerUp(PointerEvent e) => Reset();

    public void Reset()
    {
        PressDown = false;
        PressDownTimer = 0;
    }

    public void SetAction(Action? action) => _pressAction = action;

    public void LongPressFuntion() => _pressAction?.Invoke();

    protected override void OnFrame()
    {
        if (!PressDown)
        {
            return;
        }

        PressDownTimer += World.Delta;
        if (PressDownTimer >= HoldTime)
        {
            onLongClick?.Invoke();
            Reset();
        }
    }
}
