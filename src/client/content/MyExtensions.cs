/*
 * Runs callbacks inside a catch that logs any exception; a null callback does nothing.
 */
namespace Kavora.Client;

/// <summary>Calls whose failure is logged and goes no further.</summary>
public static class MyExtensions
{
    public static void TryInvoke(this Action? callback) => Guard(() => callback?.Invoke());

    public static void TryInvoke<T>(this Action<T>? callback, T value) => Guard(() => callback?.Invoke(value));

    /// <summary>
    /// Handlers combined in one delegate share this catch, so one that throws keeps the later ones
    /// from running.
    /// </summary>
    private static void Guard(Action call)
    {
        try
        {
            call();
        }
        catch (Exception error)
        {
            App.World.Log.Error($"[Addressable] {error}");
        }
    }
}
