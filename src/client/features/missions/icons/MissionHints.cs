using System.Globalization;
using System.Numerics;

namespace Kavora.Client;

/// <summary>Bubbles beside the missions' icon, to its left in wide machines and to its right in upright ones.</summary>
internal static class MissionHints
{
    private const float FromIcon = 66;
    private const int Order = 70;

    public static LevelLockHint Bubble(Node icon, float width, float height, out Node content)
    {
        var holder = new Node(icon, "hint") { Active = false, Order = Order, Touchable = false, SizeDelta = icon.SizeDelta };
        content = new Node(holder, "bubble") { SizeDelta = new Vector2(width, height), Position = new Vector2(-FromIcon - width / 2, 0) };
        content.Bar("kit/tip", 0, 0, width, height);
        var text = content.Paragraph("", 18, 10, width - 36, height - 24, Looks.Row with { Size = 22, Edge = 0 }, Align.Middle);
        text.AlignY = AlignY.Middle;
        text.Color = Color.Hex(0x3B1560);
        return new LevelLockHint(holder) { hintText = text, entireThingRect = content, layoutGroupRect = content, contentRectList = [text.Node], BASE_SORTING_LAYER = Order };
    }

    /// <summary>Says from which level on missions are open.</summary>
    public static FunctionlconLevelLock Locked(Node icon)
    {
        var group = new Node(icon, "locked-hint") { Order = Order, Touchable = false, SizeDelta = new Vector2(240, 90) };
        bool upright = icon.World.Screen.Upright;
        group.Position = new Vector2((FromIcon + 120) * (upright ? 1 : -1), 0);
        long level = GameData.Instance.GetFixedMapDataManager().GetMapDataToLong(FIXED_KEY.DAILY_MISSION_LEVEL_LIMIT);
        var mission = new Node(group, "missions").Fill();
        mission.Bar("kit/tip", 0, 0, 240, 90);
        var text = mission.Paragraph("", 14, 8, 212, 68, Looks.Row with { Size = 24, Edge = 0 }, Align.Middle).Says("mission_level", level.ToString(CultureInfo.InvariantCulture));
        text.AlignY = AlignY.Middle;
        text.Color = Color.Hex(0x3B1560);
        return new FunctionlconLevelLock(group)
        {
            esCanvasGroupAlpha = new EasingCanvasGroupAlpha(group) { canvasGroup = group },
            esTimer = new EasingTimer(group),
            objMissionLevelLock = mission,
            objStarChallengeLevelLock = new Node(group, "stars"),
            objMedalLevelLock = new Node(group, "medals"),
        };
    }
}
