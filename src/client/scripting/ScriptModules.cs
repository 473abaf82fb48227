/*
 * Runs a module's text in a function of its own on the first require and keeps the module object
 * under its path. Later calls read the exports from that object until Forget empties the table.
 * The path is used as given, so a module's relative names are not resolved.
 */
using Jint;
using Jint.Native;
using Jint.Runtime;
using Jint.Runtime.Interop;

namespace Kavora.Client;

/// <summary>Gives scripts "require": each module runs once and hands out its exports.</summary>
internal sealed class ScriptModules
{
    private readonly Engine _engine;
    private readonly IModuleLoader _loader;
    private readonly JsValue _require;
    private readonly Dictionary<string, JsObject> _loaded = [];

    public ScriptModules(Engine engine, IModuleLoader loader)
    {
        _engine = engine;
        _loader = loader;
        _require = new ClrFunction(engine, "require", (_, arguments) => Require(arguments.Length > 0 ? TypeConverter.ToString(arguments[0]) : ""));
        engine.SetValue("require", _require);
    }

    public void Forget() => _loaded.Clear();

    private JsValue Require(string path)
    {
        if (_loaded.TryGetValue(path, out var known))
        {
            return known.Get("exports");
        }

        if (!_loader.FileExists(path))
        {
            throw new JavaScriptException(_engine.Intrinsics.Error, "module not found: " + path);
        }

        string text = _loader.ReadFile(path, out string debugPath);
        var module = new JsObject(_engine);
        var exports = new JsObject(_engine);
        module.Set("exports", exports);

        // Known before it runs, so that modules which need each other see what is there so far.
        _loaded.Add(path, module);
        try
        {
            // The opening stays on the text's first line, so line numbers in errors match the
            // module. The line break before the brace ends a comment on the last line, which would
            // swallow it.
            var body = _engine.Evaluate("(function (exports, require, module, __filename) {" + text + "\n})", debugPath);
            _engine.Call(body, exports, [exports, _require, module, path]);
        }
        catch
        {
            // Otherwise the next require would get half-filled exports instead of running the
            // module again.
            _loaded.Remove(path);
            throw;
        }

        // Read anew, because the module may have replaced module.exports with another value.
        return module.Get("exports");
    }
}
