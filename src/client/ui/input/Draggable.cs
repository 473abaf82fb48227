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
    private Rect mBound;
    private Vector2 mHalfSize;
    private Vector2 mOffset;
    private Vector2 _pointer;
    private bool mIsDragged;
    private int mSpinBtnState;
    private StepTask? moveToPosCoroutine;

    public event Action? OnDragEvent;

    public virtual void OnBeginDrag(PointerEvent e)
    {
        if (!targetRectTransform.Exists() || !_rootCanvasRect.Exists() || mSpinBtnState != 0)
        {
            World.Input.Cancel();
            return;
        }

        mIsDragged = true;
        _pointer = _rootCanvasRect.ToLocal(e.World);
        mOffset = _rootCanvasRect.ToLocal(targetRectTransform.WorldPosition) - _pointer;
    }

    public virtual void OnDrag(PointerEvent e)
    {
        if (!mIsDragged || !targetRectTransform.Exists() || !_rootCanvasRect.Exists())
        {
            return;
        }

        _pointer = _rootCanvasRect.ToLocal(e.World);
        targetRectTransform.WorldPosition = _rootCanvasRect.ToWorld(_pointer + mOffset);
        OnDragEvent?.Invoke();
    }

    public virtual void OnEndDrag(PointerEvent e) => EndDrag();

    /// <summary>A press that drags nothing goes no further.</summary>
    public virtual void OnPointerClick(PointerEvent e)
    {
    }

    public void CalcSizeForDrag()
    {
        if (mSizeForDrag.Exists() && _rootCanvasRect.Exists())
        {
            var box = mSizeForDrag.Box;
            var foot = _rootCanvasRect.ToLocal(mSizeForDrag.ToWorld(new Vector2(box.X, box.Y)));
            var top = _rootCanvasRect.ToLocal(mSizeForDrag.ToWorld(new Vector2(box.Right, box.Top)));
            mHalfSize = (top - foot) / 2;
        }
    }

    public void OnSpinBtnStateChanged(object? value)
    {
        mSpinBtnState = Convert.ToInt32(value ?? 0, CultureInfo.InvariantCulture);
        if (IsOn && mIsDragged && mSpinBtnState != 0)
        {
            EndDrag();
            World.Input.Cancel();
        }
    }

    protected override void OnFirstFrame()
    {
        for (var at = Node; at is not null; at = at.Parent)
        {
            _rootCanvasRect = at.Get<Canvas>().Exists() ? at : _rootCanvasRect;
        }

        if (!_rootCanvasRect.Exists())
        {
            return;
        }

        var box = _rootCanvasRect.Box;
        mBound = new Rect(-box.W / 2, -box.H / 2, box.W, box.H);
        CalcSizeForDrag();
        mSpinBtnState = Convert.ToInt32(NotificationCenter.LastValue(NotificationCenter.SPIN_BTN_STATE_CHANGED) ?? 0, CultureInfo.InvariantCulture);
        NotificationCenter.AddListener(NotificationCenter.SPIN_BTN_STATE_CHANGED, OnSpinBtnStateChanged);
        if (RunningGame.IsGaming)
        {
            var bars = RunningGame.Orientation == 1 ? BarsUpright : BarsWide;
            mBound = mBound with { Y = mBound.Y + bars.Y, H = mBound.H - bars.X - bars.Y };
        }
    }

    protected override void OnDestroyed() =>
        NotificationCenter.RemoveListener(NotificationCenter.SPIN_BTN_STATE_CHANGED, OnSpinBtnStateChanged);

    private void EndDrag()
    {
        if (!mIsDragged || !targetRectTransform.Exists() || !_rootCanvasRect.Exists())
        {
            return;
        }

        mIsDragged = false;
        CalcSizeForDrag();
        var at = _pointer + mOffset;
        float x = at.X - mBound.X < mBound.Right - at.X ? mBound.X + mHalfSize.X : mBound.Right - mHalfSize.X;
        float y = Math.Max(mBound.Y + mHalfSize.Y, Math.Min(at.Y, mBound.Top - mHalfSize.Y));
        moveToPosCoroutine?.Stop();
        moveToPosCoroutine = Run(MoveToPosAnimation(targetRectTransform, _rootCanvasRect.ToWorld(new Vector2(x, y))));
    }

    private static IEnumerator<Wait> MoveToPosAnimation(Node target, Vector2 end)
    {
        var start = target.WorldPosition;
        for (float moved = 0; moved < 1;)
        {
            moved += World.Step * SnapsPerSecond;
            target.WorldPosition = Vector2.Lerp(start, end, Math.Min(moved, 1));
            yield return Wait.Frame;
        }
    }
}
