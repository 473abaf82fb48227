namespace Kavora.Client;

/// <summary>A reel whose speed follows one curve on one clock, from the end of the start to the landing.</summary>
public class Curve_Spr_Text_Reel(Node node) : SymbolReel<Spr_Text_ReelFace, Curve_ReelData>(node)
{
    public float curveDeltaTime;

    protected override void LoopBegins() => curveDeltaTime = 0;

    protected override float NextDistance()
    {
        curveDeltaTime += World.Step;
        return m_fLoopDistanceNow * m_reelData.reelMovingCurve.At(curveDeltaTime);
    }
}
