namespace Kavora.Client;

/// <summary>The signed-in player, as the servers told.</summary>
public partial class PlayerData
{
    private static PlayerData? _instance;

    public long SerialNumber;
    public string UserId = "";

    /// <summary>Experience within the level, and what completes it.</summary>
    public decimal currentLvExpNum;
    public decimal currentLvMaxExpNum;

    public Gs.PlayerLevelReward? playerLevelReward;
    public Gs.PlayerLevelReward? playerNextLevelReward;

    /// <summary>The player's coins, as the bars show them.</summary>
    public decimal MoneyNum;

    private Gs.PlayerUpdInfo? _playerUpdInfo;

    public static PlayerData Instance => _instance ??= new PlayerData();

    public event Action? OnReceiveSpinPlayerUpdInfo;

    public int LvNum { get; set; }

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
}
