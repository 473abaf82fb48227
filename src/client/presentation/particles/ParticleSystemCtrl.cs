/*
 * Wraps one particle system so that it obeys its pause level. OnCreated registers it with
 * GamePauseSystem as a listener and OnDestroyed takes it out again. CheckCanRun, which Play also
 * calls, asks whether actType may run and then goes to Resume or Pause, which act only on a living
 * system in the opposite state.
 */
namespace Kavora.Client;

/// <summary>Plays particles, which stand still while the pause level may not run.</summary>
public class ParticleSystemCtrl(Node node) : Component(node), IPauseSystemListener
{
    /// <summary>The particles that play; where none are set, those of the same object.</summary>
    public Particles? particleSys;
    public GamePauseSystem.ActType actType;

    public bool IsPlaying => System is { Destroyed: false, IsPaused: false, IsAlive: true };

    public bool IsLoop
    {
        get => System is { Destroyed: false, Loops: true };
        set
        {
            if (System.Exists())
            {
                System.Loops = value;
            }
        }
    }

    /// <summary>
    /// Looked up on first use and kept; while nothing is found, the next use looks again.
    /// </summary>
    private Particles? System => particleSys ??= Node.Get<Particles>();

    public GamePauseSystem.ActType GetPauseLevel() => actType;

    public void Pause()
    {
        if (IsPlaying)
        {
            System!.Pause();
        }
    }

    public void Resume()
    {
        if (System is { Destroyed: false, IsPaused: true, IsAlive: true } system)
        {
            system.Play();
        }
    }

    public void CheckCanRun()
    {
        if (GamePauseSystem.CheckActTypeCanRun(actType))
        {
            Resume();
        }
        else
        {
            Pause();
        }
    }

    public void Play()
    {
        if (System.Exists())
        {
            System.Node.Active = true;
            System.Play();
            // Comes after Play because Pause only acts on a playing system; one started while its
            // level may not run is thus held at once.
            CheckCanRun();
        }
    }

    public void Hide()
    {
        if (System.Exists())
        {
            System.Node.Active = false;
        }
    }

    protected override void OnCreated() => GamePauseSystem.RegisterListener(this);

    protected override void OnDestroyed() => GamePauseSystem.UnregisterListener(this);
}
