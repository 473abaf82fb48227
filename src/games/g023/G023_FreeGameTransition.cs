namespace Kavora.Games.G023;

/// <summary>The imp marches across the screen and laughs, into free games and out of them.</summary>
public sealed class G023_FreeGameTransition(SlotStage stage, G023_SoundSystem sounds)
{
    public const float TRANSITION_TIME = 4.5f;
    public const float ChangesAfter = 1.3f;

    private const float LaughsAfter = .4f;

    private readonly SceneCover _cover = new(PassageKit.Passage(stage.Screen, stage.Theme, "sky", "imp", TRANSITION_TIME, Plot.March), null, ChangesAfter)
    {
        Cues = [(LaughsAfter, sounds.Entry(G023_SoundSystem.Sound.G023_SE_DevilBabyLaugh))],
    };

    /// <summary>Starts it; the wait ends when the scene may change.</summary>
    public Wait ShowFreeGameTransition() => _cover.Show();

    /// <summary>The whole of it; the scene changes while the screen is covered.</summary>
    public IEnumerator<Wait> ShowFreeGameTransition(Action change) => _cover.Play(change);

    public IEnumerator<Wait> Clears() => _cover.Clears();
}
