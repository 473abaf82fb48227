namespace Kavora.Client;

/// <summary>An effect with its sound that hides the screen while a scene is changed.</summary>
/// <param name="effect">What is seen.</param>
/// <param name="sound">What is heard.</param>
/// <param name="covers">Seconds from its start until the scene may change.</param>
public sealed class SceneCover(OneShot effect, AudioSourceCtrl sound, float covers)
{
    private readonly EasingTimer _timer = new(new Node(effect.Node.Parent!, "cover-timer"));

    /// <summary>Further sounds, each so many seconds after the start.</summary>
    public IReadOnlyList<(float After, AudioSourceCtrl Sound)> Cues { get; init; } = [];

    /// <summary>A sky and a figure pass over the whole screen; they clear in the last half second.</summary>
    public static SceneCover Passage(Node screen, string sky, string figure, float seconds, AudioSourceCtrl sound) =>
        new(OneShotKit.Passage(screen, sky, figure, seconds), sound, seconds - .7f);

    /// <summary>The whole of it as a step of a task.</summary>
    public IEnumerator<Wait> Play(Action change)
    {
        yield return Show();
        change();
        yield return Wait.While(() => effect.Node.Active);
    }

    /// <summary>Starts it; the wait ends when the scene may change.</summary>
    public Wait Show()
    {
        effect.Play();
        sound.Play();
        foreach (var cue in Cues)
        {
            effect.Delay(cue.After, cue.Sound.Play);
        }

        return _timer.WaitFor(covers);
    }
}
