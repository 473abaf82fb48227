namespace Kavora.Client;

/// <summary>An effect with its sound that hides the screen while a scene is changed.</summary>
/// <param name="effect">What is seen.</param>
/// <param name="sound">What is heard from its start.</param>
/// <param name="covers">Seconds from its start until the scene may change.</param>
public class SceneCover(OneShot effect, AudioSourceCtrl? sound, float covers)
{
    public bool IsUp => effect.Node.Active;

    /// <summary>The whole of it as a step of a task.</summary>
    public IEnumerator<Wait> Play(Action change)
    {
        yield return Show();
        change();
        yield return Wait.While(() => IsUp);
    }

    /// <summary>Starts it; the wait ends when the scene may change.</summary>
    public virtual Wait Show()
    {
        effect.Play();
        sound?.Play();
        return Covered();
    }

    /// <summary>Counts from the effect's start.</summary>
    protected Wait Covered() => covers;

    /// <summary>What is left of it after <see cref="Show"/>, as a step of a task.</summary>
    public IEnumerator<Wait> Clears()
    {
        yield return Wait.While(() => IsUp);
    }
}
