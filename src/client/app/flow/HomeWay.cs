namespace Kavora.Client;

/// <summary>Says before the curtain what a player waits for while the server takes its time to let him out of a machine.</summary>
internal sealed class HomeWay
{
    /// <summary>How full the bar is when everything is here but the server's answer.</summary>
    private const float Part = .8f;

    private readonly int _run = Starts.Number;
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
        while (!SceneStateController.IsCutOff(_run))
        {
            _screen ??= GameLoading.Open(Wording.Of("loading_lobby"), null);
            _screen.Show(Part, 0, 0, !App.World.Online);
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
