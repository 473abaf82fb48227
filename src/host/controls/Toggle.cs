/*
 * A click flips Value, whose setter stores the new value, swaps the picture on the face and then
 * raises Changed; SetSilently does the same without the event.
 */
namespace Kavora.Host;

/// <summary>A switch with two pictures.</summary>
public sealed class Toggle : Button
{
    private readonly Picture _on;
    private readonly Picture _off;
    private bool _value;

    public Toggle(Node node, Image face, Picture on, Picture off)
        : base(node, face)
    {
        _on = on;
        _off = off;
        AddClick(() => Value = !Value);
    }

    public event Action<bool>? Changed;

    public bool Value
    {
        get => _value;
        set
        {
            if (_value == value)
            {
                // An equal value raises nothing, so two toggles that copy each other's value from
                // Changed come to rest.
                return;
            }

            SetSilently(value);
            Changed?.Invoke(value);
        }
    }

    public void SetSilently(bool value)
    {
        _value = value;
        Show();
    }

    protected override void Show()
    {
        base.Show();
        if (Face.Exists())
        {
            Face.Picture = _value ? _on : _off;
        }
    }
}
