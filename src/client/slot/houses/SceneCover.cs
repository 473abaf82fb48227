namespace Kavora.Client;

/// <summary>Hides the screen while a scene is changed.</summary>
public abstract class SceneCover
{
    /// <summary>Some of the cover is still seen, perhaps beside what goes on behind it.</summary>
    public abstract bool IsUp { get; }

    /// <summary>Covers the screen, changes the scene and uncovers it, as a step of a task.</summary>
    public IEnumerator<Wait> Play(Action change)
    {
        yield return Show();
        change();
        yield return Wait.For(Clears());
    }

    /// <summary>Begins to cover the screen; the wait ends when the scene may change.</summary>
    public abstract Wait Show();

    /// <summary>Uncovers the changed scene, as a step of a task that ends when the game may go on.</summary>
    public abstract IEnumerator<Wait> Clears();
}
