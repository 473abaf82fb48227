using System.Numerics;

namespace Kavora.Host;

/// <summary>
/// Where an object stands. Heights grow upward. Anchors are parts of the parent's rectangle; the anchored position counts from them.
/// Size, matrix and alpha are worked out when they are first read after a change.
/// </summary>
public sealed partial class Node
{
    private Vector2 _anchorMin = new(.5f);
    private Vector2 _anchorMax = new(.5f);
    private Vector2 _pivot = new(.5f);
    private Vector2 _position;
    private Vector2 _sizeDelta;
    private Vector2 _scale = Vector2.One;
    private Vector2 _turn;
    private float _angle;
    private float _alpha = 1;
    private Vector2 _shift;
    private Vector2 _stretch = Vector2.One;
    private float _tilt;
    private float _fade = 1;
    private WindowFit _window;
    private float _aside;

    private bool _stale = true;
    private bool _fillsCanvas;
    private float _lift;
    private Vector2 _size;
    private Matrix3x2 _matrix;
    private float _worldAlpha;

    public Vector2 AnchorMin
    {
        get => _anchorMin;
        set => Set(ref _anchorMin, value);
    }

    public Vector2 AnchorMax
    {
        get => _anchorMax;
        set => Set(ref _anchorMax, value);
    }

    public Vector2 Pivot
    {
        get => _pivot;
        set => Set(ref _pivot, value);
    }

    /// <summary>From the anchors to the pivot.</summary>
    public Vector2 Position
    {
        get => _position;
        set => Set(ref _position, value);
    }

    public float X
    {
        get => _position.X;
        set => Position = new Vector2(value, _position.Y);
    }

    public float Y
    {
        get => _position.Y;
        set => Position = new Vector2(_position.X, value);
    }

    /// <summary>The own size beyond what the anchors span.</summary>
    public Vector2 SizeDelta
    {
        get => _sizeDelta;
        set => Set(ref _sizeDelta, value);
    }

    public Vector2 OffsetMin
    {
        get => _position - _sizeDelta * _pivot;
        set
        {
            var max = OffsetMax;
            SizeDelta = max - value;
            Position = value + _sizeDelta * _pivot;
        }
    }

    public Vector2 OffsetMax
    {
        get => _position + _sizeDelta * (Vector2.One - _pivot);
        set
        {
            var min = OffsetMin;
            SizeDelta = value - min;
            Position = min + _sizeDelta * _pivot;
        }
    }

    public Vector2 Scale
    {
        get => _scale;
        set => Set(ref _scale, value);
    }

    /// <summary>Degrees against the clock; reads back from 0 to 360.</summary>
    public float Angle
    {
        get => _angle;
        set
        {
            value = value % 360 is var turned && turned < 0 ? turned + 360 : turned;
            if (_angle != value)
            {
                _angle = value;
                Touch();
            }
        }
    }

    /// <summary>Degrees about the horizontal and the vertical axis: a card that flips.</summary>
    public Vector2 Turn
    {
        get => _turn;
        set => Set(ref _turn, value);
    }

    /// <summary>Multiplies down the tree.</summary>
    public float Alpha
    {
        get => _alpha;
        set => Set(ref _alpha, value);
    }

    /// <summary>What effects add to the place; zero at rest.</summary>
    public Vector2 Shift
    {
        get => _shift;
        set => Set(ref _shift, value);
    }

    /// <summary>What effects do to the scale; one at rest.</summary>
    public Vector2 Stretch
    {
        get => _stretch;
        set => Set(ref _stretch, value);
    }

    /// <summary>What effects add to the angle; zero at rest.</summary>
    public float Tilt
    {
        get => _tilt;
        set => Set(ref _tilt, value);
    }

    /// <summary>What effects leave of the alpha; one at rest.</summary>
    public float Fade
    {
        get => _fade;
        set => Set(ref _fade, value);
    }

    /// <summary>Where the object stands when the window shows more than the design form. Place and scale stay as they are laid out.</summary>
    public WindowFit Window
    {
        get => _window;
        set
        {
            _window = value;
            Touch();
        }
    }

    /// <summary>The object goes with a side of a longer window, to the left from -1 and to the right up to 1. In between it goes that part of the way.</summary>
    public float Aside
    {
        get => _aside;
        set => Set(ref _aside, value);
    }

    public Vector2 Size
    {
        get
        {
            Resolve();
            return _size;
        }
    }

    /// <summary>Own rectangle in own space.</summary>
    public Rect Box
    {
        get
        {
            var size = Size;
            return new Rect(-size.X * _pivot.X, -size.Y * _pivot.Y, size.X, size.Y);
        }
    }

    /// <summary>The object takes the whole form, so that what fills it reaches as far as the window shows.</summary>
    public bool IsCanvas { get; set; }

    /// <summary>
    /// What the object covers, in own space: its rectangle, or all that the window shows if it fills its canvas. So grounds and dark layers
    /// need no more than <see cref="Fill"/>.
    /// </summary>
    public Rect Reach
    {
        get
        {
            var box = Box;
            return _fillsCanvas ? (box with { Y = box.Y - _lift }).Grown(World.Screen.Beyond) : box;
        }
    }

    public float WorldAlpha
    {
        get
        {
            Resolve();
            return _worldAlpha;
        }
    }

