/*
 * Runs the given action at once, on the caller's thread; its exceptions reach the caller.
 */
namespace Kavora.Client;

public static class ScriptUtils
{
    public static void Invoke(Action action) => action();
}
