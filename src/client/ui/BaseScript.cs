namespace Kavora.Client;

/// <summary>A plain object that loads assets by key and listens to the server's replies; both end with <see cref="Destroy"/>.</summary>
public class BaseScript
{
    private readonly HashSet<string> mListenAssets = [];
    private readonly Dictionary<Ts.EnumRequestCmd, NetworkManager.cbOnMessage> mListenCommands = [];
    private readonly NetworkManager? mNetworkManager;
    private AddressableSystem? mAddressableSystem = AddressableSystem.Instance;
    private AssetListener? mAssetListener;

    public BaseScript()
    {
        mAssetListener = new AssetListener(this);
        if (GameManager.Instance.Exists())
        {
            mNetworkManager = GameManager.Instance.GetNetworkManager();
        }
    }

    public bool mIsDestroy { get; private set; }

    /// <summary>The caller adds its callbacks to the task and starts it.</summary>
    public AddressableTask<T> LoadAsset<T>(string key)
        where T : class
    {
        if (!mAddressableSystem.Exists() || mAssetListener is null)
        {
            throw new InvalidOperationException($"{GetType().Name} cannot load '{key}': it is destroyed, or the asset system is not there");
        }

        mListenAssets.Add(key);
        mAddressableSystem.AddListener(key, mAssetListener);
        return mAddressableSystem.LoadAsset<T>(key);
    }

    /// <summary>What the asset system keeps in memory under the key, if it is one of these.</summary>
    public T? GetAsset<T>(string key)
        where T : class => mAddressableSystem.Exists() ? mAddressableSystem.Cache(key) as T : null;

    /// <summary>One listener a command; a later one takes its place.</summary>
    public void ListenCommand(Ts.EnumRequestCmd command, NetworkManager.cbOnMessage listener)
    {
        bool isNew = !mListenCommands.ContainsKey(command);
        mListenCommands[command] = listener;
        if (isNew && mNetworkManager.Exists())
        {
            mNetworkManager.AddEventListener(command, OnNetworkResponse);
        }
    }

    public void UnlistenCommand(Ts.EnumRequestCmd command)
    {
        mListenCommands.Remove(command);
        if (mNetworkManager.Exists())
        {
            mNetworkManager.RemoveEventListener(command, OnNetworkResponse);
        }
    }

    public void OnNetworkResponse(RequestResultInfo requestResultInfo)
    {
        if (mListenCommands.TryGetValue((Ts.EnumRequestCmd)requestResultInfo.OldResponseCmdInt, out var listener))
        {
            listener(requestResultInfo);
        }
    }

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

    public void DestroyAssetSystem()
    {
        if (mAssetListener is { } listener)
        {
            if (mAddressableSystem.Exists())
            {
                foreach (string key in mListenAssets)
                {
                    mAddressableSystem.RemoveListener(key, listener);
                }
            }

            listener.Destroy();
            mAssetListener = null;
        }

        mListenAssets.Clear();
        mAddressableSystem = null;
    }

    public void DestroyNetworkSystem()
    {
        if (mNetworkManager.Exists())
        {
            foreach (var command in mListenCommands.Keys)
            {
                mNetworkManager.RemoveEventListener(command, OnNetworkResponse);
            }
        }

        mListenCommands.Clear();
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

    /// <summary>Hears of each key once.</summary>
    public sealed class AssetListener(BaseScript owner) : IListener
    {
        private BaseScript? mBaseScript = owner;

        public void OnProgress(string key, float progress)
        {
            if (mBaseScript is { mIsDestroy: false } script)
            {
                script.OnProgress(key, progress);
            }
        }

        public void OnAssetLoaded(string key, object? o)
        {
            if (mBaseScript is { mIsDestroy: false } script)
            {
                script.mListenAssets.Remove(key);
                if (script.mAddressableSystem.Exists())
                {
                    script.mAddressableSystem.RemoveListener(key, this);
                }

                script.OnAssetLoaded(key, o);
            }
        }

        public void OnDownloadCompleted(string key)
        {
        }

        public void Destroy() => mBaseScript = null;
    }
}
