using System.Net;

namespace Kavora.Client;

/// <summary>A request that is sent again under its own number until a server answers, so that it acts on it once.</summary>
internal sealed class RepeatedRequest(PostRequestHandle handle, string name)
{
    private readonly int _run = Starts.Number;

    public PostRequestHandle Handle => handle;

    /// <summary>Tells the log collector how good the connection is at the first repeat, and again when that has helped.</summary>
    public bool ReportsPing { get; init; }

    public int Retries { get; private set; }

    /// <summary>The network failed, or a gateway has found nobody behind it, as while a server starts anew.</summary>
    public bool IsUnanswered =>
        handle.IsNetworkError || handle.StatusCode is HttpStatusCode.BadGateway or HttpStatusCode.ServiceUnavailable or HttpStatusCode.GatewayTimeout;

    /// <summary>The player has signed in anew meanwhile; nobody waits for the reply any more.</summary>
    public bool IsStale => Starts.IsStale(_run, $"the request {name}");

    public IEnumerator<Wait> Send(int mostRetries)
    {
        var retrying = new RetryUiInfo($"RepeatedRequest, {name}");
        try
        {
            yield return Wait.For(HttpTool.SendPostRequest(handle));
            while (IsUnanswered && Retries < mostRetries)
            {
                RetryUiManager.StartCountSecondShowNetworkRetryView(retrying);
                if (++Retries == 1)
                {
                    Ping(PingActType.SlotRetry);
                }

                yield return NetworkConfig.RETRY_INTERVAL;
                if (IsStale)
                {
                    yield break;
                }

                yield return Wait.For(HttpTool.SendPostRequest(handle));
            }

            if (Retries > 0 && !IsUnanswered)
            {
                Ping(PingActType.SlotRetryGotResponse);
            }
        }
        finally
        {
            RetryUiManager.StopCountSecondShowNetworkRetryView(retrying);
        }
    }

    private void Ping(PingActType act)
    {
        if (ReportsPing)
        {
            PingTool.SendPingRecord(act, 0);
        }
    }
}
