/*
 * Builds the coin shop's screen from the packages in Purchases.Coins. The constructor sorts them
 * by price, gives the dearest to Best for the large card and hands the cheaper ones to Package,
 * which fills Cells from the cheapest up. Both cards share Sum, Points and the cash back helpers,
 * and their buttons lead to Buy. Most positions come as a pair, one for the wide and one for the
 * upright form. The packages are read once, during construction, so the list has to be there
 * before; Open sees to that through Purchases.Bring.
 */
using System.Globalization;
using System.Numerics;

namespace Kavora.Client;

public sealed partial class CoinShop
{
    private const float Height = 242;

    /// <summary>On a card, the upper edge of the board that its goods stand on.</summary>
    private const float Counter = 106;

    /// <summary>
    /// Ordered by price, the cheapest first: the index picks the place, the goods and the clip
    /// alike. The last two cells are 366 wide but only 303 upright, which Package evens out by
    /// shifting the card's content.
    /// </summary>
    private static readonly (Place Wide, Place Upright, string Goods, float GoodsHeight)[] Cells =
    [
        (new Place(416, 92, 236, Height), new Place(422, 92, 236, Height), "treasure/purse", 108),
        (new Place(672, 92, 236, Height), new Place(422, 342, 236, Height), "treasure/sack", 113),
        (new Place(928, 92, 236, Height), new Place(422, 592, 236, Height), "treasure/barrel", 106),
        (new Place(416, 346, 366, Height), new Place(36, 852, 303, 288), "treasure/cart", 126),
        (new Place(798, 346, 366, Height), new Place(355, 852, 303, 288), "treasure/safe", 126),
    ];

    /// <summary>
    /// One clip for the large card and one for each cell, so 0 to 5 for five cells. Static fields
    /// are set from top to bottom, so this has to stay below Cells, whose length it reads.
    /// </summary>
    private static readonly ClipSet Calls = new("goods", [.. Enumerable.Range(0, Cells.Length + 1).Select(Call)]);

    /// <summary>
    /// Made by the constructor; OnFrame writes the balance into it.
    /// </summary>
    private readonly Label _money;

    public CoinShop(Node node)
        : base(node)
    {
        PanelKit.Night(new Node(node, "night"));
        var panel = PanelKit.Framed(node, "", 1200, 626, new(694, 1170), false);
        var roof = panel.Picture("shop/roof", 0, 0).Node.Stands(new Place(-20, -86, 1240, 124), new Place(-13, -66, 1240, 124, .58f));
        // The roof was added after the ribbon and would stay behind it in the order of children,
        // so it takes over the ribbon's index.
        roof.SiblingIndex = panel.Child("ribbon")!.SiblingIndex;
        PanelKit.Close(panel, Btn_Close);
        _money = FieldKit.Coins(panel, 48, 42, 270, 44);
        // Everything below relies on this order: the first package is the measure for the badges,
        // the last one is the best.
        var packages = Purchases.Coins.OrderBy(static package => package.Price).ToList();
        if (packages.Count > 0)
        {
            Best(panel, packages[^1]);
        }

        // The dearest package's coupon rate speaks for the whole shop; an empty list counts as no
        // coupon.
        Title(panel, packages.Count > 0 ? packages[^1].CouponRate : 0);

        // The dearest package is left out, as Best has shown it. Four packages fill three cells;
        // with one or none the loop does not run.
        for (int i = 0; i < Math.Min(Cells.Length, packages.Count - 1); i++)
        {
            Package(panel, packages[i], packages[0], i);
        }

        antZoom = PanelKit.Zoom(node);
    }

    /// <summary>What a package looks like on its stall.</summary>
    internal static string GoodsOf(Ts.ShopBuyCoin package)
    {
        // Counts the cheaper packages, which is the package's index in the shop if prices differ.
        // Of four packages the third cheapest gets 2 and so the barrel; the dearest gets 3, which
        // is not below 4 - 1, and so the greatest goods.
        int place = Purchases.Coins.Count(other => other.Price < package.Price);
        return place < Cells.Length && place < Purchases.Coins.Count - 1 ? Cells[place].Goods : TreasureKit.Greatest;
    }

    /// <summary>
    /// Includes the extra coins of a coupon; Sum takes them off again for the struck-out figure.
    /// </summary>
    internal static decimal CoinsOf(Ts.ShopBuyCoin package) => ServerNumber.Decimal(package.BuyCoins);

    /// <summary>One after another the goods grow from their foot.</summary>
    private static Clip Call(int turn)
    {
        // Turn 0 starts at .6 and turn 5 at .6 + 5 * .18 = 1.5, at rest again by 2.1. All clips
        // share the length 4.8, which leaves room for the last one.
        float start = .6f + turn * .18f;
        return new Clip(ClipOf(turn), 4.8f, true, new Track("", Moves.Scale, (start, 1), (start + .22f, 1.09f, Ease.Out), (start + .6f, 1)));
    }

