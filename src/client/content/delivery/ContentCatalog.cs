using System.Text.Json;

namespace Kavora.Client;

/// <summary>Which bundles exist, and which of them each asset key needs.</summary>
public sealed class ContentCatalog
{
    public static readonly ContentCatalog Empty = new([], []);

    private readonly Dictionary<string, CatalogBundle> _bundles;
    private readonly Dictionary<string, string[]> _keys;

    private ContentCatalog(IEnumerable<CatalogBundle> bundles, Dictionary<string, string[]> keys)
    {
        _bundles = bundles.ToDictionary(bundle => bundle.Name);
        _keys = keys;
    }

    public IEnumerable<CatalogBundle> Bundles => _bundles.Values;

    public static ContentCatalog Read(byte[] json)
    {
        using var document = JsonDocument.Parse(json);
        if (!document.RootElement.TryGetProperty("bundles", out var listed) || !document.RootElement.TryGetProperty("keys", out var needs))
        {
            throw new ContentException("the content catalog lists no bundles or no keys");
        }

        CatalogBundle[] bundles = [.. listed.EnumerateArray().Select(ReadBundle)];
        foreach (var bundle in bundles)
        {
            Check(bundle);
        }

        var keys = needs.Deserialize<Dictionary<string, string[]>>()!;
        var catalog = new ContentCatalog(bundles, keys);
        string? lost = keys.Values.SelectMany(names => names).FirstOrDefault(name => !catalog._bundles.ContainsKey(name));
        return lost is null ? catalog : throw new ContentException($"the content catalog names the bundle {lost} but does not list it");
    }

    public bool Has(string key) => NamesOf(key) is not null;

    public CatalogBundle? Bundle(string name) => _bundles.GetValueOrDefault(name);

    /// <summary>The bundles of a key; none for a key that the catalog does not hold.</summary>
    public IReadOnlyList<CatalogBundle> Needs(string key) =>
        NamesOf(key) is { } names ? [.. names.Select(name => _bundles[name])] : [];

    /// <summary>Whether more than one key needs the bundle; families of keys do not count.</summary>
    public bool IsShared(CatalogBundle bundle) => _keys.Count(entry => !IsFamily(entry.Key) && entry.Value.Contains(bundle.Name)) > 1;

    private static bool IsFamily(string key) => key.EndsWith('*');

    /// <summary>A key that ends in a star stands for all that begin so; the longest one counts.</summary>
    private string[]? NamesOf(string key) =>
        _keys.GetValueOrDefault(key)
        ?? _keys.Where(entry => IsFamily(entry.Key) && key.StartsWith(entry.Key[..^1], StringComparison.Ordinal))
            .OrderByDescending(static entry => entry.Key.Length).FirstOrDefault().Value;

    private static CatalogBundle ReadBundle(JsonElement json) =>
        new(Text(json, "name"), Text(json, "file"), json.GetProperty("size").GetInt64(), Text(json, "sha1"));

    private static string Text(JsonElement json, string member) => json.GetProperty(member).GetString() ?? "";

    /// <summary>File names come from outside: nothing but a plain name may become a part of a path.</summary>
    private static void Check(CatalogBundle bundle)
    {
        bool plain = bundle.File.Length > 0 && bundle.File.All(sign => char.IsAsciiLetterOrDigit(sign) || sign is '-' or '_' or '.') && bundle.File[0] != '.';
        if (!plain || bundle.Size < 0 || bundle.Sha1.Length != 40)
        {
            throw new ContentException($"the content catalog describes the bundle {bundle.Name} in a way that cannot be right");
        }
    }
}
