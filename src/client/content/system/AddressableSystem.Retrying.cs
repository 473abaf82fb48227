/*
 * Starts content-delivery operations again and again until they succeed, as coroutines that the
 * caller waits on. The static wrappers for size, download and asset each hand UntilSuccess a
 * function that begins a new operation; UntilSuccess waits for it, reports a failure, shows the
 * retry view and starts over after a pause. The catalog has a loop of its own, begun by
 * LoadRemoteCatalog, which logs its failures instead of sending them to the server. A successful
 * operation goes to the callback, and its release is left to the caller.
 */
using System.Globalization;

namespace Kavora.Client;

/// <summary>Operations of the content delivery that are tried again until they succeed.</summary>
public sealed partial class AddressableSystem
{
    private readonly List<StepTask> _catalogLoads = [];

    public static string CatalogSavePath => Path.Combine(App.World.Device.DataFolder, ContentDelivery.CatalogFolder);

    public static IEnumerator<Wait> GetDownloadSizeUntilSuccessByKey(string key, Action<AssetOperation<long>>? onComplete) =>
        UntilSuccess($"GetDownloadSizeUntilSuccessByKey, key: {key}", () => ContentDelivery.GetDownloadSizeAsync(key), onComplete);

    /// <param name="key">The asset whose bundles are wanted.</param>
    /// <param name="onComplete">Hears of the download that succeeded.</param>
    /// <param name="onAttempt">Hears of every attempt as it begins, for those who show its progress.</param>
    public static IEnumerator<Wait> DownloadDependencyUntilSuccessByKey(
        string key, Action<AssetOperation>? onComplete, Action<AssetOperation>? onAttempt = null) =>
        UntilSuccess($"DownloadDependencyUntilSuccessByKey, key: {key}", () =>
        {
            // Each attempt is a new operation, so the caller hears of it before the wait;
            // DownloadTask keeps the latest one and reads its progress from it.
            var attempt = ContentDelivery.DownloadDependenciesAsync(key);
            onAttempt?.Invoke(attempt);
            return attempt;
        }, onComplete);

    /// <summary>
    /// The operation reaches handleWrap.Handle only on success. If the client quits after a failed
    /// attempt, the loop ends with Handle not set, which AddressableTask checks before it goes on.
    /// </summary>
    public static IEnumerator<Wait> LoadAssetUntilSuccessByKey<T>(AddressableHandleWrap<T> handleWrap)
        where T : class =>
        UntilSuccess(
            $"LoadAssetUntilSuccessByKey, key: {handleWrap.Key}",
            () => ContentDelivery.LoadAssetAsync<T>(handleWrap.Key),
            handle => handleWrap.Handle = handle);

    public static IEnumerator<Wait> LoadAssetUntilSuccessByReference<T>(AssetReference reference, Action<AssetOperation<T>>? onComplete)
        where T : class =>
        UntilSuccess($"LoadAssetUntilSuccessByReference, key: {reference}", () => ContentDelivery.LoadAssetAsync<T>(reference.RuntimeKey), onComplete);

    /// <summary>Loads the catalog from the asset root. A failure is tried again, so that <paramref name="onFail"/> is never called.</summary>
    public void LoadRemoteCatalog(Action? onComplete, Action? onFail)
    {
        // Loads that have ended are dropped here, when the next one is asked for.
        _catalogLoads.RemoveAll(load => load.Done);
        _catalogLoads.Add(Run(WaitLoadContentCatalogAsync(onComplete)));
    }

    /// <summary>
    /// retryCount starts at 0, so the first failed attempt is reported as 0 and the third as 2. An
    /// operation without an exception is still reported, with a fixed text as its cause.
    /// </summary>
    public static void SendHandleException(AssetOperation handle, int retryCount)
    {
        string cause = handle.OperationException is { } error
            ? $"Message: {error.Message}, Source: {error.Source}, HelpLink: {error.HelpLink}, StackTrace: {error.StackTrace}"
            : "無錯誤訊息";
        ActionRecordCenter.SendErrorMessageToServer(
            ClientErrorModuleEnum.HttpAPIError,
            ClientErrorSubModEnum.ByteArrayToClassError,
            null,
            0,
            retryCount,
            $"資源加載錯： DebugName: {handle.DebugName}, Status: {handle.Status}, {cause}");
    }

