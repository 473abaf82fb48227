/*
 * Offers an update that the player may decline. OnInstantiate wires both buttons of the popup: OK
 * records the choice and opens the store page, while cancel starts a coroutine that waits, closes
 * the popup and then raises the event behind the two listener methods.
 */
namespace Kavora.Client;

/// <summary>A newer program is there. Whoever opens it hears when the player goes on without.</summary>
public class NoticeSuggestUpdateManager(UIControlSystem system) : KeyedUIManager(system, "NoticeSuggestUpdate", "Msg_App_Suggest_Update")
{
    private const float CANCEL_ZOOM_OUT_TIME = .3f;

    private CommonTipUI_TwoButtonWithTitle? _tipUI;

    private event Action? onCancelButtonClicked;

    public void AddListenerOnCancelButtonPress(Action action) => onCancelButtonClicked += action;

    public void RemoveListenerOnCancelButtonPress(Action action) => onCancelButtonClicked -= action;

    public void ProcessUpdateVersion() => StorePage.Open();

    protected override bool InvokeComplete() => false;

    protected override void OnInstantiate(Node screen)
    {
        _tipUI = screen.Get<CommonTipUI_TwoButtonWithTitle>()!;
        _tipUI.Init();
        _tipUI.Node.LocalPosition = new(0, 0);
        _tipUI.SetDelegate(OnOKButtonPress, OnCancelButtonPress);
        _tipUI.SetAutoDestroyAfterClickOK(true);
    }

    private void OnOKButtonPress()
    {
        _tipUI!.bDonDestroyObject = true;
        ActionRecordCenter.SendRecord(12, 17, "2");
        ProcessUpdateVersion();
    }

    private void OnCancelButtonPress() => CoroutineRunner.Run(WaitCancel());

    private IEnumerator<Wait> WaitCancel()
    {
        // The pause comes before the close, and the listeners run last. A listener that goes on to
        // another screen therefore does so after this popup was told to close and its reference
        // dropped.
        yield return CANCEL_ZOOM_OUT_TIME;
        UISystem.CloseUI(UIControl.NOTICE_APP_SUGGEST_UPDATE);
        _tipUI = null;
        onCancelButtonClicked?.Invoke();
    }
}
