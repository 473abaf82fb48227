using System.Numerics;

namespace Kavora.Client;

public sealed partial class WeeklyMissionWheelGameManager
{
    /// <summary>Three seats are seen, smaller than they are counted.</summary>
    private const float SeatScale = .66f;
    private const float WindowWidth = 420;
    private const float WindowHeight = 416;

    /// <summary>A label is the worth of a pack, or the key of a game's name.</summary>
    private static readonly (string Icon, string Label)[] Slots =
    [
        ("kit/coin", "$4.99"),
        ("kit/coin-pile", "$9.99"),
        ("kit/wheel", "wheels_premium_title"),
        ("kit/coin", "$4.99"),
        ("kit/chest", "$49.99"),
        ("kit/coin-pile", "$9.99"),
        ("kit/coin-pile", "$19.99"),
        ("kit/ball-machine-premium", "balls_premium_title"),
        ("kit/coin", "$4.99"),
        ("kit/chest", "$99.99"),
    ];

    private static readonly ClipSet Motion = new(
        "weekly-spin",
        new Clip(Waiting, 1.2f, true, new Track("", Moves.Scale, (0, 1), (.6f, 1.07f), (1.2f, 1))),
        new Clip(Pressed, .7f, false, new Track("", Moves.Scale, (0, 1), (.12f, .86f), (.3f, 1.12f), (.7f, .4f)), new Track("", Moves.Alpha, (0, 1), (.35f, 1), (.7f, 0))));

    public WeeklyMissionWheelGameManager(Node node)
        : base(node)
    {
        WeeklyStage.Ground(node, "mission_wheel_title");
        var reel = node.Box("reel", 0, 0, WindowWidth, WindowHeight)
            .Stands(new Place(430, 184, WindowWidth, WindowHeight), new Place(150, 400, WindowWidth, WindowHeight, 1.4f));
        reel.Owl(-190, 170, 200);
        reel.Picture("kit/coin-pile", WindowWidth - 10, 230, 220);
        reel.Bar("kit/panel-nineslice", -34, -34, WindowWidth + 68, WindowHeight + 68);
        var window = reel.Box("window", 0, 0, WindowWidth, WindowHeight);
        _ = new RectMask(window);
        m_SlotTable = new Node(window, "slots") { Scale = new Vector2(SeatScale) };
        m_SlotItem = new Template<WeeklyMissionWheelGameItem>(Slot, "slot");
        m_IconList = [.. Slots.Select(slot => World.Art[slot.Icon])];
        m_IconString = [.. Slots.Select(static slot => slot.Label.StartsWith('$') ? slot.Label : Wording.Of(slot.Label))];
        reel.Picture("kit/wheel-pointer", -46, WindowHeight / 2 - 30, 56).Node.Angle = 90;
        reel.Picture("kit/wheel-pointer", WindowWidth - 10, WindowHeight / 2 - 30, 56).Node.Angle = -90;
        m_Marquee = new Node(reel, "marquee").Fill();
        foreach (float edge in (float[])[-76, 62])
        {
            m_Marquee.Bar("kit/progress-fill", 4, WindowHeight / 2 + edge, WindowWidth - 8, 14);
        }

        EffectKit.Sparkle(m_Marquee, 20, WindowHeight / 2 - 66, 60);
        EffectKit.Sparkle(m_Marquee, WindowWidth - 20, WindowHeight / 2 + 62, 60);

        m_OnStartButtonClick = ButtonKit.Long(node, Tone.Green, "", 0, 0, 280, 86, click: null, 42, carriesOn: true).Says("mission_spin");
        var press = m_OnStartButtonClick.Node.Stands(new Place(500, 626, 280, 86), new Place(140, 1100, 440, 130));
        m_SpinSkeletonAnimation = new SkeletonAnimationCtrl(press) { skeletonAnimation = new Figure(press, Motion) };

        m_CollectObject = new Node(node, "result").Fill();
        PanelKit.Night(m_CollectObject);
        PanelKit.Dim(m_CollectObject, .5f);
        RewardKit.Light(m_CollectObject);
        EffectKit.Confetti(m_CollectObject, 20);
        var result = m_CollectObject.Box("prize", 0, 0, 800, 600).Stands(new Place(240, 90, 800, 600), new Place(-40, 370, 800, 600, .95f));
        m_GetCoinObject = new Node(result, "coins").Fill();
        m_CoinRewardList = [.. Enumerable.Range(0, Worths.Length).Select(pack => CoinPack(m_GetCoinObject, pack))];
        m_OnCollectButtonClick = ButtonKit.Long(m_GetCoinObject, Tone.Green, "", 250, 500, 300, 92, click: null, 42, carriesOn: true).Says("mission_collect");
        m_GetNotCoinsObject = new Node(result, "game").Fill();
        m_NotCoinIcon = [m_GetNotCoinsObject.Picture("kit/ball-machine-premium", 290, 90, 220), m_GetNotCoinsObject.Picture("kit/wheel", 270, 80, 260)];
        m_OnPlayButtonClick = ButtonKit.Long(m_GetNotCoinsObject, Tone.Green, "", 250, 500, 300, 92, click: null, 42, carriesOn: true).Says("mission_play");
        var worth = BadgeKit.Word(result, "", 530, 110, 200).Node.Parent!;
        worth.Text("", 122, 18, new TextLook(23, Edge: 4), Align.Right, 110).Says("mission_worth");
        m_WorthText = worth.Text("", 123, 18, new TextLook(23, Edge: 4), Align.Left, 68);
        m_Text = result.Text("", 400, 430, Looks.Amount with { Size = 46, Edge = 9 }, fit: 780);
        m_Ribbon = PanelKit.Ribbon(result, "", 80, -44, 640).Says("mission_wheel_title").Node.Parent!;
        m_EasingTimer = new EasingTimer(node) { actType = GamePauseSystem.ActType.HighestLevel };
    }

    private static WeeklyMissionWheelGameItem Slot(Node node)
    {
        node.SizeDelta = new Vector2(620, 200);
        node.Bar("kit/row-nineslice", 0, 0, 620, 200);
        var icon = new FittedImage(node.Box("icon", 50, 32, 180, 136), node.World.Art["kit/coin"]);
        var name = node.Paragraph("", 250, 26, 340, 148, Looks.Amount with { Size = 60, Edge = 10 }, Align.Middle);
        name.AlignY = AlignY.Middle;
        return new WeeklyMissionWheelGameItem(node) { m_Image = icon, m_Text = name };
    }

    /// <summary>The more it is worth, the more there is.</summary>
    private static Node CoinPack(Node on, int pack)
    {
        var group = on.Box("pack-" + Worths[pack], 200, 80, 400, 300);
        if (pack > 1)
        {
            group.Picture("kit/coin-pile", -60, 110, 230);
            group.Picture("kit/coin-pile", 230, 110, 230);
        }

        string main = pack switch
        {
            0 => "kit/coin",
            < 3 => "kit/coin-pile",
            _ => "kit/chest",
        };
        float width = pack == 0 ? 200 : 260;
        group.Picture(main, 200 - width / 2, 50, width);
        if (pack == Worths.Length - 1)
        {
            EffectKit.Sparkle(group, 110, 60, 80);
            EffectKit.Sparkle(group, 300, 90, 60);
        }

        return group;
    }
}
