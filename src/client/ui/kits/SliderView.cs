/*
 * Turns the pointer's place on a track into a value and draws fill and knob from it. Press and
 * drag go through Follow to Value, which raises Changed; SetSilently stores and draws without the
 * event.
 */
namespace Kavora.Client;

/// <summary>A value from 0 to 1 that the player drags.</summary>
public sealed class SliderView : Component, IPointerDown, IDragBegin, IDrag
{
    private readonly Image _fill;
    private readonly Image _knob;
    private float _value;

    public SliderView(Node node, Image fill, Image knob)
        : base(node)
    {
        _fill = fill;
        _knob = knob;
        Show();
    }

    public event Action<float>? Changed;

    public float Value
    {
        get => _value;
        set
        {
            // Clamped before the comparison, so dragging on beyond an end raises no further
            // events.
            value = Math.Clamp(value, 0, 1);
            if (value != _value)
            {
                SetSilently(value);
                Changed?.Invoke(value);
            }
        }
    }

    public void SetSilently(float value)
    {
        _value = Math.Clamp(value, 0, 1);
        Show();
    }

    public void OnPointerDown(PointerEvent e) => Follow(e);

    public void OnBeginDrag(PointerEvent e) => Follow(e);

    public void OnDrag(PointerEvent e) => Follow(e);

    protected override void OnCreated() => Show();

    protected override void OnResized() => Show();

    private void Follow(PointerEvent e)
    {
        var track = Node.Box;
        float end = track.H / 2;
        // The knob's middle stays half the track's height from either end. On a track of 200 by
        // 20, a press at 55 gives 45 / 180 = .25, and Show puts the middle back at 55.
        Value = (Node.ToLocal(e.World).X - track.X - end) / Math.Max(1, track.W - 2 * end);
    }

    private void Show()
    {
        var size = Node.Size;
        float middle = size.Y / 2 + (size.X - size.Y) * _value;
        _fill.Node.At(0, 0, Math.Max(size.Y, middle + size.Y / 2), size.Y);
        var knob = _knob.Node.SizeDelta;
        _knob.Node.At(middle - knob.X / 2, (size.Y - knob.Y) / 2, knob.X, knob.Y);
    }
}
