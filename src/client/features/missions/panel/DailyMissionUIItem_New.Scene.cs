/*
 * Builds a mission's row and lays out its texts for wide and upright screens. The constructor
 * makes the nodes for the active, waiting, done and locked states together; parts with Stands
 * carry one place for each form, the wide one first. ShowReward fills in the amounts, keeps the
 * status in _shown and calls PlaceText, which places the texts and rewards by form and status. The
 * OnForm handler runs PlaceText again from the kept status.
 */
using Status = Pb.TsProtocol.EnumMissionStatus;

namespace Kavora.Client;

public sealed partial class DailyMissionUIItem_New
{
    private const int Positions = 3;
    private static readonly Place Wide = new(716, 18, 178, 78);
    private static readonly Place Upright = new(404, 112, 206, 82);

    /// <summary>
    /// The picture tilts to 4 at .15 seconds and to -4 at .35, is straight again at .5 and rests
    /// until the clip ends at 3.
    /// </summary>
    private static readonly ClipSet Motion = new(
        "mission-icon",
        new Clip("idle", 3, true, new Track("", Moves.Angle, (0, 0), (.15f, 4), (.35f, -4), (.5f, 0), (3, 0))));

    private readonly FittedImage _prize;
    private readonly Node _rewards;
    private readonly Label _coins;
    private readonly Label _points;
    /// <summary>
    /// Kept so that PlaceText can run again without the mission's data.
    /// </summary>
    private Status _shown;

    public DailyMissionUIItem_New(Node node)
        : base(node)
    {
        Node.Bar("kit/row-nineslice", 0, 0, 908, 114).Node.Fill();
        var prize = Node.Box("prize", 0, 0, 122, 108).Stands(new Place(6, -4, 122, 108), new Place(8, 14, 148, 170));
        // The picture is a child of the prize box: the idle clip turns the child, while the box
        // alone takes the place for each form.
        _prize = new FittedImage(new Node(prize, "picture").Fill(), World.Art[TreasureKit.Picture(0)]);
        Spine = new SkeletonAnimationCtrl(_prize.Node) { skeletonAnimation = new Figure(_prize.Node, Motion, "idle"), actType = GamePauseSystem.ActType.HighestLevel };
        // Loads "kit/mission-1" to "kit/mission-3", all on the same spot.
        m_NumList = [.. Enumerable.Range(1, Positions).Select(number => Node.Picture($"kit/mission-{number}", -10, -10, 46))];
        m_MissionText = Node.Paragraph("", 0, 0, 0, 0, Looks.Row);
        m_MissionText.AlignY = AlignY.Middle;
        var rewards = _rewards = Node.Box("rewards", 0, 0, 204, 88);
        _coins = RowKit.Coins(rewards, 0, 0, 42, 0, Looks.Amount with { Size = 30 });
        _coins.FitWidth = 156;
        rewards.Picture("kit/star", 2, 46, 38);
        _points = rewards.Text("", 44, 66, new TextLook(24, Edge: 4), Align.Left);

        m_MissionBarObject = new Node(Node, "active").Fill();
        var track = m_MissionBarObject.Bar("kit/progress-track", 0, 0, 366, 36).Node.Stands(new Place(134, 58, 356, 36), new Place(164, 64, 442, 42));
        m_Progress = track.Bar("kit/progress-fill", 0, 0, 366, 36);
        m_Progress.Node.Fill();
        m_MissionBarText = track.TextInside("", new TextLook(21, Edge: 4.5f), 18, .47f);
        m_CollectObject = new Node(Node, "waiting").Fill();
        m_CollectButton = ButtonKit.Long(m_CollectObject, Tone.Green, "", 0, 0, 178, 78, null, 31).Says("mission_collect");
        Stand(m_CollectButton.Node);
        m_CompletedObject = new Node(Node, "done").Fill();
        // Tick and lock are centred where the collect button stands. Wide, the button's middle is
        // 716 + 178 / 2 = 805 and the tick's 769 + 72 / 2 = 805; upright, both come to 507.
        BadgeKit.Check(m_CompletedObject, 0, 0, 72).Node.Stands(new Place(769, 23, 72, 68), new Place(471, 119, 72, 68));
        m_LockObject = new Node(Node, "locked").Fill();
        BadgeKit.Lock(m_LockObject, 0, 0, 64).Node.Stands(new Place(773, 20, 64, 74), new Place(475, 116, 64, 74));
        m_StarsObject = new Node(Node, "stars").Fill();
        EffectKit.Sparkle(m_StarsObject, 58, 55, 60);

        var medal = rewards.Picture("kit/medal", 88, 44, 35).Node;
        var twice = medal.Bar("kit/tag-red", 72, 7, 44, 28);
        twice.Node.TextInside("X2", new TextLook(18, Edge: 3, Line: 0x73080F), 4, .48f);
        // Both flags start off, since the node carries the "X2" text and the image the tag behind
        // it; showing the tag takes both.
        twice.Node.Active = twice.Enabled = false;
        MissionMedalIcon = new DailyMissionMissionMedalIcon(Node)
        {
            obj_MissionMedal = medal,
            img_MissionMedal = twice,
            txt_MissionMedal = medal.Text("", 39, 22, new TextLook(24, Edge: 4), Align.Left),
        };
        medal.Active = false;
        // The mission text and the rewards have no Stands places, so they must be placed anew for
        // the form.
        Node.OnForm(_ => PlaceText());
    }

    private static void Stand(Node button) => button.Stands(Wide, Upright);

    private void ShowReward(Ts.MissionData data)
    {
        foreach (var reward in MissionText.Rewards(data.Rewards) ?? [])
        {
            // A coin value counts only if it reads as a number, and the amount also picks the
            // treasure picture. Points are shown as the text they come in.
            if (reward is { Type: "coin" } && ServerNumber.DecimalIn(reward.Value) is { } coins)
            {
                _coins.Set(coins);
                _prize.Picture = World.Art[TreasureKit.Picture(coins)];
            }
            else if (reward is { Type: "point" })
            {
                _points.Text = reward.Value ?? "";
            }
        }

        // Must be set before PlaceText, which reads it.
        _shown = data.Status;
        PlaceText();
    }

    /// <summary>An active mission leaves room for its bar. A locked one says more quietly what opens it, in short lines about one middle.</summary>
    private void PlaceText()
    {
        bool upright = World.Screen.Upright;
        bool isLocked = _shown == Status.MissionLock;
        float left = upright ? 166 : 136;
        float width = upright ? 440 : 362;
        // Wide, the rewards stand right of the text, which ends at 136 + 362 = 498; upright, they
        // go below it.
        _rewards.At(upright ? 166 : 504, upright ? 108 : 12, 204, 88);
        m_MissionText.Look = Looks.Row with { Size = isLocked ? 21 : upright ? 32 : 28 };
        m_MissionText.Color = isLocked ? Color.Hex(0xD9BFFF) : Color.White;
        m_MissionText.Align = isLocked ? Align.Middle : Align.Left;
        if (isLocked)
        {
            m_MissionText.Node.At(left, 7, 166, 98);
        }
        else
        {
            // An active mission's text ends at 10 + 46 = 56, just above the bar, which starts at
            // 58 when wide and 64 when upright. Without a bar the text gets a height of 84.
            m_MissionText.Node.At(left, _shown == Status.MissionActive ? 10 : 0, width, _shown == Status.MissionActive ? 46 : 84);
        }
    }
}
