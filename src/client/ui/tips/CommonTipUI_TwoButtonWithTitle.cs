namespace Kavora.Client;

public class CommonTipUI_TwoButtonWithTitle(Node node) : CommonTipUI_OneButtonWithTitle(node)
{
    private Button? cancelButton;
    private Action? cancelButtonCallback;

    public override void Init()
    {
        base.Init();
        Bind(cancelButton, OnButtonCancelClick);
    }

    public override void GetChilds()
    {
        base.GetChilds();
        cancelButton = GetChildComponent<Button>("Button_Cancel");
    }

    public void SetInfo(string message, string title, string okButtonMessage, string cancelButtonMessage) => SetInfo(message, title, okButtonMessage);

    public override void ResetButtonPos()
    {
        base.ResetButtonPos();
        Shift(cancelButton, -resizeDiff / 2);
    }

    public void SetDelegate(Action? okBtnCallback, Action? cancelBtnCallback)
    {
        SetDelegate(okBtnCallback, null, null);
        cancelButtonCallback = cancelBtnCallback;
    }

    protected override void CloseForGood()
    {
        cancelButtonCallback = null;
        base.CloseForGood();
    }

    protected override void Release()
    {
        base.Release();
        cancelButton = null;
        cancelButtonCallback = null;
    }

    private void OnButtonCancelClick()
    {
        cancelButtonCallback?.Invoke();
        CloseForGood();
    }
}
