namespace Kavora.Host;

/// <summary>
/// The time that an object and all below it live by. While it stands, nothing there moves by itself: no hook of a frame runs, and no task
/// and no tween goes on. What is called from outside still works.
/// </summary>
public sealed class Clock
{
    public bool Stands { get; set; }
}
