/*
 * Builds the meter's view and lays its effects over it: two shines and a sweep on the track, and a
 * flash at the goal. The public constructor makes the view once and passes it on, since both the
 * base and the effects need it.
 */
namespace Kavora.Games.G001;

public sealed partial class G001_CoinCollectBar
{
    public G001_CoinCollectBar(Node screen, SlotTheme theme)
        : this(StageKit.Meter(screen, theme, "treasury-closed", G001_SlotMainGame.Rows), theme)
    {
    }

    private G001_CoinCollectBar(MeterView view, SlotTheme theme)
        : base(view, "g001_meter")
    {
        var track = view.Fill.Node;
        (ecaCoinBarShine, ecaFrameShine) = (Shine(track, theme, .5f), Shine(track, theme, .3f));
        spaniFeatureOpenEft = OneShotKit.Sweep(track, 0, 6, 900);
        spaniBarMaxEft = OneShotKit.Flash(view.Goal.Node, 71, 71, 420);
    }

    private static EasingColorAlpha Shine(Node track, SlotTheme theme, float height)
    {
        // Centred on the track: a height of .5 spans .25 to .75 of it.
        var light = new Node(track, "shine") { AnchorMin = new(0, .5f - height / 2), AnchorMax = new(1, .5f + height / 2) };
        _ = new Image(light, theme.World.Art.White) { Color = Color.Clear, Blend = Blend.Add };
        return new EasingColorAlpha(light);
    }
}
