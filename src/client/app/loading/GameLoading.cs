namespace Kavora.Client;

/// <summary>Stands on the curtain while the way into a machine takes its time: how far it has come, and a way back.</summary>
public partial class GameLoading : Component
{
    public static bool IsFaded;

    /// <summary>The group that fades.</summary>
    public Node canvasGroup;

    public TweenTaskCs GetFadeOutTask(float duration)
    {
        var fade = World.Tweens.Fade(canvasGroup, 0, duration);
        fade.Pause();
        var task = new TweenTaskCs(fade, GamePauseSystem.ActType.HighestLevel);
        task.AddListenerOnComplete(() => IsFaded = true);
        return task;
    }

    public void FindAllReference() => canvasGroup = Node;

    protected override void OnCreated() => IsFaded = false;

    protected override void OnDestroyed() => World.Tweens.Kill(canvasGroup);
}
