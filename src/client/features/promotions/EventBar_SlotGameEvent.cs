/*
 * Keeps one entry per icon in _events, keyed by the name of the icon's template. Refresh fills the
 * entries from the stamp setting, the event list and the cash back, then EnqueueLoading fetches
 * each template, from the cache or by a load that answers through OnAssetLoaded. Add copies the
 * template into the row and LineUp spreads the icons. Notifications later add or remove single
 * entries. An entry has to be in _events before its template arrives, or no icon is made.
 */
using System.Numerics;

namespace Kavora.Client;

/// <summary>The row of icons of running events in a machine, each made from its own template, as high as the row.</summary>
public partial class EventBar_SlotGameEvent(Node node) : Component(node), IListener
{
    private const string SLOT_GAME_ITEM = "SlotGameItem_";
    private const string EventPrefix = "SlotGameEvent_";
    private const string StampIcon = "MiniStamp_Panel";
    private const string CashBackIcon = SLOT_GAME_ITEM + "CashBack";

    private readonly Dictionary<string, EventIconInGame> _events = [];
    /// <summary>
    /// Handles of the loads begun here. They are released when the row is destroyed, not when an
    /// icon goes.
    /// </summary>
    private readonly List<int> _assetHandleKeys = [];
    private bool _stampsNotifications;
    private bool _isDestroy;

    /// <summary>
    /// Counts as on while there is no GameManager. The stamp icon stands in the row only while this
    /// is false.
    /// </summary>
    private static bool StampsAreOn => GameManager.Instance is not { StampsNotifications: false };

    /// <summary>
    /// Falls back to 0 without level data, and then just the events with SlotID 0 match in IsHere.
    /// </summary>
    private static int CurrentGame => GameData.Instance.GetGameLevelDataManager().CurrentGameLevelData?.GameID ?? 0;

    public static bool HasNoIcon(Ss.Event row) => row.Type is "Level_EXP_X2" or "Level_Reward_X2";

    public void Refresh()
    {
        RemoveAll();
        if (!_stampsNotifications)
        {
            AddEntry(StampIcon, -1);
        }

        long now = ServerClock.Now;
        foreach (var row in PlayerData.Instance.EventList?.EventList_?.List ?? [])
        {
            // The start belongs to the event and the end does not: with Start 100 and End 200 it
            // shows from 100 up to 199.
            if (IsShown(row) && now >= row.Start && now < row.End)
            {
                AddEntry(EventPrefix + row.Type, row.End);
            }
        }

        if (CashBackItemManager.Instance().GetNowCashBackInfo() is { } item)
        {
            AddEntry(CashBackIcon, (long)item.BackExpireTime);
        }

        foreach (string key in _events.Keys.ToArray())
        {
            EnqueueLoading(key);
        }
    }

    /// <summary>A cause whose screen nobody has built shows no icon.</summary>
    public void EnqueueLoading(string key)
    {
        if (!World.Scenes.Has(key))
        {
            return;
        }

        var assets = AddressableSystem.Instance!;
        // A cached template is handed over at once, without a listener or a new handle.
        if (assets.TryGetCache(key, out object? cached))
        {
            OnAssetLoaded(key, cached);
            return;
        }

        // Listening starts before the load does, so that an answer that comes at once is not
        // missed.
        assets.AddListener(key, this);
        var task = assets.LoadAsset<Template<Component>>(key).MemoryCache(true);
        _assetHandleKeys.Add(task.AssetHandleKey);
        task.Immediately();
    }

    public void Add(string key, object? loaded)
    {
        // The entry may have been removed during the load, or may have its icon already. Either
        // way no second or stray icon is made.
        if (loaded is Template<Component> template && _events.TryGetValue(key, out var entry) && !entry.Icon.Exists())
        {
            entry.Icon = template.Copy(Node).Node;
            LineUp();
        }
    }

    public void Remove(string key)
    {
        // Ends the wait for a template still loading, so that it does not call back for an entry
        // that is gone.
        StopListening(key);
        if (_events.Remove(key, out var entry) && entry.Icon.Exists())
        {
            // LineUp counts the node's children right afterwards, so the icon has to be gone by
            // then.
            entry.Icon.DestroyNow();
            LineUp();
        }
    }

    public void RemoveAll()
    {
        // Remove changes the dictionary, so the loop walks a copy of the keys.
        foreach (string key in _events.Keys.ToArray())
        {
            Remove(key);
        }
    }

    public void OnProgress(string key, float progress)
    {
    }

    /// <summary>An entry that went while its template was loading gets no icon.</summary>
    public void OnAssetLoaded(string key, object? asset)
    {
        if (!_isDestroy)
        {
            StopListening(key);
            Add(key, asset);
        }
    }

