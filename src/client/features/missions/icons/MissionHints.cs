/*
 * Builds the hint bubbles that the mission icons show, all on one drawing order and none of them
 * touchable. The lobby's bubble stands above its icon, while those of a machine lie beside the
 * button on the top bar. Words draws the background and the text for the bar's bubbles, and
 * BarPatience holds back the ones made by OnBar while they would be covered.
 */
using System.Globalization;
using System.Numerics;

namespace Kavora.Client;

/// <summary>Bubbles of the missions. In a machine they stay on the top bar, to the button's left when it is wide and to its right when upright.</summary>
internal static class MissionHints
{
    private const int Order = 70;
    private const float BarWidth = 436;
    private const float BarHeight = 52;
    /// <summary>
    /// From centre to centre: 70 for half the button, 218 for half the bubble and a gap of 2 make
    /// 290.
    /// </summary>
    private const float Aside = (MissionCorner.Width + BarWidth) / 2 + 2;

    /// <summary>The bubble in the lobby, above the missions' icon.</summary>
    public static LevelLockHint Over(Node icon)
    {
        var holder = new Node(icon, "hint") { Active = false, Order = Order, Touchable = false, Y = icon.Size.Y / 2 - 4 };
        return new LevelLockHint(holder) { hintText = TipKit.Bubble(holder, "", 0, 0, 240, 92), BASE_SORTING_LAYER = Order };
    }

    /// <param name="height">What is higher than the bar hangs below it.</param>
    public static LevelLockHint OnBar(Node button, out Node content, float height = BarHeight)
    {
        var holder = new Node(button, "hint") { Active = false, Order = Order, Touchable = false, SizeDelta = button.SizeDelta };
        // The upper edge stays at 24 for each height: 52 puts the centre at -2, 94 puts it at -23.
        // The bubble starts on the left; callers flip it on an upright screen.
        content = new Node(holder, "bubble") { SizeDelta = new Vector2(BarWidth, height), Position = new Vector2(-Aside, -2 - (height - BarHeight) / 2) };
        var text = Words(content);
        // The watcher sits on the button, as the holder itself is switched on and off.
        _ = new BarPatience(button, holder);
        return new LevelLockHint(holder)
        {
            hintText = text,
            entireThingRect = content,
            layoutGroupRect = content,
            contentRectList = [text.Node],
            BASE_SORTING_LAYER = Order,
        };
    }

    /// <summary>Says from which level on missions are open.</summary>
    public static FunctionlconLevelLock Locked(Node icon)
    {
        var group = new Node(icon, "locked-hint") { Order = Order, Touchable = false, SizeDelta = new Vector2(BarWidth, BarHeight) };
        // The side is chosen once, by the screen's form at creation; unlike OnBar's bubble, this
        // one needs no flip from its caller.
        group.Position = new Vector2(icon.World.Screen.Upright ? Aside : -Aside, -2);
        long level = GameData.Instance.GetFixedMapDataManager().GetMapDataToLong(FIXED_KEY.DAILY_MISSION_LEVEL_LIMIT);
        var mission = new Node(group, "mission").Fill();
        Words(mission).Says("mission_level", level.ToString(CultureInfo.InvariantCulture));
        return new FunctionlconLevelLock(group)
        {
            esCanvasGroupAlpha = new EasingCanvasGroupAlpha(group) { canvasGroup = group },
            esTimer = new EasingTimer(group),
            objMissionLevelLock = mission,
            objStarChallengeLevelLock = new Node(group, "stars"),
            objMedalLevelLock = new Node(group, "medals"),
        };
    }

    private static Label Words(Node bubble)
    {
        var size = bubble.Size;
        // The frame's cut edges shrink with a low bubble: height 52 gives about .62, and from 84
        // on they keep full size.
        bubble.Bar("kit/tip", 0, 0, size.X, size.Y).CutScale = Math.Min(1, size.Y / 84);
        var text = bubble.Paragraph("", 14, 3, size.X - 28, size.Y - 9, Looks.Row with { Size = 22, Edge = 0 }, Align.Middle);
        text.AlignY = AlignY.Middle;
        text.Color = Color.Hex(0x3B1560);
        return text;
    }
}
