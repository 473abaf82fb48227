using System.Numerics;

namespace Kavora.Host;

/// <summary>Pictures of a button's states; what is absent keeps the normal one.</summary>
public sealed record ButtonFaces(Picture? Pressed = null, Picture? Disabled = null, Picture? Selected = null);

/// <summary>
/// Something to press. Down and up on the same object make a click. A button that is off or not interactable gives none.
/// </summary>
public class Button : Component, IPointerDown, IPointerUp, IPointerClick
{
    private static readonly Color DisabledTint = Color.Hex(0x9A8FC0);
    private static readonly Vector2 Pushed = new(0, -6);

    private readonly List<Action> _clicks = [];
    private bool _interactable = true;
    private bool _selected;
    private bool _down;

    public Button(Node node, Image? face = null)
        : base(node)
    {
        Face = face;
        if (face.Exists())
        {
            face.Hit = true;
        }
    }

    public Image? Face { get; set; }

    public ButtonFaces Faces { get; set; } = new();

    /// <summary>What moves down with a press: the text or icon on it.</summary>
    public Node? Content { get; set; }

    /// <summary>Marks what carries a round on (start, collect, choice), for tours and for whoever watches that the round goes on.</summary>
    public bool CarriesOn { get; set; }

    public bool Interactable
    {
        get => _interactable;
        set
        {
            if (_interactable != value)
            {
                _interactable = value;
                Show();
            }
        }
    }

    public bool Selected
    {
        get => _selected;
        set
        {
            _selected = value;
            Show();
        }
    }

    public bool IsDown => _down;

    /// <summary>When the button was last clicked, in the world's time; null before the first click.</summary>
    public double? ClickedAt { get; private set; }

    /// <summary>Told when the button goes down and up; a click comes after it.</summary>
    public event Action<bool>? OnPress;

    public bool CanClick => _interactable && IsOn;

    /// <summary>A press on the button's middle would reach it.</summary>
    public bool IsInReach
    {
        get
        {
            if (!CanClick)
            {
                return false;
            }

            var box = World.Order.OnScreen(Node);
            return World.Screen.Seen.Contains(box.CenterX, box.CenterY)
                && World.Order.At(box.CenterX, box.CenterY) is { Destroyed: false } over
                && over.Node.Up<Button>().Is(this);
        }
    }

    public void AddClick(Action action) => _clicks.Add(action);

    public void RemoveClick(Action action) => _clicks.Remove(action);

    public void RemoveAllClicks() => _clicks.Clear();

    /// <summary>Calls everything that hangs on the button, as a click does.</summary>
    public void Invoke()
    {
        ClickedAt = World.Time;
        foreach (var action in _clicks.ToArray())
        {
            action();
        }
    }

    public virtual void OnPointerDown(PointerEvent e)
    {
        if (!CanClick)
        {
            return;
        }

        _down = true;
        Show();
        Push(Pushed, .06f, Ease.Out);
        OnPress?.Invoke(true);
    }

    public virtual void OnPointerUp(PointerEvent e)
    {
        if (!_down)
        {
            return;
        }

        _down = false;
        Show();
        Push(Vector2.Zero, .16f, Ease.OutBack);
        OnPress?.Invoke(false);
    }

    public virtual void OnPointerClick(PointerEvent e)
    {
        if (CanClick)
        {
            // What has a clock of its own, as a game has, names all that is heard there.
            if (ReferenceEquals(Node.LivesBy, World.Clock))
            {
                World.Input.ListenToClick();
            }

            Invoke();
        }
    }

    protected internal override void OnCreated() => Show();

    protected internal override void OnDisabled()
    {
        _down = false;
        Show();
        if (Content.Exists())
        {
            Content.Shift = Vector2.Zero;
        }
    }

    /// <summary>Puts the picture and the tint of the present state on.</summary>
    protected virtual void Show()
    {
        if (Face.Exists())
        {
            Face.Override = !_interactable ? Faces.Disabled : _down ? Faces.Pressed : _selected ? Faces.Selected : null;
            Face.Color = _interactable || Faces.Disabled is not null ? Color.White : DisabledTint;
        }

        if (Content.Exists())
        {
            Content.Fade = _interactable ? 1 : .6f;
        }
    }

    private void Push(Vector2 shift, float seconds, Ease ease)
    {
        if (Content.Exists())
        {
            World.Tweens.Kill(Content);
            World.Tweens.Shift(Content, shift, seconds).Eased(ease);
        }
    }
}
