namespace Kavora.Client;

/// <summary>Started while its level may not run, it stands in its first pose until the level may.</summary>
public class SkeletonGraphicTaskCs(Figure skeletonGraphic, Clip animationReferenceAsset, GamePauseSystem.ActType pauseLevel)
    : FigureTaskCs(skeletonGraphic, animationReferenceAsset, pauseLevel)
{
    protected override void Hold(bool isHeld) => _figure.Frozen = isHeld;
}
