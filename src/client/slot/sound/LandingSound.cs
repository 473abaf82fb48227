namespace Kavora.Client;

/// <summary>Reels and cells that land in one frame, as after a press on stop, are heard as one: the weightiest of their sounds plays.</summary>
public sealed class LandingSound(Node node, SoundSystemCommon_Slot common) : Component(node)
{
    /// <summary>Something has come to rest in this frame.</summary>
    public event Action? Landed;

    private AudioSourceCtrl? _sound;
    private int _weight = -1;

    /// <summary>Something has landed that has no sound of its own.</summary>
    public void Plain() => _weight = Math.Max(_weight, 0);

    public void Special(AudioSourceCtrl sound, int weight = 1)
    {
        if (weight > _weight)
        {
            (_sound, _weight) = (sound, weight);
        }
    }

    protected override void OnLate()
    {
        if (_weight == 0)
        {
            common.Play(SoundSystemCommon_Slot.SlotCommonAudioSource.SE_Slot_ReelStop);
        }

        _sound?.Play();
        if (_weight >= 0)
        {
            Landed?.Invoke();
        }

        (_sound, _weight) = (null, -1);
    }
}
