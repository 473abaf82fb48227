using Kavora.Host;

namespace Kavora.Client;

/// <summary>The living component of a kind that a scene holds once. It enters when it is created; one that is destroyed reads as none.</summary>
public static class Only<T>
    where T : Component
{
    private static T? one;

    public static bool Exists => one.Exists();

    public static T Instance => one.Exists() ? one : throw new InvalidOperationException($"no {typeof(T).Name} is open");

    public static void Enter(T component) => one = component;
}
