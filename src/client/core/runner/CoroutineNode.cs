using System.Collections;

namespace Kavora.Client;

/// <summary>One fiber of a <see cref="CoroutineScheduler"/>; -1 stands for no wait.</summary>
public sealed class CoroutineNode(IEnumerator fiber)
{
    public CoroutineNode? listPrevious;
    public CoroutineNode? listNext;
    public IEnumerator fiber = fiber;
    public bool finished;
    public int waitForFrame = -1;
    public float waitForTime = -1;
    public CoroutineNode? waitForCoroutine;
}
