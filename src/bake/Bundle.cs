/*
 * Packs members, in the order given, into an uncompressed zip in memory.
 */
using System.IO.Compression;

namespace Kavora.Bake;

/// <summary>A zip file with stored members, the same bytes for the same content.</summary>
public static class Bundle
{
    private static readonly DateTimeOffset NoTime = new(1980, 1, 1, 0, 0, 0, TimeSpan.Zero);

    public static byte[] Pack(IEnumerable<Member> members)
    {
        using var file = new MemoryStream();
        using (var zip = new ZipArchive(file, ZipArchiveMode.Create, leaveOpen: true))
        {
            foreach (var member in members)
            {
                var entry = zip.CreateEntry(member.Name, CompressionLevel.NoCompression);
                // A new entry carries the current time, which would change the bundle's hash, and
                // so its file name, on each bake.
                entry.LastWriteTime = NoTime;
                using var stream = entry.Open();
                stream.Write(member.Data);
            }
        }

        // Disposing the archive writes the zip's directory, so the bytes are complete only here.
        return file.ToArray();
    }
}
