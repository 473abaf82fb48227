/*
 * Runs one collection at a time. OnManualCollect begins at once, while OnSlotStop asks
 * PopupManager for a turn that arrives in CollectFirst; both lead to Begin, which notes the
 * mission and has the popup loaded. The popup's first frame fetches the mission's number, and the
 * request goes to the server meanwhile. _isCollecting is held from Begin until the popup's OnGone
 * calls End. OnFirstFrame must have run first, as it supplies the network manager, the mission
 * list and the scene key.
 */
namespace Kavora.Client;

/// <summary>
/// The one way on which daily missions are collected: a press in the panel or the end of a round begins it, a popup shows the reward, and
/// the server's answer goes to the popup and to the mission's row.
/// </summary>
public sealed partial class DailyMissionAutoCollectSystem : Component
{
    /// <summary>The name under which the popup's place on the screen is taken while it still loads.</summary>
    private const string Showing = "DailyMissionAutoCollectPopup";

    public AssetDownloader assetDownloader;

    /// <summary>The hint for the next mission; only machines have one.</summary>
    public DailyMissionNextMissionHint? nextMissionHint;

    private readonly string _autoCollectPopupKeyLandscape = DailyMissionAutoCollectPopup.Key;
    private readonly string _autoCollectPopupKeyPortrait = DailyMissionAutoCollectPopup.UprightKey;
    private NetworkManager? _networkManager;
    private readonly PendingUI _turn;
    /// <summary>
    /// Taken from GameData at the start and replaced by each list the server sends, also the one in
    /// a collect answer. While it is null nothing can be collected.
    /// </summary>
    private Ts.MissionDataList? _missionList;
    /// <summary>
    /// Null from Begin until the answer has been taken, which tells OnMissionItemCreated whether
    /// there is anything to pass on.
    /// </summary>
    private DailyMissionRewardInfo? _rewardInfo;
    /// <summary>
    /// A position in _missionList, counted from zero, for the popup and the hint; the ID below is
    /// what the server is asked for. Both keep their values after End, because the hint is shown
    /// when the panel closes.
    /// </summary>
    private int _collectingMissionNum = -1;
    private long _collectingMissionID = -1;
    private string _currentAutoCollectPopupKey = "";
    private bool _isAutoCollect;

    /// <summary>From the trigger until the popup has gone: others wait for their turn.</summary>
    private bool _isCollecting;

    public DailyMissionAutoCollectSystem(Node node)
        : base(node)
    {
        assetDownloader = new AssetDownloader(node);
        // PopupManager calls Show when the turn comes, and CollectFirst answers whether it began
        // anything.
        _turn = new PendingUI { Rank = PopupRank.Reward, Show = CollectFirst };
    }

    public static DailyMissionAutoCollectSystem? Instance { get; private set; }

    /// <summary>
    /// The index of the first mission ready to collect: 2 if only the third is. It is -1 both
    /// without a list and when none is ready, so callers test for &gt;= 0.
    /// </summary>
    private int FirstDone => _missionList?.List.ToList().FindIndex(static mission => mission.Status == Ts.EnumMissionStatus.MissionCollect) ?? -1;

    public int GetCollectingMissionNum() => _collectingMissionNum;

    /// <summary>A round has ended: the first mission that waits is collected at its turn.</summary>
    public void OnSlotStop()
    {
        if (!_isCollecting && FirstDone >= 0)
        {
            // No mission is chosen yet: the list can change before the turn comes, so CollectFirst
            // looks again.
            PopupManager.GetInstance().Request(_turn);
        }
    }

    public void OnManualCollect(object? missionNumObject)
    {
        // The number arrives as an object; anything but an int is ignored, as is a press during a
        // running collection.
        if (missionNumObject is int missionNum && !_isCollecting && _missionList is not null)
        {
            Begin(missionNum, false);
        }
    }

