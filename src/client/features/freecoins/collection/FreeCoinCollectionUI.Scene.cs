/*
 * Builds the panel of free coins once: four cards, one for the wheels and three with a countdown,
 * and below them a row with the multiplier's track. Each timed card gets both its looks on the
 * same spot, one for ready and one for waiting, and Refresh later shows the one that fits. The
 * constructor keeps the nodes that change in fields, so the refresh methods only switch, fill and
 * label them. Where a part has two places, the first is for the wide form and the second for the
 * upright one.
 */
using System.Numerics;

namespace Kavora.Client;

public sealed partial class FreeCoinCollectionUI
{
    /// <summary>
    /// RefreshMultiplier divides the bar into the same six parts. If one number changes without the
    /// other, the marks on the track no longer stand where a level ends.
    /// </summary>
    private const int Levels = 6;
    private const float CardWidth = 268;
    private const float CardHeight = 366;

    /// <summary>
    /// The picture rocks and swells for the first half second and then rests until 2.4 seconds are
    /// over, so the loop calls only now and then. The tracks find their target by the name
    /// "picture", which the node made in Ready must keep.
    /// </summary>
    private static readonly ClipSet Motion = new(
        "free-coin-entry",
        new Clip(
            "loop",
            2.4f,
            true,
            new Track("picture", Moves.Angle, (0, 0), (.1f, 4), (.25f, -4), (.4f, 3), (.5f, 0), (2.4f, 0)),
            new Track("picture", Moves.Scale, (0, 1), (.25f, 1.05f), (.5f, 1), (2.4f, 1))));

    public FreeCoinCollectionUI(Node node)
        : base(node)
    {
        var panel = PanelKit.Framed(node, "", 1200, 606, new(696, 1040));
        PanelKit.TitleOf(panel).Says("free_coins_title");
        panel.Text("", 600, 76, Looks.Small with { Size = 22 }, fit: 700).Says("free_coins_follow_bets")
            .Node.Stands(new Place(250, 61, 700, 24), new Place(48, 65, 600, 24));

        // The wheels have no clock, only two groups that fill the same card; RefreshTrinomen shows
        // one and hides the other. The marks hang on the card itself and so stay visible in both
        // states.
        var wheels = Card(panel, 0, "free_coins_wheels");
        m_AvailableGroup = new Node(wheels, "open").Fill();
        Ready(m_AvailableGroup, "kit/wheel");
        m_TRN_Btn = Press(m_AvailableGroup, "free_coins_play", nameof(OnClickCollectTrinomen), OnClickCollectTrinomen);
        m_CoolDownGroup = new Node(wheels, "locked").Fill();
        Waiting(m_CoolDownGroup, "kit/wheel");
        BadgeKit.Lock(m_CoolDownGroup, 104, 112);
        m_CoolDownGroup.Paragraph("", 20, 282, CardWidth - 40, 62, Looks.Small with { Size = 22 }, Align.Middle).Says("free_coins_open_wheels");
        // One mark for each game that is needed, 40 apart around the middle of the card: with
        // three of them the middles are 94, 134 and 174.
        m_TRN_Progress = [.. Enumerable.Range(0, WheelsLock.Needed).Select(i => Mark(wheels, CardWidth / 2 + (i - 1) * 40))];

        (m_JPB_Skeleton, m_JPB_Img, m_JPB_Reward, m_JPB_CountDown, m_JPB_Btn) =
            TimedCard(Card(panel, 1, "free_coins_ball"), "kit/ball-machine", "free_coins_play", nameof(OnClickCollectJPBall), OnClickCollectJPBall);
        m_JPB_Collect = m_JPB_Btn.Node;
        // The sparkle hangs below the figure's node, yet it is kept in a field of its own because
        // Refresh switches it separately through Entry.Text.
        m_JPB_Skeleton_Text = EffectKit.Sparkle(m_JPB_Skeleton.Node, 156, 18, 44).Node;
        (m_Rich_Skeleton, m_Rich_Img, m_Rich_Reward, m_Rich_CountDown, m_Rich_Btn) =
            TimedCard(
                Card(panel, 2, "free_coins_three"),
                TreasureKit.Picture(Coins(Ts.EnumFreeCoinID.FreeCoin3Hour)),
                "lobby_collect",
                nameof(OnClickCollectRich),
                OnClickCollectRich);
        m_Rich_Collect = m_Rich_Btn.Node;
        (m_Luc_Skeleton, m_Luc_Img, m_Luc_Reward, m_Luc_CountDown, m_Luc_Btn) =
            TimedCard(Card(panel, 3, "free_coins_timed"), "kit/gift", "lobby_collect", nameof(OnClickCollectLucky), OnClickCollectLucky);
        m_Luc_Collect = m_Luc_Btn.Node;

        var row = RowKit.Dark(panel, 0, 0, 1128, 92).Stands(new Place(36, 478, 1128, 92), new Place(36, 908, 624, 92));
        var name = row.Text("", 28, 45, Looks.Name, Align.Left, 200).Says("free_coins_multiplier");
        var hint = row.Text("", 28, 66, Looks.Small, Align.Left, 210).Says("free_coins_multiplier_grows");
        var track = row.Bar("kit/progress-track", 250, 26, 740, 40).Node.Stands(new Place(250, 26, 740, 40), new Place(24, 48, 740, 40, .64f));
        // This mask is as wide as the whole bar at first, and OnCreated takes that width as the
        // full one. RefreshMultiplier then narrows the mask, while the fill inside keeps its 732
        // and is cut off instead of squeezed.
        m_MulMask = track.Box("shine", 4, 4, 732, 30);
        _ = new RectMask(m_MulMask);
        // With the pivot at the left edge a smaller width takes away from the right end only.
        // Around the middle the bar would shrink from both sides.
        m_MulMask.Pivot = new Vector2(0, .5f);
        m_MulMask.At(4, 4, 732, 30);
        m_MulMask.Bar("kit/slider-fill", 0, 0, 732, 30);
        m_Multiplier = new Image(m_MulMask.Box("light", 14, 7, 704, 5), World.Art.White) { Color = Color.White.Fade(.4f) };
        for (int i = 1; i < Levels; i++)
        {
            // Marks the five borders between six levels. Each is 3 wide, hence the 1.5 to the
            // left: for i = 1 the border lies at 4 + 122 = 126 and the mark begins at 124.5.
            new Image(track.Box("level", 4 + 732f * i / Levels - 1.5f, 5, 3, 28), World.Art.White).Color = Color.Hex(0x1B1040, .8f);
        }

        _ = new MultiplierUIManager(new Node(row, "multiplier").Stands(new Place(1002, 14, 110, 62), new Place(506, 14, 110, 62)));
        // In the wide form name and hint stand one above the other, left of the track. Upright,
        // the track moves below them, so they share one line.
        row.OnForm(upright =>
        {
            name.MoveTo(28, upright ? 27 : 34);
            hint.MoveTo(upright ? 236 : 28, upright ? 27 : 66);
        });
        PanelKit.Close(panel, Btn_Close);
        antZoom = PanelKit.Zoom(node);
    }

