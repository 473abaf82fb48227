/*
 * Sends the wish for deletion and holds the player until a reply under the same command comes in.
 * The press clears _isDeleteAccount, starts to listen, sends, and gives HoldPlayer a test of that
 * flag together with World.RequestQuit. The reply handler stops listening and sets the flag;
 * OnDestroyed stops listening too, for a panel that goes before the reply.
 */
namespace Kavora.Client;

/// <summary>The last step: the server takes the wish, then the program ends.</summary>
public partial class AccountDeletePanelFinal : LobbyPanel
{
    private const Ts.EnumRequestCmd Answer = Ts.EnumRequestCmd.CommandSendCustomControlResult;

    private bool _isDeleteAccount;

    public AccountDeletePanelFinal(Node node)
        : base(node)
    {
        var panel = QuestionPanels.Panel(node, "delete_title", "delete_last", Btn_Close);
        QuestionPanels.Buttons(panel, "delete_back", Btn_Close, "delete_and_close", Btn_AccountDeleteAndCloseApp);
        antZoom = PanelKit.Zoom(node);
    }

    private static NetworkManager Link => GameManager.Instance!.GetNetworkManager()!;

    public void Btn_AccountDeleteAndCloseApp()
    {
        BackSound();
        _isDeleteAccount = false;
        // Removing first keeps a repeated press from registering the handler twice, and adding
        // before the send lets the answer find it.
        Link.RemoveEventListener(Answer, OnResultCustomControlAccountDelete);
        Link.AddEventListener(Answer, OnResultCustomControlAccountDelete);
        var request = new Ts.CustomControlRequest { Body = { ["SelfDelete.Set"] = "DeleteAccount" } };
        Link.SendInterface(HttpInterfaceInfo.CUSTOM_CONTROL, request, null, Answer);
        Link.HoldPlayer("AccountDeletePanelFinal, Btn_AccountDeleteAndCloseApp", () => _isDeleteAccount, World.RequestQuit);
    }

    protected override void OnDestroyed()
    {
        // Link would throw here if the game manager were already gone, hence the null checks.
        if (GameManager.Instance?.GetNetworkManager() is { Destroyed: false } link)
        {
            link.RemoveEventListener(Answer, OnResultCustomControlAccountDelete);
        }

        base.OnDestroyed();
    }

    /// <summary>Whatever the record says, the wish has arrived.</summary>
    private void OnResultCustomControlAccountDelete(RequestResultInfo reply)
    {
        // Read for the log alone: a reply that yields no record still sets the flag below.
        if (reply.ReadIfAny(Ts.PlayerSelfDelete.Parser) is { } record)
        {
            NetLog.Record("playerSelfDelete Final", record);
        }

        Link.RemoveEventListener(Answer, OnResultCustomControlAccountDelete);
        _isDeleteAccount = true;
    }
}
