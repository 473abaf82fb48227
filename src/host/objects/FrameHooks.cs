/*
 * Numbers the hooks of a frame; the values index Lifecycle's lists and HookTable's flags.
 */
namespace Kavora.Host;

internal enum FrameHooks
{
    Fixed,
    Frame,
    Animate,
    Late,
}
