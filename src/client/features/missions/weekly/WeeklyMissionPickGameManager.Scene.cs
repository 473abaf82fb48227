/*
 * Builds the pick game's nodes in the constructor: the stage, three seats that each hold a plinth,
 * a gift and a prize card, the two text lines and the collect button. The arrays come from the
 * same seat lists in the same order, so one index means the same gift in each of them; Pick,
 * LightUp, Show and ShowPrizes rely on that. The gifts have to exist before the animations and
 * buttons that are set on them. DataInit then hides what belongs to the end.
 */
namespace Kavora.Client;

public sealed partial class WeeklyMissionPickGameManager
{
    private const float GiftWidth = 240;

    /// <summary>
    /// The idle clip ends on the values it starts with, so it loops without a jump. The opening
    /// shakes the gift for the .4 seconds also given to GiftMotion.Opening, then swells it to 1.15
    /// and lets it settle at 1.05.
    /// </summary>
    private static readonly ClipSet Motion = new(
        "weekly-gift",
        new Clip(Idle, 2.4f, true, [.. GiftMotion.Closed(), new Track("", Moves.Y, (0, 0), (1.2f, 14), (2.4f, 0)), new Track("", Moves.Angle, (0, -2), (1.2f, 2), (2.4f, -2))]),
        new Clip(Opening, 1.3f, false, [.. GiftMotion.Opening(.4f), new Track("", Moves.Angle, (0, 0), (.1f, 6), (.2f, -6), (.3f, 5), (.4f, 0)), new Track("", Moves.Scale, (0, 1), (.4f, .9f), (.6f, 1.15f), (.8f, 1.05f))]));

    /// <summary>The lights behind the gifts, of which one shines in the end.</summary>
    private readonly Node[] _lights;
    /// <summary>
    /// Shaded together with its gift in LightUp, but left standing when the gift makes way for the
    /// prize.
    /// </summary>
    private readonly Image[] _plinths;
    /// <summary>
    /// On while the player chooses, off once the prizes are shown.
    /// </summary>
    private readonly Node _lamp;

    public WeeklyMissionPickGameManager(Node node)
        : base(node)
    {
        WeeklyStage.Ground(node, "mission_pick_title");
        m_EndShow = new Node(node, "end").Fill();
        EffectKit.Confetti(m_EndShow, 20);
        // Three in a row on a wide screen, two above one on an upright one. Zip pairs both lists
        // by position, so they need the same length and order.
        Place[] wide = [new(160, 196, GiftWidth, GiftWidth), new(520, 196, GiftWidth, GiftWidth), new(880, 196, GiftWidth, GiftWidth)];
        Place[] upright = [new(92, 330, GiftWidth, GiftWidth, .95f), new(400, 330, GiftWidth, GiftWidth, .95f), new(246, 680, GiftWidth, GiftWidth, .95f)];
        _lamp = WeeklyStage.Lamp(node);
        _lights = [.. wide.Zip(upright).Select(place => WeeklyStage.Light(node, Middle(place.First), Middle(place.Second), 1100))];
        Node[] seats = [.. wide.Zip(upright).Select((place, box) => node.Box(FormattableString.Invariant($"box-{box + 1}"), 0, 0, GiftWidth, GiftWidth).Stands(place.First, place.Second))];
        _plinths = [.. seats.Select(static seat => WeeklyStage.Plinth(seat, GiftWidth / 2, GiftWidth - 14, 300))];
        GameBoxObject = [.. seats.Select(static seat => GiftMotion.Gift(seat, 0, 0, GiftWidth))];
        for (int box = 0; box < GameBoxObject.Length; box++)
        {
            // Names count from one, indexes from zero: gift-1 is GameBoxObject[0].
            GameBoxObject[box].Name = FormattableString.Invariant($"gift-{box + 1}");
        }

        m_SkeletAnimationList = [.. GameBoxObject.Select(static box => new SkeletonAnimationCtrl(box) { skeletonAnimation = new Figure(box, Motion) })];
        m_OnPickClick = [.. GameBoxObject.Select(Choice)];
        m_WeeklyMissionPickGameItem = [.. seats.Select(Prize)];

        TextSceneObject = WeeklyStage.Line(node, "mission_pick", 634, 1140).Node;
        TextGameCompleteObject = WeeklyStage.Line(node, "mission_picked", 584, 1062).Node;
        m_OnCollectButtonClick = ButtonKit.Long(node, Tone.Green, "", 0, 0, 300, 88, click: null, 40, carriesOn: true).Says("mission_collect");
        CollectButtonObject = m_OnCollectButtonClick.Node.Stands(new Place(490, 616, 300, 88), new Place(140, 1100, 440, 120));
        m_EasingTimer = new EasingTimer(node) { actType = GamePauseSystem.ActType.HighestLevel };
    }

    private static Button Choice(Node box)
    {
        _ = new Image(new Node(box, "touch").Fill(), box.World.Art.White) { Color = Color.Clear, Hit = true };
        return new Button(box) { CarriesOn = true };
    }

    /// <summary>
    /// The centre of a seat, for lights that hang on the stage and not on the seat: (160, 196)
    /// gives (280, 316).
    /// </summary>
    private static Place Middle(Place seat) => new(seat.X + GiftWidth / 2, seat.Y + GiftWidth / 2, 0, 0, seat.Scale);

    /// <summary>The prize stands on its drum, and the drum's front tells its sum.</summary>
    private static WeeklyMissionPickGameItem Prize(Node seat)
    {
        // Hides the method of the same name in here; 240 / 2 puts the centre line at 120.
        const float Middle = GiftWidth / 2;
        var item = new Node(seat, "prize").Fill();
        // Hangs on the card itself, outside both groups, so it stays visible whichever of them is
        // active. DataInit replaces the picture.
        var treasure = new FittedImage(item.Box("treasure", Middle - 125, 46, 250, 190), item.World.Art[TreasureKit.Greatest]);
        var other = new Node(item, "other") { Alpha = .6f }.Fill();
        var own = new Node(item, "own").Fill();
        EffectKit.Sparkle(own, 226, 56, 64);
        EffectKit.Sparkle(own, 14, 150, 48);
        return new WeeklyMissionPickGameItem(item)
        {
            m_Treasure = treasure,
            m_NotOpenObject = other,
            m_OpenObject = own,
            m_NotOpenWorth = other.Text("", Middle, 338, new TextLook(22, Edge: 4), fit: 220),
            m_NotOpenCoin = other.Text("", Middle, 300, Looks.Amount with { Size = 40, Edge = 8 }, fit: 250),
            m_WorthText = BadgeKit.Word(own, "", 150, 6, 176),
            m_CoinjText = own.Text("", Middle, 312, Looks.Amount with { Size = 62, Edge = 12 }, fit: 330),
        };
    }
}
