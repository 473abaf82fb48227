using System.Numerics;

namespace Kavora.Client;

public sealed partial class CoinCollectPanel
{
    private const int Groups = 3;
    private const int Symbols = 3;

    public CoinCollectPanel(Node node)
        : base(node)
    {
        node.Fill();
        var strip = new Node(node, "strip") { SizeDelta = new Vector2(1272, 330) };
        strip.Window = WindowFit.Foot;
        rectTransformGroup = strip;
        var frame = strip.Bar("kit/panel-nineslice", 0, 0, 1272, 330);
        frame.Hit = true;
        frame.Node.Fill();

        var sum = new Node(strip, "sum") { AnchorMin = new(.5f, 1), AnchorMax = new(.5f, 1), Position = new(0, -88) };
        vecCalculateGroup = [.. Enumerable.Range(0, Groups).Select(_ => Middle(new CoinCalculateGroup(sum)))];
        calculateVip = Middle(new CoinCalculateVip(sum));
        vecCalculateSymbolText = [.. Enumerable.Range(0, Symbols).Select(_ => Symbol(sum))];
        goVipPowerUp = BadgeKit.Word(calculateVip.Node, "", 170, -24, 112, true).Says("free_coins_vip_up").Node.Parent!;
        goVipPowerUp.Active = false;

        var ladder = strip.Box("ladder", 54, 186, 392, 104);
        m_ArrowList = [.. Enumerable.Range(0, VipKit.Count).Select(i => new CoinCollectPanelArrow(ladder, (uint)i + 1, i * 58, 0))];

        var total = strip.Box("total", 572, 164, 400, 66);
        txtCoinNum = new Label(new Node(total, "text").Fill(), Looks.BigReward with { Size = 68, Edge = 12 }) { FitWidth = -1 };
        rtCoin = new Node(total, "coin") { SizeDelta = new Vector2(62, 63) };
        rtCoin.Picture("kit/coin", 36, -5, 72);
        rtShowCoinStart = total;
        btnCollect = ButtonKit.Long(strip, Tone.Green, "", 562, 230, 280, 84, size: 38, carriesOn: true);
        btnCollect.Node.Name = nameof(Btn_Collect);
        btnCollect_text = ButtonKit.TextOf(btnCollect);

        fWaitHideTime = 1.2f;
        vecFreeCoinTypeSprite = [World.Art["kit/ball-machine"], World.Art["kit/ball-machine-premium"], World.Art["kit/wheel"], World.Art["kit/wheel"]];
        spMultiplier = World.Art["kit/star"];
        spLoungeBenefits = World.Art["kit/gift"];
        vecVipLvSprite = [.. Enumerable.Range(1, VipKit.Count).Select(level => World.Art[VipKit.Picture((uint)level)])];

        strip.OnForm(upright =>
        {
            strip.SizeDelta = upright ? new Vector2(712, 590) : new Vector2(1272, 330);
            sum.Scale = new Vector2(upright ? .7f : 1);
            sum.Position = new Vector2(0, upright ? -104 : -88);
            ladder.Put(upright ? new Place(62, 190, 392, 104, 1.5f) : new Place(54, 186, 392, 104));
            total.Put(upright ? new Place(146, 354, 490, 80) : new Place(556, 190, 390, 86));
            btnCollect.Node.Put(upright ? new Place(166, 440, 380, 110) : new Place(966, 190, 260, 90));
            fPreShowDistance = upright ? 305 : 172;
            fPreHideDistance = upright ? -310 : -180;
        });
    }

    private static T Middle<T>(T group)
        where T : CoinCalculateBase
    {
        group.Node.AnchorMin = group.Node.AnchorMax = new Vector2(.5f);
        group.Node.Position = Vector2.Zero;
        return group;
    }

    private static Label Symbol(Node on) => new(new Node(on, "symbol") { SizeDelta = new Vector2(50) }, new TextLook(52, Face.Gold, 9));
}
