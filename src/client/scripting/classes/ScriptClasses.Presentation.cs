/*
 * Contributes the classes for sound, animation, fading and timed tasks to ScriptClasses.All.
 * ICoroutineRunner is listed along with CoroutineRunner, whose Instance JsBehaviour uses through
 * that interface to get its callbacks onto each frame.
 */
namespace Kavora.Client;

internal static partial class ScriptClasses
{
    /// <summary>
    /// ScriptWarmUp goes through the public fields of these types and converts a script function to
    /// each delegate type it finds, so a class added here with such fields also adds to the work of
    /// the warm-up.
    /// </summary>
    private static readonly Type[] Presentation =
    [
        typeof(ActionTaskCs),
        typeof(AnimatorController),
        typeof(AnimatorCtrl),
        typeof(AnimatorTaskCs),
        typeof(AudioSourceCtrl),
        typeof(CoroutineRunner),
        typeof(DOTweenCustomExtension),
        typeof(ICoroutineRunner),
        typeof(ImageFadeController),
        typeof(ITimedTaskCs),
        typeof(NullCoroutineRunner),
        typeof(ParticleSystemController),
        typeof(ParticleSystemCtrl),
        typeof(PlaySoundTaskCs),
        typeof(RenderManager),
        typeof(SkeletonAnimationController),
        typeof(SkeletonAnimationCtrl),
        typeof(SkeletonAnimationFader),
        typeof(SkeletonAnimationTaskCs),
        typeof(SkeletonGraphicConsecutiveTaskCs),
        typeof(SkeletonGraphicController),
        typeof(SkeletonGraphicCtrl),
        typeof(SkeletonGraphicFader),
        typeof(SkeletonGraphicTaskCs),
        typeof(SoundSys_Lobby),
        typeof(SoundSystemBase),
        typeof(SoundSystemCommon),
        typeof(SoundSystemCommon_Slot),
        typeof(SpineEventHandler),
        typeof(SpriteAlphaController),
        typeof(SpriteAnimation_Image),
        typeof(SpriteAnimation_SpriteRenderer),
        typeof(TimedTaskReturnTaskCs),
        typeof(TweenController),
        typeof(TweenTaskCs),
        typeof(WaitSeconds),
    ];
}
