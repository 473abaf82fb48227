namespace Kavora.Client;

public interface ITimedTaskCs : ITaskCs
{
    /// <summary>Seconds, as far as the task knows its length.</summary>
    float GetTime();
}
