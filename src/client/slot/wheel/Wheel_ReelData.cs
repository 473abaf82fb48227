namespace Kavora.Client;

/// <summary>Speeds of a prize wheel over seconds.</summary>
public class Wheel_ReelData(Node node) : ReelData(node)
{
    public SpeedCurve m_reelStartCurve = SpeedCurve.Flat;
    public SpeedCurve m_reelLoopCurve = SpeedCurve.Flat;
    public SpeedCurve m_reelWaitStopCurve = SpeedCurve.Flat;
    public SpeedCurve m_reelStopCurve = SpeedCurve.Flat;
}
