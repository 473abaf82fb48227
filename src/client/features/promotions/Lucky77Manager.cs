namespace Kavora.Client;

/// <summary>Opens the feast of the lucky sevens when the server tells that they are won.</summary>
public partial class Lucky77Manager
{
    private const string Tag = "Lucky77";

    private static Lucky77Manager? _instance;

    private readonly NetworkManager? _networkManager = GameManager.Instance?.GetNetworkManager();
    private readonly UIControlSystem? _uiSystem = GameManager.Instance?.GetUIControlSystem();
    private readonly PendingUI _turn;

    private Lucky77Manager()
    {
        _turn = new PendingUI { Rank = PopupRank.Reward, Show = ShowWin, DestroyOnLoadScene = false, Tag = Tag };
        _networkManager?.AddEventListener(Ts.EnumRequestCmd.CommandSendPlayerGotLucky77, OnRecvLucky77);
    }

    public static Lucky77Manager GetInstance() => _instance ??= new Lucky77Manager();

    /// <summary>The news alone counts. Where a server credits the prize beside the round's win, the balance that came with the round tells it.</summary>
    public void OnRecvLucky77(RequestResultInfo result) => ReplyGuard.Take(ClientErrorModuleEnum.Lucky77ManagerError, "", () =>
    {
        BarTopGame.Instance?.ExpectUntold();
        if (_uiSystem?.IsCallUI(UIControl.LUCKY_77_WIN) == false)
        {
            PopupManager.GetInstance().Request(_turn);
        }
    });

    /// <summary>Forgets a feast that waits: it is no news to the next player.</summary>
    public void OnLogout() => PopupManager.GetInstance().DequeueByTag(Tag);

    private bool ShowWin()
    {
        _uiSystem?.CallUI(UIControl.LUCKY_77_WIN);
        return true;
    }
}
