namespace Kavora.Client;

/// <summary>A passage over the whole screen with its sound, under which the scene changes.</summary>
public sealed class Interlude(Node screen, string sky, string figure, float seconds, AudioSourceCtrl sound)
{
    /// <summary>The passage clears in its last half second.</summary>
    private const float BeforeEnd = .7f;

    private readonly OneShot _passage = OneShotKit.Passage(screen, sky, figure, seconds);

    public IEnumerator<Wait> Cross(Action change)
    {
        sound.Play();
        _passage.Play();
        yield return seconds - BeforeEnd;
        change();
        yield return Wait.While(() => _passage.Node.Active);
    }
}
