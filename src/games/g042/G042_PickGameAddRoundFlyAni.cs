using Sound = Kavora.Games.G042.G042_SoundSystem.Sound;

namespace Kavora.Games.G042;

/// <summary>The drop that flies from a pick to the sign whose picks it adds to, or to the jackpot that it raises.</summary>
public sealed class G042_PickGameAddRoundFlyAni(Node node, G042_SoundSystem sounds, SlotTheme theme) : Component(node)
{
    private const float FlyTime = .5f;

    /// <summary>The drop flies to its target; over when it arrives.</summary>
    public IEnumerator<Wait> Fly(Node from, Node tfTarget)
    {
        sounds.Play(Sound.G042_G035_SE_Statistic_Fly);
        HoneyKit.Throw(Node, theme, from, tfTarget, 120);
        yield return FlyTime;
        sounds.Play(Sound.G042_G035_SE_Statistic_Score);
    }
}
