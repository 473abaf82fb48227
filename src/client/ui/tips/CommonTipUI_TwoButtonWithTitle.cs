/*
 * Adds a cancel button to the one-button dialog by overriding the steps that the base runs: Init
 * calls GetChilds, SetInfo calls ResetButtonPos, and a press that closes the dialog ends in
 * CloseForGood.
 */
namespace Kavora.Client;

public class CommonTipUI_TwoButtonWithTitle(Node node) : CommonTipUI_OneButtonWithTitle(node)
{
    private Button? _cancelButton;
    private Action? _cancelButtonCallback;

    public override void Init()
    {
        // The base calls the overridden GetChilds, so the cancel button is already looked up when
        // it is bound.
        base.Init();
        Bind(_cancelButton, OnButtonCancelClick);
    }

    public override void GetChilds()
    {
        base.GetChilds();
        _cancelButton = GetChildComponent<Button>("Button_Cancel");
    }

    public void SetInfo(string message, string title, string okButtonMessage, string cancelButtonMessage) => SetInfo(message, title, okButtonMessage);

    public override void ResetButtonPos()
    {
        base.ResetButtonPos();
        Shift(_cancelButton, -resizeDiff / 2);
    }

    public void SetDelegate(Action? okBtnCallback, Action? cancelBtnCallback)
    {
        // Leaving out the other two arguments also clears the close and mask callbacks.
        SetDelegate(okBtnCallback);
        _cancelButtonCallback = cancelBtnCallback;
    }

    protected override void CloseForGood()
    {
        _cancelButtonCallback = null;
        base.CloseForGood();
    }

    protected override void Release()
    {
        base.Release();
        _cancelButton = null;
        _cancelButtonCallback = null;
    }

    private void OnButtonCancelClick()
    {
        _cancelButtonCallback?.Invoke();
        CloseForGood();
    }
}
