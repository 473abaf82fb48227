/*
 * Hosts a Jint engine and the exchange of values with it. Script code is entered through Run for
 * texts and Call for functions; both count their nesting in _depth, and when the outermost one
 * leaves, waiting promise work runs. From turns client values into script values, To turns them
 * back with the help of ScriptConverter. The owner calls Tick once a frame: it runs due timers,
 * continues promises and then reports rejections that nobody handled.
 */
using System.Dynamic;
using System.Runtime.CompilerServices;
using Acornima.Ast;
using Jint;
using Jint.Native;
using Jint.Native.Object;
using Jint.Native.Promise;
using Jint.Runtime;
using Jint.Runtime.Interop;

namespace Kavora.Client;

/// <summary>
/// The script environment. Scripts reach the exposed classes, what these lead to, and plain data; nothing else of the program or of its libraries.
/// </summary>
public sealed class ScriptEnv : IScriptEnv
{
    /// <summary>
    /// When the cache is full it is emptied as a whole, so texts with changing values in them can't
    /// make it grow without end. The cost is only parsing again.
    /// </summary>
    private const int MostChunks = 1024;

    private readonly Engine _engine;
    private readonly ScriptModules _modules;
    private readonly ScriptTimers<JsValue> _timers = new();
    /// <summary>
    /// Keyed by the text alone: the same text evaluated later under another chunk name keeps the
    /// first name.
    /// </summary>
    private readonly Dictionary<string, Prepared<Script>> _chunks = [];
    private readonly Dictionary<JsValue, JsValue> _rejected = new(ReferenceEqualityComparer.Instance);
    /// <summary>
    /// How many Run and Call frames are open; 0 means that no script was entered through them.
    /// </summary>
    private int _depth;

    public ScriptEnv(IModuleLoader loader)
    {
        // The helpers come before the engine, because the converters that SetUp registers receive
        // this object and use them. Define and DefineTimers follow, since they put globals into
        // the finished engine.
        Delegates = new ScriptDelegates(this);
        Decimals = new ScriptDecimals(this);
        _engine = new Engine(SetUp);
        _modules = new ScriptModules(_engine, loader);
        Decimals.Define(_engine);
        DefineTimers();
        _engine.Advanced.PromiseRejectionTracker += OnRejection;
    }

    public event Action<string>? Warning;

    public event Action<Exception>? Failed;

    internal Engine Engine => _engine;

    internal ScriptDelegates Delegates { get; }

    internal ScriptDecimals Decimals { get; }

    public void Expose(string name, Type type)
    {
        var reference = TypeReference.CreateTypeReference(_engine, type);
        _engine.SetValue(name, reference);
        if (HasExtensions(type))
        {
            // Under the name of the class, the object comes first.
            foreach (var method in type.GetMethods().Where(method => method.IsDefined(typeof(ExtensionAttribute), false)))
            {
                // Class.Method(item, 1) becomes item.Method(1), so the engine's usual lookup of
                // extension methods picks the overload. Overloads share a name and simply set the
                // same function again.
                reference.FastSetDataProperty(method.Name, _engine.Evaluate($"(on, ...rest) => on.{method.Name}(...rest)"));
            }
        }
    }

    public void ExposeMessages(string name, Type member) => _engine.SetValue(name, new ScriptNamespace(_engine, member));

    public void Eval(string text, string chunk = "chunk") => Run(text, chunk);

    public T Eval<T>(string text, string chunk = "chunk") => To<T>(Run(text, chunk));

    public void ForgetModules() => _modules.Forget();

    public void Tick(double nowMs)
    {
        _timers.Now = nowMs;
        while (_timers.TakeDue(out var callback))
        {
            try
            {
                Call(callback, []);
            }
            catch (JintException error)
            {
                // One failing timer is reported and the next one still runs. Only Jint's
                // exceptions are caught; others leave Tick.
                Failed?.Invoke(error);
            }
        }

        // Comes before the warnings, so that a handler attached during this work still counts.
        _engine.Advanced.ProcessTasks();
        WarnOfRejections();
    }

    public void Dispose() => _engine.Dispose();

    internal JsValue Call(JsValue function, JsValue[] arguments)
    {
        // Raised outside the try and lowered in the finally, so an error in the script can't leave
        // the count too high.
        _depth++;
        try
        {
            return _engine.Call(function, JsValue.Undefined, arguments);
        }
        finally
        {
            Leave();
        }
    }

    internal T To<T>(JsValue value)
    {
        // Null and undefined give the default: null for a class, 0 for an int.
        if (value.IsNull() || value.IsUndefined())
        {
            return default!;
        }

        object? plain = value.ToObject();
        // Only a value of another type is converted: a script's 5 arrives as a double and To<int>
        // makes it an int.
        return plain is T wanted ? wanted : (T)Convert(plain, typeof(T))!;
    }

    /// <summary>
    /// The common simple types are made directly; the rest, such as long and decimal, go through
    /// the registered object converters.
    /// </summary>
    internal JsValue From<T>(T value) => value switch
    {
        null => JsValue.Null,
        int number => JsNumber.Create(number),
        string text => new JsString(text),
        bool flag => flag ? JsBoolean.True : JsBoolean.False,
        _ => JsValue.FromObject(_engine, value),
    };

    /// <summary>
    /// The invariant culture makes "1.5" mean the same on every machine.
    /// </summary>
    internal object? Convert(object? value, Type type) =>
        _engine.TypeConverter.Convert(value, type, System.Globalization.CultureInfo.InvariantCulture);

