namespace Kavora.Client;

/// <summary>Shows the win of the lucky sevens when the server tells of it.</summary>
public partial class Lucky77Manager
{
    private static Lucky77Manager? _instance;

    private readonly NetworkManager? _networkManager = GameManager.Instance?.GetNetworkManager();
    private readonly UIControlSystem? _uiSystem = GameManager.Instance?.GetUIControlSystem();
    private readonly PendingUI _turn;

    private Lucky77Manager()
    {
        _turn = new PendingUI { Rank = PopupRank.Reward, Show = ShowWin, DestroyOnLoadScene = false };
        _networkManager?.AddEventListener(Ts.EnumRequestCmd.CommandSendPlayerGotLucky77, OnRecvLucky77);
    }

    /// <summary>What was won last.</summary>
    public decimal Prize { get; private set; }

    /// <summary>The server has credited it beside the rounds' own wins, and it is seen to come with its news.</summary>
    private decimal Untold
    {
        get;
        set
        {
            CoinCollectSystem.Underway += value - field;
            field = value;
        }
    }

    public static Lucky77Manager GetInstance() => _instance ??= new Lucky77Manager();

    public void OnRecvLucky77(RequestResultInfo result) => ReplyGuard.Take(ClientErrorModuleEnum.Lucky77ManagerError, "", () =>
    {
        Untold += ServerNumber.Decimal(result.Read(Ts.PlayerGotLucky77.Parser).WinCoins);
        Prize = Untold;
        PopupManager.GetInstance().Request(_turn);
    });

    /// <summary>The next balance holds it.</summary>
    public void OnLogout() => Untold = 0;

    private bool ShowWin()
    {
        decimal coins = Untold;
        Untold = 0;
        Balance.Add(coins, 1);
        _uiSystem?.CallUI(UIControl.LUCKY_77_WIN);
        return true;
    }
}
