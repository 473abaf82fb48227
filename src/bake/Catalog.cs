/*
 * Resolves content keys to bundle names and writes the catalog that lists both. Keys comes first
 * and needs only the names of the groups; Write takes its result once the bundles are finished.
 */
using System.Text.Encodings.Web;
using System.Text.Json;

namespace Kavora.Bake;

/// <summary>Lists the bundles and tells which of them a content key needs.</summary>
public static class Catalog
{
    private const string KeyFile = "data/content.json";

    private static readonly JsonSerializerOptions Plain = new() { Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping };

    public static void Write(string output, IReadOnlyList<BakedBundle> bundles, IReadOnlyDictionary<string, IReadOnlyList<string>> keys)
    {
        var catalog = new
        {
            version = 1,
            bundles = bundles.Select(bundle => new { name = bundle.Name, file = bundle.File, size = bundle.Size, sha1 = bundle.Sha1 }),
            keys,
        };
        byte[] json = JsonSerializer.SerializeToUtf8Bytes(catalog, Plain);
        File.WriteAllBytes(Path.Combine(output, "catalog_main.json"), json);
        // Hashes the very bytes written above, so the small file tells whether the catalog has
        // changed.
        File.WriteAllText(Path.Combine(output, "catalog_main.hash"), Sources.Hash(json));
    }

    /// <summary>Reads the keys; a line with {game} or {GAME} stands for one line a game.</summary>
    public static IReadOnlyDictionary<string, IReadOnlyList<string>> Keys(Sources sources, IReadOnlyList<string> groups)
    {
        var games = sources.Folders(GameArt.Folder);
        // Ordinal order keeps the catalog's bytes, and so its hash, independent of the machine's
        // culture.
        var keys = new SortedDictionary<string, IReadOnlyList<string>>(StringComparer.Ordinal);
        foreach (var (key, names) in JsonFile.Read<Dictionary<string, string[]>>(sources, KeyFile))
        {
            // A key without a placeholder runs once, with an empty game.
            IEnumerable<string> those = key.Contains("{GAME}", StringComparison.Ordinal) || key.Contains("{game}", StringComparison.Ordinal) ? games : [""];
            foreach (string game in those)
            {
                // For a game folder g1, the key "{GAME}_Main" with the name "{game}-*" becomes
                // "G1_Main" with each group that starts with "g1-".
                keys[Fill(key, game)] = [.. names.SelectMany(name => Known(key, Fill(name, game)))];
            }
        }

        return keys;

        // A trailing * may match no group at all, while a full name must be a group or the bake
        // stops.
        IEnumerable<string> Known(string key, string group) =>
            group.EndsWith('*') ? groups.Where(one => one.StartsWith(group[..^1], StringComparison.Ordinal))
            : groups.Contains(group) ? [group]
            : throw new BakeException(KeyFile, $"{key} needs {group}, which is no group");
    }

    private static string Fill(string text, string game) =>
        text.Replace("{game}", game, StringComparison.Ordinal).Replace("{GAME}", game.ToUpperInvariant(), StringComparison.Ordinal);
}
