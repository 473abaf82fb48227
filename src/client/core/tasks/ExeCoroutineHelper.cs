using System.Globalization;

namespace Kavora.Client;

/// <summary>Runs stepwise tasks under text keys, by which they can be stopped. A done callback runs only when its task ended by itself.</summary>
public class ExeCoroutineHelper(Node node) : Component(node)
{
    public static ExeCoroutineHelper? Ins;

    private readonly Dictionary<string, Action> _callBack = [];
    private readonly Dictionary<string, List<StepTask>> _exeThread = [];

    public static ExeCoroutineHelper Instance => Ins.Exists() ? Ins : Ins = GetInstance<ExeCoroutineHelper>();

    public static T GetInstance<T>()
        where T : Component => InstanceObjs.GetInstance<T>()!;

    /// <summary>The key under which the task runs: the given one, or a made one where that is taken. Empty when nothing was started.</summary>
    public string ExeByAssignKey(string? assignKey, IEnumerator<Wait>? coroutine, Action? doneCallBack)
    {
        if (coroutine is null)
        {
            World.Log.Error("coroutine = null");
            return "";
        }

        string key = string.IsNullOrEmpty(assignKey) || _exeThread.ContainsKey(assignKey) ? GetUniqueKey(coroutine) : assignKey;
        if (_exeThread.ContainsKey(key))
        {
            World.Log.Error("應該不會有一樣的Key才對 : " + key);
            return "";
        }

        _exeThread[key] = [];
        _callBack.Remove(key);
        if (doneCallBack is not null)
        {
            _callBack[key] = doneCallBack;
        }

        var wrapper = Run(_ExeCoroutine(key, coroutine));
        if (!wrapper.Done)
        {
            AddExeThread(key, wrapper);
        }

        return key;
    }

    public string ExeKeyByCallBack(IEnumerator<Wait>? coroutine, Action? doneCallBack) =>
        ExeByAssignKey(GetUniqueKey((object?)doneCallBack ?? coroutine), coroutine, doneCallBack);

    /// <summary>Whether a running key was stopped cleanly.</summary>
    public bool Stop(string? key)
    {
        if (string.IsNullOrEmpty(key))
        {
            return false;
        }

        _callBack.Remove(key);
        if (!_exeThread.Remove(key, out var tasks))
        {
            return false;
        }

        try
        {
            tasks.ForEach(task => task.Stop());
            return true;
        }
        catch (Exception error)
        {
            World.Log.Error(error.ToString(), this);
            return false;
        }
    }

    /// <summary>Tells the elapsed game time on every frame until the limit; a negative limit never ends.</summary>
    public string CountTime(float maxTime, Action<float>? listener, Action? endCallBack) => ExeKeyByCallBack(_CountTime(maxTime, listener, false), endCallBack);

    public void AddExeThread(string key, StepTask value)
    {
        if (!_exeThread.TryGetValue(key, out var tasks))
        {
            _exeThread[key] = tasks = [];
        }

        if (!tasks.Contains(value))
        {
            tasks.Add(value);
        }
    }

    public void RemoveExeThread(string key) => _exeThread.Remove(key);

    public string GetKey(object? obj) => obj?.GetHashCode().ToString(CultureInfo.InvariantCulture) ?? "";

    public string GetUniqueKey(object? obj)
    {
        string text = GetKey(obj);
        string key = text;
        for (int i = 1; text.Length > 0 && _exeThread.ContainsKey(key); i++)
        {
            key = string.Create(CultureInfo.InvariantCulture, $"{text}_{i}");
        }

        return key;
    }

    public IEnumerator<Wait> _ExeCoroutine(string threadKey, IEnumerator<Wait> coroutine)
    {
        var task = Run(coroutine);
        AddExeThread(threadKey, task);

        // It runs after this one: to wait for the task itself would take one frame more.
        do
        {
            yield return Wait.EndOfFrame;
        }
        while (!task.Done);

        RemoveExeThread(threadKey);
        if (_callBack.Remove(threadKey, out var done))
        {
            done();
        }
    }

    public IEnumerator<Wait> _CountTime(float maxTime, Action<float>? listener, bool realTime)
    {
        double start = Now();
        while (true)
        {
            float elapsed = (float)(Now() - start);
            if (maxTime >= 0 && elapsed >= maxTime)
            {
                listener?.Invoke(maxTime);
                yield break;
            }

            listener?.Invoke(elapsed);
            yield return Wait.Frame;
        }

        double Now() => realTime ? World.RealTime : World.Time;
    }
}
