/*
 * Holds the callbacks of both answers; SetDelegate has to come before
 * SetAutoDestroyAfterClickOK(false), which leaves the node touchable only if a callback is already
 * stored.
 */
namespace Kavora.Client;

/// <summary>A question with two answers.</summary>
public partial class CommonTipUI_TwoButtonWithTitle(Node node) : BaseUI(node)
{
    private Action? okButtonCallback;
    private Action? cancelButtonCallback;

    public void SetDelegate(Action okBtnCallback, Action cancelBtnCallback)
    {
        okButtonCallback = okBtnCallback;
        cancelButtonCallback = cancelBtnCallback;
    }

    public void SetAutoDestroyAfterClickOK(bool enabled) => Node.Touchable = enabled || okButtonCallback is not null || cancelButtonCallback is not null;
}
