/*
 * Gathers phases and the loop flag by chained calls and hands them to a roller in Start. The
 * roller reads this same list while it rolls, so a phase added after Start is still played if the
 * roll has not ended.
 */
namespace Kavora.Client;

/// <summary>Starts a rolling. It does not tell when the rolling ends.</summary>
public sealed class NumberRollingTask(NumberRoller? roller, NumberRollingPhase phase) : BaseListenableCs, ITaskCs
{
    private readonly NumberRoller? _numberRoller = roller;
    private readonly List<NumberRollingPhase> _rollingPhaseList = [phase];
    private bool _isLoop;

    public NumberRollingTask AddRollingPhase(NumberRollingPhase phase)
    {
        _rollingPhaseList.Add(phase);
        return this;
    }

    public NumberRollingTask SetLoop()
    {
        _isLoop = true;
        return this;
    }

    public void Start()
    {
        if (!_numberRoller.Exists())
        {
            App.World.Log.Error("[NumberRollingTask] _numberRoller is null!");
            // With no roller there is nothing to wait for, so whoever waits for this task can go
            // on.
            InvokeOnComplete();
            return;
        }

        // One zero length refuses the whole list before the roller is touched, so a roll already
        // running there continues.
        if (_rollingPhaseList.Exists(static phase => phase.RollingTime == 0))
        {
            App.World.Log.Error("[SlotJackpotRunner] a RollingTime is zero! Please check your data!", _numberRoller);
            return;
        }

        _numberRoller.StartRolling(_rollingPhaseList, _isLoop);
    }

    public void Abort() => throw new NotImplementedException("a rolling is stopped at its roller");
}
