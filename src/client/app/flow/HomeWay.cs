namespace Kavora.Client;

/// <summary>Stands before the curtain while the server takes its time to let a player out of a machine: what he waits for, and a way on without it.</summary>
internal sealed class HomeWay(Action goOn)
{
    /// <summary>Everything is here but the server's answer.</summary>
    private const float Part = .8f;

    private readonly int _run = SceneStateController.RunNumber;
    private GameLoading? _screen;
    private StepTask? _watch;

    public void Begin() => _watch = CoroutineRunner.Run(Watch());

    public void End()
    {
        CoroutineRunner.Stop(_watch);
        Close();
    }

    private IEnumerator<Wait> Watch()
    {
        yield return MachineWay.SecondsToProgress;
        for (float seconds = MachineWay.SecondsToProgress; !SceneStateController.IsCutOff(_run); seconds += MachineWay.SecondsBetweenLooks)
        {
            _screen ??= GameLoading.Open(Wording.Of("loading_lobby"), goOn);
            _screen.Show(Part, 0, 0, !App.World.Online);
            _screen.OffersWayBack = seconds >= MachineWay.SecondsToWayBack;
            yield return MachineWay.SecondsBetweenLooks;
        }

        Close();
    }

    private void Close()
    {
        if (_screen.Exists())
        {
            _screen.Close(MachineWay.SecondsToFade);
        }

        _screen = null;
    }
}
