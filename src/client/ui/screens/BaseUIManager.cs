using System.Numerics;

namespace Kavora.Client;

/// <summary>Loads, shows and removes one feature screen. A new one is made for each opening.</summary>
public abstract class BaseUIManager(UIControlSystem system) : BaseScript
{
    protected UIControl mUiType;
    protected IReadOnlyDictionary<string, object?>? mArgs;

    private PopupInfo? _maskInfo;

    /// <summary>None until the screen is there, and again when it is removed.</summary>
    public PopupInfo? PopupInfo { get; protected set; }

    public UIControlSystem UISystem { get; } = system;

    /// <summary>While the screen is open, queued popups wait.</summary>
    public virtual bool PendingOtherUI => true;

    /// <summary>The screen holds back queued popups now. The control system sets this, the first removal takes it back.</summary>
    public bool IsMarkedShowing { get; set; }

    /// <summary>Called at most once for each opening.</summary>
    protected Action? OnComplete { get; set; }

    /// <summary>Nothing is lost when the player does not wait until the screen is there. Behind all others he signs in anew.</summary>
    protected virtual bool MayBeCalledOff => false;

    public abstract string GetAddressableKey();

    /// <summary>Names the popup layer that the screen goes to.</summary>
    public abstract string GetSystemLabel();

    public virtual void CallPrefab(UIControl type, IReadOnlyDictionary<string, object?>? args, Action? onComplete)
    {
        mArgs = args;
        CallPrefab(type, onComplete);
    }

    /// <summary>A screen that is in memory is there when the call returns; another one loads behind a mask.</summary>
    public virtual void CallPrefab(UIControl type, Action? onComplete)
    {
        App.World.Log.Info($"[UIControlSystem] {type} CallPrefab");
        mUiType = type;
        OnComplete = onComplete;
        string key = GetAddressableKey();
        if (AddressableSystem.Instance!.CacheExist(key))
        {
            if (GetAsset<Template<Component>>(key) is { } template)
            {
                OnLoad(template);
                return;
            }

            App.World.Log.Error($"[DEBUG] BaseUIManager, AddressableSystem內的Cache是null！需要再重新載入！ type: {type}");
        }

        OpenMask(type.ToString(), true);
        InstantiateAsync();
    }

    public void InstantiateAsync()
    {
        var task = LoadTemplate();
        UISystem.Remember(GetAddressableKey(), task.AssetHandleKey);
        task.OnComplete(OnLoad).Immediately();
    }

    /// <summary>Brings the screen into memory without showing it.</summary>
    public void PreloadPrefab()
    {
        if (!AddressableSystem.Instance!.CacheExist(GetAddressableKey()))
        {
            var task = LoadTemplate();
            UISystem.Remember(GetAddressableKey(), task.AssetHandleKey);
            task.Immediately();
        }
    }

    /// <summary>Places the screen, unless it was closed while it loaded.</summary>
    public virtual void OnLoad(Template<Component> template)
    {
        if (mIsDestroy)
        {
            return;
        }

        App.World.Log.Info($"[UIControlSystem] {mUiType} OnInstantiate ...");
        PopupInfo = GameTool.NewPopup(GetSystemLabel(), "BaseUIManager, OnLoad, prefab: " + GetAddressableKey(), template);
        if (PopupInfo?.SceneObject is not { Destroyed: false } screen)
        {
            App.World.Log.Error($"[UIControlSystem] {mUiType} got no popup: the popup layers are not there");
            CloseMask();
            return;
        }

        screen.Scale = Vector2.One;
        screen.Angle = 0;
        Sort(screen);
        if (screen.Get<BaseUI>() is { } view)
        {
            view.mUiType = mUiType;
        }

        OnInstantiate(screen);
        if (InvokeComplete())
        {
            TellComplete();
        }

        CloseMask();
    }

    /// <summary>Removes the screen, also one that has not appeared: it no longer holds back the others.</summary>
    public virtual void RemovePrefab()
    {
        if (IsMarkedShowing)
        {
            IsMarkedShowing = false;
            PopupManager.GetInstance().OnDismissUI(GetType().Name);
        }

        if (PopupInfo is { } info)
        {
            PopupInfo = null;
            GameTool.ClosePopup(info, ClosePopupMethodType.Destroy);
        }
    }

    /// <summary>One step a frame while the screen is open.</summary>
    public void Update()
    {
    }

    public void OpenMask(string callerName, bool hollow)
    {
        if (_maskInfo is null)
        {
            _maskInfo = GameTool.NewMask(callerName, hollow);
            if (MayBeCalledOff && OnComplete is null)
            {
                MaskUIManager.Of(_maskInfo)?.GiveUp = () => UISystem.CloseUI(mUiType);
            }
        }
    }

    public void CloseMask()
    {
        if (_maskInfo is { } mask)
        {
            _maskInfo = null;
            ActionRecordCenter.SendRecord(12, 20, "BaseUIManager.CloseMask");
            GameTool.DestroyMask(mask);
        }
    }

    /// <summary>The screen's own set-up.</summary>
    protected virtual void OnInstantiate(Node screen)
    {
    }

    /// <summary>Whether the opener is told at once; who answers no calls <see cref="TellComplete"/> after its own steps.</summary>
    protected virtual bool InvokeComplete() => true;

    protected void TellComplete()
    {
        var tell = OnComplete;
        OnComplete = null;
        tell?.Invoke();
    }

    protected override void OnDestroy() => CloseMask();

    private AddressableTask<Template<Component>> LoadTemplate() =>
        AddressableSystem.Instance!.LoadAsset<Template<Component>>(GetAddressableKey()).MemoryCache(true);

    private void Sort(Node screen)
    {
        if (mArgs.GetString("Layer", null) is { Length: > 0 } layer)
        {
            screen.Layer = SortingLayer.Of(layer);
            screen.Order = mArgs.GetInt("LayerOrder", 0);
        }
    }
}
