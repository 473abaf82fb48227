namespace Kavora.Client;

/// <summary>What the banners of promotions look like: a picture, a line in gold and a small one below it.</summary>
internal static class BannerKit
{
    public const float Left = 66;

    private const float Right = 278;
    private static readonly TextLook Gold = new(23, Face.Gold, 4);

    public static Label Line(Node on, float x = Left) => on.Text("", x, 18, Gold, Align.Left, Right - x);

    public static Label Small(Node on, float x = Left) => on.Text("", x, 44, new TextLook(20, Edge: 3.5f), Align.Left, Right - x);

    /// <summary>Covers the clock; off until the offer's time is up.</summary>
    public static Node Expired(Node on)
    {
        var mark = on.Bar("kit/tag-red", Left - 4, 31, 130, 30).Node;
        mark.TextInside("", new TextLook(19, Edge: 3.5f, Line: 0x73080F), 9, .48f).Says("offer_expired");
        mark.Active = false;
        return mark;
    }

    /// <summary>Lays out the banner of an event and gives the label of its rate, which stands before what it is a rate of.</summary>
    public static Label Event(BannerUI banner, string picture, float rateWidth, string ofWhat)
    {
        var node = banner.Node;
        node.Picture(picture, 0, 2, 56);
        Line(node, Left + rateWidth + 6).Says(ofWhat);
        banner.vCountDown = new UICountDown(node) { vText = Small(node) };
        banner.vExpired = Expired(node);
        return node.Text("", Left + rateWidth, 18, Gold, Align.Right, rateWidth);
    }
}
