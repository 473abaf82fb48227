namespace Kavora.Client;

/// <summary>Opens and closes the feature screens by identifier, each at most once at a time.</summary>
public partial class UIControlSystem
{
    private readonly Dictionary<UIControl, BaseUIManager> _dictBaseUIManager = [];

    /// <summary>What the screens have brought into memory since the last scene came.</summary>
    private readonly HashSet<int> _preloadAddressableHandleKeys = [];
    private readonly HashSet<string> _addressableCacheKeys = [];

    private readonly IReadOnlyDictionary<UIControl, Func<UIControlSystem, BaseUIManager>> _makers;

    /// <summary>The managers whose turn it is in this frame.</summary>
    private readonly List<BaseUIManager> _due = [];

    /// <param name="makers">How the manager of each screen is made.</param>
    public UIControlSystem(IReadOnlyDictionary<UIControl, Func<UIControlSystem, BaseUIManager>> makers)
    {
        _makers = makers;
        Current = this;
        App.World.Scenes.Loaded += OnSceneLoaded;
    }

    /// <summary>The control system of this run.</summary>
    public static UIControlSystem? Current { get; private set; }

    public void CallUI(UIControl type, Action? onComplete = null) => CallUI(type, null, onComplete);

    /// <summary>Opens a screen. One that is shown is refused, one that has not appeared yet is opened anew.</summary>
    public void CallUI(UIControl type, IReadOnlyDictionary<string, object?>? args, Action? onComplete, bool overlayFairy = false, int depth = 100)
    {
        if (overlayFairy)
        {
            App.World.Log.Warning($"[UIControlSystem] Open Overlay Fairy UI : {type}");
        }
        else
        {
            App.World.Log.Info($"<color=yellow>[UIControlSystem] Open UI : {type}</color>");
        }

        if (_dictBaseUIManager.TryGetValue(type, out var before))
        {
            if (before.PopupInfo is not null)
            {
                App.World.Log.Error($"UIControl.{type} 沒有呼叫 CloseUI，或者連續開了兩次");
                return;
            }

            App.World.Log.Warning($"UIControl.{type} 的實體 SceneObject 已經意外的被刪除，譬如切換場景、或者沒有透過 CloseUI 刪除");
            Remove(type, before);
        }

        SendOpenRecord(type);
        if (CreateUIManagerByType(type) is not { } manager)
        {
            App.World.Log.Error($"{type} manager = null");
            return;
        }

        _dictBaseUIManager[type] = manager;
        if (manager.PendingOtherUI)
        {
            manager.IsMarkedShowing = true;
            PopupManager.GetInstance().OnShowUI(manager.GetType().Name);
        }

        manager.CallPrefab(type, args, overlayFairy ? () => CompleteOverlay(manager, onComplete) : onComplete);
    }

    public void CloseUI(UIControl type)
    {
        if (type == UIControl.NONE)
        {
            App.World.Log.Error($"[UIControl] CloseUI, {type} 不合法");
            return;
        }

        App.World.Log.Info($"<color=red>[UIControlSystem] CloseUI {type}</color>");
        if (!_dictBaseUIManager.TryGetValue(type, out var manager))
        {
            return;
        }

        if (type == UIControl.NOTICE_APP_SUGGEST_UPDATE)
        {
            ActionRecordCenter.SendRecord(12, 17, "99");
        }

        Remove(type, manager);
    }

    /// <summary>Closes all screens, the scripts' own ones too.</summary>
    public void CloseUI()
    {
        App.World.Log.Info("<color=red>[UIControlSystem] Close All UI</color>");
        foreach (var (type, manager) in _dictBaseUIManager.ToArray())
        {
            Remove(type, manager);
        }

        try
        {
            ScriptSystem(path => $"require('{path}').GameManagerTS.Instance.GetUIControlSystem().CloseUI()");
        }
        catch (Exception error)
        {
            App.World.Log.Error($"[UIControl] {error}");
        }
    }

    /// <summary>Closes screens that have not appeared yet, and their masks: after a logout they never will.</summary>
    public void CloseLoading()
    {
        foreach (var (type, manager) in _dictBaseUIManager.Where(entry => entry.Value.PopupInfo is null).ToArray())
        {
            Remove(type, manager);
        }
    }

