namespace Kavora.Client;

/// <summary>The script environment.</summary>
public sealed class ScriptEnv(IModuleLoader loader) : IScriptEnv
{
    private readonly IModuleLoader _loader = loader;

    public event Action<string>? Warning;

    public void Expose(string name, Type type)
    {
    }

    public void Eval(string text, string chunk = "chunk") => Eval<object?>(text, chunk);

    public T Eval<T>(string text, string chunk = "chunk")
    {
        Warning?.Invoke(_loader.FileExists(text) ? text : chunk);
        return default!;
    }

    public void Tick(double nowMs)
    {
    }

    public void Dispose()
    {
    }
}
