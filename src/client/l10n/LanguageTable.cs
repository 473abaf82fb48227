/*
 * Keeps the texts of a language in the order in which their keys were first set, and looks them up
 * both ways. A lookup by key goes straight to the dictionary, while KeyOf walks the entries from
 * the front.
 */
using System.Collections;
using System.Diagnostics.CodeAnalysis;

namespace Kavora.Client;

/// <summary>The texts of one language. Looking for the key of a text finds the one that came first.</summary>
internal sealed class LanguageTable : IReadOnlyDictionary<string, string>
{
    private readonly OrderedDictionary<string, string> _texts = [];

    public int Count => _texts.Count;

    public IEnumerable<string> Keys => _texts.Keys;

    public IEnumerable<string> Values => _texts.Values;

    public string this[string key] => _texts[key];

    /// <summary>
    /// A key that is already there keeps its place and only its text changes.
    /// </summary>
    public void Set(string key, string text) => _texts[key] = text;

    public void Clear() => _texts.Clear();

    /// <summary>
    /// With "a" and then "b" both set to "Yes", "Yes" gives "a"; a text that no key has gives null.
    /// </summary>
    public string? KeyOf(string text)
    {
        foreach (var (key, value) in _texts)
        {
            if (value == text)
            {
                return key;
            }
        }

        return null;
    }

    public bool ContainsKey(string key) => _texts.ContainsKey(key);

    public bool TryGetValue(string key, [MaybeNullWhen(false)] out string value) => _texts.TryGetValue(key, out value);

    public IEnumerator<KeyValuePair<string, string>> GetEnumerator() => _texts.GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();
}
