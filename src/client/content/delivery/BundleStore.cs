using System.Security.Cryptography;

namespace Kavora.Client;

/// <summary>Bundles on this machine: those that ship with the program and those that were downloaded, each checked before it counts as here.</summary>
public sealed class BundleStore
{
    private const string PartEnding = ".part";

    private readonly World _world;
    private readonly string _cache;
    private readonly string _builtin;
    private readonly Dictionary<string, BundleDownload> _downloads = [];

    /// <summary>Cached files that matched their catalog, and how they stood on the disk then.</summary>
    private readonly Dictionary<string, (long Size, DateTime Written)> _checked = [];

    public BundleStore(World world)
    {
        _world = world;
        _cache = Path.Combine(world.Device.CacheFolder, "bundles");
        _builtin = world.Device.BuiltinFolder;
        Directory.CreateDirectory(_cache);
    }

    public bool IsHere(CatalogBundle bundle) => Find(bundle) is not null;

    /// <summary>Drops the cached files of these bundles that do not match the catalog, so that they count as missing.</summary>
    public async Task DropDamaged(IEnumerable<CatalogBundle> bundles)
    {
        CatalogBundle[] doubtful = [.. bundles.Where(IsDoubtful)];
        if (doubtful.Length == 0)
        {
            return;
        }

        bool[] matches = await _world.Work(() => Array.ConvertAll(doubtful, bundle => Matches(Cached(bundle), bundle)));
        foreach (var (bundle, isSound) in doubtful.Zip(matches))
        {
            if (isSound)
            {
                Trust(bundle);
            }
            else if (IsDoubtful(bundle))
            {
                // Unless somebody else has fetched it anew meanwhile.
                Forget(bundle);
            }
        }
    }

    /// <summary>Drops what older content and broken downloads have left in the cache.</summary>
    public void KeepOnly(IEnumerable<CatalogBundle> bundles)
    {
        var wanted = bundles.Select(bundle => bundle.File).Concat(_downloads.Keys.Select(file => file + PartEnding)).ToHashSet();
        foreach (string file in Directory.GetFiles(_cache).Where(file => !wanted.Contains(Path.GetFileName(file))))
        {
            try
            {
                File.Delete(file);
            }
            catch (Exception error) when (error is IOException or UnauthorizedAccessException)
            {
                // Somebody still reads it; a later start drops it.
                _world.Log.Warning($"{file} cannot be deleted: {error.Message}");
            }
        }
    }

    /// <summary>Where the bundle's file lies, or none while it has to be downloaded.</summary>
    public string? Find(CatalogBundle bundle)
    {
        string shipped = Path.Combine(_builtin, bundle.File);
        if (File.Exists(shipped))
        {
            return shipped;
        }

        return StateOf(bundle) is null ? null : Cached(bundle);
    }

    /// <summary>Downloads a bundle that is not here yet; all who ask for it share one download.</summary>
    public BundleDownload Fetch(CatalogBundle bundle, string root)
    {
        if (_downloads.TryGetValue(bundle.File, out var running))
        {
            return running;
        }

        var download = _downloads[bundle.File] = new BundleDownload(bundle);
        download.Finished = Download(download, new Uri($"{root}/{bundle.File}"));
        return download;
    }

    public void Forget(CatalogBundle bundle) => File.Delete(Cached(bundle));

    private async Task Download(BundleDownload download, Uri address)
    {
        var bundle = download.Bundle;
        string part = Cached(bundle) + PartEnding;
        try
        {
            Directory.CreateDirectory(_cache);
            var call = await _world.Exchange(new HttpQuestion("GET", address) { ToFile = part, MostBytes = bundle.Size }, call => download.Call = call);
            if (!call.IsGood)
            {
                throw new ContentException($"{address}: {call.Error}");
            }

            if (!await _world.Work(() => Matches(part, bundle)))
            {
                throw new ContentException($"{address}: the file does not match its catalog");
            }

            OwnFile.Replace(Cached(bundle), part);
            Trust(bundle);
        }
        finally
        {
            _downloads.Remove(bundle.File);
            File.Delete(part);
        }
    }

    private string Cached(CatalogBundle bundle) => Path.Combine(_cache, bundle.File);

    private (long Size, DateTime Written)? StateOf(CatalogBundle bundle) =>
        new FileInfo(Cached(bundle)) is { Exists: true } file ? (file.Length, file.LastWriteTimeUtc) : null;

    private bool IsDoubtful(CatalogBundle bundle) => StateOf(bundle) is { } state && state != _checked.GetValueOrDefault(bundle.File);

    private void Trust(CatalogBundle bundle) => _checked[bundle.File] = StateOf(bundle).GetValueOrDefault();

    private static bool Matches(string file, CatalogBundle bundle)
    {
        try
        {
            using var stream = File.OpenRead(file);
            return Convert.ToHexStringLower(SHA1.HashData(stream)) == bundle.Sha1;
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            return false;
        }
    }
}
