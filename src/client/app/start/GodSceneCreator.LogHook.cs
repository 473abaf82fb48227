namespace Kavora.Client;

/// <summary>Turns exceptions of the log into error reports, each text once a minute.</summary>
public sealed partial class GodSceneCreator
{
    private const int FramesToForget = 60 * 60;

    private static Action<LogEntry>? _hook;

    private readonly List<string> _exceptionList = [];

    public void LogCallback(string text, string stackTrace, LogKind type)
    {
        if (GlobalDefine.HOST_EDITOR || type != LogKind.Exception && !(type == LogKind.Warning && text.Contains("unhandledRejection")))
        {
            return;
        }

        string report = $"Exception: {text}\n{stackTrace}";
        if (_exceptionList.Contains(report))
        {
            return;
        }

        _exceptionList.Add(report);
        ActionRecordCenter.SendErrorMessageToServer(ClientErrorModuleEnum.HttpAPIError, ClientErrorSubModEnum.ByteArrayToClassError, null, -1, 0, report);
    }

    /// <summary>The hook outlives its scene; a later start puts its own in the place of the one before.</summary>
    private void HookLog()
    {
        World.Log.Warned -= _hook;
        _hook = entry => LogCallback(entry.Text, entry.Trace, entry.Kind);
        World.Log.Warned += _hook;
        _ = WaitClearException(_hook);
    }

    private async Task WaitClearException(Action<LogEntry> hook)
    {
        while (ReferenceEquals(hook, _hook) && !World.Quitting)
        {
            await World.Frames(FramesToForget);
            _exceptionList.Clear();
        }
    }
}
