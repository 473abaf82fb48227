/*
 * Finds by reflection which frame hooks a component type overrides, and keeps the flags for each
 * type.
 */
using System.Collections.Concurrent;
using System.Reflection;

namespace Kavora.Host;

/// <summary>Which hooks of a frame a type overrides, looked up once a type.</summary>
internal static class HookTable
{
    /// <summary>
    /// Must stand in the order of FrameHooks, whose values index the flags.
    /// </summary>
    private static readonly string[] Names =
        [nameof(Component.OnFixed), nameof(Component.OnFrame), nameof(Component.OnAnimate), nameof(Component.OnLate)];

    private static readonly ConcurrentDictionary<Type, bool[]> Known = [];

    public static bool[] Of(Type type) => Known.GetOrAdd(type, Look);

    /// <summary>
    /// GetMethod gives the most derived override, so a type that overrides only OnFrame yields
    /// false, true, false, false. An override inherited from a class in between counts too.
    /// </summary>
    private static bool[] Look(Type type) =>
        Names.Select(name => type.GetMethod(name, BindingFlags.Instance | BindingFlags.NonPublic | BindingFlags.Public)!.DeclaringType != typeof(Component)).ToArray();
}
