/*
 * Builds the strip of the result panel: the sum's parts and symbols, the VIP ladder, the total
 * with its coin, and the collect button. It also fills the picture lists that LabelOf and
 * SetVipCalculate index. The OnForm handler sizes and places everything for an upright or a wide
 * screen and sets the two distances from which ShowPanel works out its slide.
 */
using System.Numerics;

namespace Kavora.Client;

public sealed partial class CoinCollectPanel
{
    /// <summary>
    /// With the VIP part that makes at most four parts in a row, the most LayOut can place, and
    /// three symbols fill the gaps between them.
    /// </summary>
    private const int Groups = 3;
    private const int Symbols = 3;

    /// <summary>Room for the fan, so that the hidden strip is below the screen with all of it.</summary>
    private const float Crown = 240;

    private readonly NoticeBoard _dress;
    private readonly Hoard _hoard;

    public CoinCollectPanel(Node node)
        : base(node)
    {
        node.Fill();
        var strip = new Node(node, "strip") { SizeDelta = new Vector2(1200, 372) };
        strip.Window = WindowFit.Foot;
        rectTransformGroup = strip;
        _dress = new NoticeBoard(strip, null, World.Art["kit/wheel"], "free_coins_wheels");
        _dress.Ribbon!.SizeDelta += new Vector2(100, 0);

        var sum = new Node(strip, "sum") { AnchorMin = new(.5f, 1), AnchorMax = new(.5f, 1), Position = new(0, -88) };
        vecCalculateGroup = [.. Enumerable.Range(0, Groups).Select(_ => Middle(new CoinCalculateGroup(sum)))];
        calculateVip = Middle(new CoinCalculateVip(sum));
        vecCalculateSymbolText = [.. Enumerable.Range(0, Symbols).Select(_ => Symbol(sum))];
        // The word's parent is kept, so that switching it hides the whole mark and not just its
        // text.
        goVipPowerUp = BadgeKit.Word(calculateVip.Node, "", 170, -24, 112, true).Says("free_coins_vip_up").Node.Parent!;
        goVipPowerUp.Active = false;

        var ladder = strip.Box("ladder", 0, 0, VipKit.Count * CoinCollectPanelArrow.Width, CoinCollectPanelArrow.Height);
        // Levels count from 1 while the list counts from 0, so level 1 is at index 0; ShowPanel
        // relies on this.
        m_ArrowList = [.. Enumerable.Range(0, VipKit.Count).Select(i => new CoinCollectPanelArrow(ladder, (uint)i + 1))];

        var total = strip.Box("total", 572, 164, 400, 66);
        txtCoinNum = new Label(new Node(total, "text").Fill(), Looks.BigReward with { Size = 112, Edge = 19 }) { FitWidth = -1 };
        rtCoin = new Node(total, "coin") { SizeDelta = new Vector2(62, 63) };
        rtCoin.Picture("kit/coin", 16, -15, 92);
        // Btn_Collect lets the coins start from this node.
        rtShowCoinStart = total;
        _hoard = new Hoard(strip, new Place(74, 396, 0, 0), new Place(1126, 396, 0, 0), new Place(76, 592, 0, 0), new Place(624, 592, 0, 0)) { Highest = 150 };
        btnCollect = ButtonKit.Long(strip, Tone.Green, "", 562, 230, 280, 84, size: 38, carriesOn: true);
        btnCollect.Node.Name = nameof(Btn_Collect);
        btnCollect_text = ButtonKit.TextOf(btnCollect);

        // Same order as Prizes and PrizeWords, because LabelOf uses one index for all three.
        vecFreeCoinTypeSprite = [World.Art["kit/ball-machine"], World.Art["kit/ball-machine-premium"], World.Art["kit/wheel"], World.Art["kit/wheel"]];
        spMultiplier = World.Art["kit/star"];
        spLoungeBenefits = World.Art["kit/gift"];
        vecVipLvSprite = [.. Enumerable.Range(1, VipKit.Count).Select(level => World.Art[VipKit.Picture((uint)level)])];

        strip.OnForm(upright =>
        {
            strip.SizeDelta = upright ? new Vector2(700, 580) : new Vector2(1200, 372);
            // LayOut works in unscaled units. Three parts reach 324 + 135 = 459 to each side,
            // which at .7 is about 321 and fits the upright strip's half width of 350.
            sum.Scale = new Vector2(upright ? .7f : .79f);
            sum.Position = new Vector2(0, upright ? -106 : -98);
            total.Put(upright ? new Place(172, 190, 480, 120) : new Place(330, 146, 600, 112));
            ladder.Put(new Place(upright ? 73 : 184, upright ? 350 : 278, ladder.SizeDelta.X, ladder.SizeDelta.Y, upright ? 1.2f : 1));
            btnCollect.Node.Put(upright ? new Place(180, 488, 340, 108) : new Place(664, 272, 300, 100));
            fPreShowDistance = upright ? 450 : 210;
            // In the wide form this is -186 - 240 = -426, so the strip's upper edge rests 240
            // below the screen's foot.
            fPreHideDistance = -strip.SizeDelta.Y / 2 - Crown;
        });
    }

    /// <summary>
    /// Anchors the part to the middle of the sum, so that LayOut can give its position as an offset
    /// from there.
    /// </summary>
    private static T Middle<T>(T group)
        where T : CoinCalculateBase
    {
        group.Node.AnchorMin = group.Node.AnchorMax = new Vector2(.5f);
        group.Node.Position = Vector2.Zero;
        return group;
    }

    private static Label Symbol(Node on) => new(new Node(on, "symbol") { SizeDelta = new Vector2(50) }, new TextLook(52, Face.Gold, 9));
}
