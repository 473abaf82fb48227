namespace Kavora.Client;

/// <summary>The living component of a kind that a scene holds once. It enters when it is created; one that is destroyed reads as none.</summary>
public static class SceneSingleton<T>
    where T : Component
{
    /// <summary>Weak, or each machine that was ever visited would stay in memory with its whole scene.</summary>
    private static readonly WeakReference<T?> One = new(null);

    public static bool Exists => Living is not null;

    public static T Instance => Living ?? throw new InvalidOperationException($"no {typeof(T).Name} is open");

    private static T? Living => One.TryGetTarget(out var one) && one.Exists() && one.World == App.World ? one : null;

    public static void Enter(T component) => One.SetTarget(component);
}
