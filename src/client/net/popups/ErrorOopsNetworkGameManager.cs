/*
 * Adds a message text to the common error popup: CallPrefab keeps it, and Fill writes it once the
 * screen exists.
 */
namespace Kavora.Client;

/// <summary>The connection is lost, or the sign-in failed: shows the short code that support asks for.</summary>
public class ErrorOopsNetworkGameManager(UIControlSystem system) : ErrorPopupManager(system, "OopsNetwork", "Msg_Oops_Network")
{
    private string _message = "";

    public override void CallPrefab(UIControl type, IReadOnlyDictionary<string, object?>? args, Action? onComplete)
    {
        // Absent arguments, a missing key or a value that is no string all give an empty message.
        _message = args?.GetValueOrDefault("ShortMessage") as string ?? "";
        mUiType = type;
        OnComplete = onComplete;
        OpenMask(type.ToString(), true);
        InstantiateAsync();
    }

    protected override void Fill(CommonTipUI_OneButtonWithTitle tip)
    {
        tip.Node.LocalPosition = new(0, 0);
        tip.textMessage.Text = _message;
    }

    /// <summary>
    /// Runs for the OK button only, after Reconnect; the close button leaves no such record.
    /// </summary>
    protected override void AfterOK() => ActionRecordCenter.SendRecord(
        Ts.EnumClientActionRecordClassType.ClassSystem, (uint)Ts.EnumClientActionRecordActionSystem.ActionSystemNotifyLogout, "2");
}
