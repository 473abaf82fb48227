namespace Kavora.Client;

/// <summary>What stands on the board of a feature's start or result.</summary>
public sealed record FeatureBoard(Node Node, BoardFrame Frame, Label Number, Label Caption, Image Figure, Button? Go)
{
    public Label Title => Frame.Title;

    public required BoardFeast Feast { get; init; }

    /// <summary>Writes on the board by the keys of its words; an empty one says nothing.</summary>
    public FeatureBoard Says(string title, string caption, string button = "")
    {
        Title.Says(title);
        if (caption.Length > 0)
        {
            Caption.Says(caption);
        }

        if (button.Length > 0)
        {
            Go!.Says(button);
        }

        return this;
    }
}