    private static bool HasExtensions(Type type) => type.IsDefined(typeof(ExtensionAttribute), false);

    /// <summary>A map of the language's own would arrive empty.</summary>
    private static IDictionary<string, object?> NewObject(ObjectInstance made) => made is JsMap map
        ? map.ToDictionary(entry => entry.Key.ToString(), entry => entry.Value.ToObject()) : new ExpandoObject();

    /// <summary>
    /// Runs inside the Engine constructor, when _engine is not assigned yet. Nothing here may use
    /// that field; the type converter therefore gets the engine as its argument.
    /// </summary>
    private void SetUp(Options options)
    {
        // Switched on, it would hand scripts the file system and everything else of the class library.
        options.Interop.Enabled = false;

        // Switched on, it slows every script several times.
        options.Interop.AllowOperatorOverloading = false;
        // Keeps the client's exception as the inner one of the script error, so a log can show
        // where it came from.
        options.Interop.ChainClrExceptionAsInnerException = true;
        options.Interop.TypeResolver = new TypeResolver
        {
            // The default takes "list" for "List".
            MemberNameComparer = StringComparer.Ordinal,
            MemberFilter = ScriptAccess.Allows,
        };
        options.Interop.WrapObjectHandler = new ScriptOuts(this).Wrap;
        options.Interop.CreateClrObject = NewObject;

        // Runaway recursion becomes an error of the script instead of the end of the process.
        options.Constraints.StackOverflowGuard = true;
        // Exceptions from client code become script errors, which a script's own try and catch can
        // handle.
        options.CatchClrExceptions();
        options.AddObjectConverter(new ScriptValues(this), typeof(decimal), typeof(long), typeof(ulong), typeof(Delegate), typeof(ArrayBuffer), typeof(Task));

        // Extension methods are called on their object, as in compiled code.
        var extensions = ScriptClasses.All.Where(HasExtensions);
        options.AddExtensionMethods([typeof(Google.Protobuf.MessageExtensions), .. extensions]);
        options.SetTypeConverter(engine => new ScriptConverter(engine, this));
    }

    private JsValue Run(string text, string chunk)
    {
        if (!_chunks.TryGetValue(text, out var parsed))
        {
            if (_chunks.Count >= MostChunks)
            {
                _chunks.Clear();
            }

            // A text that doesn't parse throws here, before it is stored and before _depth is
            // raised.
            _chunks[text] = parsed = Engine.PrepareScript(text, chunk);
        }

        _depth++;
        try
        {
            return _engine.Evaluate(parsed);
        }
        finally
        {
            Leave();
        }
    }

    /// <summary>What waits for promises goes on as soon as the outermost call has returned.</summary>
    private void Leave()
    {
        // Run raises the count to 1; if that script calls the client, which calls a script
        // delegate, Call makes it 2. Leaving Call gives 1 and does nothing, leaving Run gives 0
        // and runs the promise work. Otherwise callbacks would run in the middle of the outer
        // script.
        if (--_depth == 0)
        {
            _engine.Advanced.ProcessTasks();
        }
    }

    private void DefineTimers()
    {
        void Define(string name, Func<JsValue[], JsValue> body) => _engine.SetValue(name, new ClrFunction(_engine, name, (_, arguments) => body(arguments)));
        // A missing delay counts as 0.
        double Delay(JsValue[] arguments) => arguments.Length > 1 ? TypeConverter.ToNumber(arguments[1]) : 0;
        JsValue Clear(JsValue[] arguments)
        {
            // Anything but a number is ignored, so clearing a timer that was never set does no
            // harm.
            if (arguments.Length > 0 && arguments[0].IsNumber())
            {
                _timers.Remove((int)arguments[0].AsNumber());
            }

            return JsValue.Undefined;
        }

        // Arguments after the delay are not passed on; Tick calls the function with none. Both
        // kinds share one table, so either clear function removes either kind.
        Define("setTimeout", arguments => _timers.Add(arguments[0], Delay(arguments), false));
        Define("setInterval", arguments => _timers.Add(arguments[0], Delay(arguments), true));
        Define("clearTimeout", Clear);
        Define("clearInterval", Clear);
    }

    private void OnRejection(object? sender, PromiseRejectionTrackerEventArgs args)
    {
        if (args.Operation == PromiseRejectionOperation.Reject)
        {
            _rejected[args.Promise] = args.Value ?? JsValue.Undefined;
        }
        else
        {
            // The promise got its handler after all, so there is nothing left to warn of.
            _rejected.Remove(args.Promise);
        }
    }

    /// <summary>Warns only now: a promise may get its handler a moment after it was rejected.</summary>
    private void WarnOfRejections()
    {
        if (_rejected.Count == 0)
        {
            return;
        }

        var lost = _rejected.Values.ToArray();
        // Copied and emptied before the event is raised: a listener that runs scripts may cause
        // new rejections, which would otherwise disturb the loop or be lost.
        _rejected.Clear();
        foreach (var reason in lost)
        {
            // Only objects with a text as "stack" add a trace; a promise rejected with "x" gives
            // just "unhandledRejection: x".
            string trace = reason is ObjectInstance error && error.Get("stack") is JsString stack ? "\n" + stack : "";
            Warning?.Invoke($"unhandledRejection: {reason}{trace}");
        }
    }
}