    public void PopupAutoCollect()
    {
        // Removing before adding leaves one subscription, even if the panel has not closed since
        // the last collection.
        NotificationCenter.RemoveListener(DailyMissionEventKey.ON_DAILY_MISSION_PANEL_CLOSED, OnDailyMissionPanelCloseShowNextMissionHint);
        NotificationCenter.AddListener(DailyMissionEventKey.ON_DAILY_MISSION_PANEL_CLOSED, OnDailyMissionPanelCloseShowNextMissionHint);
        if (assetDownloader.IsCompleted)
        {
            OnAutoCollectPopupLoaded();
        }
        else
        {
            // The download began in OnFirstFrame; if it is still running, the collection goes on
            // when it completes.
            assetDownloader.OnDownloadCompleted += OnAutoCollectPopupLoaded;
        }
    }

    public void OnAutoCollectPopupLoaded()
    {
        assetDownloader.OnDownloadCompleted -= OnAutoCollectPopupLoaded;
        // Must be in place before the popup exists, since the popup reports itself on its first
        // frame.
        NotificationCenter.AddListener(DailyMissionEventKey.ON_AUTO_COLLECT_POPUP_CREATED, OnAutoCollectPopupCreatedSendCollectInfo);
        var popupInfo = GameTool.NewPopup(
            "DailyMission", "DailyMissionAutoCollectSystem, OnAutoCollectPopupLoaded()", assetDownloader.GetPrefab(_currentAutoCollectPopupKey));
        if (popupInfo?.SceneObject?.Get<DailyMissionAutoCollectPopup>() is { } popup)
        {
            popup.SetPopupInfo(popupInfo);
            popup.OnGone = End;
        }
        else
        {
            End();
        }

        // Sent even when no popup could be made. End has then already freed the turn, and Take
        // puts the coins straight on the balance.
        SendCollectRequest();
    }

    public void OnAutoCollectPopupCreatedSendCollectInfo()
    {
        NotificationCenter.RemoveListener(DailyMissionEventKey.ON_AUTO_COLLECT_POPUP_CREATED, OnAutoCollectPopupCreatedSendCollectInfo);
        NotificationCenter.Notify(DailyMissionEventKey.SEND_COLLECT_INFO, new DailyMissionCollectInfo(_collectingMissionNum, _isAutoCollect));
    }

    /// <summary>The panel has a new row. One that came after the answer gets it now.</summary>
    public void OnMissionItemCreated(object? missionNumObject)
    {
        // Only a collection that began by itself needs this. The popup dropped its listener at the
        // first result, so the repeat does not reach it.
        if (_isAutoCollect && _rewardInfo is { } reward)
        {
            NotificationCenter.Notify(DailyMissionEventKey.ON_DAILY_MISSION_COLLECTED, reward);
        }
    }

    /// <summary>
    /// A row has the answer now; clearing the flag stops OnMissionItemCreated from sending it again
    /// for further rows.
    /// </summary>
    public void OnMissionItemFetchCollectResponse() => _isAutoCollect = false;

    /// <summary>
    /// If reading throws, the assignment does not happen and the former list stays in use.
    /// </summary>
    public void OnReceiveMissionInfo(RequestResultInfo requestResultInfo) => ReplyGuard.Take(
        ClientErrorModuleEnum.DailyMissionAutoCollectSysmtemError, "OnReceiveMissionInfo: ", () => _missionList = requestResultInfo.Read(Ts.MissionDataList.Parser));

    public void OnDailyMissionPanelCloseShowNextMissionHint()
    {
        NotificationCenter.RemoveListener(DailyMissionEventKey.ON_DAILY_MISSION_PANEL_CLOSED, OnDailyMissionPanelCloseShowNextMissionHint);
        // After mission 0 the hint is for 1. After the last of three, 2 + 1 = 3 is past the end
        // and there is none.
        int next = _collectingMissionNum + 1;
        if (_missionList is not { } missions || next >= missions.List.Count || !RunningGame.IsGaming)
        {
            return;
        }

        if (nextMissionHint.Exists())
        {
            nextMissionHint.ShowNextMissionHint(next, MissionText.Describe(missions.List[next]));
        }

        MissionUIMiniIconManager.Instance?.HideCompleteShowObj();
    }

    protected override void OnCreated() => Instance = this;

