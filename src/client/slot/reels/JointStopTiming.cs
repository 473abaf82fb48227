namespace Kavora.Client;

/// <summary>Several sets of reels that turn together; each lands in its own order.</summary>
public sealed class JointStopTiming(params IStopTiming[] sets) : IStopTiming
{
    public bool IsOver => Array.TrueForAll(sets, static set => set.IsOver);

    public void Spin() => Array.ForEach(sets, static set => set.Spin());

    public void Step() => Array.ForEach(sets, static set => set.Step());

    public void StopNow() => Array.ForEach(sets, static set => set.StopNow());
}
