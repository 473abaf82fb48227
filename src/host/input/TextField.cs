/*
 * Keeps a typed line and its caret, and writes them into a label. Begin makes this the field that
 * PointerInput hands keys and text to instead of raising KeyDown; End gives that up, and a press
 * outside the field's object calls it too. Take turns the input into changes of Text or of the
 * caret, and Show rebuilds the label from text, caret and composition.
 */
namespace Kavora.Host;

/// <summary>A line that the player types into, with the composition windows of other scripts.</summary>
public sealed class TextField : Component, IPointerClick
{
    private readonly Label _label;
    private string _text = "";
    private string _composing = "";
    private int _caret;

    public TextField(Node node, Label label)
        : base(node) => _label = label;

    public event Action<string>? Changed;

    public event Action<string>? Ended;

    public int MaxLength { get; set; } = 200;

    /// <summary>Shown while nothing is typed.</summary>
    public string Hint { get; set; } = "";

    public bool IsTyping => World.Input.Typing.Is(this);

    public string Text
    {
        get => _text;
        set
        {
            string text = value.Length > MaxLength ? value[..MaxLength] : value;
            if (text == _text)
            {
                return;
            }

            _text = text;
            // Show inserts at the caret, so a shorter text must not leave it beyond the end.
            _caret = Math.Min(_caret, text.Length);
            Show();
            Changed?.Invoke(text);
        }
    }

    public void OnPointerClick(PointerEvent e) => Begin();

    public void Begin()
    {
        World.Input.Typing = this;
        _caret = _text.Length;
        World.Platform.Screen?.StartTyping(World.Order.OnScreen(Node));
        Show();
    }

    public void End()
    {
        if (!IsTyping)
        {
            return;
        }

        // Cleared before the rest, so that Show draws no caret and a handler of Ended that calls
        // End again changes nothing.
        World.Input.Typing = null;
        _composing = "";
        World.Platform.Screen?.StopTyping();
        Show();
        Ended?.Invoke(_text);
    }

    protected internal override void OnCreated() => Show();

    protected internal override void OnDisabled() => End();

    internal void Take(in InputEvent input)
    {
        if (input.Kind == InputKind.Composing)
        {
            // A composition is only displayed; Text and Changed wait for the Text input.
            _composing = input.Text;
            Show();
        }
        else if (input.Kind == InputKind.Text)
        {
            _composing = "";
            int at = _caret;
            // Moves before the setter, which draws the caret: "abc" with the caret at 1 and "xy"
            // typed gives "axybc" and 3.
            _caret += input.Text.Length;
            Text = _text.Insert(at, input.Text);
        }
        else
        {
            Edit(input.Key);
        }
    }

    private void Edit(Key key)
    {
        switch (key)
        {
            case Key.Backspace when _caret > 0:
                _caret--;
                Text = _text.Remove(_caret, 1);
                break;
            case Key.Delete when _caret < _text.Length:
                Text = _text.Remove(_caret, 1);
                break;
            case Key.Left:
                _caret = Math.Max(0, _caret - 1);
                break;
            case Key.Right:
                _caret = Math.Min(_text.Length, _caret + 1);
                break;
            case Key.Home:
                _caret = 0;
                break;
            case Key.End:
                _caret = _text.Length;
                break;
            case Key.Enter or Key.Back:
                End();
                return;
        }

        // Moving the caret alone never reaches the setter, so the label is redrawn here.
        Show();
    }

    private void Show()
    {
        bool empty = _text.Length == 0 && !IsTyping;
        _label.Color = Color.White.Fade(empty ? .6f : 1);
        // With "abc", the caret at 1 and "x" being composed, the label reads "ax|bc".
        _label.Text = empty ? Hint : IsTyping ? _text.Insert(_caret, _composing + "|") : _text;
    }
}
