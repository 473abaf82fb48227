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
}
