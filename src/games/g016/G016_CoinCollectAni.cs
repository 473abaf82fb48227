/*
 * Times a coin's flight into the meter and moves the meter on when it lands, but only for coins
 * whose bShowBarMove is set.
 */
namespace Kavora.Games.G016;

/// <summary>A coin that leaves its cell, flies into the meter and shrinks there.</summary>
public sealed class G016_CoinCollectAni(Node node, SlotTheme theme, RoadMeter meter) : FlyingCoin(node, theme.Own("oban"))
{
    private const float Waits = .3f;
    private const float Flies = .5f;
    private const float Shrinks = .2f;

    protected override void OnEnabled()
    {
        base.OnEnabled();
        // Growing takes .3 + .5 - .2 = .6 seconds and shrinking .2, so the coin is smallest just
        // as the flight ends at .8.
        esCoinAni.From(1).To(1.3f, Waits + Flies - Shrinks).To(.4f, Shrinks, EaseType.EaseInCubic);
        Fly(meter.Start.WorldPosition, Waits, Flies, EaseType.EaseInCubic);
    }

    protected override void Arrive()
    {
        if (bShowBarMove)
        {
            meter.Advance();
        }
    }
}
