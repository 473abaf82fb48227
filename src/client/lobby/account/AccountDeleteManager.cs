namespace Kavora.Client;

/// <summary>What the server last said of the player's wish to have the account deleted.</summary>
public partial class AccountDeleteManager
{
    private static AccountDeleteManager? _instance;
    private Ts.PlayerSelfDelete? _playerSelfDelete;

    private AccountDeleteManager() =>
        GameManager.Instance?.GetNetworkManager()?.AddEventListener(Ts.EnumRequestCmd.CommandSendCustomControlResult, OnSelfDelete);

    public static AccountDeleteManager Instance => _instance ??= new AccountDeleteManager();

    public Ts.PlayerSelfDelete? GetPlayerSelfDelete() => _playerSelfDelete;

    public void SetPlayerSelfDelete(Ts.PlayerSelfDelete record)
    {
        _playerSelfDelete = record;
        CoroutineRunner.Run(WaitToCheckIsCancelSelfDelete());
    }

    /// <summary>Other replies under this command read as the record of nobody. Who waits for the deletion hears of one that cannot be read, too.</summary>
    private void OnSelfDelete(RequestResultInfo reply)
    {
        Ts.PlayerSelfDelete record;
        try
        {
            record = reply.Read(Ts.PlayerSelfDelete.Parser);
        }
        catch (Exception error)
        {
            GameManager.Instance!.GetNetworkManager()!.ReportListener(error);
            return;
        }

        NetLog.Record("playerSelfDelete NetworkManager", record);
        if (record.PlayerId == PlayerData.Instance.UserId)
        {
            SetPlayerSelfDelete(record);
        }
    }

    /// <summary>Once the lobby stands, a player whose wish was called off is told so.</summary>
    private IEnumerator<Wait> WaitToCheckIsCancelSelfDelete()
    {
        yield return Wait.Until(() => CurtainController.EntireLoginProcessIsDone);
        if (_playerSelfDelete is { IsCancelSelfDelete: true } && UIControlSystem.Current is { } screens && !screens.IsCallUI(UIControl.ACCOUNT_DELELTE_PANEL_PLEASE_NOTED))
        {
            screens.CallUI(UIControl.ACCOUNT_DELELTE_PANEL_PLEASE_NOTED);
        }
    }
}
