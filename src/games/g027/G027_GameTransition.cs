using Sound = Kavora.Games.G027.G027_SoundSystem.Sound;

namespace Kavora.Games.G027;

/// <summary>What hides the change of the stage: a jewelled egg for the lock-up game, the rabbit's parade for super free games.</summary>
public sealed class G027_GameTransition(Node screen, SlotTheme theme, G027_SoundSystem sounds)
{
    private readonly SceneCover objFreeGameTransition =
        new(PassageKit.Passage(screen, theme, "sky-free", "egg-ruby", 1.9f), sounds.Entry(Sound.G027_SE_FreeGamesCutSence), 1.3f);

    private readonly SceneCover objSFGTransition =
        new(PassageKit.Passage(screen, theme, "sky-super", "rabbit", 2.3f, Plot.March), sounds.Entry(Sound.G027_SE_SuperFreeGamesCutSence), 1.7f);

    public IEnumerator<Wait> ShowGameTransition(bool isSFG, Action change) => (isSFG ? objSFGTransition : objFreeGameTransition).Play(change);
}
