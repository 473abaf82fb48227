/*
 * Builds the icon through CashBackIconKit and hands the returned time label to the countdown.
 */
namespace Kavora.Client;

public partial class CashBackInGame
{
    public CashBackInGame(Node node)
        : base(node)
    {
        (var time, vReward, vRate, vHint) = CashBackIconKit.Build(node, "kit/cash-back", "cash_back_event", OnClick);
        vUICountDown = new UICountDown(node) { vText = time };
    }
}
