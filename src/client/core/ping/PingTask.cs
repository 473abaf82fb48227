namespace Kavora.Client;

/// <summary>Reports when a wait begins, and once more if it still goes on after some seconds.</summary>
public abstract class PingTask(int delayPingSecond, PingActType start, PingActType delay)
{
    private bool _isAborted;

    public int DelayPingSecond { get; set; } = delayPingSecond;

    public void Start()
    {
        _isAborted = false;
        PingTool.LogFailure(Report());
    }

    public void Abort() => _isAborted = true;

    private async Task Report()
    {
        await PingTool.SendPingRecordAsync(start, 0);
        if (_isAborted)
        {
            return;
        }

        await App.World.Frames((int)(DelayPingSecond / World.Step));
        if (!_isAborted)
        {
            await PingTool.SendPingRecordAsync(delay, 2);
        }
    }
}
