/*
 * Builds the mission icon for its two homes and wires its helpers together. In a machine it makes
 * the mini icon, its hints and the auto-collect flow, which also gets the next-mission hint; in
 * the lobby the flow runs without that hint, beside a menu button with badge, lock and cover. The
 * flow's node hangs on the screen or the entry, not on the icon.
 */
namespace Kavora.Client;

/// <summary>Where missions stand: on the top bar of every machine and on the lobby's bottom bar.</summary>
public static class MissionCorner
{
    public const float Width = 140;
    public const float Height = 46;

    /// <summary>The icon with its hints, and the flow that collects rewards after each round.</summary>
    public static void InMachine(Node screen, Node topBar)
    {
        var place = topBar.Box("missions", 0, 0, Width, Height).Stands(new Place(786, 1, Width, Height), new Place(12, 62, Width, Height, 1.12f));
        place.OnForm(upright => place.Aside = upright ? -1 : 0);
        _ = new MissionUIMiniIconManager(new Node(place, "icon").Fill());
        _ = new DailyMissionAutoCollectSystem(new Node(screen, "mission-flow")) { nextMissionHint = NextMission(place) };
    }

    /// <summary>The bottom bar's first button.</summary>
    public static Node InLobby(Node entry, Image icon)
    {
        _ = new DailyMissionAutoCollectSystem(new Node(entry, "mission-flow"));
        // The cover repeats the icon's own picture, so the dark tint follows its outline.
        var cover = new Image(new Node(icon.Node, "cover").Fill(), icon.Picture) { Color = Color.Hex(0x2A1456, .8f), FillFrom = FillKind.FromTop };
        var count = BadgeKit.Count(entry, 134, -4, 0);
        _ = new DailyMissionButton(entry)
        {
            menuBtn = entry.Get<Button>()!,
            menuImage = icon,
            m_PurpleBlock = cover,
            m_RedBallObj = count.Node.Parent,
            m_RedText = count,
            m_LockSpine = BadgeKit.Lock(icon.Node, icon.Node.SizeDelta.X / 2 - 20, 22, 40).Node,
            m_LockHint = MissionHints.Over(entry),
        };
        return entry;
    }

    private static DailyMissionNextMissionHint NextMission(Node place)
    {
        var hint = MissionHints.OnBar(place, out var bubble);
        var number = bubble.Picture("kit/mission-2", 8, 3, 44);
        // The number joins the text in the list of contents that the hint lays out.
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
