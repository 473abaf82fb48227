namespace Kavora.Client;

/// <summary>One text, whichever of the two labels a scene uses.</summary>
public sealed class UniversalText(Node node) : Component(node)
{
    public Label? textClassic { get; set; }

    public Label? textRich { get; set; }

    public bool isTextClassic { get; set; }

    public string text
    {
        get => Used.Text;
        set => Used.Text = value;
    }

    private Label Used => (isTextClassic ? textClassic : textRich) ?? Node.OwnLabel();

    internal void Set(ReadOnlySpan<char> text) => Used.Set(text);
}
