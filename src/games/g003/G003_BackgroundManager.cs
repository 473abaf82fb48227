using Sound = Kavora.Games.G003.G003_SoundSystem.Sound;

namespace Kavora.Games.G003;

/// <summary>The skies of the games, and the passages that hide a change of scene.</summary>
public sealed class G003_BackgroundManager(SlotStage stage, G003_SoundSystem sounds)
{
    private const float FreeTime = 3;
    private const float FreeClears = .5f;
    private const float ClassicTime = 4;

    private static readonly string[] Skies = ["sky", "sky-free", "sky-super"];

    private readonly SceneCover effectTransFree = new(
        PassageKit.Passage(stage.Screen, stage.Theme, "sky-free", "money-bag", FreeTime + FreeClears, Plot.March),
        sounds.Entry(Sound.G003_SE_MoneyBagA),
        FreeTime)
    {
        Cues = [(1, sounds.Entry(Sound.G003_SE_MoneyBagB))],
    };

    private readonly SceneCover effectTransClassic = new(
        PassageKit.Passage(stage.Screen, stage.Theme, "sky-classic", "classic-machine", ClassicTime),
        sounds.Entry(Sound.ClassicSlot_SE_Cutscene),
        ClassicTime / 2);

    public enum TYPE
    {
        NORMAL = 0,
        FREE_GAME = 1,
        SUPER_FREE_GAME = 2,
    }

    public void ChangeBG(TYPE type) => stage.ShowSky(Skies[(int)type]);

    /// <summary>Ends with the change; the passage clears in the pause before the first game.</summary>
    public IEnumerator<Wait> EffectTransFree(Action change)
    {
        yield return effectTransFree.Show();
        change();
    }

    /// <param name="change">Called while the screen is covered.</param>
    public IEnumerator<Wait> EffectTransClassic(Action change) => effectTransClassic.Play(change);
}
