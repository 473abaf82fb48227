/*
 * Ties the events of the jump clip to the run: the animator raises a name, Call matches it, and
 * the match either plays a sound or sets bCanChang, which ends the wait of ShowPigTrans; other
 * names are passed over.
 */
using Sound = Kavora.Games.G001.G001_SoundSystem.Sound;

namespace Kavora.Games.G001;

/// <summary>What the running pig's clips call at set moments.</summary>
public sealed class G001_PigTransEvent : Component
{
    private readonly G001_PigTrans _run;
    private readonly G001_SoundSystem _sounds;

    public G001_PigTransEvent(Node node, Animator animator, G001_PigTrans run, G001_SoundSystem sounds)
        : base(node)
    {
        (_run, _sounds) = (run, sounds);
        animator.Event += Call;
    }

    public void event_01() => _sounds.Play(Sound.SE_Pelloran_CutsceneMoney);

    public void event_02() => _run.bCanChang = true;

    private void Call(string name)
    {
        if (name == nameof(event_01))
        {
            event_01();
        }
        else if (name == nameof(event_02))
        {
            event_02();
        }
    }
}
