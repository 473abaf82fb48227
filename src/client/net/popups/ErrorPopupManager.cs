namespace Kavora.Client;

/// <summary>A failure after which the client starts over. Both of its buttons and the return key lead there.</summary>
public abstract class ErrorPopupManager(UIControlSystem system, string systemLabel, string key) : KeyedUIManager(system, systemLabel, key)
{
    protected const float CANCEL_ZOOM_OUT_TIME = .3f;

    private CommonTipUI_OneButtonWithTitle? _tip;

    /// <summary>Holds back nothing: it must be seen.</summary>
    public override bool PendingOtherUI => false;

    public override void RemovePrefab()
    {
        base.RemovePrefab();
        if (_tip is not null)
        {
            AndroidReturnKeyManager.Instance?.RemoveEvent(_tip.OnButtonOKClick);
        }
    }

    protected override void OnInstantiate(Node screen)
    {
        _tip = screen.Get<CommonTipUI_OneButtonWithTitle>()!;
        _tip.Init();
        _tip.SetDelegate(OnOKButtonPress, OnCloseButtonPress);
        _tip.SetAutoDestroyAfterClickOK(true);
        AndroidReturnKeyManager.Instance?.AddEvent(_tip.OnButtonOKClick);
        Fill(_tip);
    }

    protected virtual void Fill(CommonTipUI_OneButtonWithTitle tip)
    {
    }

    /// <summary>After the popup has zoomed out.</summary>
    protected virtual void AfterOK()
    {
    }

    private void OnOKButtonPress() => CoroutineRunner.Run(WaitReconnect());

    private void OnCloseButtonPress() => Reconnect();

    private IEnumerator<Wait> WaitReconnect()
    {
        yield return CANCEL_ZOOM_OUT_TIME;
        Reconnect();
        AfterOK();
    }

    private void Reconnect()
    {
        UISystem.CloseUI(mUiType);
        GameManager.Instance!.Reconnect();
    }
}
