namespace Kavora.Client;

/// <summary>A request that is sent again under its own number while the network fails, so that a server acts on it once.</summary>
internal sealed class RepeatedRequest(PostRequestHandle handle, string name)
{
    private readonly int _run = SceneStateController.RunNumber;

    public PostRequestHandle Handle => handle;

    public int Retries { get; private set; }

    /// <summary>The player has signed in anew meanwhile; nobody waits for the reply any more.</summary>
    public bool IsStale => SceneStateController.IsStale(_run, $"the request {name}");

    public IEnumerator<Wait> Send(int mostRetries)
    {
        var retrying = new RetryUiInfo($"RepeatedRequest, {name}");
        try
        {
            yield return Wait.For(HttpTool.SendPostRequest(handle));
            while (handle.IsNetworkError && Retries < mostRetries)
            {
                RetryUiManager.StartCountSecondShowNetworkRetryView(retrying);
                Retries++;
                yield return NetworkConfig.RETRY_INTERVAL;
                if (IsStale)
                {
                    yield break;
                }

                yield return Wait.For(HttpTool.SendPostRequest(handle));
            }
        }
        finally
        {
            RetryUiManager.StopCountSecondShowNetworkRetryView(retrying);
        }
    }
}
