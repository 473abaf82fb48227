namespace Kavora.Games.G004;

/// <summary>Before some big wins the reels shake, and the leaves come off the trees.</summary>
public sealed class G004_ShakeEffect(Node node, SlotStage stage) : ScreenShake(node, stage.View.Node)
{
    private readonly Node _efx = FallingLeaves.Over(stage.Screen, stage.Theme, perSecond: 60, speed: 340, size: 40);

    protected override void OnFrame()
    {
        base.OnFrame();
        _efx.Active = Enabled;
    }
}
