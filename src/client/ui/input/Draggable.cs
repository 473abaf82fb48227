/*
 * Moves a target with the pointer and, on release, slides it to the nearer side of the outermost
 * canvas. OnFirstFrame finds that canvas, sets the bounds and starts listening to the spin button;
 * until then, or without a canvas, a drag is cancelled at its start. Pointer, offset and bounds
 * are all kept in the canvas's local units, and world positions are converted on the way in and
 * out. A release and a spin that starts during a drag both finish in EndDrag.
 */
using System.Globalization;
using System.Numerics;

namespace Kavora.Client;

/// <summary>Something that the player drags about; let go, it rests at the nearer side. While reels turn it cannot be dragged.</summary>
public class Draggable(Node node) : Component(node), IDragBegin, IDrag, IDragEnd, IPointerClick
{
    private const float SnapsPerSecond = 4;

    /// <summary>Room for the bars of a running game: above and below.</summary>
    private static readonly Vector2 BarsUpright = new(123, 178);
    private static readonly Vector2 BarsWide = new(84, 102);

    public Node? targetRectTransform;

    /// <summary>Keeps this rectangle inside; without one the target counts as a point.</summary>
    public Node? mSizeForDrag;

    private Node? _rootCanvasRect;
    /// <summary>
    /// Centred on the canvas's origin, with Y as the lower edge.
    /// </summary>
    private Rect _bound;
    private Vector2 _halfSize;
    /// <summary>
    /// From pointer to target, taken when the drag begins, so the target does not jump to the
    /// pointer.
    /// </summary>
    private Vector2 _offset;
    private Vector2 _pointer;
    private bool _isDragged;
    private int _spinBtnState;
    private StepTask? _moveToPosCoroutine;

    public event Action? OnDragEvent;

    public void OnBeginDrag(PointerEvent e)
    {
        if (!targetRectTransform.Exists() || !_rootCanvasRect.Exists() || _spinBtnState != 0)
        {
            World.Input.Cancel();
            return;
        }

        _isDragged = true;
        _pointer = _rootCanvasRect.ToLocal(e.World);
        _offset = _rootCanvasRect.ToLocal(targetRectTransform.WorldPosition) - _pointer;
    }

    public void OnDrag(PointerEvent e)
    {
        if (!_isDragged || !targetRectTransform.Exists() || !_rootCanvasRect.Exists())
        {
            return;
        }

        _pointer = _rootCanvasRect.ToLocal(e.World);
        targetRectTransform.WorldPosition = _rootCanvasRect.ToWorld(_pointer + _offset);
        OnDragEvent?.Invoke();
    }

    public void OnEndDrag(PointerEvent e) => EndDrag();

    /// <summary>A press that drags nothing goes no further.</summary>
    public void OnPointerClick(PointerEvent e)
    {
    }

    public void CalcSizeForDrag()
    {
        // Measures opposite corners in canvas units, so the scale between the rectangle and the
        // canvas counts. Without a rectangle the half size stays as it was, zero at first.
        if (mSizeForDrag.Exists() && _rootCanvasRect.Exists())
        {
            var box = mSizeForDrag.Box;
            var foot = _rootCanvasRect.ToLocal(mSizeForDrag.ToWorld(new Vector2(box.X, box.Y)));
            var top = _rootCanvasRect.ToLocal(mSizeForDrag.ToWorld(new Vector2(box.Right, box.Top)));
            _halfSize = (top - foot) / 2;
        }
    }

    public void OnSpinBtnStateChanged(object? value)
    {
        _spinBtnState = Convert.ToInt32(value ?? 0, CultureInfo.InvariantCulture);
        // EndDrag clears _isDragged before the input is cancelled, so an OnEndDrag that arrives
        // later does nothing.
        if (IsOn && _isDragged && _spinBtnState != 0)
        {
            EndDrag();
            World.Input.Cancel();
        }
    }

    protected override void OnFirstFrame()
    {
        for (var at = Node; at is not null; at = at.Parent)
        {
            // Walking on to the top and overwriting each find leaves the outermost canvas.
            _rootCanvasRect = at.Get<Canvas>().Exists() ? at : _rootCanvasRect;
        }

        if (!_rootCanvasRect.Exists())
        {
            return;
        }

        var box = _rootCanvasRect.Box;
        _bound = new Rect(-box.W / 2, -box.H / 2, box.W, box.H);
        CalcSizeForDrag();
        // The listener hears only later changes, so the state already announced is read here; none
        // counts as 0.
        _spinBtnState = Convert.ToInt32(NotificationCenter.LastValue(NotificationCenter.SPIN_BTN_STATE_CHANGED) ?? 0, CultureInfo.InvariantCulture);
        NotificationCenter.AddListener(NotificationCenter.SPIN_BTN_STATE_CHANGED, OnSpinBtnStateChanged);
        if (RunningGame.IsGaming)
        {
            var bars = RunningGame.Orientation == 1 ? BarsUpright : BarsWide;
            // Upright on a canvas 1280 high, the lower edge rises from -640 to -462 and the height
            // falls to 979, which puts the top at 517.
            _bound = _bound with { Y = _bound.Y + bars.Y, H = _bound.H - bars.X - bars.Y };
        }
    }

    protected override void OnDestroyed() =>
        NotificationCenter.RemoveListener(NotificationCenter.SPIN_BTN_STATE_CHANGED, OnSpinBtnStateChanged);

    private void EndDrag()
    {
        if (!_isDragged || !targetRectTransform.Exists() || !_rootCanvasRect.Exists())
        {
            return;
        }

        _isDragged = false;
        CalcSizeForDrag();
        var at = _pointer + _offset;
        // With bounds from -360 to 360 and a half width of 50, a target at -100 is 260 from the
        // left and 460 from the right, so it rests at -310. A tie goes right.
        float x = at.X - _bound.X < _bound.Right - at.X ? _bound.X + _halfSize.X : _bound.Right - _halfSize.X;
        // The lower limit is applied last, so it wins when the rectangle is taller than the
        // bounds.
        float y = Math.Max(_bound.Y + _halfSize.Y, Math.Min(at.Y, _bound.Top - _halfSize.Y));
        // An earlier slide must stop, or two would write the position in the same frames.
        _moveToPosCoroutine?.Stop();
        _moveToPosCoroutine = Run(MoveToPosAnimation(targetRectTransform, _rootCanvasRect.ToWorld(new Vector2(x, y))));
    }

    private static IEnumerator<Wait> MoveToPosAnimation(Node target, Vector2 end)
    {
        var start = target.WorldPosition;
        for (float moved = 0; moved < 1;)
        {
            moved += World.Step * SnapsPerSecond;
            // Capping at 1 lands the target exactly on the end even when the last step overshoots.
            target.WorldPosition = Vector2.Lerp(start, end, Math.Min(moved, 1));
            yield return Wait.Frame;
        }
    }
}
