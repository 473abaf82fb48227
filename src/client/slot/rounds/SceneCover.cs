using Kavora.Host;

namespace Kavora.Client;

/// <summary>An effect with its sound that hides the screen while a scene is changed.</summary>
/// <param name="effect">What is seen.</param>
/// <param name="sound">What is heard.</param>
/// <param name="covers">Seconds from its start until the scene may change.</param>
public sealed class SceneCover(OneShot effect, AudioSourceCtrl sound, float covers)
{
    private readonly EasingTimer _timer = new(new Node(effect.Node.Parent!, "cover-timer"));

    /// <summary>Starts it; the wait ends when the scene may change.</summary>
    public Wait Show()
    {
        effect.Play();
        sound.Play();
        return _timer.For(covers);
    }
}
