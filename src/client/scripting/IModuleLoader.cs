/*
 * The questions a module host asks of a script store: whether a path exists, and what its text is.
 */
namespace Kavora.Client;

public interface IModuleLoader
{
    bool FileExists(string path);

    string ReadFile(string path, out string debugPath);
}
