namespace Kavora.Client;

/// <summary>Asks for the server's time again and again while the player is signed in. Times are the device's own, which may be put back.</summary>
public sealed class HeartBeat(NetworkManager nm, int beatInterval, int connLoseTime)
{
    public int BeatInterval = beatInterval;
    public int ConnLoseTime = connLoseTime;

    private readonly NetworkManager _nm = nm;

    // Long past, so that the first check sends at once.
    private DateTimeOffset _lastClientBeatTime = App.World.Now.AddMinutes(-10);

    /// <summary>When the lobby server last answered; kept for whoever wants to tell a lost connection.</summary>
    public DateTimeOffset lastServerBeatTime { get; private set; } = App.World.Now;

    public void SendBeatMsg()
    {
        if (!_nm.IsLoggedIn)
        {
            ResetLastBeatTime();
            return;
        }

        var now = App.World.Now;
        if ((now - _lastClientBeatTime).Duration().TotalSeconds >= BeatInterval)
        {
            _lastClientBeatTime = now;
            _nm.Ping();
        }
    }

    public void CheckBeatTimeout()
    {
        if (_nm.IsLoggedIn && (App.World.Now - lastServerBeatTime).TotalSeconds >= ConnLoseTime)
        {
            ResetLastBeatTime();
        }
    }

    public void OnHeartBeartReturnMsg() => ResetLastBeatTime();

    public void ResetLastBeatTime() => lastServerBeatTime = App.World.Now;
}