    /// <summary>
    /// A bonus without a record counts as 0, so the panel can be built before the data have come.
    /// The sum only picks the treasure's picture, and that happens once, in the constructor.
    /// </summary>
    private static decimal Coins(Ts.EnumFreeCoinID id) => ServerNumber.DecimalIn(GameData.Instance.GetFreeCoinData(id)?.GetFreeCoins) ?? 0;

    /// <summary>A booth of the fair: the name on its sign, the thing in its light, the sum on the board, the button on the counter.</summary>
    private static Node Card(Node panel, int place, string title)
    {
        // Wide, the cards stand in one row, 287 apart. Upright they form two columns: place % 2
        // gives the column and place / 2, a whole number, the row, so card 3 lands at 39 + 322 =
        // 361 and 102 + 400 = 502.
        var card = panel.Box("booth", 0, 0, CardWidth, CardHeight)
            .Stands(
                new Place(36 + place * 287, 94, CardWidth, CardHeight),
                new Place(39 + place % 2 * 322, 102 + place / 2 * 400, CardWidth, CardHeight, 296 / CardWidth));
        card.Picture(FormattableString.Invariant($"booths/{place + 1}"), -8, -10, 284);
        card.Text("", CardWidth / 2, 17, Looks.Row with { Size = 25 }, fit: 210).Says(title);
        return card;
    }

    /// <summary>
    /// The parts are made from left to right as the tuple names them. Clock and button take the
    /// same strip at the foot of the card, so only one of them may be active at a time.
    /// </summary>
    private static (Figure Ready, Image Waiting, Label Amount, UICountDown Clock, Button Press) TimedCard(
        Node card, string picture, string key, string name, Action press) =>
        (Ready(card, picture), Waiting(card, picture), Amount(card), Clock(card), Press(card, key, name, press));

    private static Figure Ready(Node card, string picture)
    {
        var ready = card.Box("ready", 34, 66, 200, 164);
        EffectKit.Rays(ready, 100, 82, 220, .5f);
        _ = new FittedImage(new Node(ready, "picture").Fill(), card.World.Art[picture]);
        return new Figure(ready, Motion, "loop");
    }

    private static Image Waiting(Node card, string picture) =>
        new FittedImage(card.Box("still", 34, 66, 200, 164), card.World.Art[picture]) { Color = Color.Hex(0x9A8FC0) };

    /// <summary>What the VIP level has added stands beside the whole.</summary>
    private static Label Amount(Node card)
    {
        // At 0 percent there is no badge. The level is read while the card is built, and a later
        // refresh changes the sum but not this badge.
        if (VipShare.OfPlayer is > 0 and var percent)
        {
            BadgeKit.Word(card, FormattableString.Invariant($"VIP +{percent}%"), CardWidth - 132, 174, 112);
        }

        return card.Text("", CardWidth / 2, 242, Looks.Amount with { Size = 30 }, fit: 214);
    }

    private static UICountDown Clock(Node card)
    {
        var track = card.Bar("kit/progress-track", 34, 292, CardWidth - 68, 44).Node;
        track.Picture("kit/clock", -4, -2, 46);
        // The text stands 16 right of the track's middle, at 116 of 200, to leave room for the
        // clock picture at the left end.
        return new UICountDown(track) { vText = track.Text("", (CardWidth - 68) / 2 + 16, 21, Looks.Row with { Size = 26 }, fit: 140) };
    }

    private static Button Press(Node card, string key, string name, Action press)
    {
        var button = ButtonKit.Long(card, Tone.Green, "", 24, 284, 220, 70, press, 32).Says(key);
        button.Node.Name = name;
        return button;
    }

    /// <summary>
    /// Lays a bright ball over a dim one and returns only the bright one. RefreshTrinomen switches
    /// that, and the dim ball stays behind as the empty place.
    /// </summary>
    private static Image Mark(Node card, float middle)
    {
        const float Size = 29;
        card.Picture("kit/ball-1", middle - Size / 2, 227, Size).Color = Color.Hex(0x7A6CB0);
        return card.Picture("kit/ball-9", middle - Size / 2, 227, Size);
    }
}
