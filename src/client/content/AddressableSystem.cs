namespace Kavora.Client;

/// <summary>The one entry for content that is asked for by key. It lives as long as the program, and shared tasks run on it.</summary>
public partial class AddressableSystem : Component
{
    private readonly Dictionary<string, object> mMemoryCache = [];
    private readonly Dictionary<string, List<IListener>> mListeners = [];

    public AddressableSystem(Node node)
        : base(node)
    {
    }

    public static AddressableSystem? Instance { get; private set; }

    public AddressableTask<T> LoadAsset<T>(string key)
        where T : class => new(this, key);

    public object? Cache(string key) => mMemoryCache.GetValueOrDefault(key);

    public void AddListener(string? key, IListener listener)
    {
        if (string.IsNullOrEmpty(key))
        {
            return;
        }

        if (!mListeners.TryGetValue(key, out var list))
        {
            mListeners[key] = list = [];
        }

        list.Add(listener);
    }

    public void RemoveListener(string? key, IListener listener)
    {
        if (!string.IsNullOrEmpty(key) && mListeners.TryGetValue(key, out var list))
        {
            list.Remove(listener);
        }
    }

    /// <summary>Loads and downloads that were held back go on.</summary>
    public void Resume()
    {
    }

    public string GetDebugLog() => $"[AddressableSystem]\nmMemoryCache count: {mMemoryCache.Count}\n";

    protected override void OnCreated() => Instance = this;
}
