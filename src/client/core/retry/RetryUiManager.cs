/*
 * Keeps a list of the operations that are failing at present and shares one wait and one view
 * among them. The first entry starts the wait, and WaitToShow opens the view when it has passed.
 * Removing the last entry stops the wait and hides the view. The view is created when first needed
 * and used again as long as it exists.
 */
namespace Kavora.Client;

/// <summary>Shows a small view once operations have been failing for a while, and never after the lobby was seen.</summary>
public static class RetryUiManager
{
    public static Func<PopupInfo?>? LastPopupInfoTs;

    private static readonly List<RetryUiInfo> RetryUiInfoList = [];
    private static MsgNetworkAutoRetry? _msgNetworkAutoRetry;
    /// <summary>
    /// The running wait, kept so that a success can cancel it before the view opens.
    /// </summary>
    private static StepTask? _wait;

    /// <summary>Called after every failed attempt; repeated calls are harmless.</summary>
    public static void StartCountSecondShowNetworkRetryView(RetryUiInfo retryUiInfo)
    {
        // Entries are compared by reference, so an operation must pass the same RetryUiInfo object
        // on each attempt and on success.
        if (CurtainController.EntireLoginProcessIsDone || RetryUiInfoList.Contains(retryUiInfo))
        {
            return;
        }

        RetryUiInfoList.Add(retryUiInfo);
        // Later operations join the wait already running. If A fails at 0 and B at 4, the view
        // opens once the interval counted from A has passed, and it names A.
        if (RetryUiInfoList.Count == 1)
        {
            _wait = CoroutineRunner.Run(WaitToShow(retryUiInfo));
        }
    }

    /// <summary>Called once the operation has succeeded, also after the lobby was seen, so that no view stays behind.</summary>
    public static void StopCountSecondShowNetworkRetryView(RetryUiInfo retryUiInfo)
    {
        // Remove returns false for an operation that never failed, so there is nothing to undo.
        // While others are still failing, the wait and the view stay.
        if (!RetryUiInfoList.Remove(retryUiInfo) || RetryUiInfoList.Count > 0)
        {
            return;
        }

        retryUiInfo.IsCancel = true;
        // Without this the view could still open after the last operation had succeeded.
        _wait?.Stop();
        _wait = null;
        HideNetworkRetryUi();
    }

    public static void ShowNetworkRetryUi(RetryUiInfo retryUiInfo)
    {
        if (!_msgNetworkAutoRetry.Exists())
        {
            CreateNetworkRetryUi();
        }

        // Asked again because creation gives up when there is no canvas or the template lacks the
        // component.
        if (!_msgNetworkAutoRetry.Exists())
        {
            return;
        }

        if (_msgNetworkAutoRetry.animator.Exists())
        {
            _msgNetworkAutoRetry.animator.Enabled = true;
        }

        _msgNetworkAutoRetry.LocalShowView();
        ActionRecordCenter.SendRecord(12, 0, App.World.Scenes.CurrentName, "retry", "CallerName: " + retryUiInfo.CallerName);
    }

    /// <summary>
    /// Records the closing with action 1 when no popup is known, or action 2 together with the
    /// popup's label.
    /// </summary>
    public static void HideNetworkRetryUi()
    {
        if (!_msgNetworkAutoRetry.Exists())
        {
            return;
        }

        _msgNetworkAutoRetry.HideView();
        var last = LastPopupInfoTs?.Invoke();
        ActionRecordCenter.SendRecord(12, last is null ? 1u : 2u, App.World.Scenes.CurrentName, last?.SystemLabel);
    }

    public static void CreateNetworkRetryUi()
    {
        var scenes = App.World.Scenes;
        var canvas = scenes.FindByTag("MainCanvas");
        if (!canvas.Exists())
        {
            App.World.Log.Warning("no object is tagged MainCanvas, so the retry view has no place");
            return;
        }

        var view = scenes.Make("Msg_Network_Auto_Retry", canvas);
        view.Node.Scale = new(GameTool.IsPortrait ? .65f : 1);
        // Assigned even when nothing is found; the next ShowNetworkRetryUi then sees no view and
        // tries to create one again.
        _msgNetworkAutoRetry = view.Node.Find<MsgNetworkAutoRetry>();
        if (!_msgNetworkAutoRetry.Exists())
        {
            App.World.Log.Error("the template Msg_Network_Auto_Retry holds no MsgNetworkAutoRetry");
            return;
        }

        // Hidden right after creation, so that creating alone shows nothing; ShowNetworkRetryUi
        // opens it afterwards.
        _msgNetworkAutoRetry.HideView();
        // The view may be needed before the language setup has run, so the built-in text is loaded
        // first to give its labels words.
        if (!LanguageManager.IsSetupComplete)
        {
            LanguageManager.SetupLanguage(LanguageManager.BuiltinText());
        }

        var language = LanguageManager.CurrentLanguage;
        foreach (var localized in view.Node.FindAll<LocalizedPrefab>())
        {
            localized.ChangeLanguage(language);
        }

        _msgNetworkAutoRetry.ChangeLanguage(language);
    }

    private static IEnumerator<Wait> WaitToShow(RetryUiInfo retryUiInfo)
    {
        yield return NetworkConfig.SHOW_NETWORK_RETRY_VIEW_INTERVAL;
        // Asked a second time because the login may have finished during the wait.
        if (CurtainController.EntireLoginProcessIsDone)
        {
            App.World.Log.Info("The retry view stays closed: the lobby has been seen");
            yield break;
        }

        ShowNetworkRetryUi(retryUiInfo);
        App.World.Log.Info("The retry view was opened for " + retryUiInfo.CallerName);
    }
}
