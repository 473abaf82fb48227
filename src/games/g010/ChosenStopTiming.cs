namespace Kavora.Games.G010;

/// <summary>The reels of a feature that is played in one of two forms.</summary>
public sealed class ChosenStopTiming(IStopTiming plain, IStopTiming other, Func<bool> isOther) : IStopTiming
{
    public bool IsOver => Chosen.IsOver;

    private IStopTiming Chosen => isOther() ? other : plain;

    public void Spin() => Chosen.Spin();

    public void Step() => Chosen.Step();

    public void StopNow() => Chosen.StopNow();
}
