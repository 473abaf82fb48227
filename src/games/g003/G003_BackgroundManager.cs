using Sound = Kavora.Games.G003.G003_SoundSystem.Sound;

namespace Kavora.Games.G003;

/// <summary>The skies of the games, and the passages that hide a change of scene.</summary>
public sealed class G003_BackgroundManager(SlotStage stage, G003_SoundSystem sounds)
{
    private const float FreeTime = 3;
    private const float ClassicTime = 4;

    private static readonly string[] Skies = ["sky", "sky-free", "sky-super"];

    private readonly OneShot effectTransFree = OneShotKit.Passage(stage.Screen, stage.Theme.Own("sky-free"), stage.Theme.Own("money-bag"), FreeTime);
    private readonly OneShot effectTransClassic = PassageKit.Passage(stage.Screen, stage.Theme, "sky-classic", "classic-machine", ClassicTime);

    public enum TYPE
    {
        NORMAL = 0,
        FREE_GAME = 1,
        SUPER_FREE_GAME = 2,
    }

    public void ChangeBG(TYPE type) => stage.Sky.Picture = stage.Theme.World.Art[stage.Theme.Own(Skies[(int)type])];

    /// <param name="change">Called while the screen is covered.</param>
    public IEnumerator<Wait> EffectTransFree(Action change)
    {
        sounds.Play(Sound.G003_SE_MoneyBagA);
        sounds.Entry(Sound.G003_SE_MoneyBagB).PlayWithDelay(1);
        return effectTransFree.Cover(FreeTime / 2, change);
    }

    public IEnumerator<Wait> EffectTransClassic(Action change)
    {
        sounds.Play(Sound.ClassicSlot_SE_Cutscene);
        return effectTransClassic.Cover(ClassicTime / 2, change);
    }
}
