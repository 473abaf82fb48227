using System.Globalization;

namespace Kavora.Client;

public sealed partial class CoinShop
{
    private const float Height = 242;
    private const float Low = 203;

    private static readonly (Place Wide, Place Upright)[] Cells =
    [
        (new Place(416, 92, 236, Height), new Place(422, 92, 236, Height)),
        (new Place(672, 92, 236, Height), new Place(422, 350, 236, Height)),
        (new Place(928, 92, 236, Height), new Place(36, 612, 198, Low)),
        (new Place(416, 346, 366, Height), new Place(248, 612, 198, Low)),
        (new Place(798, 346, 366, Height), new Place(460, 612, 198, Low)),
    ];

    private static readonly string[] Pictures = ["kit/coin", "kit/coin-pile", "kit/coin-pile", "kit/coin-pile", "kit/chest"];

    private readonly Label _money;

    public CoinShop(Node node)
        : base(node)
    {
        PanelKit.Night(new Node(node, "night"));
        var panel = PanelKit.Framed(node, "", 1200, 626, new(694, 852), false);
        PanelKit.Close(panel, Btn_Close);
        _money = FieldKit.Coins(panel, 48, 38, 270, 44);
        var packages = Purchases.Coins.OrderBy(static package => package.Price).ToList();
        if (packages.Count > 0)
        {
            Best(panel, packages[^1]);
        }

        Title(panel, packages.Count > 0 ? packages[^1].CouponRate : 0);

        for (int i = 0; i < Math.Min(Cells.Length, packages.Count - 1); i++)
        {
            Package(panel, packages[i], packages[0], i);
        }

        antZoom = PanelKit.Zoom(node);
    }

    private static decimal CoinsOf(Ts.ShopBuyCoin package) => ServerNumber.Decimal(package.BuyCoins);

    /// <summary>With a coupon the whole shop is a sale; the amounts hold it already.</summary>
    private static void Title(Node panel, uint rate)
    {
        if (rate == 0)
        {
            PanelKit.TitleOf(panel).Says("shop_title");
            return;
        }

        PanelKit.TitleOf(panel).Says("shop_sale", Number(rate));
        var mark = panel.Box("coupon", 0, 0, 250, 52).Stands(new Place(906, 28, 250, 52), new Place(346, 40, 250, 52));
        mark.Picture("kit/ticket", 0, -2, 54);
        mark.Text("", 62, 15, Looks.Amount with { Size = 25, Edge = 5 }, Align.Left, 186).Says("shop_coupon", Number(rate));
        mark.Text("", 62, 41, Looks.Small, Align.Left, 186).Says("shop_coupon_included");
    }

    private static void Before(Node card, Ts.ShopBuyCoin package, float middle, float y, float size)
    {
        if (ServerNumber.DecimalIn(package.ExtraBuyCoins) is > 0 and var extra)
        {
            var line = card.Text("", middle, y, new TextLook(size, Edge: size * .17f));
            line.Set(CoinsOf(package) - extra);
            line.StruckOut(line.PreferredWidth + 10);
        }
    }

    private static Node Points(Node on, Ts.ShopBuyCoin package, float middle, float y)
    {
        float width = package.IncreaseVipPoints < 1000 ? 94 : 124;
        var chip = on.Box("vip-points", middle - width / 2, y, width, 30);
        chip.Bar("kit/progress-track", 0, 0, width, 30).Node.TextInside("", Looks.Small with { Size = 19 }, 7, .48f)
            .Says("shop_vip", Number(package.IncreaseVipPoints));
        return chip;
    }

    /// <summary>The item's name holds its rate in hundredths of a percent and its hours.</summary>
    private static void CashBack(Node card, Ts.ShopBuyCoin package, float middle, float y)
    {
        foreach (string item in package.GetPackageID)
        {
            if (item.Split('_') is [CashBackItemManager.CASH_BACK_KEY, var rate, var hours])
            {
                var chip = card.Bar("kit/progress-track", middle - 108, y, 220, 32).Node;
                chip.Picture("kit/cash-back-item", -6, -4, 40);
                chip.Text("", 124, 15, Looks.Small, fit: 178).Says("shop_cash_back", Number(ServerNumber.Decimal(rate) / 100), hours);
            }
        }
    }

