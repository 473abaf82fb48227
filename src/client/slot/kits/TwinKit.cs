namespace Kavora.Client;

/// <summary>How two frames stand in the wide form.</summary>
public enum TwinLayout
{
    /// <summary>Side by side, with room for signs above them.</summary>
    Low,

    /// <summary>Side by side at the full height of the reels, with narrow columns.</summary>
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
    private const float HighFoot = 592;
    private const float NarrowCell = 111;
    private const float TowerFoot = 614;
    private const float TowerHeight = 279;
    private const float UprightHeight = 322;

    /// <summary>An empty frame; its own strips are off. The second one stands right of the first, or above it.</summary>
    public static ReelsView Frame(Node screen, SlotTheme theme, int rows, bool isSecond, TwinLayout layout = TwinLayout.Low)
    {
        bool isTower = layout == TwinLayout.Tower;
        var (cellWidth, sideFoot) = layout == TwinLayout.High ? (NarrowCell, HighFoot) : ((float?)null, WideFoot);
        var (wide, upright) = (new ReelForm(Columns, rows, false, false, cellWidth).Frame, new ReelForm(Columns, rows, false, true).Frame);
        var (wideScale, uprightScale) = (isTower ? TowerHeight / wide.Height : WideWidth / wide.Width, UprightHeight / upright.Height);
        var (left, foot) = isTower ? (640 - wide.Width * wideScale / 2, TowerFoot - (isSecond ? TowerHeight : 0)) : (isSecond ? 646 : 14, sideFoot);
        var holder = new Node(screen, isSecond ? "second" : "first").Stands(
            new Place(left - wide.X * wideScale, foot - (wide.Y + wide.Height) * wideScale, 1280, 720, wideScale),
            new Place(360 - 360 * uprightScale, (isSecond ? 322 : 646) - upright.Y * uprightScale, 720, 1280, uprightScale));
        var view = ReelKit.Reels(holder, theme, Columns, rows, rows, cellWidth: cellWidth);
        view.Reels[0].Parent!.Active = false;
        return view;
    }

    /// <summary>The second frame comes out from behind the first.</summary>
    public static void BringOut(ReelsView second, ReelsView first, float seconds)
    {
        var holder = second.Node.Parent!;
        holder.Shift = first.Node.Parent!.Position - holder.Position;
        holder.World.Tweens.Shift(holder, default, seconds).Eased(Ease.InOut);
    }
}
