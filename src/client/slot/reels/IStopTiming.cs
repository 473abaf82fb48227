namespace Kavora.Client;

/// <summary>What turns reels and lands them in their order.</summary>
public interface IStopTiming
{
    /// <summary>The last reel rests.</summary>
    bool IsOver { get; }

    void Spin();

    /// <summary>Moves the reels by one fixed step.</summary>
    void Step();

    /// <summary>Lands all reels at once, since the player has pressed stop.</summary>
    void StopNow();
}
