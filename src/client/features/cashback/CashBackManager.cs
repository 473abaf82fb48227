namespace Kavora.Client;

/// <summary>The cash-back event: holds the player's record and has it settled when its time has come.</summary>
public partial class CashBackManager
{
    private const long Utc4Offset = 14400;
    private const int Hundredths = 100;

    /// <summary>So long a refused request is not repeated: by the servers' clock it may be too early, and the way home pays in any case.</summary>
    private const int SecondsAfterRefusal = 601;

    private static CashBackManager? _instance;

    private readonly NetworkManager? _networkManager = GameManager.Instance?.GetNetworkManager();
    private bool _settling;
    private double _refusedAt = -SecondsAfterRefusal;

    private CashBackManager()
    {
        _networkManager?.AddEventListener(Ts.EnumRequestCmd.CommandSendPlayerCashBack, OnRecvCashBackInfo);
        _networkManager?.AddEventListener(Ts.EnumRequestCmd.CommandSettlePlayerCashBack, OnRecvSettleCashBack);
        LeftRewards.Add("event", () => IsGathering);
    }

    /// <summary>None when there is nothing to settle.</summary>
    public Ts.PlayerCashBack? Info { get; set; }

    /// <summary>Some of the player's bets come back when the event is over.</summary>
    public bool IsGathering => Info is { } info && ServerClock.Now < info.SettleTime + Utc4Offset && ServerNumber.DecimalIn(info.Reward) > 0;

    public static CashBackManager GetInstance() => _instance ??= new CashBackManager();

    /// <summary>The running event, if there is one.</summary>
    public static Ss.Event? ActiveEvent => EventManager.GetInstance().GetActiveEvent(CashBackItemManager.CASH_BACK_KEY);

    /// <summary>In whole percent.</summary>
    public static int GetRate(Ss.Event? evt) => (evt?.Const02 ?? 0) / Hundredths;

    /// <summary>Settle times are counted in the servers' own zone. Called once a frame.</summary>
    public void Update()
    {
        if (Info is not { } info || _settling || _networkManager is not { Destroyed: false, ServerTimestamp: > 0 and var now }
            || now < info.SettleTime + Utc4Offset || App.World.RealTime < _refusedAt + SecondsAfterRefusal)
        {
            return;
        }

        _settling = true;
        _networkManager.SendInterfaceSelfHandleErrorResponse(
            HttpInterfaceInfo.SETTLE_PLAYER_CASH_BACK, rDataMessage: null, rCallBack: null, Ts.EnumRequestCmd.CommandSettlePlayerCashBack);
    }

    /// <summary>The next player has a record of his own, or none.</summary>
    public void OnLogout()
    {
        Info = null;
        _settling = false;
    }

    private void OnRecvCashBackInfo(RequestResultInfo result)
    {
        try
        {
            Info = result.Read(Ts.PlayerCashBack.Parser);
            App.World.Log.Info($"[CashBack] RecvInfo: {Info}");
            LeftRewards.Follow();
        }
        catch (Exception error)
        {
            ActionRecordCenter.SendErrorMessageToServer(
                ClientErrorModuleEnum.CashBackManagerError, ClientErrorSubModEnum.HTTPReceiveCallBackError, null, -1, 0, "OnRecvCashBackInfo error:" + error);
            App.World.Log.Error($"[CashBack] ParseFrom\n{error}");
        }
    }

    private void OnRecvSettleCashBack(RequestResultInfo result)
    {
        _settling = false;
        if (NetworkManager.CheckIfErrorResponse(result.HttpStatusCode))
        {
            _refusedAt = App.World.RealTime;
        }
        else
        {
            Info = null;
        }
    }
}
