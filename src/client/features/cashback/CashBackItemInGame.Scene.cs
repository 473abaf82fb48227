namespace Kavora.Client;

public partial class CashBackItemInGame
{
    private readonly Label _limit;

    public CashBackItemInGame(Node node)
        : base(node)
    {
        (var time, txt_Reward, txt_Rate, _limit, cashBackHint) = CashBackIconKit.Build(node, "kit/cash-back-item", "cash_back_item", OnClick);
        cashBackUICountDown = new UICountDown(node) { vText = time };
    }
}
