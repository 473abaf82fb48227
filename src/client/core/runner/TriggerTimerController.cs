namespace Kavora.Client;

/// <summary>Raises an event some scaled seconds after it was asked to.</summary>
public class TriggerTimerController(Node node) : Component(node)
{
    public Action? onTrigger;
    public float waitTriggerTime;

    public void SetTimer(float waitTime) => waitTriggerTime = waitTime;

    /// <summary>Each call is one more timer.</summary>
    public void StartTriggerTimer() => Delay(waitTriggerTime, () => onTrigger?.Invoke());

    public void AbortTimer() => StopTasks();
}
