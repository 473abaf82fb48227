/*
 * Small helpers for texts, node rectangles and loosely typed dictionaries. Both dictionary readers
 * accept a null dictionary.
 */
using System.Diagnostics.CodeAnalysis;
using System.Globalization;
using System.Numerics;

namespace Kavora.Client;

public static class Extensions
{
    public static bool IsNullOrEmpty([NotNullWhen(false)] this string? text) => string.IsNullOrEmpty(text);

    /// <summary>The corners of a rectangle, from the lower left one on, with the clock.</summary>
    public static Vector2[] GetLocalCorners(this Node rectangle)
    {
        var box = rectangle.Box;
        return [new(box.X, box.Y), new(box.X, box.Top), new(box.Right, box.Top), new(box.Right, box.Y)];
    }

    /// <summary>
    /// The default covers only a missing dictionary or key. A stored null gives 0, 2.5 rounds to
    /// the even 2, and a text that is no number throws.
    /// </summary>
    public static int GetInt<TKey>(this IReadOnlyDictionary<TKey, object?>? dict, TKey key, int defaultV)
        where TKey : notnull =>
        dict is not null && dict.TryGetValue(key, out object? value) ? Convert.ToInt32(value, CultureInfo.InvariantCulture) : defaultV;

    /// <summary>
    /// A stored value that is not a string, such as the number 5, gives null and not the default.
    /// </summary>
    public static string? GetString<TKey>(this IReadOnlyDictionary<TKey, object?>? dict, TKey key, string? defaultV)
        where TKey : notnull =>
        dict is not null && dict.TryGetValue(key, out object? value) ? value as string : defaultV;
}
