/*
 * Builds the icon from the kit and gives its time label to the countdown that OnFrame drives.
 */
namespace Kavora.Client;

public partial class CashBackItemInGame
{
    public CashBackItemInGame(Node node)
        : base(node)
    {
        (var time, txt_Reward, txt_Rate, cashBackHint) = CashBackIconKit.Build(node, "kit/cash-back-item", "cash_back_item", OnClick);
        cashBackUICountDown = new UICountDown(node) { vText = time };
    }
}
