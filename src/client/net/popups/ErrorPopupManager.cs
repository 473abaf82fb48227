namespace Kavora.Client;

/// <summary>A failure after which the client starts over. Both of its buttons lead there.</summary>
public abstract class ErrorPopupManager(UIControlSystem system, string systemLabel, string key) : KeyedUIManager(system, systemLabel, key)
{
    protected const float CANCEL_ZOOM_OUT_TIME = .3f;

    /// <summary>Holds back nothing: it must be seen.</summary>
    public override bool PendingOtherUI => false;

    protected override void OnInstantiate(Node screen)
    {
        var tip = screen.Get<CommonTipUI_OneButtonWithTitle>()!;
        tip.Init();
        tip.SetDelegate(OnOKButtonPress, OnCloseButtonPress);
        tip.SetAutoDestroyAfterClickOK(true);
        Fill(tip);
    }

    protected virtual void Fill(CommonTipUI_OneButtonWithTitle tip)
    {
    }

    /// <summary>Called after the popup has zoomed out.</summary>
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
