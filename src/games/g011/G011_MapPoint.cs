namespace Kavora.Games.G011;

/// <summary>A stone of the way, with what lies on it.</summary>
public sealed class G011_MapPoint : Component
{
    private readonly SlotTheme _theme;
    private readonly Node _content;

    internal G011_MapPoint(Node node, SlotTheme theme)
        : base(node)
    {
        _theme = theme;
        node.Picture(theme.Own("stone"), -31, -29, 62);
        _content = node.Box("content", 0, 0, 0, 0);
    }

    public void PointSetInfo(Gs.G011ChessMapReward reward)
    {
        _content.DestroyChildren();
        if (HoldsItem(reward))
        {
            DrawItem(_content, _theme, reward);
        }
        else if (ServerNumber.Decimal(reward.Coins) > 0)
        {
            _content.Picture("kit/coin", -16, -18, 32);
        }
    }

    internal static bool HoldsItem(Gs.G011ChessMapReward reward) =>
        reward.AddFgExtra != 0 || reward.AddScreen != 0 || reward.AddScreenRow != 0 || reward.ReelToWild.Count > 0;

    /// <summary>Round the object's own place.</summary>
    internal static void DrawItem(Node on, SlotTheme theme, Gs.G011ChessMapReward reward)
    {
        if (reward.AddFgExtra != 0)
        {
            on.Picture("kit/star", -35, -42, 70).Node.Text(FormattableString.Invariant($"+{reward.AddFgExtra}"), 35, 39, new TextLook(27, Edge: 5));
            return;
        }

        on.Picture(theme.Own(reward.AddScreen != 0 ? "item-reels" : reward.ReelToWild.Count > 0 ? "item-wild" : "item-row"), -33, -42, 66);
    }
}
