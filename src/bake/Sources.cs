using System.Collections.Concurrent;
using System.Security.Cryptography;
using System.Text;

namespace Kavora.Bake;

/// <summary>The source files below the repository's root, named by their path from there.</summary>
public sealed class Sources(string root)
{
    private readonly ConcurrentDictionary<string, string> _hashes = new();

    public IReadOnlyList<string> Folders(string parent)
    {
        string path = Path.Combine(root, parent);
        if (!Directory.Exists(path))
        {
            return [];
        }

        return [.. Directory.GetDirectories(path).Select(folder => Path.GetFileName(folder)!).Order(StringComparer.Ordinal)];
    }

    /// <summary>All files of this kind in a folder and below it, in a fixed order.</summary>
    public IReadOnlyList<string> Files(string folder, string extension)
    {
        string path = Path.Combine(root, folder);
        if (!Directory.Exists(path))
        {
            return [];
        }

        return [.. Directory.GetFiles(path, "*" + extension, SearchOption.AllDirectories)
            .Select(file => Path.GetRelativePath(root, file).Replace('\\', '/'))
            .Order(StringComparer.Ordinal)];
    }

    public bool Has(string file) => File.Exists(Path.Combine(root, file));

    public byte[] Bytes(string file)
    {
        if (!Has(file))
        {
            throw new BakeException(file, "file is missing");
        }

        return File.ReadAllBytes(Path.Combine(root, file));
    }

    public string Text(string file) => Encoding.UTF8.GetString(Bytes(file)).TrimStart('\uFEFF');

    /// <summary>One hash over the names and contents of the files.</summary>
    public string Hash(IEnumerable<string> files)
    {
        var lines = files.Select(file => $"{file} {_hashes.GetOrAdd(file, name => Hash(Bytes(name)))}\n");
        return Hash(Encoding.UTF8.GetBytes(string.Concat(lines)));
    }

    public static string Hash(byte[] data) => Convert.ToHexStringLower(SHA1.HashData(data));
}
