/*
 * Builds a throwaway content folder and runs a LocalCluster over it, so that client tests have
 * servers to talk to. The constructor zips the scripts, writes the entry files and publishes one
 * bundle before it starts the cluster, which is given the finished folder. Offer and Publish name
 * files by the hash of their bytes and then write the entry or catalogue that points to them.
 * Tests reach the running cluster through Now and its log through Log, and Dispose ends it and
 * removes the folder.
 */
using System.IO.Compression;
using System.Security.Cryptography;
using System.Text;
using System.Text.Json;
using Kavora.Cluster;

namespace Kavora.Tests.Client;

/// <summary>The local servers over a small content of their own: the real scripts, one bundle, a few keys.</summary>
internal sealed class AppServers : IDisposable
{
    public AppServers(bool testMode = false)
    {
        // Folder is already set here, since property initialisers run before the constructor's
        // body.
        Content = Path.Combine(Folder, "content");
        Directory.CreateDirectory(Content);
        byte[] scripts = Zip(Directory.GetFiles(Path.Combine(SourceTree.Root, "scripts"), "*.js").Select(file => (Path.GetFileName(file), File.ReadAllBytes(file))));
        Offer("bundlejs_{0}.zip", "JsEntry.json", scripts);
        File.WriteAllText(Path.Combine(Content, "CsEntry.json"), """{"Version":0,"Hash":""}""");
        File.Copy(Path.Combine(SourceTree.Root, "texts", "Language.txt"), Path.Combine(Content, "Language.txt"));
        byte[] bundle = Zip([("pictures.txt", Encoding.UTF8.GetBytes("page 0 4 4 0\npic lobby/tile 0 0 0 4 4 1 0 0 0 0\n")), ("0.png", new byte[70_000])]);
        Publish(("lobby", bundle));
        Now = LocalCluster.Start(new ClusterOptions
        {
            DataDir = Path.Combine(Folder, "data"),
            ContentDir = Content,
            TablesDir = Path.Combine(SourceTree.Root, "data"),
            Flushes = false,
            Seed = 1,
            TestMode = testMode,
        });
    }

    public string Folder { get; } = Directory.CreateTempSubdirectory("frame").FullName;

    public string Content { get; }

    public LocalCluster Now { get; }

    /// <summary>What the log collector keeps.</summary>
    public string Log => File.Exists(LogFile) ? File.ReadAllText(LogFile) : "";

    /// <summary>
    /// Lies in the DataDir handed to the cluster, so the name "data" has to be the same in both
    /// places.
    /// </summary>
    private string LogFile => Path.Combine(Folder, "data", "servers.log");

    public static byte[] Zip(IEnumerable<(string Name, byte[] Data)> members)
    {
        using var file = new MemoryStream();
        // The archive writes its directory only when it is disposed, so this block must end before
        // ToArray, or the bytes would be no complete zip. The last argument keeps the memory
        // stream open beyond that.
        using (var zip = new ZipArchive(file, ZipArchiveMode.Create, true))
        {
            foreach (var (name, data) in members)
            {
                // Disposed at the end of each round, because an archive in Create mode allows only
                // one open entry at a time.
                using var stream = zip.CreateEntry(name).Open();
                stream.Write(data);
            }
        }

        return file.ToArray();
    }

    /// <summary>
    /// Forty lowercase hex digits, used alike in file names, entries and the catalogue, so that
    /// these can be compared as text.
    /// </summary>
    public static string Hash(byte[] data) => Convert.ToHexStringLower(SHA1.HashData(data));

    /// <summary>Puts a file on the asset host and names it in its entry.</summary>
    public void Offer(string file, string entry, byte[] data)
    {
        string hash = Hash(data);
        // The hash takes the place of {0}, and the file is written before the entry that names it.
        // Version stays 7 for all that is offered, so a change shows only in the hash.
        File.WriteAllBytes(Path.Combine(Content, string.Format(null, file, hash)), data);
        File.WriteAllText(Path.Combine(Content, entry), JsonSerializer.Serialize(new { Version = 7, Hash = hash }));
    }

    public void Dispose()
    {
        // Dispose cannot await, so it blocks until the cluster has ended; Task.Run keeps the
        // continuations off the caller's synchronization context. The folder goes afterwards,
        // because the cluster's data and log lie in it.
        Task.Run(() => Now.DisposeAsync().AsTask()).Wait();
        Directory.Delete(Folder, true);
    }

    /// <summary>
    /// Writes a catalogue with this one bundle, so a second call replaces the first catalogue
    /// instead of adding to it. LobbyScene and ItemIcons need the bundle, LobbyLoadingScene needs
    /// none.
    /// </summary>
    public void Publish((string Name, byte[] Data) bundle)
    {
        string hash = Hash(bundle.Data);
        string file = $"{bundle.Name}_{hash}.bundle";
        File.WriteAllBytes(Path.Combine(Content, file), bundle.Data);
        byte[] catalog = JsonSerializer.SerializeToUtf8Bytes(new
        {
            version = 1,
            bundles = new[] { new { name = bundle.Name, file, size = bundle.Data.Length, sha1 = hash } },
            keys = new Dictionary<string, string[]> { ["LobbyScene"] = [bundle.Name], ["ItemIcons"] = [bundle.Name], ["LobbyLoadingScene"] = [] },
        });
        File.WriteAllBytes(Path.Combine(Content, "catalog_main.json"), catalog);
        // The hash of the catalogue's exact bytes, so it has to be written anew whenever the
        // catalogue changes.
        File.WriteAllText(Path.Combine(Content, "catalog_main.hash"), Hash(catalog));
    }
}