    public static bool CheckExistOnCatalog<T>(string key) => ContentDelivery.Locates<T>(key);

    public bool CheckExistOnCatalogSceneObject_JS(string key) => CheckExistOnCatalog<Template<Component>>(key);

    public bool CheckExistOnCatalogSpineData_JS(string key) => CheckExistOnCatalog<ClipSet>(key);

    public bool CheckExistOnCatalogMaterial_JS(string key) => CheckExistOnCatalog<Material>(key);

    /// <summary>
    /// fileSize is a long and loses its fraction in the division, while the floats keep theirs:
    /// 2500 bytes give 2 KB, a speed of 2500 gives 2.5 KB/s and a progress of 0.5 gives 50%. The
    /// invariant culture keeps the decimal sign the same under any system language.
    /// </summary>
    public static string GetLog(string fileName, long fileSize, float speed, float progress, float elapsedTime, float totalDownloadSize) =>
        string.Create(CultureInfo.InvariantCulture, $"檔名：{fileName}\n大小：{fileSize / 1000} KB\n速度：{speed / 1000:G7} KB/s\n進度：{progress * 100:G7}%\n累計耗時：{elapsedTime:G7}秒\n累計下載量：{totalDownloadSize / 1000:G7} KB");

    private static IEnumerator<Wait> UntilSuccess<TOperation>(string caller, Func<TOperation> start, Action<TOperation>? onComplete)
        where TOperation : AssetOperation
    {
        // One retryInfo serves the whole loop, so that the stop on success gets the same object
        // that the failures started the view with.
        var retryInfo = new RetryUiInfo($"AddressableSystem, {caller}");
        for (int retryCount = 0; ; retryCount++)
        {
            var operation = start();
            yield return Wait.Until(() => operation.IsDone);
            if (operation.Status == OperationStatus.Succeeded)
            {
                RetryUiManager.StopCountSecondShowNetworkRetryView(retryInfo);
                onComplete?.Invoke(operation);
                yield break;
            }

            SendHandleException(operation, retryCount);
            RetryUiManager.StartCountSecondShowNetworkRetryView(retryInfo);
            // Quitting is looked at after the report, so the last failure is still sent;
            // onComplete is not called then.
            if (App.World.Quitting)
            {
                yield break;
            }

            yield return NetworkConfig.RETRY_INTERVAL;
        }
    }

    private IEnumerator<Wait> WaitLoadContentCatalogAsync(Action? onComplete)
    {
        string address = $"{NetworkConfig.S3Url}/{CATALOG_NAME}.hash";
        World.Log.Info($"[Login] Download Remote catalog_main.hash Catalog from {address}");
        var retryInfo = new RetryUiInfo("AddressableSystem, WaitLoadContentCatalogAsync");
        // Success is the one way out of this loop, so the lines after it need no check of the
        // status.
        while (true)
        {
            var operation = ContentDelivery.LoadContentCatalogAsync(address);
            yield return Wait.Until(() => operation.IsDone);
            if (operation.Status == OperationStatus.Succeeded)
            {
                break;
            }

            World.Log.Info($"{address} cannot be loaded: {operation.OperationException?.Message}");
            RetryUiManager.StartCountSecondShowNetworkRetryView(retryInfo);
            yield return NetworkConfig.RETRY_INTERVAL;
        }

        World.Log.Info("DownLoad catalog_main.hash Success");
        RetryUiManager.StopCountSecondShowNetworkRetryView(retryInfo);
        onComplete?.Invoke();
    }
}
