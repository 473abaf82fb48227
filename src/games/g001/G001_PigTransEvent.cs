using Sound = Kavora.Games.G001.G001_SoundSystem.Sound;

namespace Kavora.Games.G001;

/// <summary>What the running pig's clips call at set moments.</summary>
public sealed class G001_PigTransEvent : Component
{
    public G001_PigTransEvent(Node node, Animator animator)
        : base(node) => animator.Event += Call;

    public void event_01() => G001_GameManager.Instance.soundSys.Play(Sound.SE_Pelloran_CutsceneMoney);

    public void event_02() => G001_GameManager.Instance.pigTrans.bCanChang = true;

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
