namespace Kavora.Client;

/// <summary>A number below its name or, where there is one, the picture that stands for the name.</summary>
public sealed class CoinCalculateGroup : CoinCalculateBase
{
    public Label txtName;

    public CoinCalculateGroup(Node on)
        : base(on)
    {
        txtName = Node.Text("", Width / 2, 36, Looks.Row with { Size = 24 }, fit: Width - 24);
        txtName.Node.Active = false;
    }

    public Image imgName => Icon;
}
