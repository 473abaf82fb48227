namespace Kavora.Client;

/// <summary>
/// The platform below the asset system: catalogs, the cache of downloaded bundles and what is taken from them. Every operation ends
/// on a later frame, well or not; trying again is the caller's business.
/// </summary>
public static class ContentDelivery
{
    public const string CatalogFolder = "catalogs";

    private static readonly Dictionary<string, int> InUse = [];
    private static ContentCatalog _catalog = ContentCatalog.Empty;
    private static string _root = "";
    private static BundleStore? _store;
    private static AssetOperation<Node>? _scene;

    private static BundleStore Store => _store ??= new BundleStore(App.World);

    /// <summary>Prepares the cache. What the last scene needed goes, since the first one runs again.</summary>
    public static AssetOperation<bool> InitializeAsync() => Start<bool>("initialisation", operation =>
    {
        _store ??= new BundleStore(App.World);
        if (_scene is { Result: { Destroyed: true } } gone)
        {
            gone.Release();
            _scene = null;
        }

        operation.Complete(true);
        return Task.CompletedTask;
    });

    /// <summary>Loads the catalog whose hash lies at the address; the catalog itself lies beside it and stays on this machine.</summary>
    public static AssetOperation<bool> LoadContentCatalogAsync(string address) => Start<bool>(address, async operation =>
    {
        string hash = System.Text.Encoding.ASCII.GetString(await Get(address)).Trim();
        string root = address[..address.LastIndexOf('/')];
        string name = Path.GetFileNameWithoutExtension(address) + ".json";
        string saved = Path.Combine(App.World.Device.DataFolder, CatalogFolder, name);
        byte[] json = File.Exists(saved) ? File.ReadAllBytes(saved) : [];
        if (!Matches(json, hash))
        {
            json = await Get($"{root}/{name}");
            if (!Matches(json, hash))
            {
                throw new ContentException($"{root}/{name} does not match its hash");
            }

            Save(saved, json);
        }

        _catalog = ContentCatalog.Read(json);
        _root = root;
        Store.KeepOnly(_catalog.Bundles);
        operation.Complete(true);
    });

    /// <summary>Bytes that the key still needs on this machine.</summary>
    public static AssetOperation<long> GetDownloadSizeAsync(string key) => Start<long>(key, async operation =>
        operation.Complete((await Missing(Needs(key))).Sum(bundle => bundle.Size)));

    public static AssetOperation<bool> DownloadDependenciesAsync(string key) => Start<bool>(key, async operation =>
    {
        await Fetch(Needs(key), operation);
        operation.Complete(true);
    });

    public static AssetOperation<T> LoadAssetAsync<T>(string key)
        where T : class => Start<T>(key, async operation =>
    {
        var bundles = Needs(key);
        await Fetch(bundles, operation);
        TakeIn(bundles);
        if (AssetKinds.Make<T>(_catalog, Store, key) is not { } asset)
        {
            GiveBack(bundles);
            throw new ContentException($"{key} is no {typeof(T).Name}");
        }

        operation.Complete(asset, () => GiveBack(bundles));
    });

    /// <summary>
    /// Puts a scene in the place of the one that runs, unless the client starts over meanwhile. What only the old one needed goes once
    /// the new one stands.
    /// </summary>
    public static AssetOperation<Node> LoadSceneAsync(string key) => LoadSceneAsync(key, Starts.Number);

    /// <summary>Empties the running scene, if it is still the one that the operation loaded.</summary>
    public static void UnloadScene(AssetOperation<Node> operation)
    {
        if (operation.Result is { } scene && scene.Is(App.World.Scenes.Current))
        {
            scene.DestroyChildren();
        }

        operation.Release();
    }

    /// <summary>Checks what earlier runs have downloaded, before anybody waits for it.</summary>
    public static AssetOperation<bool> CheckKept() => Start<bool>("kept content", async operation =>
    {
        await Store.DropDamaged(_catalog.Bundles);
        operation.Complete(true);
    });

    /// <summary>Drops the downloaded files of a key that nothing uses.</summary>
    public static void ClearDependencyCache(string key)
    {
        foreach (var bundle in _catalog.Needs(key).Where(bundle => !InUse.ContainsKey(bundle.Name)))
        {
            Store.Forget(bundle);
        }
    }

    /// <summary>Whether a key leads to an asset of this type.</summary>
    public static bool Locates<T>(string key) => AssetKinds.Locates<T>(_catalog, key);

    public static bool Locates(string key) => AssetKinds.Locates(_catalog, key);

