using System.Numerics;

namespace Kavora.Client;

public sealed partial class MissionMedalReuseItem
{
    private const float Width = 196;
    private const float Height = 470;
    private const float Middle = 235;

    public MissionMedalReuseItem(Node node)
        : base(node)
    {
        node.SizeDelta = new Vector2(Width, Height);
        obj_PremiumGroup = Card(node, 0, "kit/row-nineslice", out img_PremiumSymbol, out txt_PremiumSymbol);
        obj_PremiumEffect = new Node(obj_PremiumGroup, "shine").Fill();
        EffectKit.Sparkle(obj_PremiumEffect, 160, 24, 46);
        (img_PremiumDark, img_PremiumTick, img_PremiumClaim) = Marks(obj_PremiumGroup);
        img_PremiumLock = BadgeKit.Lock(obj_PremiumGroup, 8, 6, 40);
        btn_Premium = new Button(obj_PremiumGroup, obj_PremiumGroup.Get<Image>());

        obj_BarGroup_L = Bar(node, 0, out img_BarLoading_L);
        obj_BarGroup_R = Bar(node, Width / 2, out img_BarLoading_R);
        obj_Level = Badge(node, Color.Hex(0x9A8FC0), out txt_Level);
        obj_ActiveLevel = Badge(node, Color.White, out txt_ActiveLevel);

        obj_RegularGroup = Card(node, Height - 190, "kit/row-dark", out img_RegularSymbol, out txt_RegularSymbol);
        (img_RegularDark, img_RegularTick, img_RegularClaim) = Marks(obj_RegularGroup);
        btn_Regular = new Button(obj_RegularGroup, obj_RegularGroup.Get<Image>());
        esCanvasAlphaPremiumDescription = Bubble(node, 200, out txt_PremiumDescription);
        esCanvasAlphaRegularDescription = Bubble(node, Height - 200, out txt_RegularDescription);
    }

    private static Node Card(Node on, float y, string plate, out Image symbol, out Label caption)
    {
        var card = on.Bar(plate, 4, y, Width - 8, 190).Node;
        symbol = new FittedImage(card.Box("symbol", 34, 20, Width - 76, 106), on.World.Art["kit/gift"]);
        caption = card.Text("", (Width - 8) / 2, 152, Looks.Row with { Size = 24 }, fit: Width - 30);
        return card;
    }

    private static (Image Dark, Image Tick, Image Claim) Marks(Node card)
    {
        var dark = card.Bar("kit/row-dark", 0, 0, Width - 8, 190);
        dark.Color = Color.White.Fade(.7f);
        return (dark, BadgeKit.Check(card, 58, 56, 72), card.Picture("kit/badge", Width - 48, -6, 44));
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
        var star = on.Picture("kit/star", Width / 2 - 36, Middle - 37, 72);
        star.Color = color;
        level = star.Node.Text("", 36, 38, new TextLook(26, Edge: 5), fit: 46);
        return star.Node;
    }

    private static EasingCanvasGroupAlpha Bubble(Node on, float y, out Label text)
    {
        var group = new Node(on, "description") { Alpha = HIDE_ALPHA, Touchable = false }.Fill();
        text = TipKit.Bubble(group, "", Width / 2, y, 230, 96, y < Middle);
        return new EasingCanvasGroupAlpha(group) { canvasGroup = group, actType = GamePauseSystem.ActType.HighestLevel };
    }
}
