using Sound = Kavora.Games.G032.G032_SoundSystem.Sound;

namespace Kavora.Games.G032;

/// <summary>What hides the screen while the game changes. A transition's wait ends when the screen is hidden.</summary>
public sealed class G032_GameTransition(SlotStage stage, G032_SoundSystem sounds)
{
    /// <summary>From then until the screen is clear again.</summary>
    public const float ClearsIn = 1.5f;

    private const float CoversIn = .5f;

    private readonly OneShot _free = PassageKit.Passage(stage.Screen, stage.Theme, "sky-free", "cat", CoversIn + ClearsIn, Plot.March);
    private readonly OneShot _respin = PassageKit.Passage(stage.Screen, stage.Theme, "sky-respin", "golden-boot", CoversIn + ClearsIn);

    public Wait ShowFreeGameTransition() => Show(_free, Sound.G032_SE_CoinsRespin_SwingSword, .8f);

    public Wait ShowCoinsRespinGameTransition() => Show(_respin, Sound.G032_SE_CoinsRespin_CutScene_ThrowHat, .9f);

    private Wait Show(OneShot passage, Sound sound, float delay)
    {
        passage.Play();
        sounds.PlayAudio(sound, delay);
        return CoversIn;
    }
}
