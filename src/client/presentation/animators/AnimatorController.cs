/*
 * Gives its owner two ways to drive one animator: standing still on a chosen moment of a clip, or
 * running a clip through an AnimatorTaskCs. FindAllReference collects the animator, the renderers
 * and the clips that the index-based methods need. The task handed out last is remembered, so that
 * it ends together with this component.
 */
namespace Kavora.Client;

/// <summary>Poses an animator on a moment of a clip, hides and shows all that is drawn, and hands out tasks that play clips.</summary>
public class AnimatorController(Node node) : Component(node), IReferenceFinder
{
    /// <summary>
    /// Passed to a task when it is created; a later change reaches only tasks made after it.
    /// </summary>
    public GamePauseSystem.ActType pauseLevel;

    [Scene] public Animator animator = null!;
    [Scene] public RenderManager renderManager = null!;
    public Clip[] animationClipList = [];

    private AnimatorTaskCs? _animatorTaskCs;

    public Clip[] AnimationClipList => animationClipList;

    public void FindAllReference()
    {
        animator = Node.Get<Animator>() ?? animator;
        renderManager = Node.Get<RenderManager>() ?? new RenderManager(Node);
        renderManager.FindAllReference();
        // A list that was set beforehand stays, because callers pick clips by their place in it.
        if (animationClipList.Length == 0)
        {
            animationClipList = [.. animator.Clips.Clips];
        }
    }

    public void SetUpdateZero() => animator.Evaluate();

    /// <summary>Holds the animator on a moment of a clip, from 0 to 1.</summary>
    public void SetToPercentageByIndex(int animationIndex, float percentage)
    {
        // Hide switches the animator off, so it is switched on again here. Speed 0 keeps the pose:
        // 0.5 stands in the middle of the clip. The index is not checked, and one outside the list
        // throws.
        animator.Enabled = true;
        animator.Speed = 0;
        animator.Play(animationClipList[animationIndex].Name, percentage);
    }

    public void SetToFirstFrameByIndex(int animationIndex) => SetToPercentageByIndex(animationIndex, 0);

    public void SetToLastFrameByIndex(int animationIndex) => SetToPercentageByIndex(animationIndex, 1);

    public void Show() => renderManager.ResetAllRenderToDefault();

    public void Hide()
    {
        renderManager.DisableAllRenderer();
        animator.Enabled = false;
    }

    public AnimatorTaskCs GetAnimatorTask(Clip animationClip) => _animatorTaskCs = new AnimatorTaskCs(animator, animationClip, renderManager, pauseLevel);

    public AnimatorTaskCs? GetAnimatorTaskByIndex(int index)
    {
        if (index >= 0 && index < animationClipList.Length)
        {
            return GetAnimatorTask(animationClipList[index]);
        }

        World.Log.Error(
            $"[SlotSymbol] index exceeds the range of animationClipList! index: {index}, animationClipList.Length: {animationClipList.Length}", this);
        return null;
    }

    protected override void OnDestroyed()
    {
        // Stops the wait of the latest task, which would otherwise run on in the CoroutineRunner.
        _animatorTaskCs?.Abort();
        _animatorTaskCs?.RemoveAllListenerOnStart();
        _animatorTaskCs?.RemoveAllListenerOnComplete();
    }
}
