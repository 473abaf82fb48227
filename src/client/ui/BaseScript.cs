/*
 * Ties asset loads and server replies to the life of one object. LoadAsset registers a single
 * AssetListener under each key, and that listener takes itself off once the asset is there.
 * Replies reach OnNetworkResponse, which picks the listener by command. Destroy raises mIsDestroy,
 * detaches from both systems and calls OnDestroy last.
 */
namespace Kavora.Client;

/// <summary>A plain object that loads assets by key and listens to the server's replies; both end with <see cref="Destroy"/>.</summary>
public class BaseScript
{
    /// <summary>
    /// Keys still waited for: LoadAsset adds them, a loaded asset removes its own, and
    /// DestroyAssetSystem unregisters the rest.
    /// </summary>
    private readonly HashSet<string> _listenAssets = [];
    private readonly Dictionary<Ts.EnumRequestCmd, NetworkManager.cbOnMessage> _listenCommands = [];
    /// <summary>
    /// Looked up once, in the constructor. While it is null, ListenCommand only stores the listener
    /// and registers nothing.
    /// </summary>
    private readonly NetworkManager? _networkManager;
    private AddressableSystem? _addressableSystem = AddressableSystem.Instance;
    private AssetListener? _assetListener;

    public BaseScript()
    {
        _assetListener = new AssetListener(this);
        if (GameManager.Instance.Exists())
        {
            _networkManager = GameManager.Instance.GetNetworkManager();
        }
    }

    public bool mIsDestroy { get; private set; }

    /// <summary>The caller adds its callbacks to the task and starts it.</summary>
    public AddressableTask<T> LoadAsset<T>(string key)
        where T : class
    {
        if (!_addressableSystem.Exists() || _assetListener is null)
        {
            throw new InvalidOperationException($"{GetType().Name} cannot load '{key}': it is destroyed, or the asset system is not there");
        }

        // Registered before the system is asked for the asset, so that a result reported within
        // that call is heard too.
        _listenAssets.Add(key);
        _addressableSystem.AddListener(key, _assetListener);
        return _addressableSystem.LoadAsset<T>(key);
    }

    /// <summary>What the asset system keeps in memory under the key, if it is one of these.</summary>
    public T? GetAsset<T>(string key)
        where T : class => _addressableSystem.Exists() ? _addressableSystem.Cache(key) as T : null;

    /// <summary>Listens to a command. There is one listener for each; a later one takes its place.</summary>
    public void ListenCommand(Ts.EnumRequestCmd command, NetworkManager.cbOnMessage listener)
    {
        // The manager is given OnNetworkResponse only for a command that is new here; a later
        // listener just replaces the entry in the dictionary.
        bool isNew = !_listenCommands.ContainsKey(command);
        _listenCommands[command] = listener;
        if (isNew && _networkManager.Exists())
        {
            _networkManager.AddEventListener(command, OnNetworkResponse);
        }
    }

    public void UnlistenCommand(Ts.EnumRequestCmd command)
    {
        _listenCommands.Remove(command);
        if (_networkManager.Exists())
        {
            _networkManager.RemoveEventListener(command, OnNetworkResponse);
        }
    }

    /// <summary>
    /// Replies whose command has no entry are dropped.
    /// </summary>
    public void OnNetworkResponse(RequestResultInfo requestResultInfo)
    {
        if (_listenCommands.TryGetValue((Ts.EnumRequestCmd)requestResultInfo.OldResponseCmdInt, out var listener))
        {
            listener(requestResultInfo);
        }
    }

    /// <summary>
    /// A second call does nothing. The flag goes up before the teardown, so the asset listener
    /// passes on nothing that arrives meanwhile.
    /// </summary>
    public void Destroy()
    {
        if (mIsDestroy)
        {
            return;
        }

        mIsDestroy = true;
        DestroyAssetSystem();
        DestroyNetworkSystem();
        OnDestroy();
    }

    /// <summary>
    /// Can be called alone, and again: the listener is gone by then. Afterwards LoadAsset throws
    /// and GetAsset gives null.
    /// </summary>
    public void DestroyAssetSystem()
    {
        if (_assetListener is { } listener)
        {
            if (_addressableSystem.Exists())
            {
                foreach (string key in _listenAssets)
                {
                    _addressableSystem.RemoveListener(key, listener);
                }
            }

            listener.Destroy();
            _assetListener = null;
        }

        _listenAssets.Clear();
        _addressableSystem = null;
    }

    /// <summary>
    /// The entries are cleared only after the loop, which walks the dictionary's own keys.
    /// </summary>
    public void DestroyNetworkSystem()
    {
        if (_networkManager.Exists())
        {
            foreach (var command in _listenCommands.Keys)
            {
                _networkManager.RemoveEventListener(command, OnNetworkResponse);
            }
        }

        _listenCommands.Clear();
    }

    protected virtual void OnAssetLoaded(string key, object? asset)
    {
    }

    protected virtual void OnProgress(string key, float progress)
    {
    }

    /// <summary>Last step of <see cref="Destroy"/>.</summary>
    protected virtual void OnDestroy()
    {
    }

    /// <summary>Passes on to its owner what is heard of asset keys, once for each key.</summary>
    public sealed class AssetListener(BaseScript owner) : IListener
    {
        /// <summary>
        /// Null once destroyed, so a listener that somebody still holds no longer leads to its
        /// owner.
        /// </summary>
        private BaseScript? _baseScript = owner;

        public void OnProgress(string key, float progress)
        {
            if (_baseScript is { mIsDestroy: false } script)
            {
                script.OnProgress(key, progress);
            }
        }

        public void OnAssetLoaded(string key, object? o)
        {
            if (_baseScript is { mIsDestroy: false } script)
            {
                // The key is forgotten and the listener taken off before the hook runs. An
                // override can therefore load the same key again without its new registration
                // being removed afterwards.
                script._listenAssets.Remove(key);
                if (script._addressableSystem.Exists())
                {
                    script._addressableSystem.RemoveListener(key, this);
                }

                script.OnAssetLoaded(key, o);
            }
        }

        public void OnDownloadCompleted(string key)
        {
        }

        public void Destroy() => _baseScript = null;
    }
}
