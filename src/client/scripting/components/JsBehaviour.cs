/*
 * Ties a scene object to a script module. On creation the module's init function receives this
 * component and sets the callbacks on it; later life events invoke them, and destruction clears
 * them. The two frame callbacks are different: they are registered with the CoroutineRunner, and
 * one that is set before creation waits in a pending field until then. The args lists carry named
 * values that the module reads through the getters.
 */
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

    /// <summary>
    /// Pending fields hold what was set before creation; held fields hold what the runner is
    /// calling now.
    /// </summary>
    private Action? _pendingJsUpdate;
    private Action? _heldUpdate;
    private Action? _pendingJsFixedUpdate;
    private Action? _heldFixedUpdate;
    private bool _awake;

    public static IScriptEnv? _jsEnv => HotfixManager.JsEnv;

    /// <summary>Called on every frame once the component was created. Setting none ends that.</summary>
    public Action? _jsUpdate
    {
        // Before creation this gives null even if a callback is pending, so a += at that stage
        // replaces the pending one.
        get => _heldUpdate;
        set
        {
            if (!_awake)
            {
                _pendingJsUpdate = value;
                return;
            }

            Change(ref _heldUpdate, value, Runner.RemoveUpdate, Runner.AddUpdate);
        }
    }

    public Action? _jsFixedUpdate
    {
        get => _heldFixedUpdate;
        set
        {
            if (!_awake)
            {
                _pendingJsFixedUpdate = value;
                return;
            }

            Change(ref _heldFixedUpdate, value, Runner.RemoveFixedUpdate, Runner.AddFixedUpdate);
        }
    }

    /// <summary>
    /// Also evaluated when a created component sets a frame callback to null, since
    /// Runner.RemoveUpdate binds its target at once. A runner must therefore exist by then.
    /// </summary>
    private static ICoroutineRunner Runner => CoroutineRunner.Instance ?? throw new InvalidOperationException("nothing calls scripts on each frame yet");

    /// <summary>
    /// Asked on creation and again on the first frame. InitCS is meant for where this is false;
    /// otherwise _jsStart would run from both Init and OnFirstFrame.
    /// </summary>
    private bool StartsItself => InitializeOnLoad && !string.IsNullOrEmpty(moduleName);

    public void EnableJs(string jsFileNameOrClassName, string initFunctionName) =>
        EnableJs(jsFileNameOrClassName, HotfixManager.GetPath(jsFileNameOrClassName), initFunctionName);

    public void EnableJs(string jsFileNameOrClassName, string? jsFilePath, string initFunctionName)
    {
        // Set before the path is checked, so the name stays changed even if no file is found.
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
        // Must come before Init: the script's init function sets the _jsAwake and _jsStart that
        // Init then invokes.
        HotfixManager.Get<Action<JsBehaviour>>(moduleName ?? "", "init")(this);
        Init();
    }

    public void Init()
    {
        _jsAwake?.Invoke();
        _jsStart?.Invoke();
    }

    /// <summary>
    /// The first match wins: with bet=5 and bet=7 this gives 5, and GetIntList gives both in order.
    /// A missing name gives 0, just like a stored 0.
    /// </summary>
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
        // Must precede the hand-over below: while it is false, the setters would only put the
        // callbacks back into the pending fields, which are then cleared.
        _awake = true;
        if (_pendingJsUpdate is not null)
        {
            _jsUpdate = _pendingJsUpdate;
            _pendingJsUpdate = null;
        }

        if (_pendingJsFixedUpdate is not null)
        {
            _jsFixedUpdate = _pendingJsFixedUpdate;
            _pendingJsFixedUpdate = null;
        }

        // Comes after the hand-over, as a pending callback would otherwise replace the one that
        // the module's init sets.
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
            // In the finally, so that a script that throws in _jsOnDestroy does not leave the
            // runner calling a destroyed object.
            _jsUpdate = null;
            _jsFixedUpdate = null;
            _jsAwake = _jsStart = _jsOnEnable = _jsOnDestroy = _jsOnDisable = null;
        }
    }

    /// <summary>
    /// Keeps at most one callback per field with the runner: going from A to B removes A, stores B
    /// and adds B. Null only removes.
    /// </summary>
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
