/*
 * A coroutine sends one GET request and, as long as it fails, waits for RETRY_INTERVAL and sends
 * the same request object again, without a limit. RetryUiManager counts alongside until the loop
 * ends.
 */
namespace Kavora.Client;

public static class FileDownloader
{
    /// <summary>Asks for a file below the asset root until it arrives.</summary>
    public static IEnumerator<Wait> WaitDownloadFile(FileDownloadHandle fileDownloadHandle)
    {
        var retrying = new RetryUiInfo("FileDownloader, WaitDownloadFile");
        RetryUiManager.StartCountSecondShowNetworkRetryView(retrying);
        try
        {
            var request = new GetRequestHandle(NetworkConfig.S3Url, fileDownloadHandle.FilePath);
            yield return Wait.For(HttpTool.SendGetRequest(request));
            while (request.IsHttpError || request.IsNetworkError)
            {
                yield return NetworkConfig.RETRY_INTERVAL;
                yield return Wait.For(HttpTool.SendGetRequest(request));
            }

            fileDownloadHandle.RequestHandle = request;
        }
        finally
        {
            // Also reached when the enumerator is disposed while it waits, so the count does not
            // outlive the download.
            RetryUiManager.StopCountSecondShowNetworkRetryView(retrying);
        }
    }
}
