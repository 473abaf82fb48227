/*
 * Registers with the pause system for as long as the component lives, and stops or restarts the
 * listed effects in Pause and Resume. Each kind is held by its own means: speed, time scale, a
 * frozen flag or being switched off.
 */
namespace Kavora.Client;

/// <summary>Holds what a scene has listed while the pause level may not run.</summary>
public class PauseController(Node node) : Component(node), IPauseSystemListener
{
    public GamePauseSystem.ActType pauseLevel;
    public Animator[] animatorList = [];
    public Particles[] particleSystemList = [];
    public Figure[] skeletonGraphicList = [];
    public Figure[] skeletonAnimationList = [];
    public StreamerAnimaBase[] uiShinyList = [];

    public GamePauseSystem.ActType GetPauseLevel() => pauseLevel;

    public void Pause()
    {
        Array.ForEach(animatorList, static animator => animator.Speed = 0);
        Array.ForEach(particleSystemList, static system => system.Pause());
        Array.ForEach(skeletonGraphicList, static figure => figure.Frozen = true);
        Array.ForEach(skeletonAnimationList, static figure => figure.TimeScale = 0);
        Array.ForEach(uiShinyList, static shine => Switch(shine, false));
    }

    public void Resume()
    {
        // Nothing is remembered from before the pause: speeds and time scales become 1, and all
        // listed particles play.
        Array.ForEach(animatorList, static animator => animator.Speed = 1);
        Array.ForEach(particleSystemList, static system => system.Play());
        Array.ForEach(skeletonGraphicList, static figure => figure.Frozen = false);
        Array.ForEach(skeletonAnimationList, static figure => figure.TimeScale = 1);
        Array.ForEach(uiShinyList, static shine => Switch(shine, true));
    }

    protected override void OnCreated() => GamePauseSystem.RegisterListener(this);

    protected override void OnDestroyed() => GamePauseSystem.UnregisterListener(this);

    private static void Switch(StreamerAnimaBase shine, bool isOn)
    {
        // Back to the start offset on both ways, so that a shine begins its sweep anew after a
        // pause instead of going on from the middle.
        shine.ResetPos();
        shine.Enabled = isOn;
    }
}
