namespace Kavora.Client;

public sealed partial class WeeklyMissionPickGameManager
{
    private const float GiftWidth = 240;

    private static readonly ClipSet Motion = new(
        "weekly-gift",
        new Clip(Idle, 2.4f, true, [.. GiftMotion.Closed(), new Track("", Moves.Y, (0, 0), (1.2f, 14), (2.4f, 0)), new Track("", Moves.Angle, (0, -2), (1.2f, 2), (2.4f, -2))]),
        new Clip(Opening, 1.3f, false, [.. GiftMotion.Opening(.4f), new Track("", Moves.Angle, (0, 0), (.1f, 6), (.2f, -6), (.3f, 5), (.4f, 0)), new Track("", Moves.Scale, (0, 1), (.4f, .9f), (.6f, 1.15f), (.8f, 1.05f))]));

    public WeeklyMissionPickGameManager(Node node)
        : base(node)
    {
        WeeklyStage.Ground(node, "mission_pick_title");
        m_EndShow = new Node(node, "end").Fill();
        EffectKit.Confetti(m_EndShow, 20);
        Place[] wide = [new(190, 250, GiftWidth, GiftWidth), new(520, 250, GiftWidth, GiftWidth), new(850, 250, GiftWidth, GiftWidth)];
        Place[] upright = [new(50, 400, GiftWidth, GiftWidth, 1.1f), new(406, 400, GiftWidth, GiftWidth, 1.1f), new(228, 760, GiftWidth, GiftWidth, 1.1f)];
        Node[] seats = [.. wide.Zip(upright).Select((place, box) => node.Box(FormattableString.Invariant($"box-{box + 1}"), 0, 0, GiftWidth, GiftWidth).Stands(place.First, place.Second))];
        GameBoxObject = [.. seats.Select(static seat => GiftMotion.Gift(seat, 0, 0, GiftWidth))];
        for (int box = 0; box < GameBoxObject.Length; box++)
        {
            GameBoxObject[box].Name = FormattableString.Invariant($"gift-{box + 1}");
        }

        m_SkeletAnimationList = [.. GameBoxObject.Select(static box => new SkeletonAnimationCtrl(box) { skeletonAnimation = new Figure(box, Motion) })];
        m_OnPickClick = [.. GameBoxObject.Select(Choice)];
        m_WeeklyMissionPickGameItem = [.. seats.Select(Prize)];

        TextSceneObject = WeeklyStage.Line(node, "mission_pick", 560, 1140).Node;
        TextGameCompleteObject = WeeklyStage.Line(node, "mission_picked", 560, 1050).Node;
        m_OnCollectButtonClick = ButtonKit.Long(node, Tone.Green, "", 0, 0, 300, 88, click: null, 40, carriesOn: true).Says("mission_collect");
        CollectButtonObject = m_OnCollectButtonClick.Node.Stands(new Place(490, 606, 300, 88), new Place(140, 1100, 440, 120));
        m_EasingTimer = new EasingTimer(node) { actType = GamePauseSystem.ActType.HighestLevel };
    }

    private static Button Choice(Node box)
    {
        _ = new Image(new Node(box, "touch").Fill(), box.World.Art.White) { Color = Color.Clear, Hit = true };
        return new Button(box) { CarriesOn = true };
    }

    private static WeeklyMissionPickGameItem Prize(Node seat)
    {
        var item = new Node(seat, "prize").Fill();
        var other = new Node(item, "other") { Alpha = .8f }.Fill();
        other.Picture("kit/coin-pile", 50, 10, 140);
        var own = new Node(item, "own").Fill();
        EffectKit.WinBeams(own, GiftWidth / 2, GiftWidth / 2 - 20, 460, .9f);
        own.Picture("kit/chest", 20, -30, 200);
        EffectKit.Sparkle(own, 206, 10, 56);
        return new WeeklyMissionPickGameItem(item)
        {
            m_NotOpenObject = other,
            m_OpenObject = own,
            m_NotOpenWorth = other.Text("", GiftWidth / 2, 158, new TextLook(24, Edge: 4)),
            m_NotOpenCoin = other.Text("", GiftWidth / 2, 200, Looks.Amount with { Size = 30 }, fit: 300),
            m_WorthText = own.Text("", GiftWidth / 2, 172, new TextLook(28, Edge: 5)),
            m_CoinjText = own.Text("", GiftWidth / 2, 220, Looks.Amount with { Size = 46, Edge = 9 }, fit: 320),
        };
    }
}
