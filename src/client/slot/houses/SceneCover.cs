namespace Kavora.Client;

/// <summary>Hides the screen while a scene is changed.</summary>
public abstract class SceneCover
{
    /// <summary>Some of it is still seen, perhaps beside what goes on behind it.</summary>
    public abstract bool IsUp { get; }

    /// <summary>The whole of it as a step of a task.</summary>
    public IEnumerator<Wait> Play(Action change)
    {
        yield return Show();
        change();
        yield return Wait.For(Clears());
    }

    /// <summary>Starts it; the wait ends when the scene may change.</summary>
    public abstract Wait Show();

    /// <summary>What is left after <see cref="Show"/> until the game goes on, as a step of a task.</summary>
    public abstract IEnumerator<Wait> Clears();
}
