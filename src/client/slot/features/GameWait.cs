namespace Kavora.Client;

/// <summary>Waits of a machine's tasks.</summary>
public static class GameWait
{
    /// <summary>Waits until something holds, but for no more than so many seconds.</summary>
    public static Wait Until(Func<bool> test, float seconds) => Wait.Until(() => test() || (seconds -= App.World.Delta) <= 0);

    /// <summary>The task of a step that has nothing to show.</summary>
    public static IEnumerator<Wait> Nothing()
    {
        yield break;
    }
}
