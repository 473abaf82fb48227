namespace Kavora.Client;

/// <summary>Waits of a machine's tasks.</summary>
public static class GameWait
{
    /// <summary>The next frame in which the game may run.</summary>
    public static readonly Wait Frame = Wait.Until(static () => GamePauseSystem.CheckActTypeCanRun(GamePauseSystem.ActType.LowLevel));

    /// <summary>Seconds that count only while the game may run.</summary>
    public static Wait Seconds(float seconds) => Wait.For(new WaitSeconds(GamePauseSystem.ActType.LowLevel).WaitWithStaticSeconds(seconds));

    /// <summary>Until something holds, but for no more than so many of those seconds.</summary>
    public static Wait Until(Func<bool> test, float seconds) => Wait.Until(() =>
        test() || GamePauseSystem.CheckActTypeCanRun(GamePauseSystem.ActType.LowLevel) && (seconds -= App.World.Delta) <= 0);

    /// <summary>The task of a step that has nothing to show.</summary>
    public static IEnumerator<Wait> Nothing()
    {
        yield break;
    }
}
