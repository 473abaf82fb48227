namespace Kavora.Games.G007;

public sealed partial class G007_CoinMeterBar
{
    public G007_CoinMeterBar(Node screen, SlotTheme theme)
        : this(StageKit.Meter(screen, theme, "treasury-closed", G007_SlotMainGame.VisibleRows))
    {
    }

    private G007_CoinMeterBar(MeterView view)
        : base(view, "g007_meter")
    {
        etWait = new EasingTimer(new Node(view.Node, "wait"));
        goFxCoinBarShine = view.Fill.Node.Box("shine", 0, 0, 1, 1).Fill();
        _ = new Image(goFxCoinBarShine, view.Node.World.Art.White) { Color = Color.White.Fade(.35f), Blend = Blend.Add };
        goFeatureOpenFx = Glow(view.Fill.Node, "open", 450, 6, 300);
        goFxBarMaxEft = Glow(view.Goal.Node, "full", 71, 71, 260);
        goFxMapSymbol = Glow(view.Goal.Node, "building", 71, 71, 200);
        goFxGift = Glow(view.Start, "gift", 23, 23, 120);
        goFxCoinBarShine.Active = false;
    }

    private static Node Glow(Node on, string name, float x, float y, float size)
    {
        var glow = on.Box(name, x, y, 0, 0);
        EffectKit.Rays(glow, 0, 0, size, .8f);
        EffectKit.Sparkle(glow, 0, 0, size / 3);
        glow.Active = false;
        return glow;
    }
}
