namespace Kavora.Client;

/// <summary>Two frames of reels on one screen: side by side in the wide form, one over the other in the upright one.</summary>
public static class TwinKit
{
    private const int Columns = 5;
    private const float WideWidth = 620;
    private const float WideFoot = 572;
    private const float TowerFoot = 614;
    private const float TowerHeight = 279;
    private const float UprightHeight = 322;

    /// <summary>An empty frame; its own strips are off. The second one stands right of the first, or above it.</summary>
    /// <param name="isTower">The two are one board, and stand on one another in both forms.</param>
    public static ReelsView Frame(Node screen, SlotTheme theme, int rows, bool isSecond, bool isTower = false)
    {
        var (wide, upright) = (new ReelForm(Columns, rows, false, false).Frame, new ReelForm(Columns, rows, false, true).Frame);
        var (wideScale, uprightScale) = (isTower ? TowerHeight / wide.Height : WideWidth / wide.Width, UprightHeight / upright.Height);
        var (left, foot) = isTower ? (640 - wide.Width * wideScale / 2, TowerFoot - (isSecond ? TowerHeight : 0)) : (isSecond ? 646 : 14, WideFoot);
        var holder = new Node(screen, isSecond ? "second" : "first").Stands(
            new Place(left - wide.X * wideScale, foot - (wide.Y + wide.Height) * wideScale, 1280, 720, wideScale),
            new Place(360 - 360 * uprightScale, (isSecond ? 322 : 646) - upright.Y * uprightScale, 720, 1280, uprightScale));
        var view = ReelKit.Reels(holder, theme, Columns, rows, rows);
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
