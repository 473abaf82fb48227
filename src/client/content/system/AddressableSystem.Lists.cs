/*
 * Starts loads that report through callbacks. A single asset goes through LoadListed, which asks
 * the catalog first and returns null for an unknown key, then through Load, which attaches the
 * callbacks; LoadAllSpriteFromAtlas enters at Load directly. Lists go to LoadListOfAsset, which
 * makes one task for each key under a common owner key and returns that key instead of the tasks.
 * Both paths end in Begin, which starts the task at once or schedules it.
 */
namespace Kavora.Client;

/// <summary>Loaders with plain signatures, for the scripts.</summary>
public sealed partial class AddressableSystem
{
    public AddressableTask? LoadAnimatorController_JS(
        string key, Action<ClipSet>? onSuccess, Action<float>? onReceiveProgress, Action? onFail, bool immediate) =>
        LoadListed("Prefab", key, onSuccess, onReceiveProgress, onFail, immediate);

    public AddressableTask? LoadTextAsset_JS(string key, Action<string>? onSuccess, Action<float>? onReceiveProgress, Action? onFail, bool immediate) =>
        LoadListed("Prefab", key, onSuccess, onReceiveProgress, onFail, immediate);

    public AddressableTask? LoadSprite_JS(string key, Action<Picture>? onSuccess, Action<float>? onReceiveProgress, Action? onFail, bool immediate) =>
        LoadListed("Sprite", key, onSuccess, onReceiveProgress, onFail, immediate);

    public AddressableTask? LoadAudioClip_JS(string key, Action<Sound>? onSuccess, Action<float>? onReceiveProgress, Action? onFail, bool immediate) =>
        LoadListed("AudioClip", key, onSuccess, onReceiveProgress, onFail, immediate);

    /// <summary>
    /// Looked up as a ClipSet, just as an animator controller is; only the kind in the log differs.
    /// </summary>
    public AddressableTask? LoadSkeletonData_JS(string key, Action<ClipSet>? onSuccess, Action<float>? onReceiveProgress, Action? onFail, bool immediate) =>
        LoadListed("SkeletonDataAsset", key, onSuccess, onReceiveProgress, onFail, immediate);

    public AddressableTask? LoadMaterial_JS(string key, Action<Material>? onSuccess, Action<float>? onReceiveProgress, Action? onFail, bool immediate) =>
        LoadListed("Material", key, onSuccess, onReceiveProgress, onFail, immediate);

    /// <summary>All pictures of an atlas.</summary>
    public AddressableTask LoadAllSpriteFromAtlas(
        string atlasName, Action<Picture[]>? onSuccess, Action<float>? onReceiveProgress, Action? onFail, bool immediate) =>
        Load(atlasName, onSuccess, onReceiveProgress, onFail, immediate);

    public int LoadSpriteList_JS(
        List<string> keys,
        Action<int, Picture>? onEachComplete,
        Action? onComplete,
        Action<float>? onReceiveProgress,
        Action<int>? onEachFail,
        bool immediate) =>
        LoadListOfAsset([.. keys], onEachComplete, onComplete, onReceiveProgress, onEachFail, immediate);

    public int LoadSceneObjectList_JS(
        List<string> keys,
        Action<int, Template<Component>>? onEachComplete,
        Action? onComplete,
        Action<float>? onReceiveProgress,
        Action<int>? onEachFail,
        bool immediate) =>
        LoadListOfAsset([.. keys], onEachComplete, onComplete, onReceiveProgress, onEachFail, immediate);

    public int LoadAudioClipList_JS(
        List<string> keys,
        Action<int, Sound>? onEachComplete,
        Action? onComplete,
        Action<float>? onReceiveProgress,
        Action<int>? onEachFail,
        bool immediate) =>
        LoadListOfAsset([.. keys], onEachComplete, onComplete, onReceiveProgress, onEachFail, immediate);

