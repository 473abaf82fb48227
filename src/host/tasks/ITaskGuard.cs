namespace Kavora.Host;

/// <summary>A component that must know when a task of its object, or of one below it, ends with an exception. The nearest one is told.</summary>
public interface ITaskGuard
{
    /// <summary>The exception is in the log already.</summary>
    void TaskFailed(Exception error);
}
