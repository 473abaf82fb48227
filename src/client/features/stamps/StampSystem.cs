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

    private readonly Dictionary<int, Ts.StampYear> mStampYears = [];
    private readonly Dictionary<string, Ts.Stamp> mStamps = [];

    /// <summary>The newest first.</summary>
    private readonly List<Ts.StampRecord> m_StampStampRecord = [];
    private NetworkManager mNetworkManager = null!;
    private Ts.StampLevelList? mStampLevels;
    private int mCurYear;
    private int mCurSeason;
    private bool mStampsNotifications;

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

    public Ts.StampYear? GetStampYear(int year) => mStampYears.GetValueOrDefault(year);

    public Ts.StampSeason? GetStampSeason(int year, int season) => GetStampYear(year)?.Seasons.ElementAtOrDefault(season - 1);

    public Ts.StampSeason? GetCurSeason() => GetStampSeason(mCurYear, mCurSeason);

    public Ts.StampSet? GetStampSet(int year, int season, int set) => GetStampSeason(year, season)?.Sets.ElementAtOrDefault(set - 1);

    public Ts.Stamp? GetStamp(int year, int season, int set, int sort) => GetStampSet(year, season, set)?.Stamps.ElementAtOrDefault(sort - 1);

    public Ts.Stamp? GetStamp(string id) => mStamps.GetValueOrDefault(id);

    public List<Ts.StampRecord> GetStampRecordData() => m_StampStampRecord;

    public void Open()
    {
        if (CanOpen && Screens is { } screens && !screens.IsCallUI(UIControl.STAMP))
        {
            World.Log.Info("打開郵票系統");
            screens.CallUI(UIControl.STAMP);
        }
    }

    public void ClearTagNew()
    {
        foreach (var stamp in mStamps.Values)
        {
            stamp.New = false;
        }
    }

    public void StampRecordClear(bool clearServer)
    {
        if (m_StampStampRecord.Count == 0)
        {
            return;
        }

        m_StampStampRecord.Clear();
        if (clearServer)
        {
            mNetworkManager.SendInterface(
                HttpInterfaceInfo.GET_STAMP_HISTORY, new Ts.StampHistoryRequest { Unseen = true, Limit = 50, Clear = true }, null,
                Ts.EnumRequestCmd.CommandGetStampHistory);
        }
    }

    /// <summary>Taken in one place, they are no news in the next one. The server forgets only all at once.</summary>
    public void ForgetSeen(IReadOnlyCollection<Ts.StampRecord> seen)
    {
        if (m_StampStampRecord.TrueForAll(seen.Contains))
        {
            StampRecordClear(true);
        }
        else
        {
            m_StampStampRecord.RemoveAll(seen.Contains);
        }

        m_MiniStamp?.Invoke();
    }

    public void AddStampRecords(IEnumerable<Ts.StampRecord> records)
    {
        foreach (var record in records)
        {
            m_StampStampRecord.Insert(0, record);
        }

        if (m_StampStampRecord.Count > MostRecords)
        {
            m_StampStampRecord.RemoveRange(MostRecords, m_StampStampRecord.Count - MostRecords);
        }
    }

    /// <summary>Puts stamps into the album. It has no place for those of an album that was never loaded.</summary>
    public void UpdateStampSystem(IReadOnlyCollection<Ts.StampRecord> records)
    {
        World.Log.Info("UpdateStampSystem");
        AddStampRecords(records);
        foreach (var record in records)
        {
            if (!mStamps.TryGetValue(record.StampId, out var stamp))
            {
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
        mStampLevels = null;
        mCurYear = 0;
        mCurSeason = 0;
        mStampYears.Clear();
        mStamps.Clear();
        LuckySpinEntryData = null;
        mPendingStampPacks.Clear();
        mWaitOpenPack = null;
        IsStampPopping = false;
        CanOpen = false;
    }

    /// <summary>Rewards grow with the player.</summary>
    public void OnLevelUp(int oldLv, int value) =>
        mNetworkManager.SendInterface(HttpInterfaceInfo.GET_STAMP_LIST, null, null, Ts.EnumRequestCmd.CommandSendStampList);

    protected override void OnFirstFrame()
    {
        mNetworkManager = GameManager.Instance!.GetNetworkManager()!;
        foreach (var (command, listener) in Listeners)
        {
            mNetworkManager.AddEventListener(command, listener);
        }

        TakeOverSetting();
        NotificationCenter.AddListener(StampEventKey.STAMPS_NOTIFICATIONS_CHANGED, TakeOverSetting);
        NotificationCenter.AddListener(SlotEventKey.SlotOnMoneyCollected, OnRoundEnd);
    }

    protected override void OnDestroyed()
    {
        NotificationCenter.RemoveListener(StampEventKey.STAMPS_NOTIFICATIONS_CHANGED, TakeOverSetting);
        NotificationCenter.RemoveListener(SlotEventKey.SlotOnMoneyCollected, OnRoundEnd);
        if (mNetworkManager.Exists())
        {
            foreach (var (command, listener) in Listeners)
            {
                mNetworkManager.RemoveEventListener(command, listener);
            }
        }
    }

    private void TakeOverSetting() => mStampsNotifications = GameManager.Instance!.StampsNotifications;
}
