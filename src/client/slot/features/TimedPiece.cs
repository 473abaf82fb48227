using Kavora.Host;

namespace Kavora.Client;

/// <summary>A part of a machine that tells its story as a stepwise task. Its waits stand still while the game may not run.</summary>
public abstract class TimedPiece(Node node) : Component(node)
{
    public readonly EasingTimer etWait = new(new Node(node, "wait"));

    protected static bool MayRun => GamePauseSystem.CheckActTypeCanRun(GamePauseSystem.ActType.LowLevel);

    /// <summary>One wait at a time.</summary>
    protected Wait Seconds(float seconds) => etWait.For(seconds);
}
