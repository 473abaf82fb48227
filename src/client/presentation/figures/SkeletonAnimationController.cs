/*
 * Ties the shared controller to one figure in the scene. The pose methods take a clip or an index
 * and end in Pose, which shows the figure and holds it on one moment of the clip. The task methods
 * end in MakeTask, which builds the task through NewTask and shows the figure only once the task
 * starts. An index outside the list logs an error, and then nothing is posed or null is returned.
 */
namespace Kavora.Client;

/// <summary>Poses a figure that stands in the scene, and hands out tasks that play its clips.</summary>
public class SkeletonAnimationController(Node node) : FigureController<SkeletonAnimationTaskCs>(node)
{
    private const string OutOfRange = "[SkeletonAnimationController] index out of the range of animationReferenceAssetList!";

    [Scene] public Figure skeletonAnimation = null!;

    protected override Figure Figure => skeletonAnimation;

    /// <summary>
    /// Keeps the figure already assigned when this object has none of its own.
    /// </summary>
    public override void FindAllReference() => skeletonAnimation = Node.Get<Figure>() ?? skeletonAnimation;

    /// <summary>Shows the figure. One that was switched off starts from its form at rest.</summary>
    public override void Show()
    {
        skeletonAnimation.Node.Active = true;
        // Tested before Show, which sets Enabled itself. A figure that is already enabled keeps
        // its pose.
        if (!skeletonAnimation.Enabled)
        {
            skeletonAnimation.Show(true);
            skeletonAnimation.ToRest();
        }
    }

    /// <summary>Holds the figure on a moment of a clip, from 0 to 1.</summary>
    public void SetSpineToAnimationPercentage(Clip animationReference, float percentage) => Pose(animationReference, percentage);

    public void SetSpineToFirstFrame(Clip animationReference) => Pose(animationReference, 0);

    public void SetSpineToLastFrame(Clip animationReference) => Pose(animationReference, 1);

    public void SetSpineToFirstFrameByIndex(int index) => PoseAt(index, 0, "[SlotSymbol] index out of the range of animationReferenceAssetList!");

    public void SetSpineToLastFrameByIndex(int index) => PoseAt(index, 1, OutOfRange);

    public void SetSpineToAnimationPercentageByIndex(int index, float percentage) => PoseAt(index, percentage, OutOfRange);

    public SkeletonAnimationTaskCs GetAnimationTask(Clip animationReference) => MakeTask(animationReference);

    /// <summary>
    /// Takes the first clip with exactly this name; without a match it gives null and logs nothing.
    /// </summary>
    public SkeletonAnimationTaskCs? GetAnimationTaskByName(string animationName) => MakeTask(animationName);

    public SkeletonAnimationTaskCs? GetAnimationTaskByIndex(int index) =>
        ClipAt(index, $"[SkeletonAnimationController] index exceeds the range of animationReferenceAssetList! index: {index}, animationReferenceAssetList.Length: {AnimationList.Length}") is { } clip ? MakeTask(clip) : null;

    protected override SkeletonAnimationTaskCs NewTask(Clip clip) => new(skeletonAnimation, clip, pauseLevel);

    /// <summary>
    /// With a percentage of 0.25, a clip of 2 seconds is held at 0.5 seconds.
    /// </summary>
    private void PoseAt(int index, float percentage, string error)
    {
        if (ClipAt(index, error) is { } clip)
        {
            Pose(clip, percentage);
        }
    }
}
