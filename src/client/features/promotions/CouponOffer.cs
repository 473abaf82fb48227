using System.Globalization;

namespace Kavora.Client;

/// <summary>The coupon of the shop's events, which the popup and the banner look up in the same way.</summary>
internal static class CouponOffer
{
    public const string KeyName = "opening_coupon";

    /// <summary>The first event whose key contains the name; the key found replaces the name.</summary>
    public static Ts.ShopEvent? Find(ref string keyName)
    {
        if (PlayerData.Instance.EventList?.ShopEventList is not { } events)
        {
            return null;
        }

        string name = keyName;
        keyName = events.Keys.FirstOrDefault(key => key.Contains(name, StringComparison.Ordinal)) ?? name;
        return events.GetValueOrDefault(keyName);
    }

    /// <summary>A coupon has one discount; further values of the list belong to other displays.</summary>
    public static string Discount(Ts.ShopEvent coupon) => coupon.StoreTipsMore.FirstOrDefault().ToString(CultureInfo.InvariantCulture) + "%";
}
