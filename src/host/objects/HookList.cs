/*
 * Holds, for one hook, the components that have it, each with the clock it lives by, and calls the
 * hook on them. Lifecycle clears and refills the list after a change, then calls Run, which tests
 * each component's state again at the moment of the call.
 */
namespace Kavora.Host;

/// <summary>The components that have one hook of the frame, in tree order.</summary>
internal sealed class HookList(FrameHooks hook)
{
    private (Component Component, Clock Clock)[] _items = new (Component, Clock)[64];
    private int _count;

    public FrameHooks Hook { get; } = hook;

    public void Clear()
    {
        // Drops the references as well as the count, so that the list does not keep destroyed
        // components in memory.
        Array.Clear(_items, 0, _count);
        _count = 0;
    }

    public void Add(Component component, Clock clock)
    {
        if (_count == _items.Length)
        {
            Array.Resize(ref _items, _count * 2);
        }

        _items[_count++] = (component, clock);
    }

    public void Run(Lifecycle life)
    {
        // The list is made anew at the next step of the frame, never while it is walked.
        for (int i = 0; i < _count; i++)
        {
            var (component, clock) = _items[i];
            // Tested here and not when listed, since a hook earlier in the walk may have switched
            // this component off, ended it or stopped its clock. One that came on without its
            // first frame waits for Settle.
            if (component.IsOn && component.HadFirstFrame && !clock.Stands)
            {
                switch (Hook)
                {
                    case FrameHooks.Fixed:
                        life.Guard(component, static c => c.OnFixed());
                        break;
                    case FrameHooks.Frame:
                        life.Guard(component, static c => c.OnFrame());
                        break;
                    case FrameHooks.Animate:
                        life.Guard(component, static c => c.OnAnimate());
                        break;
                    default:
                        life.Guard(component, static c => c.OnLate());
                        break;
                }
            }
        }
    }
}
