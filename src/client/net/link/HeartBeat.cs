namespace Kavora.Client;

/// <summary>Asks for the server's time again and again while the player is signed in. Times are the device's own.</summary>
public sealed class HeartBeat(NetworkManager nm, int beatInterval, int connLoseTime)
{
    public int BeatInterval = beatInterval;
    public int ConnLoseTime = connLoseTime;

    private readonly NetworkManager mNm = nm;

    // Long past, so that the first check sends at once.
    private DateTimeOffset lastClientBeatTime = App.World.Now.AddMinutes(-10);

    /// <summary>When the lobby server last answered; kept for whoever wants to tell a lost connection.</summary>
    public DateTimeOffset lastServerBeatTime { get; private set; } = App.World.Now;

    public void SendBeatMsg()
    {
        if (!mNm.IsLoggedIn)
        {
            ResetLastBeatTime();
            return;
        }

        var now = App.World.Now;
        if ((now - lastClientBeatTime).TotalSeconds >= BeatInterval)
        {
            lastClientBeatTime = now;
            mNm.Ping();
        }
    }

    public void CheckBeatTimeout()
    {
        if (mNm.IsLoggedIn && (App.World.Now - lastServerBeatTime).TotalSeconds >= ConnLoseTime)
        {
            ResetLastBeatTime();
        }
    }

    public void OnHeartBeartReturnMsg() => ResetLastBeatTime();

    public void ResetLastBeatTime() => lastServerBeatTime = App.World.Now;
}
