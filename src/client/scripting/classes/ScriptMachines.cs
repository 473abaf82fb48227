using System.Reflection;

namespace Kavora.Client;

/// <summary>What scripts see of the machines follows from one rule, so that no machine keeps a list.</summary>
public static class ScriptMachines
{
    private static Task<Type[]>? _named;

    /// <summary>Every hub, every link and every main game, under its own name.</summary>
    internal static IEnumerable<Type> Named => _named?.Result ?? [];

    /// <summary>Told where the machines live before the scripts start. A worker goes through the thousands of types there.</summary>
    public static void LookIn(Assembly home) => _named = Task.Run(() => home.GetExportedTypes().Where(IsNamed).ToArray());

    private static bool IsNamed(Type type) =>
        type.IsSubclassOf(typeof(ISlotGameManager)) || type.IsSubclassOf(typeof(SlotGameNetworkBase)) || type.IsSubclassOf(typeof(ISlotMainGameBase));
}
