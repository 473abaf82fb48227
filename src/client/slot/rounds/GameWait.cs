namespace Kavora.Client;

/// <summary>Waits of a machine's tasks.</summary>
public static class GameWait
{
    /// <summary>Seconds that count only while the game may run.</summary>
    public static Wait Seconds(float seconds) => Wait.For(new WaitSeconds(GamePauseSystem.ActType.LowLevel).WaitWithStaticSeconds(seconds));
}
