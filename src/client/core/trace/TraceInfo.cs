namespace Kavora.Client;

/// <summary>A step that was begun, and the seconds that it took.</summary>
public sealed class TraceInfo(TraceConfig traceConfig)
{
    public TraceConfig TraceConfig { get; } = traceConfig;

    public long ElapsedSeconds { get; private set; }

    public void SetElapsedSeconds(long milliseconds) => ElapsedSeconds = milliseconds / 1000;
}
