using System.Numerics;

namespace Kavora.Host;

/// <summary>Delivers what the player does, once a frame, to what lies topmost under the pointer.</summary>
public sealed class PointerInput
{
    private const float DragStart = 8;

    private readonly World _world;
    private readonly Queue<InputEvent> _waiting = new();
    private readonly PointerEvent _pointer = new();
    private Node? _down;
    private Node? _click;
    private Node? _drag;
    private Node? _hover;
    private bool _held;
    private bool _dragging;
    private int? _soundsBeforeClick;

    internal PointerInput(World world) => _world = world;

    /// <summary>Keys that went down this frame.</summary>
    public event Action<Key>? KeyDown;

    /// <summary>A button was pressed in the last frame, and nothing made a sound.</summary>
    public event Action? QuietClick;

    /// <summary>The field that typed text goes to.</summary>
    public TextField? Typing { get; internal set; }

    /// <summary>The button or finger was lifted in this frame.</summary>
    public bool ReleasedNow { get; private set; }

    /// <summary>The escape key or a phone's back key went down in this frame.</summary>
    public bool BackNow { get; private set; }

    public bool IsHeld => _held;

    public Vector2 Place => new(_pointer.X, _pointer.Y);

    public void Put(in InputEvent input) => _waiting.Enqueue(input);

    /// <summary>Presses and lets go in the middle of an object, as a player would.</summary>
    public void Click(Node node)
    {
        var box = _world.Order.OnScreen(node);
        Put(new InputEvent(InputKind.Down, box.CenterX, box.CenterY));
        Put(new InputEvent(InputKind.Up, box.CenterX, box.CenterY));
    }

    /// <summary>Ends the running gesture; later moves and the release reach nobody.</summary>
    public void Cancel()
    {
        if (_dragging && _drag.Exists())
        {
            Tell<IDragEnd>(_drag, static (x, e) => x.OnEndDrag(e));
        }

        _down = _click = _drag = null;
        _dragging = false;
    }

    /// <summary>Whoever takes no notice of the click that has just come says so, and nothing is heard.</summary>
    public void IgnoreClick() => _soundsBeforeClick = null;

    /// <summary>What a click sets going may sound at any moment of this frame.</summary>
    internal void ListenToClick() => _soundsBeforeClick = _world.Sounds.Started;

    internal void Frame()
    {
        if (_soundsBeforeClick == _world.Sounds.Started)
        {
            QuietClick?.Invoke();
        }

        _soundsBeforeClick = null;
        ReleasedNow = BackNow = false;
        while (_waiting.TryDequeue(out var input))
        {
            try
            {
                Take(input);
            }
            catch (Exception error)
            {
                _world.Log.Exception(error);
            }
        }
    }

    private void Take(in InputEvent input)
    {
        switch (input.Kind)
        {
            case InputKind.Down:
                Locate(input);
                Press();
                break;
            case InputKind.Move:
                Locate(input);
                Move();
                break;
            case InputKind.Up:
                Locate(input);
                Release();
                break;
            case InputKind.Wheel:
                Handler<IWheel>(_world.Order.At(_pointer.X, _pointer.Y))?.Get<IWheel>()?.OnWheel(input.Y);
                break;
            case InputKind.Key:
                BackNow |= input.Key == Key.Back;
                if (Typing.Exists())
                {
                    Typing.Take(input);
                }
                else
                {
                    KeyDown?.Invoke(input.Key);
                }

                break;
            default:
                if (Typing.Exists())
                {
                    Typing.Take(input);
                }

                break;
        }
    }

    private void Locate(in InputEvent input)
    {
        _pointer.Step = input.Kind == InputKind.Down ? Vector2.Zero : new Vector2(input.X - _pointer.X, _pointer.Y - input.Y);
        _pointer.X = input.X;
        _pointer.Y = input.Y;
        _pointer.Over = _world.Order.At(input.X, input.Y);
        Matrix3x2.Invert(_world.Order.View, out var back);
        _pointer.World = Vector2.Transform(new Vector2(input.X, input.Y), back);
        var hover = Handler<IPointerEnter>(_pointer.Over) ?? Handler<IPointerExit>(_pointer.Over);
        if (!hover.Is(_hover))
        {
            Tell<IPointerExit>(_hover, static (x, e) => x.OnPointerExit(e));
            _hover = hover;
            Tell<IPointerEnter>(_hover, static (x, e) => x.OnPointerEnter(e));
        }
    }

    private void Press()
    {
        if (Typing.Exists() && !(_pointer.Over.Exists() && _pointer.Over.Node.IsBelow(Typing.Node)))
        {
            Typing.End();
        }

        _held = true;
        _dragging = false;
        _pointer.Pressed = _pointer.Over;
        _pointer.Start = new Vector2(_pointer.X, _pointer.Y);
        _down = Handler<IPointerDown>(_pointer.Over) ?? Handler<IPointerUp>(_pointer.Over);
        _click = Handler<IPointerClick>(_pointer.Over);
        _drag = Handler<IDrag>(_pointer.Over) ?? Handler<IDragBegin>(_pointer.Over);
        Tell<IPointerDown>(_down, static (x, e) => x.OnPointerDown(e));
    }

    private void Move()
    {
        if (!_held || !_drag.Exists())
        {
            return;
        }

        if (!_dragging)
        {
            if (Vector2.Distance(_pointer.Start, new Vector2(_pointer.X, _pointer.Y)) < DragStart)
            {
                return;
            }

            _dragging = true;
            Tell<IDragBegin>(_drag, static (x, e) => x.OnBeginDrag(e));

            // A drag that is not the pressed button's own takes the click away from it.
            if (!_drag.Is(_click))
            {
                _click = null;
            }
        }

        Tell<IDrag>(_drag, static (x, e) => x.OnDrag(e));
    }

    private void Release()
    {
        ReleasedNow = true;
        _held = false;
        var click = _click;
        var drag = _dragging ? _drag : null;
        var down = _down;
        _down = _click = _drag = null;
        _dragging = false;
        Tell<IPointerUp>(down, static (x, e) => x.OnPointerUp(e));
        if (click.Exists() && Handler<IPointerClick>(_pointer.Over).Is(click))
        {
            Tell<IPointerClick>(click, static (x, e) => x.OnPointerClick(e));
        }

        Tell<IDragEnd>(drag, static (x, e) => x.OnEndDrag(e));
    }

    private static Node? Handler<T>(Visual? over)
    {
        for (var node = over.Exists() ? over.Node : null; node is not null; node = node.Parent)
        {
            foreach (var component in node.ComponentList)
            {
                if (component is T && component.Phase != LifePhase.Dormant)
                {
                    return node;
                }
            }
        }

        return null;
    }

    /// <summary>Tells every handler on the object of an event, in the order in which they were born.</summary>
    private void Tell<T>(Node? node, Action<T, PointerEvent> call)
    {
        if (!node.Exists())
        {
            return;
        }

        // Handlers may add or remove components of their own object.
        for (int i = 0; i < node.ComponentList.Count; i++)
        {
            var component = node.ComponentList[i];
            if (component is not T handler || component.Phase == LifePhase.Dormant)
            {
                continue;
            }

            try
            {
                call(handler, _pointer);
            }
            catch (Exception error)
            {
                _world.Fail(error, component.Node);
            }
        }
    }
}
