using System.Numerics;

namespace Kavora.Host;

/// <summary>
/// A window over a larger content. The normalized place runs from 0 at the left to 1 at the right, and from 1 at the top to 0 at the foot.
/// </summary>
public class ScrollArea : Component, IPointerDown, IDragBegin, IDrag, IDragEnd, IWheel
{
    private const float Friction = .94f;
    private const float FastestPerFrame = 60;
    private const float Elastic = .35f;

    /// <summary>A hand that is still for so many frames takes the list's speed. Between the last move of a throw and its release lie fewer.</summary>
    private const int Rest = 6;

    /// <summary>A notch of the wheel moves on by so much of the window, in a small one by so many pixels.</summary>
    private const float PartPerNotch = 1f / 6;
    private const float LeastPerNotch = 70;

    /// <summary>So much of the way to the goal is done in a frame.</summary>
    private const float Glide = .2f;

    /// <summary>A drag over so much of a page turns it.</summary>
    private const float PartToTurn = 1f / 8;

    private readonly List<Action<Vector2>> _changed = [];
    private Vector2 _speed;

    /// <summary>Where the wheel or a turned page leads.</summary>
    private Vector2? _goal;

    /// <summary>Notches towards the next page: a trackpad sends many small parts of one.</summary>
    private float _notches;
    private bool _held;
    private int _still;
    private float _heldAt;

    public ScrollArea(Node viewport, Node content, bool horizontal, bool vertical)
        : base(viewport)
    {
        Content = content;
        Horizontal = horizontal;
        Vertical = vertical;
    }

    public Node Content { get; }

    public bool Horizontal { get; set; }

    public bool Vertical { get; set; }

    /// <summary>The width of the pages, where the content consists of pages beside each other and rests on whole ones only; 0 lets it rest anywhere.</summary>
    public float PageWidth { get; set; }

    /// <summary>Setting it moves the content and tells those who listen.</summary>
    public Vector2 NormalizedPosition
    {
        get
        {
            var room = Room;
            var at = Offset;
            return new Vector2(room.X <= 0 ? 0 : -at.X / room.X, room.Y <= 0 ? 1 : 1 - at.Y / room.Y);
        }

        set
        {
            var room = Room;
            _speed = Vector2.Zero;
            Offset = new Vector2(Horizontal ? -value.X * room.X : Offset.X, Vertical ? (1 - value.Y) * room.Y : Offset.Y);
            Tell();
        }
    }

    /// <summary>How far the content reaches beyond the window.</summary>
    public Vector2 Room => Vector2.Max(Vector2.Zero, Content.Size * Content.Scale - Node.Size);

    /// <summary>The content's top left corner from the window's, Y up.</summary>
    public Vector2 Offset
    {
        get
        {
            var window = Node.Box;
            var size = Content.Size * Content.Scale;
            var at = Content.LocalPosition;
            return new Vector2(at.X - size.X * Content.Pivot.X - window.X, at.Y + size.Y * (1 - Content.Pivot.Y) - window.Top);
        }

        set
        {
            _goal = null;
            var window = Node.Box;
            var size = Content.Size * Content.Scale;
            Content.LocalPosition = new Vector2(value.X + size.X * Content.Pivot.X + window.X, value.Y - size.Y * (1 - Content.Pivot.Y) + window.Top);
        }
    }

    public void AddListener(Action<Vector2> action) => _changed.Add(action);

    public void RemoveListener(Action<Vector2> action) => _changed.Remove(action);

    public void RemoveAllListeners() => _changed.Clear();

    public void Stop()
    {
        _speed = Vector2.Zero;
        _goal = null;
    }

    /// <summary>A hand stops the list; only a page turns to its end.</summary>
    public void OnPointerDown(PointerEvent e)
    {
        if (PageWidth == 0)
        {
            Stop();
        }
    }

    public virtual void OnBeginDrag(PointerEvent e)
    {
        _held = true;
        _heldAt = Offset.X;
    }

    public virtual void OnDrag(PointerEvent e)
    {
        var step = new Vector2(Horizontal ? e.Step.X : 0, Vertical ? e.Step.Y : 0);
        var beyond = Beyond(Offset);
        _still = 0;
        _speed = Vector2.Clamp(step, new Vector2(-FastestPerFrame), new Vector2(FastestPerFrame));
        Offset += step * new Vector2(beyond.X == 0 ? 1 : Elastic, beyond.Y == 0 ? 1 : Elastic);
        Tell();
    }

    public virtual void OnEndDrag(PointerEvent e)
    {
        _held = false;
        if (PageWidth > 0)
        {
            float way = Offset.X - _heldAt;
            float page = Offset.X / PageWidth;
            page = Math.Abs(way) < PageWidth * PartToTurn ? MathF.Round(page) : way < 0 ? MathF.Floor(page) : MathF.Ceiling(page);
            LeadTo(Offset with { X = page * PageWidth });
        }
    }

    /// <summary>Moves the list by the wheel, but not while a hand holds it.</summary>
    public void OnWheel(float steps)
    {
        if (_held)
        {
            return;
        }

        if (PageWidth > 0)
        {
            TurnPage(steps);
            return;
        }

        float notch = Math.Max(LeastPerNotch, PartPerNotch * (Vertical ? Node.Size.Y : Node.Size.X));
        LeadTo((_goal ?? Offset) + (Vertical ? new Vector2(0, -steps * notch) : new Vector2(steps * notch, 0)));
    }

    protected internal override void OnDisabled()
    {
        _held = false;
        Stop();
    }

    protected internal override void OnFrame()
    {
        if (_held)
        {
            if (++_still == Rest)
            {
                _speed = Vector2.Zero;
            }

            return;
        }

        if (_goal is { } goal)
        {
            var left = goal - Offset;
            bool isThere = left.Length() < 1;
            Offset = isThere ? goal : Offset + left * Glide;
            _goal = isThere ? null : goal;
            Tell();
            return;
        }

        var beyond = Beyond(Offset);
        if (_speed == Vector2.Zero && beyond == Vector2.Zero)
        {
            return;
        }

        _speed *= Friction;
        if (_speed.Length() < .2f)
        {
            _speed = Vector2.Zero;
        }

        if (beyond.X != 0)
        {
            _speed.X *= .6f;
        }

        if (beyond.Y != 0)
        {
            _speed.Y *= .6f;
        }

        var back = beyond.Length() < .5f ? beyond : beyond * .18f;
        Offset += _speed - back;
        Tell();
    }

    private void TurnPage(float steps)
    {
        _notches = steps * _notches < 0 ? steps : _notches + steps;
        if (Math.Abs(_notches) >= 1)
        {
            LeadTo((_goal ?? Offset) + new Vector2(MathF.Sign(_notches) * PageWidth, 0));
            _notches = 0;
        }
    }

    private void LeadTo(Vector2 goal)
    {
        _speed = Vector2.Zero;
        _goal = goal - Beyond(goal);
    }

    /// <summary>How far a place lies past the content's ends.</summary>
    private Vector2 Beyond(Vector2 at)
    {
        var room = Room;
        return new Vector2(Horizontal ? at.X - Math.Clamp(at.X, -room.X, 0) : 0, Vertical ? at.Y - Math.Clamp(at.Y, 0, room.Y) : 0);
    }

    private void Tell()
    {
        if (_changed.Count == 0)
        {
            return;
        }

        var place = NormalizedPosition;
        for (int i = 0; i < _changed.Count; i++)
        {
            _changed[i](place);
        }
    }
}