    private static AssetOperation<T> Start<T>(string name, Func<AssetOperation<T>, Task> steps)
    {
        var operation = new AssetOperation<T>(name);
        _ = Follow(operation, steps);
        return operation;
    }

    private static async Task Follow<T>(AssetOperation<T> operation, Func<AssetOperation<T>, Task> steps)
    {
        try
        {
            // An answer as from outside, which a client that loads gets at once.
            await App.World.Work(() => true);
            await steps(operation);
        }
        catch (Exception error)
        {
            operation.Fail(error);
        }
    }

    private static AssetOperation<Node> LoadSceneAsync(string key, int run) => Start<Node>(key, async operation =>
    {
        if (!App.World.Scenes.Has(key))
        {
            throw new ContentException($"nobody has made the scene {key}");
        }

        var bundles = Needs(key);
        await Fetch(bundles, operation);
        TakeIn(bundles);
        while (!bundles.All(bundle => App.World.Art.IsReady(bundle.Name)))
        {
            await App.World.NextFrame();
        }

        var standing = new TaskCompletionSource<Node>();
        Node scene;
        try
        {
            if (Starts.IsStale(run, key))
            {
                throw new ContentException($"{key} would take the place of the first scene");
            }

            App.World.Scenes.Load(key, () => standing.SetResult(App.World.Scenes.Current), standing.SetException);
            scene = await standing.Task;
        }
        catch
        {
            GiveBack(bundles);
            throw;
        }

        var before = _scene;
        _scene = operation;
        operation.Complete(scene, () => GiveBack(bundles));
        before?.Release();
    });

    private static async Task<byte[]> Get(string address)
    {
        const long MostBytes = 16 << 20;
        var call = await App.World.Exchange(new HttpQuestion("GET", new Uri(address)) { MostBytes = MostBytes });
        return call.IsGood ? call.Body ?? [] : throw new ContentException($"{address}: {call.Error}");
    }

    /// <summary>A copy that cannot be written only costs a download at the next start.</summary>
    private static void Save(string file, byte[] json)
    {
        try
        {
            Directory.CreateDirectory(Path.GetDirectoryName(file)!);
            File.WriteAllBytes(file, json);
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            App.World.Log.Warning($"{file} cannot be written: {error.Message}");
        }
    }

    private static bool Matches(byte[] json, string hash) =>
        json.Length > 0 && Convert.ToHexStringLower(System.Security.Cryptography.SHA1.HashData(json)) == hash;

    /// <summary>Screens are built by code, so that one which needs no pictures of its own stands in no catalog.</summary>
    private static IReadOnlyList<CatalogBundle> Needs(string key) =>
        AssetKinds.IsKnown(_catalog, key) ? AssetKinds.Needs(_catalog, key) : throw new ContentException($"no catalog holds the key {key}");

    private static async Task<IEnumerable<CatalogBundle>> Missing(IEnumerable<CatalogBundle> bundles)
    {
        await Store.DropDamaged(bundles);
        return bundles.Where(bundle => !Store.IsHere(bundle));
    }

    private static async Task Fetch(IEnumerable<CatalogBundle> bundles, AssetOperation operation)
    {
        var downloads = (await Missing(bundles)).Select(bundle => Store.Fetch(bundle, _root)).ToArray();
        float size = downloads.Sum(download => download.Bundle.Size);
        operation.Watch(() => size == 0 ? 1 : downloads.Sum(download => download.ReceivedBytes) / size);
        foreach (var download in downloads)
        {
            await download.Finished;
        }
    }

    private static void TakeIn(IEnumerable<CatalogBundle> bundles)
    {
        var taken = new List<CatalogBundle>();
        foreach (var bundle in bundles)
        {
            try
            {
                new Bundle(bundle.Name, Store.Find(bundle) ?? throw new ContentException($"{bundle.File} has gone from the cache")).Load(App.World);
            }
            catch
            {
                // The next try fetches it anew.
                Store.Forget(bundle);
                GiveBack(taken);
                throw;
            }

            InUse[bundle.Name] = InUse.GetValueOrDefault(bundle.Name) + 1;
            taken.Add(bundle);
        }
    }

    /// <summary>What several keys share stays; what one key alone needs, such as a machine's own art, goes with its last user.</summary>
    private static void GiveBack(IEnumerable<CatalogBundle> bundles)
    {
        foreach (var bundle in bundles)
        {
            int left = InUse[bundle.Name] - 1;
            if (left > 0 || _catalog.IsShared(bundle))
            {
                InUse[bundle.Name] = left;
                continue;
            }

            InUse.Remove(bundle.Name);
            new Bundle(bundle.Name, "").Unload(App.World);
        }
    }
}
