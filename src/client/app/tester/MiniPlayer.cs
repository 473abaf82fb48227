/*
 * Sets the world's time scale from button presses, stepping through whole speeds from 1 to 10.
 */
namespace Kavora.Client;

/// <summary>Buttons that run the game's clock faster or hold it.</summary>
public class MiniPlayer(Node node) : Component(node)
{
    private const int Fastest = 10;

    /// <summary>
    /// Hold and reset leave this as it is: after speed 4 and a hold, the next step up gives 5.
    /// </summary>
    private int _speed;

    public void PressSpeedUp() => SetSpeed(_speed + 1);

    public void PressSpeedDown() => SetSpeed(_speed - 1);

    public void PressSpeedReset() => World.TimeScale = 1;

    public void PressSpeedPause() => World.TimeScale = 0;

    private void SetSpeed(int speed)
    {
        _speed = Math.Clamp(speed, 1, Fastest);
        World.TimeScale = _speed;
    }
}