    public void OnDownloadCompleted(string key)
    {
    }

    protected override void OnFirstFrame()
    {
        NotificationCenter.AddListener(StampEventKey.STAMPS_NOTIFICATIONS_CHANGED, OnToggleStampsNotifications);
        NotificationCenter.AddListener("CashBack", OnCashBackItemActive);
        // Refresh reads this field to decide on the stamp icon, so it is set first.
        _stampsNotifications = StampsAreOn;
        Refresh();
        NotificationCenter.AddListener(NotificationCenter.EVENT_ACTIVE, OnEventActive);
        NotificationCenter.AddListener(NotificationCenter.EVENT_CLOSED, OnEventClosed);
    }

    protected override void OnDestroyed()
    {
        _isDestroy = true;
        NotificationCenter.RemoveListener(StampEventKey.STAMPS_NOTIFICATIONS_CHANGED, OnToggleStampsNotifications);
        NotificationCenter.RemoveListener("CashBack", OnCashBackItemActive);
        NotificationCenter.RemoveListener(NotificationCenter.EVENT_ACTIVE, OnEventActive);
        NotificationCenter.RemoveListener(NotificationCenter.EVENT_CLOSED, OnEventClosed);
        if (AddressableSystem.Instance is { Destroyed: false } assets)
        {
            _assetHandleKeys.ForEach(assets.ReleaseHandle);
        }

        foreach (string key in _events.Keys)
        {
            StopListening(key);
        }
    }

    /// <summary>Many icons are smaller; their bubbles are not.</summary>
    private void LineUp()
    {
        var icons = Node.Children;
        float step = Node.SizeDelta.Y * 1.1f;
        // Shrinks the icons once they no longer fit. A row 440 wide and 50 high has a step of 55;
        // 10 icons need 550, so the scale is 0.8 and the centres run from -198 to 198. Up to 8
        // icons keep scale 1.
        float scale = Math.Min(1, Node.SizeDelta.X / (icons.Count * step));
        for (int i = 0; i < icons.Count; i++)
        {
            icons[i].Position = new Vector2((i + .5f - icons.Count / 2f) * step * scale, 0);
            icons[i].Scale = new Vector2(scale);
            // The bubble is scaled along with its icon, so its own scales are divided by the
            // icon's: at 0.8 they become 1.25 and 1.5.
            if (icons[i].Find<CashBackInGameHint>() is { } hint)
            {
                (hint.SHOW_SCALE, hint.BIG_SCALE) = (new Vector3(1 / scale), new Vector3(1.2f / scale));
            }
        }
    }

    private static bool IsHere(Ss.Event row) => (row.SlotID == 0 || row.SlotID == CurrentGame) && !HasNoIcon(row);

    /// <summary>No day lifts the highest VIP level.</summary>
    private static bool IsShown(Ss.Event row) => IsHere(row) && !(row.Type == "VipUp" && PlayerData.Instance.vipInfo?.Lv == VipPanelMgr.TopLevel);

    private void StopListening(string key) => AddressableSystem.Instance?.RemoveListener(key, this);

    /// <summary>
    /// The first entry under a key stays. A second event of the same type adds nothing, and the
    /// result tells Show not to load again.
    /// </summary>
    private bool AddEntry(string key, long endTime) => _events.TryAdd(key, new EventIconInGame(key, endTime));

    private void Show(string key, long endTime)
    {
        if (AddEntry(key, endTime))
        {
            EnqueueLoading(key);
        }
    }

    private void OnEventActive(object? payload)
    {
        if (payload is Ss.Event row && IsShown(row))
        {
            Show(EventPrefix + row.Type, row.End);
        }
    }

    private void OnEventClosed(object? payload)
    {
        // Asks IsHere and not IsShown: a player who has meanwhile reached the highest VIP level
        // must still lose the VipUp icon.
        if (payload is Ss.Event row && IsHere(row))
        {
            Remove(EventPrefix + row.Type);
        }
    }

    private void OnToggleStampsNotifications()
    {
        _stampsNotifications = StampsAreOn;
        if (_stampsNotifications)
        {
            Remove(StampIcon);
        }
        else
        {
            Show(StampIcon, -1);
        }
    }

    private void OnCashBackItemActive() => Show(CashBackIcon, CashBackItemManager.Instance().GetCashBackBackExpireTime());

    /// <summary>The icon is there once its template has been loaded. An end of -1 stands for none.</summary>
    private sealed class EventIconInGame(string addressableKey, long endTime)
    {
        public string AddressableKey { get; } = addressableKey;

        public long EndTime { get; } = endTime;

        public Node? Icon { get; set; }
    }
}
