namespace Kavora.Client;

/// <summary>A passage over the whole screen, behind which the scene changes.</summary>
public sealed class CutScene
{
    private const float CoversAfter = .7f;

    private readonly OneShot _passage;
    private readonly EasingTimer _timer;

    /// <param name="sky">A picture of the machine's own, as is the figure.</param>
    public CutScene(Node screen, SlotTheme theme, string sky, string figure, float seconds)
    {
        _passage = OneShotKit.Passage(screen, theme.Own(sky), theme.Own(figure), seconds);
        _timer = new EasingTimer(new Node(screen, "passage-wait"));
    }

    /// <param name="change">Runs while nothing else is seen.</param>
    /// <param name="cues">Sounds, each with the seconds since the one before.</param>
    public IEnumerator<Wait> Play(Action change, params (float After, AudioSourceCtrl Sound)[] cues)
    {
        _passage.Play();
        _timer.SetInformationWithCallback(CoversAfter, true, false, change);
        float at = 0;
        foreach (var (after, sound) in cues)
        {
            at += after;
            _passage.Delay(at, sound.Play);
        }

        yield return Wait.While(() => _passage.Node.Active);
    }
}
