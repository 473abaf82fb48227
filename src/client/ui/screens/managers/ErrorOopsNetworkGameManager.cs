/*
 * Lets CallUI open this screen without calling PopupManager's OnShowUI.
 */
namespace Kavora.Client;

public partial class ErrorOopsNetworkGameManager(UIControlSystem system) : KeyedUIManager(system, "OopsNetwork", "Msg_Oops_Network")
{
    public override bool PendingOtherUI => false;
}
