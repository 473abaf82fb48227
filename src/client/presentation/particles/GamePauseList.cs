/*
 * Passes the run state of one game on to the particles, animators and sounds in its public lists.
 * SetPauseCB ties PauseListCB to the main or the extra game's run check, as actType says, and a
 * call from there plays or pauses the listed entries. Meanwhile OnFrame counts time and lets
 * CheckPauseList drop ended entries from the two lists for things that play once. actType has to
 * be set before OnCreated runs, or SetPauseCB called again afterwards.
 */
namespace Kavora.Client;

/// <summary>The particles, animators and sounds of one game that stand still while the game may not run.</summary>
public class GamePauseList(Node node) : Component(node)
{
    public List<AudioSourceCtrl> listAudioSourceCtrl = [];
    public List<ParticleSystemCtrl> m_vecParticleSystem = [];
    public List<AnimatorCtrl> m_vecAnimator = [];
    public List<ParticleSystemCtrl> m_vecParticleSystem_Loop = [];
    public List<AnimatorCtrl> m_vecAnimator_Loop = [];

    /// <summary>Seconds between two looks for what has ended.</summary>
    public int m_iCheckTime = 10;
    public float m_fTimeCount;

    /// <summary>The low level follows the main game, the middle one the extra game, others nothing.</summary>
    public GamePauseSystem.ActType actType;

    /// <summary>
    /// Adding to one check and removing from the other lets a later call move the subscription when
    /// actType has changed between these two levels.
    /// </summary>
    public void SetPauseCB()
    {
        if (actType == GamePauseSystem.ActType.LowLevel)
        {
            GamePauseSystem.m_actMainGameRunCheck += PauseListCB;
            GamePauseSystem.m_actExtraGameRunCheck -= PauseListCB;
        }
        else if (actType == GamePauseSystem.ActType.MidLevel)
        {
            GamePauseSystem.m_actExtraGameRunCheck += PauseListCB;
            GamePauseSystem.m_actMainGameRunCheck -= PauseListCB;
        }
    }

    public void PauseListCB(bool bCanRun)
    {
        m_vecParticleSystem.RemoveAll(static particles => !particles.Exists());
        m_vecAnimator.RemoveAll(static animator => !animator.Exists());
        m_vecParticleSystem.ForEach(particles => Run(particles, bCanRun));
        m_vecAnimator.ForEach(animator => Run(animator, bCanRun));
        foreach (var sound in listAudioSourceCtrl)
        {
            if (!sound.Exists() || !sound.bIsUsing)
            {
                continue;
            }

            if (bCanRun)
            {
                sound.Source.UnPause();
            }
            else
            {
                sound.Source.Pause();
            }
        }

        m_vecParticleSystem_Loop.ForEach(particles => Run(particles, bCanRun));
        m_vecAnimator_Loop.ForEach(animator => Run(animator, bCanRun));
    }

    /// <summary>Drops what played once and is over; what loops stays.</summary>
    public void CheckPauseList()
    {
        m_vecParticleSystem.RemoveAll(static particles => !IsAlive(particles));
        m_vecAnimator.RemoveAll(static animator => !IsOnStage(animator));
    }

    public void ClearAllList()
    {
        m_vecParticleSystem.Clear();
        m_vecAnimator.Clear();
    }

    protected override void OnCreated() => SetPauseCB();

    protected override void OnFrame()
    {
        m_fTimeCount += World.Delta;
        if (m_fTimeCount >= m_iCheckTime)
        {
            CheckPauseList();
            // Taking off the interval instead of setting zero keeps the rest: 10.02 seconds leave
            // 0.02, so the checks do not drift.
            m_fTimeCount -= m_iCheckTime;
        }
    }

    protected override void OnDestroyed()
    {
        // Removing a handler that was never added does nothing, so both go whatever the level; one
        // left behind would still be called after the end of this component.
        GamePauseSystem.m_actMainGameRunCheck -= PauseListCB;
        GamePauseSystem.m_actExtraGameRunCheck -= PauseListCB;
    }

    /// <summary>
    /// The pattern also fails on null, which is why Run may use particleSys without a further
    /// check.
    /// </summary>
    private static bool IsAlive(ParticleSystemCtrl particles) => particles.Exists() && particles.particleSys is { Destroyed: false, IsAlive: true };

    private static bool IsOnStage(AnimatorCtrl animator) => animator.Exists() && animator.animator is { Destroyed: false, IsOn: true };

    private static void Run(ParticleSystemCtrl particles, bool runs)
    {
        if (!IsAlive(particles))
        {
            return;
        }

        if (runs)
        {
            particles.particleSys!.Play();
        }
        else
        {
            particles.particleSys!.Pause();
        }
    }

    private static void Run(AnimatorCtrl animator, bool runs)
    {
        if (IsOnStage(animator))
        {
            // Speed 0 holds the current pose; running again sets 1, whatever speed the animator
            // had before.
            animator.animator!.Speed = runs ? 1 : 0;
        }
    }
}
