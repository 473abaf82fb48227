/*
 * Shows a treasury closed or open, and lights it while it opens. ShowAnimation reports its end
 * through a flag after a fixed wait, and the light stays on until the state is set again.
 */
namespace Kavora.Games.G007;

/// <summary>A treasury: the way to the map wheel.</summary>
public sealed class G007_MapPointInfo_Treasury(Node node) : IMapPointBase(node)
{
    [Scene] public Image sprOpen = null!;
    [Scene] public Image sprClose = null!;
    [Scene] public Node goFx_Open = null!;

    public float fFxWaitTime = 2.4f;

    public override void SetInit() => Show(false);

    public override void SetFinish() => Show(true);

    public override void ShowAnimation()
    {
        bShowAnimationFinish = false;
        Show(true);
        // Show puts the light out, so it has to be lit afterwards.
        goFx_Open.Active = true;
        Run(Open());
    }

    private void Show(bool isOpen)
    {
        goFx_Open.Active = false;
        sprOpen.Enabled = isOpen;
        sprClose.Enabled = !isOpen;
    }

    private IEnumerator<Wait> Open()
    {
        yield return fFxWaitTime;
        bShowAnimationFinish = true;
    }
}
