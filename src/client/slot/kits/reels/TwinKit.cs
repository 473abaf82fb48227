namespace Kavora.Client;

/// <summary>How two frames stand in the wide form.</summary>
public enum TwinLayout
{
    /// <summary>Side by side, with room for signs above them.</summary>
    Low,

    /// <summary>Side by side with narrow columns, and room for a figure between them or, upright, at their right.</summary>
    High,

    /// <summary>On one another, as one board.</summary>
    Tower,
}

/// <summary>Two frames of reels on one screen: side by side in the wide form, one over the other in the upright one.</summary>
public static class TwinKit
{
    private const int Columns = 5;
    private const float WideWidth = 620;
    private const float WideFoot = 572;
    private const float HighWidth = 496;
    private const float HighFoot = 559;
    private const float NarrowCell = 111;
    private const float TowerFoot = 614;
    private const float TowerHeight = 279;
    private const float UprightHeight = 322;

    /// <summary>Adds an empty frame, whose own strips are off. The second one stands right of the first, or above it.</summary>
    public static ReelsView Frame(Node screen, SlotTheme theme, int rows, bool isSecond, TwinLayout layout = TwinLayout.Low)
    {
        var (isTower, isHigh) = (layout == TwinLayout.Tower, layout == TwinLayout.High);
        var (cellWidth, width, sideFoot) = isHigh ? (NarrowCell, HighWidth, HighFoot) : ((float?)null, WideWidth, WideFoot);
        var (wide, upright) = (
            new ReelForm(Columns, rows, jackpotReel: false, upright: false, cellWidth).Frame,
            new ReelForm(Columns, rows, jackpotReel: false, upright: true).Frame);
        var (wideScale, uprightScale) = (isTower ? TowerHeight / wide.Height : width / wide.Width, UprightHeight / upright.Height);
        float aside = isTower ? 0 : (isHigh ? 333 : 316) * (isSecond ? 1 : -1);
        float left = 640 + aside - wide.Width * wideScale / 2;
        float foot = isTower ? TowerFoot - (isSecond ? TowerHeight : 0) : sideFoot;
        var holder = new Node(screen, isSecond ? "second" : "first").Stands(
            new Place(left - wide.X * wideScale, foot - (wide.Y + wide.Height) * wideScale, 1280, 720, wideScale),
            new Place((isHigh ? 260 : 360) - 360 * uprightScale, (isSecond ? 322 : 646) - upright.Y * uprightScale, 720, 1280, uprightScale));
        var view = ReelKit.Reels(holder, theme, Columns, rows, rows, cellWidth: cellWidth);
        view.Reels[0].Parent!.Active = false;
        return view;
    }

    /// <summary>Brings the second frame out from behind the first.</summary>
    public static void BringOut(ReelsView second, ReelsView first, float seconds)
    {
        var holder = second.Node.Parent!;
        holder.Shift = first.Node.Parent!.Position - holder.Position;
        holder.World.Tweens.Shift(holder, default, seconds).Eased(Ease.InOut);
    }
}
