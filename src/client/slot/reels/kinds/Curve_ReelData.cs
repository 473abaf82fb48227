namespace Kavora.Client;

public class Curve_ReelData(Node node) : ReelData(node)
{
    /// <summary>What the distance of a step is multiplied with, from the end of the start on.</summary>
    public SpeedCurve reelMovingCurve = SpeedCurve.Flat;
}
