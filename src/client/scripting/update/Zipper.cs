using System.IO.Compression;
using System.Text;

namespace Kavora.Client;

/// <summary>Reads an archive of script modules into the script table. Nothing is written to disk; paths are only keys.</summary>
public static class Zipper
{
    /// <summary>More than any real bundle unpacks to.</summary>
    private const long MostBytes = 64 << 20;

    public static void LoadJsZipFile(string filePath)
    {
        using var file = File.OpenRead(filePath);
        using var zipFile = new ZipArchive(file);
        ReadJsZipFile(zipFile);
    }

    public static void ExtractJSZip(byte[] zipFileData)
    {
        using var zipFile = new ZipArchive(new MemoryStream(zipFileData, false));
        ReadJsZipFile(zipFile);
    }

    /// <summary>The whole archive is read before the table changes, so that a damaged one changes nothing.</summary>
    public static void ReadJsZipFile(ZipArchive zipFile)
    {
        var modules = new List<(string Path, string Text)>();
        long left = MostBytes;
        foreach (var entry in zipFile.Entries)
        {
            byte[] bytes = Read(entry, left);
            left -= bytes.Length;
            using var reader = new StreamReader(new MemoryStream(bytes, false), Encoding.UTF8);
            modules.Add((entry.FullName, reader.ReadToEnd()));
        }

        if (modules.TrueForAll(module => HotfixManager.ContainsJs(module.Path) && HotfixManager.GetJsText(module.Path) == module.Text))
        {
            return;
        }

        foreach (var (path, text) in modules)
        {
            string name = path[(path.LastIndexOf('/') + 1)..];

            // A module that has moved would still be found where it was.
            while (HotfixManager.GetPath(name) is { } known && !modules.Exists(module => module.Path == known))
            {
                HotfixManager.ClearJs(known);
            }

            HotfixManager.AddJs(name, path, text);
        }

        HotfixManager.JsEnv?.ForgetModules();
    }

    /// <summary>Counts what really comes out: an archive may promise any size.</summary>
    private static byte[] Read(ZipArchiveEntry entry, long most)
    {
        using var from = entry.Open();
        using var to = new MemoryStream();
        byte[] piece = new byte[16 * 1024];
        int count;
        while ((count = from.Read(piece)) > 0)
        {
            if (to.Length + count > most)
            {
                throw new InvalidDataException($"the archive unpacks to more than {MostBytes} bytes");
            }

            to.Write(piece, 0, count);
        }

        return to.ToArray();
    }
}
