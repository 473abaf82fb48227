namespace Kavora.Client;

/// <summary>What turns reels and lands them in their order.</summary>
public interface IStopTiming
{
    /// <summary>The last reel rests.</summary>
    bool IsOver { get; }

    void Spin();

    /// <summary>One fixed step.</summary>
    void Step();

    /// <summary>The player's stop.</summary>
    void StopNow();
}