    public ref readonly Matrix3x2 Matrix
    {
        get
        {
            Resolve();
            return ref _matrix;
        }
    }

    /// <summary>From the parent's pivot to the own one.</summary>
    public Vector2 LocalPosition
    {
        get => _position + AnchorPoint();
        set => Position = value - AnchorPoint();
    }

    public Vector2 WorldPosition
    {
        get => new(Matrix.M31, Matrix.M32);
        set => LocalPosition = (Parent?.ToLocal(value) ?? value) - _shift - WayToEdge(LiftOn(Parent) - (Parent?._lift ?? 0));
    }

    public Vector2 WorldScale
    {
        get
        {
            ref readonly var m = ref Matrix;
            return new Vector2(MathF.Sqrt(m.M11 * m.M11 + m.M12 * m.M12), MathF.Sqrt(m.M21 * m.M21 + m.M22 * m.M22));
        }
    }

    public Vector2 ToWorld(Vector2 local) => Vector2.Transform(local, Matrix);

    public Vector2 ToLocal(Vector2 world) =>
        Matrix3x2.Invert(Matrix, out var inverse) ? Vector2.Transform(world, inverse) : Vector2.Zero;

    /// <summary>Places by a guide's numbers: design pixels from the parent's top left corner, down to the own one.</summary>
    public Node At(float x, float y, float width, float height)
    {
        _anchorMin = _anchorMax = new Vector2(0, 1);
        _sizeDelta = new Vector2(width, height);
        _position = new Vector2(x + width * _pivot.X, -y - height * (1 - _pivot.Y));
        Touch();
        return this;
    }

    /// <summary>Covers the parent's rectangle.</summary>
    public Node Fill()
    {
        _anchorMin = Vector2.Zero;
        _anchorMax = Vector2.One;
        _position = _sizeDelta = Vector2.Zero;
        Touch();
        return this;
    }

    /// <summary>Moves the pivot without moving the picture; the place is counted from the rectangle's top left corner.</summary>
    public Node TurnAbout(float x, float y)
    {
        var size = Size;
        var pivot = new Vector2(size.X == 0 ? .5f : x / size.X, size.Y == 0 ? .5f : 1 - y / size.Y);
        Position += (pivot - _pivot) * size;
        Pivot = pivot;
        return this;
    }

    /// <summary>Puts everything that effects wrote back to rest.</summary>
    public void Rest()
    {
        Shift = Vector2.Zero;
        Stretch = Vector2.One;
        Tilt = 0;
        Fade = 1;
    }

    /// <summary>How far above its place in the form the object stands, to be at an edge of the window.</summary>
    private float LiftOn(Node? parent) => _window switch
    {
        WindowFit.Form => 0,
        WindowFit.Top => World.Screen.Beyond.Y,
        WindowFit.Foot => -World.Screen.Beyond.Y,
        _ => parent?._lift ?? 0,
    };

    private Vector2 WayToEdge(float up) => new(_aside * World.Screen.Beyond.X, up);

    /// <summary>The window shows more or less than before.</summary>
    internal void WindowChanged() => Touch();

    private void Set(ref Vector2 field, Vector2 value)
    {
        if (field == value || Destroyed)
        {
            return;
        }

        field = value;
        Touch();
    }

    private void Set(ref float field, float value)
    {
        if (field == value || Destroyed)
        {
            return;
        }

        field = value;
        Touch();
    }

    private void Touch()
    {
        if (_stale)
        {
            return;
        }

        _stale = true;
        foreach (var child in _children)
        {
            child.Touch();
        }
    }

    private Vector2 AnchorPoint()
    {
        if (Parent is not { } parent)
        {
            return Vector2.Zero;
        }

        var room = parent.Size;
        return room * (_anchorMin + (_anchorMax - _anchorMin) * _pivot - parent._pivot);
    }

    private void Resolve()
    {
        if (!_stale)
        {
            return;
        }

        var above = Matrix3x2.Identity;
        var room = Vector2.Zero;
        float alpha = 1;
        float lift = 0;
        _fillsCanvas = IsCanvas;
        if (Parent is { } parent)
        {
            parent.Resolve();
            lift = parent._lift;
            _fillsCanvas |= parent._fillsCanvas && _anchorMin == Vector2.Zero && _anchorMax == Vector2.One && _sizeDelta == Vector2.Zero;
            above = parent._matrix;
            room = parent._size;
            alpha = parent._worldAlpha;
        }

        _stale = false;
        _size = room * (_anchorMax - _anchorMin) + _sizeDelta;
        _worldAlpha = alpha * _alpha * _fade;
        _lift = LiftOn(Parent);
        var at = LocalPosition + _shift + WayToEdge(_lift - lift);
        float angle = _angle + _tilt;
        (float sin, float cos) = angle == 0 ? (0, 1) : MathF.SinCos(angle * (MathF.PI / 180));
        var scale = _scale * _stretch * (_window == WindowFit.Covers ? World.Screen.Cover : 1);
        if (_turn != Vector2.Zero)
        {
            scale *= new Vector2(MathF.Cos(_turn.Y * (MathF.PI / 180)), MathF.Cos(_turn.X * (MathF.PI / 180)));
        }

        _matrix = new Matrix3x2(cos * scale.X, sin * scale.X, -sin * scale.Y, cos * scale.Y, at.X, at.Y) * above;
    }
}
