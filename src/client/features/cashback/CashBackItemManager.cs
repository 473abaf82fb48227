namespace Kavora.Client;

/// <summary>Items that bring coins back: which one counts now and how long.</summary>
public partial class CashBackItemManager
{
    public const string CASH_BACK_KEY = "CashBack";
    public const string CASH_BACK_ITEM_KEY = "CashBack";

    private static CashBackItemManager? _instance;

    private readonly NetworkManager? _networkManager = GameManager.Instance?.GetNetworkManager();

    /// <summary>When the present item ends, and the last end at which its coins were asked for.</summary>
    private long _ends;
    private long _paidAt;

    private CashBackItemManager()
    {
        _networkManager?.AddEventListener(Ts.EnumRequestCmd.CommandSendPlayerItemStatus, OnRecvCashBackItemInfo);
        _networkManager?.AddEventListener(Ts.EnumRequestCmd.CommandSendPlayerItemStatus, OnRecvNotify);
        LeftRewards.Add("item", () => IsGathering);
    }

    private Ts.PlayerItemStatus? mPlayerItemStatus
    {
        get;
        set
        {
            field = value;
            _ends = GetCashBackBackExpireTime();
        }
    }

    /// <summary>Some of the player's bets come back when the item's time is up.</summary>
    public bool IsGathering => GetCashBackItemRemainingTime() > 0 && ServerNumber.DecimalIn(GetNowCashBackInfo()?.BackCoins) > 0;

    public static CashBackItemManager Instance() => _instance ??= new CashBackItemManager();

    /// <summary>The lobby pays an item whose time is up also to a player who stays there. Called once a frame.</summary>
    public void Update()
    {
        if (_ends != _paidAt && LobbyNews.IsInLobby && ServerClock.Now > _ends)
        {
            _paidAt = _ends;
            LobbyNews.Ask();
        }
    }

    public Ts.PlayerItemStatus? GetPlayerItemStatus() => mPlayerItemStatus;

    public void SetPlayerItemStatusAndNotify(Ts.PlayerItemStatus status)
    {
        mPlayerItemStatus = status;
        if (GetCashBackItemRemainingTime() > 0)
        {
            NotificationCenter.Notify(CASH_BACK_ITEM_KEY);
        }
    }

    /// <summary>The cash-back item that was switched on last; none while the player holds no such item.</summary>
    public Ts.PlayerItemCashBackInfo? GetNowCashBackInfo()
    {
        if (mPlayerItemStatus is not { } status || !status.Body.TryGetValue(CASH_BACK_KEY, out var pack) || pack.CashBack is not { } items)
        {
            return null;
        }

        uint key = items.Body.LastOrDefault(static item => item.Value.IsEnable).Key;
        return items.Body.GetValueOrDefault(key);
    }

    public long GetCashBackBackExpireTime() => (long)(GetNowCashBackInfo()?.BackExpireTime ?? 0);

    /// <summary>Seconds that the cash-back item still runs; below zero when it is over.</summary>
    public long GetCashBackItemRemainingTime() => GetCashBackBackExpireTime() - ServerClock.Now;

    private void OnRecvCashBackItemInfo(RequestResultInfo result) =>
        ReplyGuard.Take(ClientErrorModuleEnum.CashBackItemManagerError, "OnRecvCashBackItemInfo error:", () =>
        {
            if (NetworkManager.CheckIfErrorResponse(result.HttpStatusCode))
            {
                App.World.Log.Error($"[CashBack] PlayerItemStatus Error. Response: {result.Read(Cs.ErrorResponse.Parser)}");
                return;
            }

            mPlayerItemStatus = result.Read(Ts.PlayerItemStatus.Parser);
            App.World.Log.Info($"[CashBack] PlayerItemStatus: {mPlayerItemStatus}");
            LeftRewards.Follow();
        });

    /// <summary>The first item of a run is announced; machines then show its icon.</summary>
    private void OnRecvNotify(RequestResultInfo result) =>
        ReplyGuard.Take(ClientErrorModuleEnum.CashBackItemManagerError, "OnRecvNotify error:", () =>
        {
            if (GetCashBackItemRemainingTime() >= 1)
            {
                _networkManager?.RemoveEventListener(Ts.EnumRequestCmd.CommandSendPlayerItemStatus, OnRecvNotify);
                NotificationCenter.Notify(CASH_BACK_ITEM_KEY);
            }
        });
}
