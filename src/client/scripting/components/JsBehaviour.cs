namespace Kavora.Client;

/// <summary>Starts a script module for its object and passes the object's life on to the callbacks that the module sets.</summary>
public class JsBehaviour(Node node) : Component(node)
{
    public bool InitializeOnLoad = true;
    public string? moduleName;
    public Action? _jsAwake;
    public Action? _jsStart;
    public Action? _jsOnDisable;
    public Action? _jsOnEnable;
    public Action? _jsOnDestroy;
    public List<JsArg> args = [];
    public List<JsArgInt> argsInt = [];
    public List<JsArgFloat> argsFloat = [];
    public List<JsArgBool> argsBool = [];
    public List<JsArgString> argsString = [];

    private Action? m_PendingJsUpdate;
    private Action? m_jsUpdate;
    private Action? m_PendingJsFixedUpdate;
    private Action? m_jsFixedUpdate;
    private bool mAwake;

    public static IScriptEnv? _jsEnv => HotfixManager.JsEnv;

    /// <summary>Called on every frame once the component was created. Setting none ends that.</summary>
    public Action? _jsUpdate
    {
        get => m_jsUpdate;
        set
        {
            if (!mAwake)
            {
                m_PendingJsUpdate = value;
                return;
            }

            Change(ref m_jsUpdate, value, Runner.RemoveUpdate, Runner.AddUpdate);
        }
    }

    public Action? _jsFixedUpdate
    {
        get => m_jsFixedUpdate;
        set
        {
            if (!mAwake)
            {
                m_PendingJsFixedUpdate = value;
                return;
            }

            Change(ref m_jsFixedUpdate, value, Runner.RemoveFixedUpdate, Runner.AddFixedUpdate);
        }
    }

    private static ICoroutineRunner Runner => CoroutineRunner.Instance ?? throw new InvalidOperationException("nothing calls scripts on each frame yet");

    private bool StartsItself => InitializeOnLoad && !string.IsNullOrEmpty(moduleName);

    public void EnableJs(string jsFileNameOrClassName, string initFunctionName) =>
        EnableJs(jsFileNameOrClassName, HotfixManager.GetPath(jsFileNameOrClassName), initFunctionName);

    public virtual void EnableJs(string jsFileNameOrClassName, string? jsFilePath, string initFunctionName)
    {
        moduleName = jsFileNameOrClassName;
        if (string.IsNullOrEmpty(jsFilePath))
        {
            World.Log.Error($"[JsBehaviour] jsFilePath not found: {moduleName}", this);
            return;
        }

        HotfixManager.ExeJsFunction(jsFilePath, initFunctionName, this);
    }

    /// <summary>Starts a component that does not start itself.</summary>
    public void InitCS()
    {
        HotfixManager.Get<Action<JsBehaviour>>(moduleName ?? "", "init")(this);
        Init();
    }

    public void Init()
    {
        _jsAwake?.Invoke();
        _jsStart?.Invoke();
    }

    public int GetInt(string name) => argsInt.Find(arg => arg.name == name)?.value ?? 0;

    public float GetFloat(string name) => argsFloat.Find(arg => arg.name == name)?.value ?? 0;

    public bool GetBool(string name) => argsBool.Find(arg => arg.name == name)?.value ?? false;

    public string? GetString(string name) => argsString.Find(arg => arg.name == name)?.value;

    public object? GetObject(string name) => args.Find(arg => arg.name == name)?.value;

    public List<int> GetIntList(string name) => [.. argsInt.Where(arg => arg.name == name).Select(arg => arg.value)];

    public List<float> GetFloatList(string name) => [.. argsFloat.Where(arg => arg.name == name).Select(arg => arg.value)];

    public List<bool> GetBoolList(string name) => [.. argsBool.Where(arg => arg.name == name).Select(arg => arg.value)];

    public List<string> GetStringList(string name) => [.. argsString.Where(arg => arg.name == name).Select(arg => arg.value)];

    public List<object?> GetObjectList(string name) => [.. args.Where(arg => arg.name == name).Select(arg => arg.value)];

    protected override void OnCreated()
    {
        mAwake = true;
        if (m_PendingJsUpdate is not null)
        {
            _jsUpdate = m_PendingJsUpdate;
            m_PendingJsUpdate = null;
        }

        if (m_PendingJsFixedUpdate is not null)
        {
            _jsFixedUpdate = m_PendingJsFixedUpdate;
            m_PendingJsFixedUpdate = null;
        }

        if (StartsItself)
        {
            EnableJs(moduleName!, "init");
            _jsAwake?.Invoke();
        }
    }

    protected override void OnFirstFrame()
    {
        if (StartsItself)
        {
            _jsStart?.Invoke();
        }
    }

    protected override void OnEnabled() => _jsOnEnable?.Invoke();

    protected override void OnDisabled() => _jsOnDisable?.Invoke();

    protected override void OnDestroyed()
    {
        try
        {
            _jsOnDestroy?.Invoke();
        }
        finally
        {
            _jsUpdate = null;
            _jsFixedUpdate = null;
            _jsAwake = _jsStart = _jsOnEnable = _jsOnDestroy = _jsOnDisable = null;
        }
    }

    private static void Change(ref Action? registered, Action? value, Action<Action> remove, Action<Action> add)
    {
        if (registered is not null)
        {
            remove(registered);
        }

        registered = value;
        if (value is not null)
        {
            add(value);
        }
    }
}
