using System.Globalization;

namespace Kavora.Client;

/// <summary>Measures the steps of long waits, and reports them when the player leaves during a slow one.</summary>
public static class TraceTool
{
    private static readonly List<TraceInfo> TraceInfos = [];
    private static TraceInfo? _currentTrace;
    private static double _startedAt;
    private static long? _stoppedAfter;

    private static long ElapsedMilliseconds => _stoppedAfter ?? (long)Math.Round((App.World.RealTime - _startedAt) * 1000);

    /// <summary>Begins a step. The one before keeps 0 seconds unless somebody stopped it.</summary>
    public static void Start(TraceConfig traceConfig)
    {
        _currentTrace = new TraceInfo(traceConfig);
        TraceInfos.Add(_currentTrace);
        _startedAt = App.World.RealTime;
        _stoppedAfter = null;
    }

    public static void Stop()
    {
        if (_currentTrace is null)
        {
            App.World.Log.Error("_currentTrace is null!");
        }

        _currentTrace?.SetElapsedSeconds(ElapsedMilliseconds);
        _stoppedAfter = ElapsedMilliseconds;
    }

    public static void ClearTraceHistory()
    {
        _stoppedAfter = ElapsedMilliseconds;
        TraceInfos.Clear();
        _currentTrace = null;
    }

    /// <summary>Whether the current step has run longer than it should.</summary>
    public static bool CheckIfTimeout() => _currentTrace is { } current && current.TraceConfig.Timeout * 1000 < ElapsedMilliseconds;

    /// <summary>Sends the seconds of all steps. Only with a current step.</summary>
    public static void LogTrace()
    {
        var current = _currentTrace ?? throw new InvalidOperationException("no step is being traced");
        current.SetElapsedSeconds(ElapsedMilliseconds);
        var traces = TraceInfos.Select((info, index) => string.Create(CultureInfo.InvariantCulture, $"trace{index + 1}:{info.ElapsedSeconds}"));
        var config = current.TraceConfig;
        ActionRecordCenter.SendErrorMessageToServer(
            config.Module,
            config.Submodule,
            "",
            0,
            0,
            $"traces:{{{string.Join(", ", traces)}}}",
            config.ArgS1,
            config.ArgS2,
            config.ArgN1,
            (int)TraceInfos.Sum(info => info.ElapsedSeconds));
    }
}
