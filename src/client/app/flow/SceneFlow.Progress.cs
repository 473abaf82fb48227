/*
 * Moves the start's loading bar from the sign-in to the lobby. WatchDownload sets it to SignedIn,
 * then sums up the lobby's downloads at intervals and passes the result to ShowProgress. It runs
 * while FetchesLobby holds and the bar exists, and fills the bar at the end.
 */
namespace Kavora.Client;

/// <summary>What the loading screen shows after the start: the sign-in, then what is downloaded for the lobby.</summary>
public static partial class SceneFlow
{
    private const float SignedIn = .85f;
    private const float StepSeconds = .3f;

    private static bool FetchesLobby =>
        GameManager.Instance!.State is SCENE_STATE.LOGINING or SCENE_STATE.LOAD_BUNDLE_INFO or SCENE_STATE.LOBBY_BUNDLE;

    private static void ShowDots(LoadingTextType words)
    {
        if (GodSceneCreator.ProgressBar is { Destroyed: false, Node.IsShown: true } bar)
        {
            bar.ShowLoadingDotAnimation(words);
        }
    }

    private static void ShowProgress(float value)
    {
        // The bar only rises: when a newly found download enlarges the total, the lower value is
        // dropped.
        if (GodSceneCreator.ProgressBar.Exists() && value > GodSceneCreator.ProgressBar.GetProgress())
        {
            GodSceneCreator.ProgressBar.SetProgressBarValue(value, animation: true, StepSeconds, OnComplete: null);
        }
    }

    private static IEnumerator<Wait> WatchDownload()
    {
        ShowProgress(SignedIn);
        var downloads = new Dictionary<string, DownloadTask>();
        while (FetchesLobby && GodSceneCreator.ProgressBar.Exists())
        {
            foreach (string key in LoadBundleInfoState.prefabKeys)
            {
                if (AddressableSystem.Instance!.GetDownloadTask(key, out var download))
                {
                    // Kept by key, so a download found once stays in the sums even if a later look
                    // does not find it.
                    downloads[key] = download!;
                }
            }

            long total = downloads.Values.Sum(download => download.FileSize);
            if (total > 0)
            {
                long done = (long)downloads.Values.Sum(download => download.FileSize * (double)download.PercentComplete);
                LobbyBundleState.SetProgress(done, total);
                GodSceneCreator.ProgressBar.ShowFileSizeInfo(done, total);
                // Half of the bytes gives .85 + .15 * .5 = .925. Multiplying first keeps this in
                // floating point; done / total alone would be a whole-number division.
                ShowProgress(SignedIn + (1 - SignedIn) * done / total);
            }

            yield return StepSeconds;
        }

        ShowProgress(1);
    }
}
