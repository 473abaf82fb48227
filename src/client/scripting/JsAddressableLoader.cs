/*
 * Answers from HotfixManager's table, where the full path is the key and also serves as the debug
 * name.
 */
namespace Kavora.Client;

/// <summary>Reads modules from the script table.</summary>
public sealed class JsAddressableLoader : IModuleLoader
{
    public bool FileExists(string path) => HotfixManager.ContainsJs(path);

    public string ReadFile(string path, out string debugPath)
    {
        debugPath = path;
        return HotfixManager.GetJsText(path);
    }
}
