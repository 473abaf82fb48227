namespace Kavora.Client;

/// <summary>One part of the sum that the result panel shows: a picture with its words, and a number below them.</summary>
public abstract class CoinCalculateBase : Component
{
    protected const float Width = 270;
    private const float Height = 126;

    public Label txtNum;

    protected CoinCalculateBase(Node on)
        : base(RowKit.Dark(on, 0, 0, Width, Height))
    {
        Icon = new FittedImage(Node.Box("picture", 14, 8, 56, 56), World.Art["kit/star"]);
        Words = Node.Text("", 168, 36, Looks.Row, fit: 176);
        txtNum = Node.Text("", Width / 2, 92, Looks.Amount, fit: Width - 24);

        // An upright panel shows its groups smaller.
        Node.OnForm(upright =>
        {
            Words.Look = Looks.Row with { Size = upright ? 29 : 24 };
            txtNum.Look = Looks.Amount with { Size = upright ? 50 : 40, Edge = 7 };
        });
    }

    public Node rtCalculateGroup => Node;

    /// <summary>What the picture stands for.</summary>
    public Label Words { get; }

    protected Image Icon { get; }
}