    protected override void OnFirstFrame()
    {
        _networkManager = GameManager.Instance?.GetNetworkManager();
        // Returning here leaves the list null and the events unsubscribed, so no collection can
        // begin.
        if (!_networkManager.Exists())
        {
            // A machine that stands alone has no missions.
            return;
        }

        _networkManager.AddEventListener(Ts.EnumRequestCmd.CommandSendMissionList, OnReceiveMissionInfo);
        _missionList = GameData.Instance.MissionDataList;
        _currentAutoCollectPopupKey = GameTool.IsPortrait ? _autoCollectPopupKeyPortrait : _autoCollectPopupKeyLandscape;
        assetDownloader.AddPrefabKey(_currentAutoCollectPopupKey);
        assetDownloader.StartDownload();
        NotificationCenter.AddListener(SlotEventKey.SlotOnMoneyCollected, OnSlotStop);
        NotificationCenter.AddListener(DailyMissionEventKey.ON_MISSION_ITEM_FETCH_COLLECT_RESPONSE, OnMissionItemFetchCollectResponse);
        NotificationCenter.AddListener(DailyMissionEventKey.ON_DAILY_MISSION_MANUAL_COLLECT, OnManualCollect);
        NotificationCenter.AddListener(DailyMissionEventKey.ON_MISSION_ITEM_CREATED, OnMissionItemCreated);
    }

    /// <summary>
    /// Also removes the listeners that only a collection adds, as one may be under way.
    /// </summary>
    protected override void OnDestroyed()
    {
        NotificationCenter.RemoveListener(SlotEventKey.SlotOnMoneyCollected, OnSlotStop);
        NotificationCenter.RemoveListener(DailyMissionEventKey.ON_MISSION_ITEM_FETCH_COLLECT_RESPONSE, OnMissionItemFetchCollectResponse);
        NotificationCenter.RemoveListener(DailyMissionEventKey.ON_DAILY_MISSION_MANUAL_COLLECT, OnManualCollect);
        NotificationCenter.RemoveListener(DailyMissionEventKey.ON_MISSION_ITEM_CREATED, OnMissionItemCreated);
        NotificationCenter.RemoveListener(DailyMissionEventKey.ON_DAILY_MISSION_PANEL_CLOSED, OnDailyMissionPanelCloseShowNextMissionHint);
        NotificationCenter.RemoveListener(DailyMissionEventKey.ON_AUTO_COLLECT_POPUP_CREATED, OnAutoCollectPopupCreatedSendCollectInfo);
        assetDownloader.OnDownloadCompleted -= OnAutoCollectPopupLoaded;
        if (_networkManager.Exists())
        {
            _networkManager.RemoveEventListener(Ts.EnumRequestCmd.CommandSendMissionList, OnReceiveMissionInfo);
            // From now on Land credits an answer that is still on its way, because it sees that
            // this component is destroyed.
            StopListening();
        }

        if (DailyMissionAutoCollectPopup.Instance is { } popup)
        {
            // The popup's own OnDestroyed then credits coins nobody collected and calls End, which
            // releases the place on the screen.
            popup.Node.Destroy();
        }

        Instance = Instance.Is(this) ? null : Instance;
    }

    private bool CollectFirst()
    {
        // Checked anew because time has passed since the request: a press may have begun a
        // collection, the list may have changed, or this component may be gone.
        bool isDue = this.Exists() && !_isCollecting && FirstDone >= 0;
        if (isDue)
        {
            Begin(FirstDone, true);
        }

        return isDue;
    }

    private void Begin(int missionNum, bool isAutoCollect)
    {
        // Everything is set before PopupAutoCollect, which with a finished download goes straight
        // on to the request and needs the mission's ID. The old reward is cleared so that a new
        // row is not given the previous mission's answer.
        _isCollecting = true;
        PopupManager.GetInstance().OnShowUI(Showing);
        _rewardInfo = null;
        _collectingMissionNum = missionNum;
        _collectingMissionID = _missionList!.List[missionNum].MissionID;
        _isAutoCollect = isAutoCollect;
        PopupAutoCollect();
    }

    /// <summary>
    /// Undoes what Begin took. It runs when the popup has gone, or at once if none could be made.
    /// </summary>
    private void End()
    {
        _isCollecting = false;
        PopupManager.GetInstance().OnDismissUI(Showing);
    }
}