    public void PreloadUI(UIControl type) => (_dictBaseUIManager.GetValueOrDefault(type) ?? CreateUIManagerByType(type))?.PreloadPrefab();

    /// <summary>From the call that opens the screen until it is closed.</summary>
    public bool IsCallUI(UIControl type) => _dictBaseUIManager.ContainsKey(type);

    public BaseUIManager? GetCurrentUIManager(UIControl type)
    {
        if (_dictBaseUIManager.TryGetValue(type, out var manager))
        {
            return manager;
        }

        App.World.Log.Info("目前沒有UIManager");
        return null;
    }

    public T? GetCurrentUIManager<T>(UIControl type)
        where T : class
    {
        var manager = GetCurrentUIManager(type);
        if (manager is not null and not T)
        {
            App.World.Log.Info($"currentUIManager is not this type: {typeof(T).Name}");
        }

        return manager as T;
    }

    /// <summary>One step a frame. Screens may open and close others meanwhile.</summary>
    public void Update()
    {
        _due.Clear();
        _due.AddRange(_dictBaseUIManager.Values);
        foreach (var manager in _due)
        {
            manager.Update();
        }
    }

    /// <summary>Drops what the screens have brought into memory. Open screens stay.</summary>
    public void ReleaseAsset()
    {
        if (AddressableSystem.Instance is { Destroyed: false } assets)
        {
            foreach (string key in _addressableCacheKeys)
            {
                assets.RemoveCache(key);
            }

            foreach (int key in _preloadAddressableHandleKeys)
            {
                assets.ReleaseHandle(key);
            }
        }

        _addressableCacheKeys.Clear();
        _preloadAddressableHandleKeys.Clear();
    }

    /// <summary>Forgets all screens without closing them.</summary>
    public void Release() => _dictBaseUIManager.Clear();

    /// <summary>Leads through the scripts to <see cref="BenefitWindow"/>.</summary>
    public void CallTsBenefit(ulong vipPoint, List<string> packageList, string canvasLayerName, int canvasSortingOrder) =>
        ScriptSystem(path => $"(a, b, c, d) => require('{path}').GameManagerTS.Instance.GetUIControlSystem().CallBenefitForCs(a, b, c, d)", (scripts, text) =>
            scripts.Eval<Action<string, List<string>, string, int>>(text)(vipPoint.ToString(System.Globalization.CultureInfo.InvariantCulture), packageList, canvasLayerName, canvasSortingOrder));

    public void DestroyTsBenefit() => ScriptSystem(path => $"require('{path}').GameManagerTS.Instance.GetUIControlSystem().DestroyBenefitForCs()");

    /// <summary>Brings the content of a screen that has no manager into memory.</summary>
    internal void Bring(string key, Action done)
    {
        var assets = AddressableSystem.Instance!;
        if (assets.CacheExist(key))
        {
            done();
            return;
        }

        var task = assets.LoadAsset<Template<Component>>(key).MemoryCache(true);
        Remember(key, task.AssetHandleKey);
        task.OnComplete(_ => done()).Immediately();
    }

    internal void Remember(string key, int handle)
    {
        _addressableCacheKeys.Add(key);
        _preloadAddressableHandleKeys.Add(handle);
    }

    private BaseUIManager? CreateUIManagerByType(UIControl type) => _makers.GetValueOrDefault(type)?.Invoke(this);

    private static void ScriptSystem(Func<string, string> text, Action<IScriptEnv, string>? run = null)
    {
        if (HotfixManager.JsEnv is { } scripts && HotfixManager.GetPath("GameManagerTS") is { Length: > 0 } path)
        {
            (run ?? (static (scripts, text) => scripts.Eval(text)))(scripts, text(path));
        }
    }

    private static void CompleteOverlay(BaseUIManager manager, Action? onComplete)
    {
        onComplete?.Invoke();
        App.World.Log.Warning("Generate UI Obj", manager.PopupInfo?.SceneObject);
    }

    private void Remove(UIControl type, BaseUIManager manager)
    {
        _dictBaseUIManager.Remove(type);
        manager.RemovePrefab();
        manager.Destroy();
    }

    private void OnSceneLoaded(string scene) => ReleaseAsset();
}
