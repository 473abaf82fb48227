/*
 * Draws one stone of the map, either from a kind of item or from a server reward. PointSetInfo
 * sorts the reward with ItemOf and passes the drawing to PointSetInit, which draws an item through
 * DrawItem or else a coin. The map manager also uses ItemOf, and the item flight uses DrawItem, so
 * a stone and its flying item look alike. Both setters empty _content first, so they can be called
 * again on the same stone.
 */
using System.Numerics;
using static Kavora.Games.G011.G011_MapPointWinItemCtrl;

namespace Kavora.Games.G011;

/// <summary>A stone of the way, with what lies on it.</summary>
public sealed class G011_MapPoint : Component
{
    private static readonly TextLook Word = new(20, Edge: 4);

    private readonly SlotTheme _theme;
    private readonly Node _content;

    internal G011_MapPoint(Node node, SlotTheme theme)
        : base(node)
    {
        _theme = theme;
        _content = node.Box("content", 0, 0, 0, 0);
        _content.Scale = new Vector2(1.5f);
    }

    /// <summary>Shows the stone as it is before the server has told the way: an item, or coins of any amount.</summary>
    public void PointSetInit(G011_MapItem? item)
    {
        _content.DestroyChildren();
        if (item is { } lying)
        {
            DrawItem(_content, _theme, lying);
        }
        else
        {
            _content.Picture("kit/coin", -17, -26, 34);
        }
    }

    public void PointSetInfo(Gs.G011ChessMapReward? reward)
    {
        // Null, or a reward with neither an item nor coins above 0, leaves the stone empty,
        // whereas PointSetInit(null) would draw a coin.
        _content.DestroyChildren();
        // ItemOf takes the first case that fits, so a reward with both a free game and a screen
        // counts as the game, and one with only MoveToGrid gives null.
        if (ItemOf(reward) is { } item)
        {
            PointSetInit(item);
        }
        else if (reward is { Coins.Length: > 0 } && ServerNumber.Decimal(reward.Coins) is > 0 and var coins)
        {
            PointSetInit(null);
            _content.Text(GameTool.ShortCoins(coins), 0, 13, Word with { Size = 22, Face = Face.Gold }, fit: 64);
        }
    }

    /// <summary>The item that a reward stands for; null where coins lie.</summary>
    internal static G011_MapItem? ItemOf(Gs.G011ChessMapReward? reward) => reward switch
    {
        { AddFgExtra: 3 } => G011_MapItem.Add_3_Round,
        { AddFgExtra: 2 } => G011_MapItem.Add_2_Round,
        { AddFgExtra: not 0 } => G011_MapItem.Add_1_Round,
        { AddScreen: not 0 } => G011_MapItem.Add_Reels,
        { ReelToWild.Count: > 0 } => G011_MapItem.WildReel,
        { AddScreenRow: not 0 } => G011_MapItem.Add_Row,
        _ => null,
    };

    /// <summary>Draws an item round the object's own place.</summary>
    internal static void DrawItem(Node on, SlotTheme theme, G011_MapItem item)
    {
        // Relies on the order of the enum: Add_2_Round is 1, which is not above 2, and is drawn as
        // +2.
        if (item <= G011_MapItem.Add_3_Round)
        {
            on.Picture("kit/star", -33, -48, 66).Node.Text(FormattableString.Invariant($"+{(int)item + 1}"), 33, 37, new TextLook(27, Edge: 5));
            on.Text("", 0, 21, Word, fit: 76).Says(item == G011_MapItem.Add_1_Round ? "g011_item_game" : "g011_item_games");
            return;
        }

        string name = item switch { G011_MapItem.Add_Reels => "reels", G011_MapItem.WildReel => "wild", _ => "row" };
        on.Picture(theme.Own("item-" + name), -31, -46, 62);
        on.Text("", 0, 21, Word, fit: 76).Says("g011_item_" + name);
    }
}
