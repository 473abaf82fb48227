namespace Kavora.Host;

/// <summary>Breaks an exchange off when it takes too long, but not while its server is late on purpose.</summary>
internal sealed class TimeLimit : IDisposable
{
    private readonly Outside _outside;
    private readonly TimeSpan _time;
    private readonly CancellationTokenSource _stop;
    private readonly Timer _timer;

    public TimeLimit(Outside outside, TimeSpan time, CancellationToken stopped)
    {
        _outside = outside;
        _time = time;
        _stop = CancellationTokenSource.CreateLinkedTokenSource(stopped);
        _timer = new Timer(_ => End());
        Restart();
    }

    public CancellationToken Token => _stop.Token;

    public void Restart() => _timer.Change(_time, Timeout.InfiniteTimeSpan);

    public void Dispose()
    {
        _timer.Dispose();
        _stop.Dispose();
    }

    private void End()
    {
        try
        {
            if (_outside.IsLateOnPurpose)
            {
                Restart();
            }
            else
            {
                _stop.Cancel();
            }
        }
        catch (ObjectDisposedException)
        {
            // The answer has come at the last moment.
        }
    }
}
