namespace Kavora.Client;

/// <summary>Time that passes only while the game may run.</summary>
public static class PlayTime
{
    private static readonly WaitSeconds Clock = new(GamePauseSystem.ActType.LowLevel);

    public static Wait Seconds(float seconds) => Wait.For(Clock.WaitWithStaticSeconds(seconds));
}
