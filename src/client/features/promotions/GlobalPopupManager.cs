/*
 * Runs the queue of promotions. A reply from the server reaches Take, which stages the rows by
 * happening; Merge then puts them into listAdWaitShow and starts loading their popups. ShowAd
 * moves the first into adCurrentShow and requests its turn from the PopupManager, and
 * OnCurrentClosed drops it and calls ShowAd for the next. At most one promotion of this queue is
 * current at a time. Level-ups branch off in Take and follow their own path, sharing the request,
 * the polling limits and Queue.
 */
using System.Net;

namespace Kavora.Client;

/// <summary>Promotions that wait for their turn: loaded ahead of time, shown one at a time in the order of their numbers.</summary>
public partial class GlobalPopupManager(Node node) : Component(node)
{
    /// <summary>
    /// Time between two looks at a loading popup; 1000 looks of 0.1 seconds give the 100 seconds
    /// named in the log.
    /// </summary>
    private const float LookSeconds = .1f;
    private const int Looks = 1000;

    /// <summary>
    /// Set as soon as a promotion is taken from the queue, even while its popup is loading, and it
    /// blocks ShowAd until it is null again.
    /// </summary>
    public AdInfo? adCurrentShow;
    /// <summary>
    /// Null until the first Merge, then kept in ascending order of AdID. Entries leave it either by
    /// their turn or through Drop.
    /// </summary>
    public List<AdInfo>? listAdWaitShow;
    public List<AdInfo>? listAd_EventType_1;
    /// <summary>
    /// Like the lists up to number 8, a staging place: Stage fills it and Merge empties it within
    /// the same reply.
    /// </summary>
    public List<AdInfo> listAd_EventType_2 = [];
    public List<AdInfo> listAd_EventType_3 = [];
    public List<AdInfo> listAd_EventType_4 = [];
    public List<AdInfo> listAd_EventType_5 = [];
    public List<AdInfo> listAd_EventType_6 = [];
    public List<AdInfo> listAd_EventType_7 = [];
    public List<AdInfo> listAd_EventType_8 = [];
    public List<AdInfo>? listAd_EventType_9;
    public AdInfo? adShowType_9;

    private PauseHold _hold = new();
    private NetworkManager? _networkManager;

    public static GlobalPopupManager? Instance { get; set; }

    /// <summary>The list of level-ups has come since it was last asked for.</summary>
    public bool bReceiveUpdateInfoType9 { get; set; }

    /// <summary>For the scripts alone.</summary>
    public bool bCheckHavePopup { get; set; }

    /// <summary>Asks for the promotions that belong to a happening. Those of a level-up show as soon as they are there.</summary>
    public void UpdateAdEventType(long AdventType, bool bShowImmediately, Gs.PlayerUpdInfo? playerUpdInfo)
    {
        if (GameManager.Instance?.GetNetworkManager() is { Destroyed: false } link)
        {
            // The answer comes through the listener that OnFirstFrame registers for this command,
            // so no callback is passed.
            var request = new Ts.AdvertisementEventType { EventType = AdventType };
            link.SendInterface(HttpInterfaceInfo.ADVERTISEMENT_LIST, request, null, Ts.EnumRequestCmd.CommandSendAdvertisementList);
        }

        if (AdventType == AdvertisementConfig.AD_EVENT_TYPE_9)
        {
            // Lowered before the wait begins, or the list of an earlier level-up would satisfy it
            // at once.
            bReceiveUpdateInfoType9 = false;
            // A second level-up takes over from a wait that is still open, so one list does not
            // set off two showings.
            _waitShowAdImmediately?.Stop();
            _waitShowAdImmediately = Run(WaitShowAdImmediately(playerUpdInfo));
        }
    }

    /// <summary>
    /// A level of -1 stands for unknown and becomes null, which makes ShowAdForType9 use the
    /// player's current level.
    /// </summary>
    public void UpdateAdEventTypeTS(long AdventType, bool bShowImmediately, long playerUpdInfoCurrLv) =>
        UpdateAdEventType(AdventType, bShowImmediately, playerUpdInfoCurrLv == -1 ? null : new Gs.PlayerUpdInfo { CurrLv = playerUpdInfoCurrLv });

    public void ReceiveAdvertisementList(RequestResultInfo result) => ReplyGuard.Take(ClientErrorModuleEnum.GlobalPopupManagerError, "", () =>
    {
        var list = result.Read(Ts.AdvertisementList.Parser);
        World.Log.Info($"advertisementList: {list}");
        // Keeps the latest list of each happening; a newer one replaces it.
        PlayerData.Instance.dictionaryAdvertisementlist[list.AdEventType] = list;
        Take(list);
    });

