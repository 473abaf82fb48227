using System.Numerics;

namespace Kavora.Client;

public class CommonTipUI_OneButtonWithTitle(Node node) : BaseCommonTipUI(node)
{
    [Scene] public Label textMessage = null!;

    /// <summary>OK never closes the dialog.</summary>
    public bool bDonDestroyObject;

    protected Action? okButtonCallback;
    protected Action? closeButtonCallback;
    protected Action? maskButtonCallback;
    protected int resizeDiff;

    private Button? _okButton;
    private Button? _maskButton;

    public override void Init()
    {
        GetChilds();
        Bind(_okButton, OnButtonOKClick);
        Bind(closeButton, OnButtonCloseClick);
        Bind(_maskButton, OnButtonMaskClick);
    }

    public override void GetChilds()
    {
        base.GetChilds();
        _okButton = GetChildComponent<Button>("Button_Ok");
        _maskButton = GetChildComponent<Button>("Button_Mask");
    }

    /// <summary>Makes room for the message; its text is written by the owner.</summary>
    public void SetInfo(string message, string title, string buttonMessage)
    {
        resizeDiff = ResizeBackground();
        ResetButtonPos();
    }

    public virtual void ResetButtonPos()
    {
        Shift(closeButton, resizeDiff / 2);
        Shift(_okButton, -resizeDiff / 2);
    }

    /// <summary>The close and the mask callback are called at most once.</summary>
    public void SetDelegate(Action? okBtnCallback, Action? closeButtonCallback = null, Action? maskButtonCallback = null)
    {
        okButtonCallback = okBtnCallback;
        this.closeButtonCallback = closeButtonCallback;
        this.maskButtonCallback = maskButtonCallback;
    }

    /// <summary>Does nothing: players are shown no such text.</summary>
    public void SetDebugInfo(string message)
    {
    }

    public void OnButtonOKClick()
    {
        okButtonCallback?.Invoke();
        if (isAutoDestroyAfterClickOK && !bDonDestroyObject)
        {
            CloseForGood();
        }
    }

    protected static void Bind(Button? button, Action click)
    {
        if (button.Exists())
        {
            button.RemoveClick(click);
            button.AddClick(click);
        }
    }

    protected static void Shift(Button? button, float up)
    {
        if (button.Exists())
        {
            button.Node.LocalPosition += new Vector2(0, up);
        }
    }

    /// <summary>The owner has its answer: what is pressed while the dialog zooms out, as by a double click, is told to nobody.</summary>
    protected virtual void CloseForGood()
    {
        okButtonCallback = closeButtonCallback = maskButtonCallback = null;
        Close();
    }

    protected override void Release()
    {
        base.Release();
        _okButton = null;
    }

    private void OnButtonCloseClick()
    {
        var tell = closeButtonCallback;
        closeButtonCallback = null;
        tell?.Invoke();
        CloseForGood();
    }

    private void OnButtonMaskClick()
    {
        if (maskButtonCallback is { } tell)
        {
            maskButtonCallback = null;
            tell();
            CloseForGood();
        }
    }
}
