namespace Kavora.Client;

/// <summary>Keeps the client's clock close to the server's.</summary>
public partial class HeartBeatManager(Node node) : Component(node)
{
    private const float FirstCheck = .1f;
    private const float CheckEvery = 3.1f;

    private HeartBeat? _beat;
    private bool _isAddEvent;
    private NetworkManager? _nm;

    /// <summary>Called once a run; the heart beat needs no restart after a sign-out.</summary>
    public void StartHeartBeat(NetworkManager nm)
    {
        _nm = nm;
        StartHeartBeat(NetworkConfig.BEAT_INTERVAL, NetworkConfig.CONN_LOSE_TIME);
        if (!_isAddEvent)
        {
            _isAddEvent = true;
            nm.AddEventListener(Ts.EnumRequestCmd.CommandGetTime, OnHeartBeatReturnMsg);
        }
    }

    public void StartHeartBeat(int beatInterval, int connLoseTimeout)
    {
        World.Log.Info("開啟 Hall Server 心跳");
        _beat ??= new HeartBeat(_nm ?? throw new InvalidOperationException("the heartbeat has no NetworkManager"), beatInterval, connLoseTimeout);
    }

    protected override void OnFirstFrame()
    {
        Repeat(FirstCheck, CheckEvery, Check);
        World.Paused += OnPaused;
    }

    protected override void OnDestroyed()
    {
        World.Paused -= OnPaused;
        if (_isAddEvent && _nm.Exists())
        {
            _nm.RemoveEventListener(Ts.EnumRequestCmd.CommandGetTime, OnHeartBeatReturnMsg);
        }
    }

    private void Check()
    {
        _beat?.SendBeatMsg();
        _beat?.CheckBeatTimeout();
    }

    private void OnPaused(bool paused)
    {
        if (!paused)
        {
            _beat?.ResetLastBeatTime();
        }
    }

    private void OnHeartBeatReturnMsg(RequestResultInfo requestResultInfo) => _beat?.OnHeartBeartReturnMsg();
}
