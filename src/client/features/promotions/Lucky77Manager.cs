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

    public static Lucky77Manager GetInstance() => _instance ??= new Lucky77Manager();

    public void OnRecvLucky77(RequestResultInfo result) => ReplyGuard.Take(ClientErrorModuleEnum.Lucky77ManagerError, "", () =>
    {
        // The server has credited it beside the round's own win, and no other record tells of it.
        Prize = ServerNumber.Decimal(result.Read(Ts.PlayerGotLucky77.Parser).WinCoins);
        Balance.Add(Prize, 1);
        PopupManager.GetInstance().Request(_turn);
    });

    private bool ShowWin()
    {
        _uiSystem?.CallUI(UIControl.LUCKY_77_WIN);
        return true;
    }
}
