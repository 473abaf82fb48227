namespace Kavora.Client;

/// <summary>The signed-in player, as the servers told. A sign-out puts another instance in this one's place, so never keep it.</summary>
public partial class PlayerData : IBaseData
{
    private static PlayerData? _instance;

    public long SerialNumber;
    public string UserId = "";

    /// <summary>Experience within the level, and what completes it.</summary>
    public decimal currentLvExpNum;
    public decimal currentLvMaxExpNum;

    public Ts.PlayerLevel? playerLevel;
    public Ts.PlayerLevel? playerLevelNext;
    public Gs.PlayerLevelReward? playerLevelReward;
    public Gs.PlayerLevelReward? playerNextLevelReward;

    /// <summary>Texts that the server keeps for this player.</summary>
    public Ts.PlayerMapInfo? playerMapInfo;

    /// <summary>The player's coins, as the bars show them: without those that are <see cref="Underway"/>.</summary>
    public decimal MoneyNum;

    /// <summary>The stored setting of this name, as it was last read.</summary>
    public bool UseAccountLoginStatus;
    public Ts.EventList? EventList;
    public Ts.PlayerItemStatus? PlayerItemStatus;
    public Dictionary<long, Ts.AdvertisementList> dictionaryAdvertisementlist = [];

    private int _lvNum;
    private Gs.PlayerUpdInfo? _playerUpdInfo;
    private Ts.VipInfo? _vipInfo;
    private long _vipEventEnds;

    public static PlayerData Instance => _instance ??= new PlayerData();

    /// <summary>Coins that the server has credited and that have not landed yet.</summary>
    public static decimal Underway { get; internal set; }

    public event Action? OnReceiveSpinPlayerUpdInfo;

    public event Action? OnVipLevelUp;

    /// <summary>The scripts hear of every write, before it takes effect.</summary>
    public int LvNum
    {
        get => _lvNum;
        set
        {
            if (HotfixManager.JsEnv is not null)
            {
                HotfixManager.Get<Action<int>>("PlayerData", "PlayerData.Instance.SetLvNum")(value);
            }

            int before = _lvNum;
            _lvNum = value;
            if (before != 0 && before < value)
            {
                GameManager.Instance?.OnLevelUp(before, value);
            }
        }
    }

    /// <summary>The player update of the last reply.</summary>
    public Gs.PlayerUpdInfo? PlayerUpdInfo
    {
        get => _playerUpdInfo;
        set
        {
            _playerUpdInfo = value;
            OnReceiveSpinPlayerUpdInfo?.Invoke();
        }
    }

    public Ts.VipInfo? vipInfo
    {
        get => _vipInfo;
        set
        {
            _vipInfo = value;
            _vipEventEnds = ServerClock.Now + (value?.EventRemainSec ?? 0);
            if (value is { LvUp: true })
            {
                OnVipLevelUp?.Invoke();
            }
        }
    }

    /// <summary>The VIP level whose benefits the player has: a running event lifts it above the earned one.</summary>
    public uint VipLevelInForce => _vipInfo is { EventLv: > 0 } vip ? vip.EventLv : _vipInfo?.Lv ?? 1;

    /// <summary>Seconds, as of now: the record's own are those of the moment when it came.</summary>
    public uint VipEventLeft => (uint)Math.Max(0, _vipEventEnds - ServerClock.Now);

    public void SetupEventList(Ts.EventList eventList)
    {
        ArgumentNullException.ThrowIfNull(eventList);
        EventList = eventList;
        EventManager.GetInstance().OnRecvEventSchedule(eventList);
    }

    public void SetupPlayerItemStatus(Ts.PlayerItemStatus playerItemStatus) => PlayerItemStatus = playerItemStatus;

    /// <summary>Takes only the player update of a spin reply.</summary>
    public void SetPlayerUpdateBySpinResponseArrayBuffer(ArrayBuffer? spinResponseArrayBuffer)
    {
        if (spinResponseArrayBuffer?.Bytes is not { } bytes)
        {
            App.World.Log.Error("[SlotGameNetworkBase] SetPlayerUpdateByArrayBuffer(), spinResponseArrayBuffer is null or empty!");
            return;
        }

        PlayerUpdInfo = Gs.APISpinResponse.Parser.ParseFrom(bytes).PlayerUpdate;
    }

    public bool GetUseAccountLoginStatus() => UseAccountLoginStatus = LocalStorage.GetInt(nameof(UseAccountLoginStatus)) > 0;

    public void SetUseAccountLoginStatus(int value)
    {
        LocalStorage.SetInt(nameof(UseAccountLoginStatus), value);
        GetUseAccountLoginStatus();
    }

    public int PlayerMapGetInt(string key, int def) =>
        playerMapInfo is { } map && map.Body.TryGetValue(key, out string? text) ? ServerNumber.Int(text) : def;

    public override void Reset() => _instance = new PlayerData();
}
