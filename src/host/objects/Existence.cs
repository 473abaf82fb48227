using System.Diagnostics.CodeAnalysis;

namespace Kavora.Host;

public static class Existence
{
    /// <summary>False for none and for what was destroyed: the one test before an object is used.</summary>
    public static bool Exists([NotNullWhen(true)] this Node? node) => node is { Destroyed: false };

    /// <summary>False for none and for what was destroyed: the one test before a component is used.</summary>
    public static bool Exists([NotNullWhen(true)] this Component? component) => component is { Destroyed: false };

    /// <summary>Whether both are the same living object, or both are gone.</summary>
    public static bool Is(this Node? node, Node? other) =>
        node.Exists() ? ReferenceEquals(node, other) : !other.Exists();

    public static bool Is(this Component? component, Component? other) =>
        component.Exists() ? ReferenceEquals(component, other) : !other.Exists();
}
