using System.Globalization;
using Google.Protobuf;

namespace Kavora.Client;

/// <summary>
/// The player's stamp album, and the one that decides what is shown about stamps and when: packs that wait, then full sets and seasons.
/// The album is addressed by place: set 3 is the third one of its season.
/// </summary>
public partial class StampSystem : Component
{
    private const int MostRecords = 100;

    /// <summary>What the pack panel shows next: a pack, stamps without one, a full set, a full season.</summary>
    public int m_CollectType;

    /// <summary>Tells the stamp icon that stamps have come or were seen.</summary>
    public Action? m_MiniStamp;

    /// <summary>Full sets and seasons whose reward waits, in album order.</summary>
    public readonly List<IMessage> m_SaveCollectableStamp = [];

    private readonly Dictionary<int, Ts.StampYear> _stampYears = [];
    private readonly Dictionary<string, Ts.Stamp> _stamps = [];

    /// <summary>The stamps that were found, the newest first.</summary>
    private readonly List<Ts.StampRecord> _stampStampRecord = [];
    private NetworkManager _networkManager = null!;
    private int _curYear;
    private int _curSeason;
    private bool _stampsNotifications;

    public StampSystem(Node node)
        : base(node)
    {
        _packTurn = Turn(OpenPendingPack);
        _rewardTurn = Turn(OpenReward);
    }

    /// <summary>The album may be used. The scripts say so.</summary>
    public bool CanOpen { get; set; }

    private static UIControlSystem? Screens => UIControlSystem.Current;

    public static string GetTimeString(long timestamp) =>
        DateTimeOffset.FromUnixTimeSeconds(timestamp).ToLocalTime().ToString("MMM dd yyyy HH:mm", CultureInfo.InvariantCulture);

    public Ts.StampYear? GetStampYear(int year) => _stampYears.GetValueOrDefault(year);

    public Ts.StampSeason? GetStampSeason(int year, int season) => GetStampYear(year)?.Seasons.ElementAtOrDefault(season - 1);

    public Ts.StampSeason? GetCurSeason() => GetStampSeason(_curYear, _curSeason);

    public Ts.StampSet? GetStampSet(int year, int season, int set) => GetStampSeason(year, season)?.Sets.ElementAtOrDefault(set - 1);

    public Ts.Stamp? GetStamp(int year, int season, int set, int sort) => GetStampSet(year, season, set)?.Stamps.ElementAtOrDefault(sort - 1);

    public Ts.Stamp? GetStamp(string id) => _stamps.GetValueOrDefault(id);

    public List<Ts.StampRecord> GetStampRecordData() => _stampStampRecord;

    public void Open()
    {
        if (CanOpen && Screens is { } screens && !screens.IsCallUI(UIControl.STAMP))
        {
            screens.CallUI(UIControl.STAMP);
        }
    }

    public void ClearTagNew()
    {
        foreach (var stamp in _stamps.Values)
        {
            stamp.New = false;
        }
    }

    public void StampRecordClear(bool clearServer)
    {
        if (_stampStampRecord.Count == 0)
        {
            return;
        }

        _stampStampRecord.Clear();
        if (clearServer)
        {
            _networkManager.SendInterface(
                HttpInterfaceInfo.GET_STAMP_HISTORY, new Ts.StampHistoryRequest { Unseen = true, Limit = 50, Clear = true }, null,
                Ts.EnumRequestCmd.CommandGetStampHistory);
        }
    }

    public void AddStampRecords(IEnumerable<Ts.StampRecord> records)
    {
        foreach (var record in records)
        {
            _stampStampRecord.Insert(0, record);
        }

        if (_stampStampRecord.Count > MostRecords)
        {
            _stampStampRecord.RemoveRange(MostRecords, _stampStampRecord.Count - MostRecords);
        }
    }

    /// <summary>Puts stamps into the album. It has no place for those of an album that was never loaded.</summary>
    public void UpdateStampSystem(IReadOnlyCollection<Ts.StampRecord> records)
    {
        AddStampRecords(records);
        foreach (var record in records)
        {
            if (!_stamps.TryGetValue(record.StampId, out var stamp))
            {
                ActionRecordCenter.SendErrorMessageToServer(
                    ClientErrorModuleEnum.StampSystemError, ClientErrorSubModEnum.HTTPReceiveCallBackError, null, -1, 0, $"the album lacks the stamp {record.StampId}");
                continue;
            }

            stamp.Amount++;
            if (record.New)
            {
                stamp.New = true;
                GetStampSeason(stamp.Year, stamp.Season)!.OwnStamps++;
                GetStampSet(stamp.Year, stamp.Season, stamp.Set)!.OwnStamps++;
            }
        }
    }

    /// <summary>Nothing of the player's stays, nor what was about to be shown: the next player's stamps would wait for it for ever.</summary>
    public void OnLogout()
    {
        StampRecordClear(false);
        m_SaveCollectableStamp.Clear();
        m_CollectType = 0;
        m_MiniStamp = null;
        _curYear = 0;
        _curSeason = 0;
        _stampYears.Clear();
        _stamps.Clear();
        LuckySpinEntryData = null;
        _pendingStampPacks.Clear();
        _waitOpenPack = null;
        IsStampPopping = false;
        CanOpen = false;
    }

    /// <summary>Asks for the album anew: rewards grow with the player, and a level may open the album itself.</summary>
    public void OnLevelUp(int oldLv, int value) =>
        _networkManager.SendInterface(HttpInterfaceInfo.GET_STAMP_LIST, rDataMessage: null, rCallBack: null, Ts.EnumRequestCmd.CommandSendStampList);

    protected override void OnFirstFrame()
    {
        _networkManager = GameManager.Instance!.GetNetworkManager()!;
        foreach (var (command, listener) in Listeners)
        {
            _networkManager.AddEventListener(command, listener);
        }

        TakeOverSetting();
        NotificationCenter.AddListener(StampEventKey.STAMPS_NOTIFICATIONS_CHANGED, TakeOverSetting);
        NotificationCenter.AddListener(SlotEventKey.SlotOnMoneyCollected, OnRoundEnd);
    }

    protected override void OnDestroyed()
    {
        NotificationCenter.RemoveListener(StampEventKey.STAMPS_NOTIFICATIONS_CHANGED, TakeOverSetting);
        NotificationCenter.RemoveListener(SlotEventKey.SlotOnMoneyCollected, OnRoundEnd);
        if (_networkManager.Exists())
        {
            foreach (var (command, listener) in Listeners)
            {
                _networkManager.RemoveEventListener(command, listener);
            }
        }
    }

    private void TakeOverSetting() => _stampsNotifications = GameManager.Instance!.StampsNotifications;
}