    /// <summary>
    /// Call names the clips with this and the animators ask for them with it, so both sides have to
    /// use it.
    /// </summary>
    private static string ClipOf(int turn) => turn.ToString(CultureInfo.InvariantCulture);

    /// <summary>The shop's title. With a coupon the whole shop is a sale; the amounts hold it already.</summary>
    private static void Title(Node panel, uint rate)
    {
        if (rate == 0)
        {
            PanelKit.TitleOf(panel).Says("shop_title");
            return;
        }

        PanelKit.TitleOf(panel).Says("shop_sale", Number(rate));
        var mark = panel.Box("coupon", 0, 0, 250, 52).Stands(new Place(906, 29, 250, 52), new Place(346, 40, 250, 52));
        mark.Picture("kit/ticket", 0, -2, 54);
        mark.Text("", 62, 15, Looks.Amount with { Size = 25, Edge = 5 }, Align.Left, 186).Says("shop_coupon", Number(rate));
        mark.Text("", 62, 41, Looks.Small, Align.Left, 186).Says("shop_coupon_included");
    }

    /// <summary>The sum, and above it what it would be without the coupon.</summary>
    private static void Sum(Node card, Ts.ShopBuyCoin package, float middle, float y, float size, float fit)
    {
        decimal coins = CoinsOf(package);
        // A missing number counts as no extra, just like zero.
        bool isMore = ServerNumber.DecimalIn(package.ExtraBuyCoins) is > 0;
        card.Text("", middle, isMore ? y : y - 12, Looks.Amount with { Size = size, Edge = size * .2f }, fit: fit).Set(coins);
        if (isMore)
        {
            float small = size > 40 ? 24 : 20;
            // With 1200 coins of which 200 are extra, 1000 is struck out. At size 34 the small
            // line is 20 high and stands (34 + 20) * .46 = 24.84 above the sum.
            card.Text("", middle, y - (size + small) * .46f, new TextLook(small, Edge: small * .2f), fit: fit - 40).StruckOut()
                .Set(coins - ServerNumber.Decimal(package.ExtraBuyCoins));
        }
    }

    private static void Points(Node board, Ts.ShopBuyCoin package, float middle, float width) =>
        board.Text("", middle, 15, Looks.Small with { Size = 19 }, fit: width).Says("shop_vip", Number(package.IncreaseVipPoints));

    /// <summary>What comes back with a package. The item's name holds its rate in hundredths of a percent and its hours.</summary>
    private static (string Rate, string Hours)? CashBack(Ts.ShopBuyCoin package)
    {
        foreach (string item in package.GetPackageID)
        {
            // "CashBack_1250_24" gives the rate "12.5" and the hours "24". Names with another
            // first word or another number of parts are passed over, and the first match wins.
            if (item.Split('_') is ["CashBack", var rate, var hours])
            {
                return (Number(ServerNumber.Decimal(rate) / 100), hours);
            }
        }

        return null;
    }

    /// <summary>
    /// The line is made at 0, 0; the caller has to place it.
    /// </summary>
    private static Node CashBackLine(Node on, (string Rate, string Hours) back)
    {
        var line = on.Box("cash-back", 0, 0, 200, 32);
        line.Picture("kit/cash-back-item", 0, -3, 38);
        line.Text("", 42, 15, Looks.Small with { Size = 19 }, Align.Left, 150).Says("shop_cash_back", back.Rate, back.Hours);
        return line;
    }

    private static string Number(decimal value) => value.ToString("#,0.##", CultureInfo.InvariantCulture);

