namespace Kavora.Client;

/// <summary>Brings the scripts up to date, starts them and hands over to them.</summary>
public sealed class CheckServerState : ISceneState
{
    public static Action? OnJsLoadedTs;

    private static StepTask? _check;

    private readonly int _run = Starts.Number;

    /// <summary>A check that still waits for the asset host would wait beside this one.</summary>
    public void StateBegin()
    {
        CoroutineRunner.Stop(_check);
        _check = CoroutineRunner.Run(Steps());
    }

    private IEnumerator<Wait> Steps()
    {
        // With scripts from the disk nothing below takes a frame, and the root manager's own first frame must come before the scripts.
        yield return Wait.Frame;
        yield return Wait.For(HotfixManager.WaitLoadHotfix());
        if (Starts.IsStale(_run, nameof(CheckServerState)))
        {
            yield break;
        }

        StartScripts();
    }

    /// <summary>Only the scripts lead on from here. When they fail, the player is told and can start over.</summary>
    private static void StartScripts()
    {
        try
        {
            HotfixManager.Run("modules");
            HotfixManager.Run("JavaScriptInitializer", ".InitializeJs()");
            (OnJsLoadedTs ?? throw new InvalidOperationException("the scripts have not set CheckServerState.OnJsLoadedTs"))();
        }
        catch (Exception error)
        {
            GameManager.Instance!.NotifyLogout(Errors.DownloadError("JS", 0, error.Message));
            throw;
        }
    }
}