    public void ReceiveAdvertisementListCallBack(RequestResultInfo result)
    {
        if (result.HttpStatusCode == HttpStatusCode.OK)
        {
            ReceiveAdvertisementList(result);
        }
    }

    /// <summary>Shows the next promotion, unless something else shows: then all that wait are dropped.</summary>
    public void ShowAd()
    {
        // Goes round again just for entries whose loading failed. Each round takes one out of the
        // list, so the loop ends.
        while (true)
        {
            if (PopupManager.GetInstance().NeedPending())
            {
                World.Log.Info("[Advertisement] Banner廣告顯示中，目前設定如果正在顯示Banner廣告，則不再顯示任何 GlobalPopupManager 的廣告，故清空廣告清單");
                ClearWaitList();
                return;
            }

            if (adCurrentShow is { } current)
            {
                World.Log.Info("[Advertisement] 要顯示廣告時判斷到目前仍有廣告顯示中，故不顯示");
                World.Log.Info($"[Advertisement] 顯示中的廣告：{current.PrefabID}");
                return;
            }

            if (listAdWaitShow is not { Count: > 0 } waiting)
            {
                return;
            }

            // The list is sorted, so this is the lowest number. Its popup may still be loading;
            // Show then waits for it.
            var next = waiting[0];
            waiting.RemoveAt(0);
            if (!next.bNoPrefab)
            {
                adCurrentShow = next;
                Show(next);
                return;
            }

            World.Log.Info("[Advertisement] 準備播放的廣告尚未設定Prefab物件，直接播放下一個廣告");
        }
    }

    /// <summary>Ends a run of promotions: a machine was left, or the client starts anew.</summary>
    public void StopWaitAd()
    {
        // The waits end first, so that none opens a window for an entry that is dropped below.
        StopTasks();
        adCurrentShow?.Drop();
        adCurrentShow = null;
        // Requests made before keep the former hold, and the next run begins with a fresh one.
        _hold = new PauseHold();
        ClearWaitList();
    }

    public void ClearWaitList()
    {
        // Dropping matters as much as clearing: it destroys popups already made and keeps those
        // still loading from being made. The current promotion is left alone.
        listAdWaitShow?.ForEach(static ad => ad.Drop());
        listAdWaitShow?.Clear();
    }

    protected override void OnCreated()
    {
        // The first manager stays and a later one destroys its own node. OnDestroyed does not
        // clear Instance, hence the question whether it still exists.
        if (Instance.Exists())
        {
            Node.Destroy();
        }
        else
        {
            Instance = this;
        }
    }

    protected override void OnFirstFrame()
    {
        // Kept in a field so that OnDestroyed takes the listener off the same object it was added
        // to.
        _networkManager = GameManager.Instance?.GetNetworkManager();
        _networkManager?.AddEventListener(Ts.EnumRequestCmd.CommandSendAdvertisementList, ReceiveAdvertisementList);
        NotificationCenter.AddListener(SlotEventKey.SlotLevelUp, OnLevelUp);
        NotificationCenter.AddListener(SlotEventKey.SlotLevelUpBig, OnLevelUp);
    }

    protected override void OnDestroyed()
    {
        NotificationCenter.RemoveListener(SlotEventKey.SlotLevelUp, OnLevelUp);
        NotificationCenter.RemoveListener(SlotEventKey.SlotLevelUpBig, OnLevelUp);
        if (_networkManager.Exists())
        {
            _networkManager.RemoveEventListener(Ts.EnumRequestCmd.CommandSendAdvertisementList, ReceiveAdvertisementList);
        }
    }

    private void Take(Ts.AdvertisementList list)
    {
        switch (list.AdEventType)
        {
            case AdvertisementConfig.AD_EVENT_TYPE_2:
                Stage(list, listAd_EventType_2);
                break;
            case AdvertisementConfig.AD_EVENT_TYPE_3:
                // This happening shows its promotions right away. The other staged ones wait for
                // the next call of ShowAd.
                Stage(list, listAd_EventType_3);
                ShowAd();
                break;
            case AdvertisementConfig.AD_EVENT_TYPE_4:
                Stage(list, listAd_EventType_4);
                break;
            case AdvertisementConfig.AD_EVENT_TYPE_5:
                Stage(list, listAd_EventType_5);
                break;
            case AdvertisementConfig.AD_EVENT_TYPE_6:
                Stage(list, listAd_EventType_6);
                break;
            case AdvertisementConfig.AD_EVENT_TYPE_7:
                Stage(list, listAd_EventType_7);
                break;
            case AdvertisementConfig.AD_EVENT_TYPE_8:
                Stage(list, listAd_EventType_8);
                break;
            case AdvertisementConfig.AD_EVENT_TYPE_9:
                bReceiveUpdateInfoType9 = true;
                TakeLevelUps(list);
                break;
        }
    }

