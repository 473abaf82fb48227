using System.Numerics;

namespace Kavora.Games.G016;

/// <summary>A coin that leaves its cell, flies into the meter and shrinks there.</summary>
public sealed class G016_CoinCollectAni(Node node, SlotTheme theme, RoadMeter meter) : FlyingCoin(node, theme.Own("oban"))
{
    private const float Waits = .3f;
    private const float Flies = .5f;
    private const float Shrinks = .2f;

    private static readonly Vector3 Large = new(1.3f);

    protected override void OnEnabled()
    {
        base.OnEnabled();
        esCoinAni.vecObjEasing = [new EasingVector3(), new EasingVector3()];
        esCoinAni.SetInformation(0, Waits + Flies - Shrinks, Vector3.One, Large, bAutoStart: false, bLoop: false);
        esCoinAni.SetInformation(1, Shrinks, Large, new Vector3(.4f), bAutoStart: true, bLoop: false, EaseType.EaseInCubic, EaseType.EaseInCubic);
        Fly(new Vector3(meter.Start.WorldPosition, 0), Waits, Flies, EaseType.EaseInCubic, EaseType.EaseInCubic);
    }

    protected override void Arrive()
    {
        if (bShowBarMove)
        {
            meter.Advance();
        }
    }
}
