/*
 * Hands out a loading screen's fade as a task and tells its end by the static IsFaded, which a
 * newly created screen sets back to false.
 */
namespace Kavora.Client;

/// <summary>A loading screen that the scripts fade out.</summary>
public class GameLoading(Node node) : Component(node)
{
    public static bool IsFaded;

    /// <summary>The group that fades.</summary>
    public Node canvasGroup = node;

    public TweenTaskCs GetFadeOutTask(float duration)
    {
        var fade = World.Tweens.Fade(canvasGroup, 0, duration);
        // Paused at once, so that the fade does not run before its task.
        fade.Pause();
        var task = new TweenTaskCs(fade, GamePauseSystem.ActType.HighestLevel);
        task.AddListenerOnComplete(() => IsFaded = true);
        return task;
    }

    public void FindAllReference() => canvasGroup = Node;

    protected override void OnCreated() => IsFaded = false;

    protected override void OnDestroyed() => World.Tweens.Kill(canvasGroup);
}
