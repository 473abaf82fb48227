/*
 * Sends one record at the start and a second after DelayPingSecond, unless Abort has been called
 * by then. Abort does not interrupt the waiting; the flag is read after each await.
 */
namespace Kavora.Client;

/// <summary>Reports when a wait begins, and once more if it still goes on after some seconds.</summary>
public abstract class PingTask(int delayPingSecond, PingActType start, PingActType delay)
{
    private bool _isAborted;

    public int DelayPingSecond { get; set; } = delayPingSecond;

    public async void Start()
    {
        _isAborted = false;
        try
        {
            await PingTool.SendPingRecordAsync(start, 0);
            if (_isAborted)
            {
                return;
            }

            // Seconds become whole frames: 5 seconds at a step of .25 are 20.
            await App.World.Frames((int)(DelayPingSecond / World.Step));
            if (!_isAborted)
            {
                await PingTool.SendPingRecordAsync(delay, 2);
            }
        }
        catch (Exception error)
        {
            App.World.Log.Exception(error);
        }
    }

    public void Abort() => _isAborted = true;
}
