/*
 * Opens through CallUI without being marked there as showing.
 */
namespace Kavora.Client;

public partial class ErrorOopsPurchaseGameManager(UIControlSystem system) : KeyedUIManager(system, "OopsPurchase", "Msg_Oops_Purchase")
{
    public override bool PendingOtherUI => false;
}
