/*
 * Turns pointer events into one of three looks, which a derived class supplies and puts on imgBtn.
 * Each handler changes the look first and then raises its action, so a look set by the action's
 * receiver stays. Setting interactable switches the trigger's hits and picks the normal or
 * disabled look; OnCreated runs that setter once to bring the image in line with the fields.
 */
namespace Kavora.Client;

/// <summary>An image that is a button: one look each for normal, pressed and disabled.</summary>
public abstract class ButtonLook<T>(Node node) : Component(node), IPointerDown, IPointerUp, IPointerEnter, IPointerExit, IPointerClick
{
    /// <summary>Catches the pointer; the image of the same object where none is set.</summary>
    public Image? imgBtnTrigger;

    /// <summary>The image that shows the state.</summary>
    public Image? imgBtn;

    public Action? ueOnPointDown;
    public Action? ueOnPointUp;
    public Action? ueOnPointEnter;
    public Action? ueOnPointExit;
    public Action? ueOnPointClick;

    private bool _interactable = true;
    private bool _disabledUseNormal;
    /// <summary>
    /// True from press to release, so that entering and leaving change the look only while a press
    /// is held.
    /// </summary>
    private bool _isTriggered;

    /// <summary>Off, the button hears nothing of the pointer.</summary>
    public bool interactable
    {
        get => _interactable;
        set
        {
            _interactable = value;
            Trigger.Hit = value;
            Show(value || _disabledUseNormal ? Normal : Disabled);
        }
    }

    public bool bDisabledUseNormal
    {
        get => _disabledUseNormal;
        set
        {
            _disabledUseNormal = value;
            // While the button is interactable the flag is only stored; it counts when
            // interactable is next switched off.
            if (!_interactable)
            {
                Show(value ? Normal : Disabled);
            }
        }
    }

    protected abstract T Normal { get; }

    protected abstract T Pressed { get; }

    protected abstract T Disabled { get; }

    private Image Trigger => imgBtnTrigger ??= Node.OwnImage();

    public void OnPointerDown(PointerEvent e)
    {
        Show(Pressed);
        _isTriggered = true;
        ueOnPointDown?.Invoke();
    }

    public void OnPointerUp(PointerEvent e)
    {
        Show(Normal);
        _isTriggered = false;
        ueOnPointUp?.Invoke();
    }

    public void OnPointerEnter(PointerEvent e)
    {
        if (_isTriggered)
        {
            Show(Pressed);
        }

        ueOnPointEnter?.Invoke();
    }

    public void OnPointerExit(PointerEvent e)
    {
        if (_isTriggered)
        {
            Show(Normal);
        }

        ueOnPointExit?.Invoke();
    }

    public void OnPointerClick(PointerEvent e) => ueOnPointClick?.Invoke();

    protected abstract void Put(Image image, T look);

    protected override void OnCreated()
    {
        if (imgBtn.Exists())
        {
            // The order matters: where this image is also the trigger, the assignment below sets
            // its hits again from the flag.
            imgBtn.Hit = false;
        }

        // Assigning the value to itself looks idle, but the setter applies the hits and the first
        // look.
        interactable = _interactable;
    }

    private void Show(T look)
    {
        if (imgBtn.Exists())
        {
            Put(imgBtn, look);
        }
    }
}
