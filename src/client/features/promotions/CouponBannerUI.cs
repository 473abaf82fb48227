namespace Kavora.Client;

/// <summary>The coupon in the lobby's banner strip.</summary>
public class CouponBannerUI : BannerUI
{
    public Label discount;
    public string keyName = CouponOffer.KeyName;

    public CouponBannerUI(Node node)
        : base(node)
    {
        node.Picture("kit/ticket", 0, 2, 56);
        discount = node.Text("", 70, 18, new TextLook(23, Face.Gold, 4), Align.Left, 200);
        vCountDown = new UICountDown(node) { vText = node.Text("", 70, 44, new TextLook(20, Edge: 3.5f), Align.Left, 200) };
    }

    public override void InitUI()
    {
        if (CouponOffer.Find(ref keyName) is { } coupon)
        {
            discount.Text = CouponOffer.Discount(coupon);
        }
    }
}
