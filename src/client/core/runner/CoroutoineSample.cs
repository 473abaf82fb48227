namespace Kavora.Client;

/// <summary>Drives a scheduler with the world's frames and time.</summary>
public class CoroutoineSample(Node node) : Component(node)
{
    [Scene] public CoroutineScheduler coroutineScheduler = null!;

    protected override void OnFirstFrame() => Delay(2, () => World.Log.Info("DelayShowMessage~~~~~", this));

    protected override void OnFrame() => coroutineScheduler.UpdateAllCoroutines(World.FrameCount, (float)World.Time);
}
