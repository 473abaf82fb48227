namespace Kavora.Client;

/// <summary>A message dialog. It closes by itself; its owner hears of it through callbacks.</summary>
public class BaseCommonTipUI(Node node) : BaseUI(node)
{
    private const float MessageRoom = 120;

    public Image? image_message;
    public Image? image_title;

    protected bool isAutoDestroyAfterClickOK = true;
    protected Button? closeButton;

    protected BaseTipUIManager? tipUIManager { get; private set; }

    public void SetTipUIManager(BaseTipUIManager? manager) => tipUIManager = manager;

    public void SetAutoDestroyAfterClickOK(bool enabled) => isAutoDestroyAfterClickOK = enabled;

    public void SetCloseButtonEnabled(bool value)
    {
        if (closeButton.Exists())
        {
            closeButton.Node.Active = value;
        }
    }

    /// <summary>Finds the buttons by their names.</summary>
    public virtual void GetChilds() => closeButton = GetChildComponent<Button>("Button_Close");

    /// <summary>By how much the message outgrows its room.</summary>
    public int ResizeBackground() => Math.Max(0, (int)(MessageHeight - MessageRoom));

    /// <summary>Always 0: these dialogs fit their message into its room instead.</summary>
    protected float MessageHeight => 0;

    protected override void Release() => closeButton = null;
}
