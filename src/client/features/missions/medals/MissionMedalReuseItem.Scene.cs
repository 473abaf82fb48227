/*
 * Builds the nodes of one medal row: the premium card on top, the bar and level badges in the
 * middle, the regular card below, and a description bubble for each card. The constructor makes
 * every variant at once, reached and unreached badge, tick, claim mark and lock, and UpdataByData
 * later only fills them and switches them on or off, because a row is reused for other levels.
 */
using System.Numerics;

namespace Kavora.Client;

public sealed partial class MissionMedalReuseItem
{
    internal const float Width = 208;
    internal const float Height = 454;
    /// <summary>
    /// Half of Height, 454 / 2; the bar and the badges are placed from it.
    /// </summary>
    private const float Middle = 227;

    public MissionMedalReuseItem(Node node)
        : base(node)
    {
        node.SizeDelta = new Vector2(Width, Height);
        obj_PremiumGroup = Card(node, 0, "kit/row-nineslice", out img_PremiumSymbol, out txt_PremiumSymbol);
        obj_PremiumEffect = new Node(obj_PremiumGroup, "shine").Fill();
        EffectKit.Sparkle(obj_PremiumEffect, 160, 24, 46);
        (img_PremiumDark, img_PremiumTick, img_PremiumClaim) = Marks(obj_PremiumGroup);
        obj_PremiumGroup.Text("VIP", 16, 26, Looks.Amount with { Size = 22, Edge = 4 }, Align.Left);
        // The lock takes the same height on the card as the claim mark, 136. They do not meet,
        // since UpdataByData shows a premium claim only when the lock is off.
        img_PremiumLock = BadgeKit.Lock(obj_PremiumGroup, (Width - 8 - 38) / 2, 136, 38);
        btn_Premium = new Button(obj_PremiumGroup, obj_PremiumGroup.Get<Image>());

        // Two halves of 104 meet under the badge, so the filling can end at this level while the
        // other half stays dark.
        obj_BarGroup_L = Bar(node, 0, out img_BarLoading_L);
        obj_BarGroup_R = Bar(node, Width / 2, out img_BarLoading_R);
        // Both badges stand on the same spot; SetLevelText shows one of them.
        obj_Level = Badge(node, Color.Hex(0x9A8FC0), out txt_Level);
        obj_ActiveLevel = Badge(node, Color.White, out txt_ActiveLevel);

        // Starts at 454 - 190 = 264. The premium card ends at 190, which leaves 74 for the bar and
        // badges.
        obj_RegularGroup = Card(node, Height - 190, "kit/row-dark", out img_RegularSymbol, out txt_RegularSymbol);
        (img_RegularDark, img_RegularTick, img_RegularClaim) = Marks(obj_RegularGroup);
        btn_Regular = new Button(obj_RegularGroup, obj_RegularGroup.Get<Image>());
        esCanvasAlphaPremiumDescription = Bubble(node, 160, out txt_PremiumDescription);
        esCanvasAlphaRegularDescription = Bubble(node, Height - 170, out txt_RegularDescription);
    }

    private static Node Card(Node on, float y, string plate, out Image symbol, out Label caption)
    {
        var card = on.Bar(plate, 4, y, Width - 8, 190).Node;
        symbol = new FittedImage(card.Box("symbol", 44, 14, Width - 96, 84), on.World.Art["kit/gift"]);
        caption = card.Text("", (Width - 8) / 2, 118, Looks.Amount with { Size = 28, Edge = 5 }, fit: Width - 30);
        return card;
    }

    private static (Image Dark, Image Tick, Image Claim) Marks(Node card)
    {
        var dark = card.Bar("kit/row-dark", 0, 0, Width - 8, 190);
        dark.Color = Color.White.Fade(.7f);
        var claim = card.Bar("kit/button-green", 24, 136, Width - 56, 46);
        claim.Node.TextInside("", new TextLook(21, Edge: 4, Line: ButtonKit.Line(Tone.Green)), 14, .45f).Says("mission_collect");
        return (dark, BadgeKit.Check(card, (Width - 8 - 72) / 2, 56, 72), claim);
    }

    private static Node Bar(Node on, float x, out Image filled)
    {
        var group = on.Box("bar", x, Middle - 9, Width / 2, 18);
        new Image(group, on.World.Art.White).Color = Color.Hex(0x1B1040);
        filled = new Image(group.Box("filled", 0, 3, Width / 2, 12), on.World.Art.White) { Color = Color.Hex(0xFFC93C) };
        return group;
    }

    private static Node Badge(Node on, Color color, out Label level)
    {
        var medal = on.Picture("kit/medal", Width / 2 - 32, Middle - 39, 64);
        medal.Color = color;
        level = medal.Node.Text("", 32, 43, new TextLook(24, Edge: 5), fit: 42);
        return medal.Node;
    }

    private static EasingCanvasGroupAlpha Bubble(Node on, float y, out Label text)
    {
        // The group fills the whole row, so it must not be touchable, or it would take the presses
        // meant for the cards even while it is invisible.
        var group = new Node(on, "description") { Alpha = HIDE_ALPHA, Touchable = false }.Fill();
        text = TipKit.Bubble(group, "", Width / 2, y, Width - 4, 110, y < Middle);
        return new EasingCanvasGroupAlpha(group) { canvasGroup = group, actType = GamePauseSystem.ActType.HighestLevel };
    }
}