    /// <summary>
    /// Builds one key for each picture: the atlas "icons" and the name "coin" give "icons[coin]".
    /// The index in the callbacks is the position in spriteName.
    /// </summary>
    public int LoadListOfSpriteFromAtlas_JS(
        string spriteAtlasName,
        string[] spriteName,
        Action<int, Picture>? onEachComplete,
        Action? onComplete,
        Action<float>? onReceiveProgress,
        Action<int>? onEachFail,
        bool immediate) =>
        LoadListOfAsset([.. spriteName.Select(name => $"{spriteAtlasName}[{name}]")], onEachComplete, onComplete, onReceiveProgress, onEachFail, immediate);

    /// <summary>Loads several assets under one owner key, which comes back.</summary>
    public int LoadListOfAsset<T>(
        string[] keys, Action<int, T>? onEachComplete, Action? onComplete, Action<float>? onReceiveProgress, Action<int>? onEachFail, bool immediate)
        where T : class
    {
        int owner = _nextAssetHandleKey++;
        // Without tasks nobody would call CountOne, so completion is reported here. The callback
        // runs before the caller has the owner key, and an empty list uses up a key too.
        if (keys.Length == 0)
        {
            onComplete?.Invoke();
            return owner;
        }

        float total = 0;
        float current = 0;
        int finished = 0;
        for (int i = 0; i < keys.Length; i++)
        {
            // The callbacks run later and would all see the same loop variable, which ends at
            // keys.Length. The copy gives each its own position, which also tells equal keys
            // apart.
            int index = i;
            var task = LoadAsset<T>(keys[i])
                .OnReceiveProgress(progress =>
                {
                    // With four keys, a total of 0.25 and a progress of 0.5 give 0.25 + 0.5 / 4 =
                    // 0.375.
                    current = total + progress / keys.Length;
                    onReceiveProgress?.Invoke(current);
                })
                .OnComplete(asset =>
                {
                    onEachComplete?.Invoke(index, asset);
                    total = current;
                    CountOne();
                })
                .OnFail(() =>
                {
                    onEachFail?.Invoke(index);
                    // A failure counts as finished too, so onComplete means that every asset has
                    // ended, not that every one has loaded.
                    CountOne();
                });
            // Set before Begin, so that the task already carries its owner when it starts.
            task.AssetHandleKey = owner;
            Begin(task, immediate);
        }

        return owner;

        void CountOne()
        {
            // Counts first and compares then: with three keys the third report, good or bad, calls
            // onComplete. This relies on each task reporting either completion or failure, and
            // only once.
            if (++finished == keys.Length)
            {
                onComplete?.Invoke();
            }
        }
    }

    /// <summary>
    /// The type of onSuccess settles T and with it the catalog check; kind is only a word for the
    /// log.
    /// </summary>
    private AddressableTask? LoadListed<T>(string kind, string key, Action<T>? onSuccess, Action<float>? onReceiveProgress, Action? onFail, bool immediate)
        where T : class
    {
        if (CheckExistOnCatalog<T>(key))
        {
            return Load(key, onSuccess, onReceiveProgress, onFail, immediate);
        }

        // No task is made and onFail is not called, so the null result is what tells the caller.
        World.Log.Error($"[Addressable] {kind} 不在總表上，key = {key}");
        return null;
    }

    private AddressableTask Load<T>(string key, Action<T>? onSuccess, Action<float>? onReceiveProgress, Action? onFail, bool immediate)
        where T : class
    {
        // Callbacks are attached before the task begins, so that none can miss an early report.
        var task = LoadAsset<T>(key).OnComplete(onSuccess).OnFail(onFail).OnReceiveProgress(onReceiveProgress);
        Begin(task, immediate);
        return task;
    }

    private static void Begin<T>(AddressableTask<T> task, bool immediate)
        where T : class
    {
        if (immediate)
        {
            task.Immediately();
        }
        else
        {
            task.ScheduleTask();
        }
    }
}