    private void Stage(Ts.AdvertisementList list, List<AdInfo> staging)
    {
        // Rows with a CDTime other than 0 never enter the queue.
        foreach (var row in list.List.Where(static row => row.CDTime == 0))
        {
            if (AdInfo.Exists(row.PrefabID))
            {
                staging.Add(new AdInfo(row));
            }
            else
            {
                Skip(row);
            }
        }

        Merge(staging);
    }

    private void Skip(Ts.Advertisement row) => World.Log.Info($"沒有在總表找到對應的廣告Prefab名稱，跳過廣告：{row.PrefabID}");

    /// <summary>Newer entries take the place of those with their number; what is being shown does not come twice.</summary>
    private void Merge(List<AdInfo> staging)
    {
        listAdWaitShow ??= [];
        // Number and end must both match. The same number with another end counts as a new
        // promotion and is queued.
        if (adCurrentShow is { } current && staging.FindIndex(ad => ad.AdID == current.AdID && ad.EndTime == current.EndTime) is >= 0 and var same)
        {
            World.Log.Info("listAdInfo 內含有和已開啟的廣告相同內容的廣告，刪除該廣告");
            staging.RemoveAt(same);
        }

        long now = ServerClock.Now;
        // Has to run before staging is cleared, because the test reads it. Waiting 3 and 7 with 5
        // and 7 staged drops the old 7 and leaves 3, 5 and the new 7.
        DropWaiting(ad => ad.EndTime < now || staging.Exists(newer => newer.AdID == ad.AdID));
        var added = staging.ToArray();
        staging.Clear();
        listAdWaitShow = [.. listAdWaitShow.Concat(added).OrderBy(static ad => ad.AdID)];
        // The entries that stayed began loading when they were added, so just the new ones start
        // here.
        foreach (var ad in added)
        {
            ad.PreLoadObj();
        }
    }

    private void DropWaiting(Predicate<AdInfo> which)
    {
        // FindAll returns a list of its own, so entries can be removed from the waiting list
        // inside the loop.
        foreach (var ad in listAdWaitShow?.FindAll(which) ?? [])
        {
            ad.Drop();
            listAdWaitShow!.Remove(ad);
        }
    }

    private void Show(AdInfo ad)
    {
        if (ad.adPopupWindow.Exists())
        {
            Open(ad.adPopupWindow);
        }
        else
        {
            World.Log.Info("[Advertisement] 要顯示的廣告 adPopupWindow 物件尚未生成");
            World.Log.Info($"[Advertisement] 要顯示的廣告：{ad.PrefabID}");
            Run(WaitForWindow(ad));
        }
    }

    /// <summary>Opens a popup at its turn; a running machine stands still meanwhile.</summary>
    private static void Queue(AdPopupWindow window, PauseHold hold, string callerName) => PopupManager.GetInstance().Request(new PendingUI
    {
        Show = () =>
        {
            // The turn may come long after the request, when the popup has already been destroyed;
            // false reports that nothing was opened.
            if (!window.Exists())
            {
                return false;
            }

            window.OpenWithoutSound();
            if (RunningGame.IsGaming)
            {
                hold.Take(callerName);
            }

            return true;
        },
    });

    private void Open(AdPopupWindow window)
    {
        // Attached before the request, since the popup may open during it and its close must not
        // be missed.
        window.OnClose += OnCurrentClosed;
        Queue(window, _hold, "GlobalPopupManager, ShowAd()");
    }

    private IEnumerator<Wait> WaitForWindow(AdInfo ad)
    {
        for (int look = 0; look < Looks; look++)
        {
            yield return LookSeconds;
            if (ad.adPopupWindow.Exists())
            {
                Open(ad.adPopupWindow);
                yield break;
            }
        }

        World.Log.Info("等待廣告生成超過100秒，直接刪除目前廣告");
        // Treats the promotion as closed, which frees the turn and brings up the next one.
        OnCurrentClosed();
    }

    private void OnCurrentClosed()
    {
        adCurrentShow?.Drop();
        // Must be null before ShowAd runs, which would otherwise take this promotion for one still
        // showing and return.
        adCurrentShow = null;
        _hold.Release();
        // Promotions can run out while another is open, so they are sorted out before the next is
        // chosen.
        DropWaiting(static ad => ad.EndTime < ServerClock.Now);
        ShowAd();
    }
}
