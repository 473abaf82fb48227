/*
 * Ties the shared controller to one figure on a canvas, with a clip list that depends on the
 * language and a mask that is shown along with the figure. The pose methods end in
 * SetSpineToAnimationPercentage, which can reset the figure before it is held on a moment of the
 * clip. The task methods give either a task for one clip or one for a main clip and its ending;
 * both show the figure when they start. An index outside the current list logs an error, and then
 * nothing is posed or null is returned.
 */
namespace Kavora.Client;

/// <summary>Poses a figure on a canvas. It has clips of its own in Traditional Chinese where it has words in it.</summary>
public class SkeletonGraphicController(Node node) : FigureController<SkeletonGraphicTaskCs>(node)
{
    private const string OutOfRange = "[SkeletonGraphicController] index out of the range of AnimationList!";

    [Scene] public Figure skeletonGraphic = null!;
    public Clip[] animationReferenceAssetListTw = [];

    /// <summary>The picture of a mask above the figure; it is switched on with the figure.</summary>
    public Image? maskImage;
    public Image? softMaskImage;
    /// <summary>
    /// Show leaves both mask images alone unless this is set.
    /// </summary>
    public bool hasMask;

    /// <summary>Switches the soft mask on with the figure, not the plain one; set by the scene.</summary>
    public bool isSoftMask;

    /// <summary>
    /// Chosen anew at each read, so an index can mean another clip after the language changes. A
    /// task keeps the clip it was made with. With TW set but its list empty, the common list is
    /// used.
    /// </summary>
    public override Clip[] AnimationList =>
        LanguageManager.CurrentLanguage == Language.TW && animationReferenceAssetListTw.Length > 0
            ? animationReferenceAssetListTw
            : animationReferenceAssetList;

    protected override Figure Figure => skeletonGraphic;

    public override void FindAllReference()
    {
        skeletonGraphic = Node.Get<Figure>() ?? skeletonGraphic;
        maskImage = Node.Up<ShapeMask>()?.Node.Get<Image>();
        // The soft mask is looked for only when no plain mask image was found, so this search
        // leaves at most one of the two set.
        softMaskImage = maskImage.Exists() ? null : Node.Up<SoftMask>()?.Node.Get<Image>();
        hasMask = maskImage.Exists() || softMaskImage.Exists();
    }

    public override void Show()
    {
        // isSoftMask picks the one image that is tried. If that is null or destroyed, the mask is
        // skipped and the figure is still shown.
        if (hasMask && (isSoftMask ? softMaskImage : maskImage) is { Destroyed: false } mask)
        {
            mask.Enabled = true;
        }

        skeletonGraphic.Node.Active = true;
        skeletonGraphic.Show(true);
    }

    /// <summary>Holds the figure on a moment of a clip, from 0 to 1.</summary>
    public void SetSpineToAnimationPercentage(Clip animationReference, float percentage, bool resetToSetupPose)
    {
        // The reset has to come before the pose, because it would clear a clip that is already
        // being held.
        if (resetToSetupPose)
        {
            ResetToDefaultPose();
        }

        Pose(animationReference, percentage);
    }

    public void SetSpineToFirstFrame(Clip animationReference, bool resetToSetupPose) => SetSpineToAnimationPercentage(animationReference, 0, resetToSetupPose);

    public void SetSpineToLastFrame(Clip animationReference, bool resetToSetupPose) => SetSpineToAnimationPercentage(animationReference, 1, resetToSetupPose);

    public void SetSpineToFirstFrameByIndex(int index, bool resetToSetupPose) =>
        PoseAt(index, 0, resetToSetupPose, "[SlotSymbol] index out of the range of AnimationList!");

    public void SetSpineToLastFrameByIndex(int index, bool resetToSetupPose) => PoseAt(index, 1, resetToSetupPose, OutOfRange);

    public void SetSpineToAnimationPercentageByIndex(int index, float percentage, bool resetToSetupPose) =>
        PoseAt(index, percentage, resetToSetupPose, OutOfRange);

    public SkeletonGraphicTaskCs GetSkeletonGraphicTask(Clip animationReference) => MakeTask(animationReference);

    public SkeletonGraphicTaskCs? GetSkeletonGraphicTaskByName(string animationName) => MakeTask(animationName);

    public SkeletonGraphicTaskCs? GetSkeletonGraphicTaskByIndex(int index) => ClipAt(index, TooLarge("index", index)) is { } clip ? MakeTask(clip) : null;

    public SkeletonGraphicConsecutiveTaskCs GetSkeletonGraphicConsecutiveTask(Clip mainAnimation, Clip endingAnimation)
    {
        var task = new SkeletonGraphicConsecutiveTaskCs(skeletonGraphic, mainAnimation, endingAnimation, pauseLevel);
        // This task isn't a FigureTaskCs and so can't go through MakeTask; showing the figure at
        // its start is hooked up here instead.
        ShowWhenStarted(task);
        return task;
    }

    /// <summary>
    /// The main index is checked first, and if it is out of range the ending index isn't looked at,
    /// so one error is logged. Both clips are needed for a task.
    /// </summary>
    public SkeletonGraphicConsecutiveTaskCs? GetSkeletonGraphicConsecutiveTaskByIndex(int mainIndex, int endingIndex) =>
        ClipAt(mainIndex, TooLarge("mainIndex", mainIndex)) is { } main && ClipAt(endingIndex, TooLarge("endingIndex", endingIndex)) is { } ending
            ? GetSkeletonGraphicConsecutiveTask(main, ending) : null;

    protected override SkeletonGraphicTaskCs NewTask(Clip clip) => new(skeletonGraphic, clip, pauseLevel);

    /// <summary>
    /// Built as an argument of ClipAt, so the text is put together even when the index turns out to
    /// be good.
    /// </summary>
    private string TooLarge(string name, int index) =>
        $"[SkeletonGraphicController] {name} exceeds the range of AnimationList! index: {index}, AnimationList.Length: {AnimationList.Length}";

    /// <summary>
    /// A bad index stops here, before the reset, so the figure keeps the pose it had.
    /// </summary>
    private void PoseAt(int index, float percentage, bool resetToSetupPose, string error)
    {
        if (ClipAt(index, error) is { } clip)
        {
            SetSpineToAnimationPercentage(clip, percentage, resetToSetupPose);
        }
    }
}
