using System.Reflection;

namespace Kavora.Client;

/// <summary>What scripts see of the machines follows from one rule, so that no machine keeps a list.</summary>
public static class ScriptMachines
{
    /// <summary>Where the machines live; told before the scripts start.</summary>
    public static Assembly? Home { get; set; }

    /// <summary>Every hub and every link, under its own name.</summary>
    internal static IEnumerable<Type> Named =>
        Home?.ExportedTypes.Where(type => type.IsSubclassOf(typeof(ISlotGameManager)) || type.IsSubclassOf(typeof(SlotGameNetworkBase))) ?? [];

    /// <summary>The machine's own pieces that one of those shows, alone or in a list. Scripts may use them, but neither name nor make them.</summary>
    internal static IEnumerable<Type> HeldBy(Type named) => named.GetFields().Select(field => field.FieldType)
        .Concat(named.GetProperties().Select(property => property.PropertyType))
        .Select(ItemOf)
        .Where(type => type.Namespace == named.Namespace);

    private static Type ItemOf(Type type) => type.GetElementType() is { } item ? ItemOf(item) : type.GenericTypeArguments.FirstOrDefault() ?? type;
}
