/*
 * Lights fireworks over a reached building and reports the animation as finished after a fixed
 * wait, though the fireworks burn on until SetInit or SetFinish puts them out.
 */
namespace Kavora.Games.G007;

/// <summary>A building: the way to the super free game.</summary>
public sealed class G007_MapPointInfo_Building(Node node) : IMapPointBase(node)
{
    [Scene] public Node goFxFireworks = null!;

    public float fFxWaitTime = 1.6f;

    public override void SetInit() => goFxFireworks.Active = false;

    public override void SetFinish() => goFxFireworks.Active = false;

    public override void ShowAnimation()
    {
        // Cleared before the wait starts, so an earlier showing cannot pass for this one's end.
        bShowAnimationFinish = false;
        goFxFireworks.Active = true;
        Run(Open());
    }

    private IEnumerator<Wait> Open()
    {
        yield return fFxWaitTime;
        bShowAnimationFinish = true;
    }
}
