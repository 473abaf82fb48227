namespace Kavora.Client;

/// <summary>Where missions stand: beside the reels of every machine and on the lobby's bottom bar.</summary>
public static class MissionCorner
{
    /// <summary>The icon with its hints, and the flow that collects rewards after each round.</summary>
    public static void InMachine(Node screen)
    {
        var place = screen.Box("missions", 0, 0, 104, 104).Stands(new Place(1138, 226, 104, 104), new Place(14, 258, 104, 104, .84f));
        _ = new MissionUIMiniIconManager(new Node(place, "icon"));
        _ = new DailyMissionAutoCollectSystem(new Node(screen, "mission-flow")) { nextMissionHint = NextMission(place) };
    }

    /// <summary>The bottom bar's first button.</summary>
    public static Node InLobby(Node entry, Image icon)
    {
        _ = new DailyMissionAutoCollectSystem(new Node(entry, "mission-flow"));
        var cover = new Image(new Node(icon.Node, "cover").Fill(), icon.Picture) { Color = Color.Hex(0x2A1456, .8f), FillFrom = FillKind.FromTop };
        var count = BadgeKit.Count(entry, 134, -4, 0);
        var hint = MissionHints.Bubble(entry, 250, 84, out var bubble);
        bubble.Position = new(20, 96);
        _ = new DailyMissionButton(entry)
        {
            menuBtn = entry.Get<Button>()!,
            menuImage = icon,
            m_PurpleBlock = cover,
            m_RedBallObj = count.Node.Parent,
            m_RedText = count,
            m_LockSpine = BadgeKit.Lock(icon.Node, icon.Node.SizeDelta.X / 2 - 20, 22, 40).Node,
            m_LockHint = hint,
        };
        return entry;
    }

    private static DailyMissionNextMissionHint NextMission(Node place)
    {
        var hint = MissionHints.Bubble(place, 330, 100, out var bubble);
        var number = bubble.Picture("kit/mission-2", -34, 18, 60);
        hint.contentRectList.Add(number.Node);
        return new DailyMissionNextMissionHint(place)
        {
            nextMissionHint = hint,
            imageMissionTitle = number,
            textMissionDescription = hint.hintText,
            mission2 = number.Picture,
            mission3 = place.World.Art["kit/mission-3"],
        };
    }
}
