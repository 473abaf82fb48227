namespace Kavora.Client;

/// <summary>Plays a clip of a figure on a canvas. Started while its pause level may not run, it holds the first pose until the level may.</summary>
public class SkeletonGraphicTaskCs(Figure skeletonGraphic, Clip animationReferenceAsset, GamePauseSystem.ActType pauseLevel)
    : FigureTaskCs(skeletonGraphic, animationReferenceAsset, pauseLevel)
{
    protected override void Hold(bool isHeld) => _figure.Frozen = isHeld;
}
