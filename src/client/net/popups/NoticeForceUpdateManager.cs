namespace Kavora.Client;

/// <summary>The program is too old for the servers. The notice stays, so that the player can come back from the store to it.</summary>
public class NoticeForceUpdateManager(UIControlSystem system) : KeyedUIManager(system, "NoticeForceUpdate", "Msg_App_Force_Update")
{
    private CommonTipUI_OneButtonWithTitle? _tipUI;

    public void ProcessUpdateVersion() => StorePage.Open();

    protected override void OnInstantiate(Node screen)
    {
        _tipUI = screen.Get<CommonTipUI_OneButtonWithTitle>()!;
        _tipUI.Init();
        _tipUI.Node.LocalPosition = new(0, 0);
        _tipUI.SetDelegate(OnOKButtonPress);
        _tipUI.SetAutoDestroyAfterClickOK(true);
    }

    private void OnOKButtonPress()
    {
        _tipUI!.bDonDestroyObject = true;
        ActionRecordCenter.SendRecord(12, 16, "2");
        ProcessUpdateVersion();
    }
}
