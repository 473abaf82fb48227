namespace Kavora.Host;

/// <summary>
/// A component that must know when something of its object, or of one below it, ends with an exception: a hook, a task, a tween or a press.
/// The nearest one is told.
/// </summary>
public interface IFailureGuard
{
    /// <summary>The exception is in the log already.</summary>
    void Failed(Exception error);
}
