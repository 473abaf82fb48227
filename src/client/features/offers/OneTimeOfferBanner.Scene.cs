/*
 * Builds the banner's chest figure and two groups of texts that lie over each other: one for the
 * sale, one for the chests. SetUI shows one group at a time and fades it in with a clip from
 * Faces. Within the chest group, the collect tag and the clock to the next chest take turns.
 */
namespace Kavora.Client;

public partial class OneTimeOfferBanner
{
    /// <summary>
    /// The sale clip rocks the chest after a rest of 1.6 seconds, the other makes it swell; both
    /// end where they begin, so they loop smoothly.
    /// </summary>
    private static readonly ClipSet Motion = new(
        "offer-banner",
        new Clip(Sale, 2.4f, true, new Track("", Moves.Angle, (0, 0), (1.6f, 0), (1.75f, 7), (1.95f, -7), (2.1f, 0))),
        new Clip(Chests, 1.8f, true, new Track("", Moves.Scale, (0, 1), (.9f, 1.08f), (1.8f, 1))));

    private static readonly ClipSet Faces = new(
        "offer-banner-face",
        new Clip("OneTimeOffer_Banner_01", .3f, false, new Track("", Moves.Alpha, (0, 0), (.3f, 1))),
        new Clip("OneTimeOffer_Banner_02", .3f, false, new Track("", Moves.Alpha, (0, 0), (.3f, 1))));

    private readonly Node _ready;
    private readonly CountDown _next;
    private readonly Node _left;

    public OneTimeOfferBanner(Node node)
        : base(node)
    {
        spine1 = new Figure(node.Picture("kit/chest", 0, 4, 60).Node, Motion);
        var texts = new Node(node, "texts").Fill();
        // Sits on the parent of both groups, so either clip fades whichever group is on.
        animator1 = new Animator(texts, Faces);
        uiGroup1 = new Node(texts, "sale").Fill();
        buy = BannerKit.Line(uiGroup1).Says("offer_banner").Node;
        countDown = Clock(uiGroup1, BannerKit.Left);
        // A child of the clock's node, so it disappears with the clock; SetUI also hides it alone
        // when the offer has expired.
        _left = BannerKit.Small(countDown.Node, BannerKit.Left + 90).Says("offer_left").Node;
        expired = BannerKit.Expired(uiGroup1);
        uiGroup2 = new Node(texts, "chests").Fill();
        BannerKit.Line(uiGroup2).Says("offer_banner");
        collect = new Node(uiGroup2, "collect").Fill();
        _ready = collect.Bar("kit/tag-green", BannerKit.Left, 31, 130, 28).Node;
        _ready.TextInside("", new TextLook(19, Edge: 3.5f, Line: 0x0C5A12), 9, .48f).Says("offer_collect");
        _next = Clock(collect, BannerKit.Left + 78);
        BannerKit.Small(_next.Node).Says("offer_next_short");
        allGot = BadgeKit.Check(uiGroup2, 30, 26, 34).Node;
    }

    /// <summary>
    /// The label is made on the clock's own node, so switching that node off hides the time and the
    /// count together.
    /// </summary>
    private static CountDown Clock(Node on, float x)
    {
        var time = new Node(on, "time").Fill();
        return new CountDown(time) { text = BannerKit.Small(time, x) };
    }
}
