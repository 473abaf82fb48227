using System.Runtime.InteropServices;

namespace Kavora.Play;

/// <summary>The system or the terminal asks the program to end. The first time it may finish its frame, the second time it ends at once.</summary>
internal sealed class StopSignals : IDisposable
{
    private readonly PosixSignalRegistration[] _registrations;
    private volatile bool _asked;

    public StopSignals() => _registrations =
    [
        PosixSignalRegistration.Create(PosixSignal.SIGINT, Take),
        PosixSignalRegistration.Create(PosixSignal.SIGTERM, Take),
    ];

    public bool Asked => _asked;

    public void Dispose() => Array.ForEach(_registrations, registration => registration.Dispose());

    private void Take(PosixSignalContext context)
    {
        context.Cancel = !_asked;
        _asked = true;
    }
}
