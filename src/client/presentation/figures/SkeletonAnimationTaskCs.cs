namespace Kavora.Client;

/// <summary>Plays a clip of a figure in the scene. Started while its pause level may not run, it plays until the level changes next.</summary>
public class SkeletonAnimationTaskCs(Figure skeletonAnimation, Clip animationReferenceAsset, GamePauseSystem.ActType pauseLevel)
    : FigureTaskCs(skeletonAnimation, animationReferenceAsset, pauseLevel)
{
    protected override void Hold(bool isHeld) => _figure.TimeScale = isHeld ? 0 : 1;

    protected override void OnStarted() => _figure.TimeScale = 1;
}
