using System.Runtime.CompilerServices;
using System.Runtime.ExceptionServices;
using System.Runtime.InteropServices;
using SDL;
using static SDL.SDL3;

namespace Kavora.Desktop;

/// <summary>While the player drags or resizes the window, Windows and macOS keep the program's loop to themselves and only ask for its picture.</summary>
internal sealed unsafe class HeldLoop : IDisposable
{
    private const int IsHeld = 1;

    private readonly Action _asked;
    private readonly GCHandle _self;
    private ExceptionDispatchInfo? _fault;

    public HeldLoop(Action asked)
    {
        _asked = asked;
        _self = GCHandle.Alloc(this);
        SDL_AddEventWatch(&Watch, GCHandle.ToIntPtr(_self));
    }

    /// <summary>Nothing may be thrown through the system's own loop, so a fault waits for the program's.</summary>
    public void Rethrow() => _fault?.Throw();

    public void Dispose()
    {
        SDL_RemoveEventWatch(&Watch, GCHandle.ToIntPtr(_self));
        _self.Free();
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static SDLBool Watch(nint self, SDL_Event* e)
    {
        if (e->Type == SDL_EventType.SDL_EVENT_WINDOW_EXPOSED && e->window.data1 == IsHeld)
        {
            ((HeldLoop)GCHandle.FromIntPtr(self).Target!).Ask();
        }

        return true;
    }

    private void Ask()
    {
        if (_fault is not null)
        {
            return;
        }

        try
        {
            _asked();
        }
        catch (Exception error)
        {
            _fault = ExceptionDispatchInfo.Capture(error);
        }
    }
}
