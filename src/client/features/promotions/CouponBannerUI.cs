/*
 * Shows the coupon's discount in a lobby banner, laid out by the constructor and filled in by
 * InitUI.
 */
namespace Kavora.Client;

/// <summary>The coupon in the lobby's banner strip.</summary>
public class CouponBannerUI : BannerUI
{
    public Label discount;
    public string keyName = CouponOffer.KeyName;

    public CouponBannerUI(Node node)
        : base(node)
    {
        discount = BannerKit.Event(this, "kit/ticket", 46, "coupon_banner");
    }

    public override void InitUI()
    {
        // Find replaces keyName with the full key it found.
        if (CouponOffer.Find(ref keyName) is { } coupon)
        {
            discount.Text = CouponOffer.Discount(coupon);
        }
    }
}
