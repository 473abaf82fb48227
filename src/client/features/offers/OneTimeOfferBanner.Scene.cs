namespace Kavora.Client;

public partial class OneTimeOfferBanner
{
    private static readonly ClipSet Motion = new(
        "offer-banner",
        new Clip(Sale, 2.4f, true, new Track("", Moves.Angle, (0, 0), (1.6f, 0), (1.75f, 7), (1.95f, -7), (2.1f, 0))),
        new Clip(Chests, 1.8f, true, new Track("", Moves.Scale, (0, 1), (.9f, 1.08f), (1.8f, 1))));

    private static readonly ClipSet Faces = new(
        "offer-banner-face",
        new Clip("OneTimeOffer_Banner_01", .3f, false, new Track("", Moves.Alpha, (0, 0), (.3f, 1))),
        new Clip("OneTimeOffer_Banner_02", .3f, false, new Track("", Moves.Alpha, (0, 0), (.3f, 1))));

    public OneTimeOfferBanner(Node node)
        : base(node)
    {
        spine1 = new Figure(node.Picture("kit/chest", 0, 4, 60).Node, Motion);
        var texts = new Node(node, "texts").Fill();
        animator1 = new Animator(texts, Faces);
        uiGroup1 = new Node(texts, "sale").Fill();
        buy = Line(uiGroup1, "offer_banner").Node;
        countDown = new CountDown(uiGroup1.Box("time", 0, 0, 280, 60)) { text = Small(uiGroup1, CountDown.Zero) };
        countDown.text.Node.MoveTo(countDown.Node, true);
        expired = BadgeKit.Word(uiGroup1, "", 160, 24, 104).Says("offer_expired").Node.Parent!;
        uiGroup2 = new Node(texts, "chests").Fill();
        Line(uiGroup2, "offer_banner");
        collect = Small(uiGroup2, "").Says("offer_daily_short").Node;
        allGot = BadgeKit.Check(uiGroup2, 30, 26, 34).Node;
    }

    private static Label Line(Node on, string key) => on.Text("", 70, 18, new TextLook(23, Face.Gold, 4), Align.Left, 200).Says(key);

    private static Label Small(Node on, string text) => on.Text(text, 70, 44, new TextLook(20, Edge: 3.5f), Align.Left, 200);
}