    private static string Number(decimal value) => value.ToString("#,0.##", CultureInfo.InvariantCulture);

    private void Best(Node panel, Ts.ShopBuyCoin package)
    {
        var card = panel.Box("best", 36, 92, 366, 500);
        _ = new GradientBox(card.Box("ground", 13, 13, 340, 474), Color.Hex(0xC2379B), Color.Hex(0x4A1E8A));
        var window = card.Box("light", 13, 13, 340, 474);
        _ = new RectMask(window);
        EffectKit.Rays(window, 173, 210, 620, .8f);
        window.Picture("kit/coin-pile", -40, 200, 250);
        window.Picture("kit/coin-pile", 140, 200, 250);
        card.Picture("kit/chest", 66, 116, 234);
        var frame = card.Bar("kit/tile-frame", 0, 0, 366, 500);
        frame.CutScale = 1.1f;
        card.Text("", 183, 54, Looks.Name with { Size = 40, Edge = 7 }, fit: 310).Says("shop_best");
        card.Text("", 183, 362, Looks.Amount with { Size = 46, Edge = 9 }, fit: 320).Set(CoinsOf(package));
        Before(card, package, 183, 324, 24);
        ButtonKit.Long(card, Tone.Green, Purchases.PriceOf(package.PackageName), 54, 396, 258, 82, () => Buy(package), 38);
        CashBack(card, package, 183, 278);
        Points(card, package, 183, 84);
        EffectKit.Sparkle(card, 70, 130, 44);
        EffectKit.Sparkle(card, 300, 300, 54);
    }

    private void Package(Node panel, Ts.ShopBuyCoin package, Ts.ShopBuyCoin smallest, int index)
    {
        var (wide, upright) = Cells[index];
        float width = wide.Width;
        var plate = RowKit.Plate(panel, 0, 0, width, Height).Stands(wide, upright);
        float scale = upright.Height / Height;
        var inside = new Place((upright.Width - width * scale) / 2, 0, width, Height, scale);
        var card = plate.Box("inside", 0, 0, width, Height).Stands(new Place(0, 0, width, Height), inside);
        EffectKit.Rays(card, width / 2, 76, 210, .35f);
        if (width > Height)
        {
            card.Picture("kit/coin-pile", width / 2 - 116, 44, 104);
            card.Picture("kit/coin-pile", width / 2 + 12, 44, 104);
        }

        var picture = new FittedImage(card.Box("picture", width / 2 - 80, 14, 160, 110), World.Art[Pictures[index]]);
        picture.Node.Scale = new System.Numerics.Vector2(.8f + index * .06f);
        card.Text("", width / 2, 150, Looks.Amount with { Size = width > 300 ? 36 : 30, Edge = 6 }, fit: width - 24).Set(CoinsOf(package));
        ButtonKit.Long(card, Tone.Green, Purchases.PriceOf(package.PackageName), width / 2 - 88, 172, 176, 58, () => Buy(package), 27);
        CashBack(card, package, width / 2, 75);
        Before(card, package, width / 2, 121, 22);
        var points = Points(plate, package, 0, 0);
        float chip = points.SizeDelta.X;
        points.Stands(new Place(width - 10 - chip, 10, chip, 30), new Place(upright.Width - 8 - .94f * chip, 8, chip, 30, .94f));
        int more = More(package, smallest);
        if (more > 0)
        {
            BadgeKit.Word(plate, string.Create(CultureInfo.InvariantCulture, $"+{more}%"), -10, -8, 96);
        }
    }

    /// <summary>By how many percent a coin costs less than in the smallest package.</summary>
    private static int More(Ts.ShopBuyCoin package, Ts.ShopBuyCoin smallest)
    {
        decimal plain = CoinsOf(smallest) * package.Price / Math.Max(1, smallest.Price);
        return plain <= 0 ? 0 : (int)(CoinsOf(package) / plain * 100 - 100);
    }
}
