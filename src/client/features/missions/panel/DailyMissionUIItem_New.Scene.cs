using System.Text.Json;
using Status = Pb.TsProtocol.EnumMissionStatus;

namespace Kavora.Client;

public sealed partial class DailyMissionUIItem_New
{
    private const int Positions = 3;
    private static readonly Place Wide = new(716, 18, 178, 78);
    private static readonly Place Upright = new(404, 112, 206, 82);

    private static readonly ClipSet Motion = new(
        "mission-icon",
        new Clip("idle", 3, true, new Track("", Moves.Angle, (0, 0), (.15f, 4), (.35f, -4), (.5f, 0), (3, 0))));

    private readonly Label _coins;
    private Status _shown;

    public DailyMissionUIItem_New(Node node)
        : base(node)
    {
        Node.Bar("kit/row-nineslice", 0, 0, 908, 114).Node.Fill();
        var icon = RowKit.Well(Node, "kit/scroll", 12, 11, 92, 88);
        icon.Node.Parent!.Stands(new Place(12, 11, 92, 88), new Place(14, 14, 132, 170));
        Spine = new SkeletonAnimationCtrl(icon.Node) { skeletonAnimation = new Figure(icon.Node, Motion, "idle"), actType = GamePauseSystem.ActType.HighestLevel };
        m_NumList = [.. Enumerable.Range(1, Positions).Select(number => Node.Picture($"kit/mission-{number}", -10, -10, 46))];
        m_MissionText = Node.Paragraph("", 0, 0, 0, 0, Looks.Row);
        m_MissionText.AlignY = AlignY.Middle;
        _coins = RowKit.Coins(Node, 510, 28, 52, 0, Looks.Amount with { Size = 30 });
        _coins.Node.Parent!.Stands(new Place(510, 28, 52, 52), new Place(164, 122, 52, 52, 1.04f));

        m_MissionBarObject = new Node(Node, "active").Fill();
        var track = m_MissionBarObject.Bar("kit/progress-track", 0, 0, 366, 36).Node.Stands(new Place(124, 58, 366, 36), new Place(164, 64, 442, 42));
        m_Progress = track.Bar("kit/progress-fill", 0, 0, 366, 36);
        m_Progress.Node.Fill();
        m_MissionBarText = track.TextInside("", new TextLook(21, Edge: 4.5f), 18, .47f);
        Stand(ButtonKit.Long(m_MissionBarObject, Tone.Gold, "", 0, 0, 178, 78, () => Node.Up<MissionUIManager>()?.OnCloseButtonPress(), 31).Says("mission_go").Node);

        m_CollectObject = new Node(Node, "waiting").Fill();
        m_CollectButton = ButtonKit.Long(m_CollectObject, Tone.Green, "", 0, 0, 178, 78, null, 31).Says("mission_collect");
        Stand(m_CollectButton.Node);
        m_CompletedObject = new Node(Node, "done").Fill();
        BadgeKit.Check(m_CompletedObject, 0, 0, 72).Node.Stands(new Place(769, 23, 72, 68), new Place(471, 119, 72, 68));
        m_LockObject = new Node(Node, "locked").Fill();
        BadgeKit.Lock(m_LockObject, 0, 0, 64).Node.Stands(new Place(773, 20, 64, 74), new Place(475, 116, 64, 74));
        m_StarsObject = new Node(Node, "stars").Fill();
        EffectKit.Sparkle(m_StarsObject, 58, 55, 60);

        var medal = Node.Box("medal", 0, 0, 110, 44).Stands(new Place(606, 70, 110, 44), new Place(150, 150, 110, 44));
        medal.Picture("kit/star", 0, 0, 42);
        MissionMedalIcon = new DailyMissionMissionMedalIcon(Node)
        {
            obj_MissionMedal = medal,
            img_MissionMedal = medal.Bar("kit/tag-red", 74, -14, 40, 26),
            txt_MissionMedal = medal.Text("", 46, 23, new TextLook(24, Face.Gold, 4), Align.Left),
        };
        medal.Active = false;
        Node.OnForm(_ => PlaceText());
    }

    private static void Stand(Node button) => button.Stands(Wide, Upright);

    private void ShowReward(Ts.MissionData data)
    {
        using var rewards = JsonDocument.Parse(data.Rewards.Length > 0 ? data.Rewards : "[]");
        foreach (var reward in rewards.RootElement.EnumerateArray())
        {
            if (reward.GetProperty("type").ValueEquals("coin"))
            {
                _coins.Set(ServerNumber.Decimal(reward.GetProperty("value").ToString()));
            }
        }

        _shown = data.Status;
        PlaceText();
    }

    /// <summary>An active mission leaves room for its bar.</summary>
    private void PlaceText()
    {
        bool upright = World.Screen.Upright;
        float left = upright ? 166 : 126;
        float width = upright ? 440 : 372;
        m_MissionText.Look = Looks.Row with { Size = _shown == Status.MissionLock ? 20 : upright ? 32 : 28 };
        m_MissionText.Align = _shown == Status.MissionLock ? Align.Middle : Align.Left;
        if (_shown == Status.MissionLock)
        {
            m_MissionText.Node.At(left, 8, width, 98);
        }
        else
        {
            m_MissionText.Node.At(left, _shown == Status.MissionActive ? 10 : 0, width, _shown == Status.MissionActive ? 46 : 84);
        }
    }
}
