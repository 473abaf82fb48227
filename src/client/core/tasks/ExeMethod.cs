namespace Kavora.Client;

/// <summary>Waiting and counting for plain code and for the scripts.</summary>
public static class ExeMethod
{
    private static ExeCoroutineHelper? _corIns;

    public static ExeCoroutineHelper Coroutine => _corIns.Exists() ? _corIns : _corIns = GetInstance<ExeCoroutineHelper>();

    public static T GetInstance<T>()
        where T : Component => InstanceObjs.GetInstance<T>()!;

    public static bool Stop(string key) => Coroutine.Stop(key);

    public static string CountTime(float maxTime, Action<float>? listener, Action? endCallBack) => Coroutine.CountTime(maxTime, listener, endCallBack);

    /// <summary>Runs the action once game time has moved on by one frame. The key stops it.</summary>
    public static string DelayActionNextFrame(Action exeAction) => CountTime(App.World.Delta, null, exeAction);
}
