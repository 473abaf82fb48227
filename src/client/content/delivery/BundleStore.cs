using System.Security.Cryptography;

namespace Kavora.Client;

/// <summary>Bundles on this machine: those that ship with the program and those that were downloaded, each checked before it counts as here.</summary>
public sealed class BundleStore
{
    private readonly World _world;
    private readonly string _cache;
    private readonly string _builtin;
    private readonly Dictionary<string, BundleDownload> _downloads = [];

    public BundleStore(World world)
    {
        _world = world;
        _cache = Path.Combine(world.Device.CacheFolder, "bundles");
        _builtin = world.Device.BuiltinFolder;
        Directory.CreateDirectory(_cache);
    }

    public bool IsHere(CatalogBundle bundle) => Find(bundle) is not null;

    /// <summary>Where the bundle's file lies, or none while it has to be downloaded.</summary>
    public string? Find(CatalogBundle bundle)
    {
        string shipped = Path.Combine(_builtin, bundle.File);
        if (File.Exists(shipped))
        {
            return shipped;
        }

        string cached = Path.Combine(_cache, bundle.File);
        return File.Exists(cached) ? cached : null;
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

    public void Forget(CatalogBundle bundle) => File.Delete(Path.Combine(_cache, bundle.File));

    private async Task Download(BundleDownload download, Uri address)
    {
        var bundle = download.Bundle;
        string part = Path.Combine(_cache, bundle.File + ".part");
        try
        {
            var call = await _world.Exchange(new HttpQuestion("GET", address) { ToFile = part, MostBytes = bundle.Size }, call => download.Call = call);
            if (!call.IsGood)
            {
                throw new ContentException($"{address}: {call.Error}");
            }

            string hash = await _world.Work(() => Hash(part));
            if (hash != bundle.Sha1)
            {
                throw new ContentException($"{address}: the file does not match its catalog");
            }

            File.Move(part, Path.Combine(_cache, bundle.File), true);
        }
        finally
        {
            _downloads.Remove(bundle.File);
            File.Delete(part);
        }
    }

    private static string Hash(string file)
    {
        using var stream = File.OpenRead(file);
        return Convert.ToHexStringLower(SHA1.HashData(stream));
    }
}
