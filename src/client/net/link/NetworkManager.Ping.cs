namespace Kavora.Client;

public partial class NetworkManager
{
    /// <summary>A clock that has gone back so far was put right. By less the gateways' clocks may differ.</summary>
    private const int SecondsPutBack = 60;

    /// <summary>Asks the gateway for the time. A failure is nobody's concern: the clock goes on by itself.</summary>
    public void Ping() => Run(WaitPing());

    private IEnumerator<Wait> WaitPing()
    {
        double askedAt = World.RealTime;
        var handle = new GetRequestHandle(NetworkConfig.RootUrl ?? "", NetworkConfig.TimestampApiName);
        handle.AddHeader("X-Access-Token", mAccessToken ?? "");
        handle.AddHeader("X-Player-ID", PlayerData.Instance.UserId);
        handle.AddressTo(Gateway);
        yield return Wait.For(HttpTool.SendGetRequest(handle));
        if (handle.IsHttpError || handle.IsNetworkError)
        {
            yield break;
        }

        long time = Ts.Request.Parser.ParseFrom(handle.ReceivedData?.Bytes ?? []).Timestamp;
        bool isPutBack = time > 0 && time + (World.RealTime - askedAt) + SecondsPutBack <= ServerTimestamp;
        if (time > _serverTimestamp || isPutBack)
        {
            ServerTimestamp = time;
        }

        if (isPutBack)
        {
            PlayerDay.LearnAnew();
        }
    }
}
