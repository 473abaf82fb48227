namespace Kavora.Client;

/// <summary>What the player's VIP level adds.</summary>
public sealed class CoinCalculateVip : CoinCalculateBase
{
    public Image imgVip;
    public Label txtNum;

    public CoinCalculateVip(Node on)
        : base(RowKit.Dark(on, 0, 0, CoinCalculateGroup.Width, CoinCalculateGroup.Height))
    {
        imgVip = new FittedImage(Node.Box("badge", CoinCalculateGroup.Width / 2 - 60, -10, 120, 84), World.Art[VipKit.Picture(1)]);
        txtNum = Node.Text("", CoinCalculateGroup.Width / 2, 96, Looks.Amount, fit: CoinCalculateGroup.Width - 24);
    }
}
