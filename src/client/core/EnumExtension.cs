/*
 * Reflection on DescriptionAttribute turns enumeration members into text and back. Both directions
 * share Describe, so a member without the attribute is found by its name. On a miss
 * GetValueFromDescription throws, while GetBundleCatalog returns NONE.
 */
using System.ComponentModel;
using System.Reflection;

namespace Kavora.Client;

/// <summary>Descriptions of enumeration members; a member without one goes by its name.</summary>
public static class EnumExtension
{
    public static string GetDescription<T>(this T value)
        where T : struct, Enum
    {
        string name = value.ToString();
        // A number without a member, such as (BundleCatalog)99, has no field and comes back as
        // "99".
        return typeof(T).GetField(name) is { } member ? Describe(member) : name;
    }

    public static T GetValueFromDescription<T>(string description)
    {
        if (!typeof(T).IsEnum)
        {
            throw new InvalidOperationException(typeof(T).Name + " is not an enumeration");
        }

        // Static fields are the members; the instance field that holds the number is left out.
        foreach (var member in typeof(T).GetFields(BindingFlags.Public | BindingFlags.Static))
        {
            if (Describe(member) == description)
            {
                return (T)member.GetValue(null)!;
            }
        }

        throw new ArgumentException("Not found.", nameof(description));
    }

    /// <summary>
    /// If two members shared a key, the one with the higher number would win.
    /// </summary>
    public static BundleCatalog GetBundleCatalog(string key) =>
        Enum.GetValues<BundleCatalog>().LastOrDefault(value => value.GetDescription() == key);

    private static string Describe(FieldInfo member) => member.GetCustomAttribute<DescriptionAttribute>()?.Description ?? member.Name;
}