    private void Best(Node panel, Ts.ShopBuyCoin package)
    {
        var card = panel.Box("best", 0, 0, 366, 500).Stands(new Place(36, 92, 366, 500), new Place(36, 92, 366, 742));
        _ = new GradientBox(Inside(card, "ground"), Color.Hex(0xB0307E), Color.Hex(0x3A1A78));
        var window = Inside(card, "light");
        // The beams are wider than the card, so the mask cuts them off at the window's edge.
        _ = new RectMask(window);
        var light = window.Box("shine", 0, 0, 0, 0).Stands(new Place(170, 190, 0, 0), new Place(170, 360, 0, 0, 1.3f));
        EffectKit.WinLight(light, 0, 10, 520, 420, .8f);
        EffectKit.WinBeams(light, 0, 0, 700, .7f);
        var art = card.Box("art", 0, 0, 366, 340).Stands(new Place(0, 0, 366, 340), new Place(-18, 172, 366, 340, 1.1f));
        art.Owl(106, 48, 154);
        var chest = art.Picture(TreasureKit.Greatest, 37, 124, 292).Node;
        // The pivot is the middle of the lower edge, 146 being half of 292, so that the clip's
        // scaling leaves the foot in place.
        chest.TurnAbout(146, chest.SizeDelta.Y);
        _ = new Animator(chest, Calls, ClipOf(0));
        var frame = card.Bar("kit/tile-frame", 0, 0, 366, 500);
        frame.Node.Fill();
        frame.CutScale = 1.1f;
        var title = card.Paragraph("", 0, 0, 1, 1, Looks.Name, Align.Middle).Says("shop_best");
        title.AlignY = AlignY.Middle;
        title.Node.Stands(new Place(28, 14, 310, 44), new Place(28, 30, 310, 150));
        title.Node.OnForm(upright => title.Look = Looks.Name with { Size = upright ? 66 : 38, Edge = upright ? 11 : 7 });
        // Upright the whole foot moves down by 212, so what stands in it needs only one set of
        // positions.
        var foot = card.Box("foot", 0, 0, 366, 500).Stands(new Place(0, 0, 366, 500), new Place(0, 212, 366, 500));
        var board = foot.Bar("shop/board", 20, 322, 326, 36).Node;
        // The board is 326 wide. With cash back the points keep to its left, from 16 to 108, and
        // the line follows at 112; alone they are centred at 163.
        if (CashBack(package) is { } back)
        {
            Points(board, package, 62, 92);
            CashBackLine(board, back).At(112, 1, 200, 32);
        }
        else
        {
            Points(board, package, 163, 280);
        }

        Sum(foot, package, 183, 400, 46, 320);
        ButtonKit.Long(foot, Tone.Green, Purchases.PriceOf(package.PackageName), 58, 426, 250, 66, () => Buy(package), 36);
        EffectKit.Sparkle(art, 70, 130, 44);
        EffectKit.Sparkle(art, 300, 270, 54);

        static Node Inside(Node card, string name)
        {
            var inside = new Node(card, name).Fill();
            inside.SizeDelta = new Vector2(-26);
            return inside;
        }
    }

    private void Package(Node panel, Ts.ShopBuyCoin package, Ts.ShopBuyCoin smallest, int index)
    {
        var (wide, upright, goods, goodsHeight) = Cells[index];
        float width = wide.Width;
        float middle = width / 2;
        var plate = RowKit.Plate(panel, 0, 0, width, Height).Stands(wide, upright);
        // The content is laid out once, for the wide width, and centred in the upright cell: (303
        // - 366) / 2 = -31.5 for the large cells, 0 for the others.
        var card = plate.Box("inside", 0, 0, width, Height).Stands(new Place(0, 0, width, Height), new Place((upright.Width - width) / 2, 0, width, Height));
        card.Picture("shop/goods-light", 0, 0).Node.Stands(new Place(6, 4, width - 12, 128), new Place(middle - 112, 4, 224, 128));
        // Clip 0 belongs to the large card, so the cells start at 1.
        _ = new Animator(TreasureKit.Standing(card, goods, middle, Counter, goodsHeight), Calls, ClipOf(index + 1));
        Board(card, package, middle);
        Sum(card, package, middle, 163, width > 300 ? 34 : 30, 208);
        ButtonKit.Long(card, Tone.Green, Purchases.PriceOf(package.PackageName), middle - 80, 181, 160, 52, () => Buy(package), 25);
        // The smallest package compared with itself gives 0 and so gets no badge.
        int more = More(package, smallest);
        if (more > 0)
        {
            BadgeKit.Word(plate, string.Create(CultureInfo.InvariantCulture, $"+{more}%"), -10, -8, 96);
        }
    }

    /// <summary>Upright there is no room for two words beside each other, and what comes back stands below the price.</summary>
    private static void Board(Node card, Ts.ShopBuyCoin package, float middle)
    {
        var back = CashBack(package);
        var small = new Place(middle - 88, 94, 176, 32);
        var board = card.Bar("shop/board", 0, 0, 176, 32).Node.Stands(back is null ? small : new Place(middle - 169, 94, 338, 32), small);
        var points = board.Box("vip-points", 0, 0, 110, 30);
        Points(points, package, 55, 110);
        // On the small board 33 centres the points, (176 - 110) / 2; beside the cash back they
        // move left to 14.
        points.Stands(new Place(back is null ? 33 : 14, 0, 110, 30), new Place(33, 0, 110, 30));
        if (back is { } comes)
        {
            var ground = card.Bar("kit/progress-track", middle - 108, 246, 216, 34);
            // The track is needed only upright, where the cash back leaves the board and stands
            // below the button, which ends at 233.
            ground.Node.OnForm(upright => ground.Node.Active = upright);
            CashBackLine(card, comes).Stands(new Place(middle - 43, 94, 200, 32), new Place(middle - 103, 247, 200, 32));
        }
    }

    /// <summary>By how many percent a coin costs less than in the smallest package.</summary>
    private static int More(Ts.ShopBuyCoin package, Ts.ShopBuyCoin smallest)
    {
        // What the package's price would buy at the smallest package's rate. With 1000 coins for
        // 100, a price of 500 gives 5000; a package of 6040 coins then has 20.8 percent more, cut
        // to 20. The lower bound of 1 prevents a division by zero.
        decimal plain = CoinsOf(smallest) * package.Price / Math.Max(1, smallest.Price);
        return plain <= 0 ? 0 : (int)(CoinsOf(package) / plain * 100 - 100);
    }
}
