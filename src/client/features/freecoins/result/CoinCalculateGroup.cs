namespace Kavora.Client;

/// <summary>A number below its name or, where there is one, the picture that stands for the name.</summary>
public sealed class CoinCalculateGroup : CoinCalculateBase
{
    public Label txtName;
    public Label txtNum;
    public Image imgName;

    public CoinCalculateGroup(Node on)
        : base(RowKit.Dark(on, 0, 0, Width, Height))
    {
        imgName = new FittedImage(Node.Box("picture", Width / 2 - 60, -10, 120, 84), World.Art["kit/star"]);
        txtName = Node.Text("", Width / 2, 34, Looks.Small with { Size = 24, Edge = 4 }, fit: Width - 24);
        txtName.Node.Active = false;
        txtNum = Node.Text("", Width / 2, 96, Looks.Amount, fit: Width - 24);
    }

    internal const float Width = 250;
    internal const float Height = 126;
}
