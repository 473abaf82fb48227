namespace Kavora.Client;

/// <summary>
/// Calls of every frame, the scripts' tick, and a place for stepwise tasks that belong to nobody: <see cref="Run"/> starts them on the
/// asset system's object, which lives as long as the program.
/// </summary>
public class CoroutineRunner(Node node) : Component(node), ICoroutineRunner
{
    private Action? _onUpdate;
    private Action? _onFixedUpdate;

    public static bool IsDestroyed { get; private set; }

    public static ICoroutineRunner? Instance { get; private set; }

    /// <summary>None when the asset system does not exist; then nothing runs and <paramref name="onComplete"/> is never called.</summary>
    public static StepTask? Run(IEnumerator<Wait> enumerator, Action? onComplete = null)
    {
        var host = AddressableSystem.Instance;
        return host.Exists() ? host.World.Tasks.Start(host, Steps(enumerator, onComplete)) : null;
    }

    public static void Stop(StepTask? handle)
    {
        if (AddressableSystem.Instance.Exists())
        {
            handle?.Stop();
        }
    }

    /// <summary>Runs all tasks side by side and ends with the last.</summary>
    public static IEnumerator<Wait> WhenAll(IEnumerable<IEnumerator<Wait>> enumeratorList)
    {
        var tasks = enumeratorList.ToList();
        int remaining = tasks.Count;
        if (!AddressableSystem.Instance.Exists())
        {
            foreach (var task in tasks)
            {
                yield return Wait.For(task);
            }

            yield break;
        }

        foreach (var task in tasks)
        {
            Run(Counted(task));
        }

        while (remaining > 0)
        {
            yield return Wait.Frame;
        }

        // One that fails is over too: nobody may wait for it for ever.
        IEnumerator<Wait> Counted(IEnumerator<Wait> task)
        {
            try
            {
                yield return Wait.For(task);
            }
            finally
            {
                remaining--;
            }
        }
    }

    public void AddUpdate(Action action) => _onUpdate += action;

    public void RemoveUpdate(Action action) => _onUpdate -= action;

    public void AddFixedUpdate(Action action) => _onFixedUpdate += action;

    public void RemoveFixedUpdate(Action action) => _onFixedUpdate -= action;

    public StepTask? StartCoroutine(IEnumerator<Wait> task) => World.Tasks.Start(this, task);

    public void StopCoroutine(StepTask? handle) => handle?.Stop();

    protected override void OnCreated() => Instance = this;

    protected override void OnFixed()
    {
        if (HotfixManager.IsInit)
        {
            CallAll(_onFixedUpdate);
        }
    }

    protected override void OnFrame()
    {
        if (HotfixManager.IsInit)
        {
            CallAll(_onUpdate);
            HotfixManager.JsEnv?.Tick(World.RealTime * 1000);
        }
    }

    protected override void OnDestroyed()
    {
        IsDestroyed = true;
        Instance = new NullCoroutineRunner();
    }

    private static IEnumerator<Wait> Steps(IEnumerator<Wait> enumerator, Action? onComplete)
    {
        yield return Wait.For(enumerator);
        onComplete?.Invoke();
    }

    /// <summary>Runs all calls. One that always fails must not keep the others and the scripts from running.</summary>
    private void CallAll(Action? calls)
    {
        foreach (var call in Delegate.EnumerateInvocationList(calls))
        {
            try
            {
                call();
            }
            catch (Exception error)
            {
                World.Log.Exception(error, this);
            }
        }
    }
}
